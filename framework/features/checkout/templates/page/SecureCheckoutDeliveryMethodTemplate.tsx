/*
 * Lays out the checkout page: a scrolling column of sections, a pay bar below it and the loyalty
 * dialogs. The page decides only what is visible, through one flag per section, and hands its
 * props down; the data and handlers come from its caller. The order of the sections in the column
 * is the order the shopper sees.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';

import { DeliverySection } from './DeliverySection';
import { LoyaltyModals } from './LoyaltyModals';
import { LoyaltySection } from './LoyaltySection';
import { PaymentMethods } from './PaymentMethods';
import { BillingSection, ContactSection, ProductsSection } from './rows';
import { PayBar, SummarySection } from './totals';
import type { CheckoutPageProps } from './types';

export const SecureCheckoutDeliveryMethodTemplate = memo(
  function SecureCheckoutDeliveryMethodTemplate(props: CheckoutPageProps): ReactNode {
    const BottomOffsetView = useAtom('BottomOffsetView');
    const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');

    // DeliverySection and PaymentMethods are memoized, so they get their fields one by one: with
    // the full props spread, a change such as payNowLoading would render them again. An optional
    // field added to either must also be passed here, since the compiler will not report it
    // missing. The order summary flag drives two places: the summary inside the scroll view and
    // the pay bar outside it, which stays in view while the column scrolls. Without the summary,
    // BottomOffsetView ends the column instead.
    return (
      <View testID="checkoutPage" style={styles.container}>
        <ScrollView contentContainerStyle={styles.content}>
          {props.isDeliveryMethodsSectionVisible && (
            <DeliverySection
              deliveryMethods={props.deliveryMethods}
              activeItem={props.activeItem}
              setActiveItem={props.setActiveItem}
              deliveryAddress={props.deliveryAddress}
              shippingMethod={props.shippingMethod}
              fee={props.cartTotals.delivery}
              currency={props.currency}
              clickAndCollectIconName={props.clickAndCollectIconName}
              onPressDeliveryAddress={props.onPressDeliveryAddress}
              onPressShippingMethod={props.onPressShippingMethod}
            />
          )}
          {props.isContactInformationSectionVisible && <ContactSection {...props} />}
          {props.isPaymentMethodSectionVisible && (
            <PaymentMethods
              paymentMethodData={props.paymentMethodData}
              linkedEGiftCard={props.linkedEGiftCard}
              eGiftPaymentMethodData={props.eGiftPaymentMethodData}
              isOrderFullyWillBePaidByEGift={props.isOrderFullyWillBePaidByEGift}
              isEGiftAvailable={props.isEGiftAvailable}
              currency={props.currency}
              onSelectPaymentMethodPress={props.onSelectPaymentMethodPress}
              onAddEGiftCardPress={props.onAddEGiftCardPress}
            />
          )}
          {props.isLoyaltyProgramSectionVisible && (
            <QuietBoundary subject={props.ilvoPointsBlockData}>
              <LoyaltySection {...props} />
            </QuietBoundary>
          )}
          {props.isBillingAddressSectionVisible && <BillingSection {...props} />}
          {props.isProductItemsSectionVisible && <ProductsSection {...props} />}
          {props.isOrderSummarySectionVisible ? (
            <SummarySection {...props} />
          ) : (
            <BottomOffsetView />
          )}
        </ScrollView>
        {props.isOrderSummarySectionVisible && <PayBar {...props} />}

        <LoyaltyModals {...props} />
      </View>
    );
  },
);
