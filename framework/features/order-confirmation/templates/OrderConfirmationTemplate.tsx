/*
 * Lays out the whole order confirmation screen in one scroll view: summary, order card, delivery
 * row, payment, points, recommendations, help and the button to continue shopping. It holds no
 * state and fetches nothing itself; data and callbacks arrive as props shaped by the order data
 * hook. Some sections receive the full props and decide for themselves whether to show, while
 * payment and recommendations are left out here when their data is missing. The observer provider
 * hands its scroll props to the scroll view, so the two have to stay connected.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';

import { EarnedPoints } from './EarnedPoints';
import { OrderConfirmationIlvoSection } from './OrderConfirmationIlvoSection';
import { OrderConfirmationShippingMethod } from './OrderConfirmationShippingMethod';
import { OrderConfirmationSummary } from './OrderConfirmationSummary';
import type { OrderConfirmationProps } from './types';

/**
 * Passes the complete props on to the summary and both points sections, so a prop added to
 * OrderConfirmationProps reaches these without a change here.
 */
export function OrderConfirmationTemplate(props: OrderConfirmationProps): ReactNode {
  const { orderSummaryData: order, deliveryAddress, carouselList, ilvoProgramData: ilvo } = props;
  const Icon = useAtom('Icon');
  // Rendered as the last child of the scroll view, so the shopper reaches it at the end of the
  // content.
  const BottomBar = useMolecule('BottomBar');
  // Its title falls back with || and not ??, so an empty title from the list is replaced by the
  // translated one as well.
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const ListItem = useMolecule('ListItem');
  // Opens the order with the same callback as the button in the summary. A missing order id is
  // passed as an empty string, and the order number is passed beside it as it is.
  const OrderCard = useOrganism('OrderCard');
  // Gets the payment data spread first and the single props after it, so a field of the same name
  // in the payment data loses to the value given here. Payment details are hidden when points
  // covered the whole main price: 50 against 50 hides them, 80 against 50 shows them.
  const SummaryCard = useOrganism('SummaryCard');
  const styles = useTemplateStyles('orderConfirmationStylesCreator');
  const { t } = useLocale();

  // The provider takes a function as its child, and its scroll props must be spread on the scroll
  // view itself. Each QuietBoundary receives as its subject the very data that its section draws
  // from, so a section that is given other data needs another subject too.
  return (
    <AppearObserverProvider>
      {(scrollProps) => (
        <ScrollView {...scrollProps} testID="orderConfirmation" style={styles.container}>
          <OrderConfirmationSummary {...props} />
          <OrderCard
            withTitle
            rowTitle={t('orderSummary.placed')}
            productItems={order.items}
            orderID={order.orderId ?? ''}
            orderNumber={order.orderNumber}
            orderDate={order.orderDate}
            containerStyle={styles.orderCard}
            onPress={props.onPressViewMyOrder}
          />
          <OrderConfirmationShippingMethod
            shippingMethod={props.shippingMethod}
            deliveryAddress={deliveryAddress}
          />
          {order.paymentData && (
            <QuietBoundary subject={order.paymentData}>
              <SummaryCard
                {...order.paymentData}
                testID="paymentSummary"
                isClickAndCollectMethod={deliveryAddress?.isClickAndCollect}
                voucherDiscount={props.plendorData.plendorVoucherDiscount}
                hidePaidInfoHeaderContainer
                ilvoPointsPayment={ilvo.ilvoPointsPayment}
                ilvoRedeemedPoints={ilvo.ilvoRedeemedPoints}
                showPaymentDetails={order.paymentData.mainPaymentPrice !== ilvo.ilvoPointsPayment}
              />
            </QuietBoundary>
          )}
          <QuietBoundary subject={props.plendorData}>
            <EarnedPoints {...props} />
          </QuietBoundary>
          <QuietBoundary subject={ilvo}>
            <OrderConfirmationIlvoSection {...props} />
          </QuietBoundary>
          {carouselList && (
            <CarouselRecommendations
              testID="orderRecommendations"
              title={carouselList.title || t('orderConfirmation.youMayAlsoLike')}
              products={carouselList.items}
              favoriteProductsCodes={props.favoriteProductsCodes}
              onProductPress={props.onProductPress}
              onAddProductToFavoritesPress={props.onAddProductToFavoritesPress}
              onAddToBagPress={props.onAddToBagPress}
              getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
            />
          )}
          <View style={styles.help}>
            <ListItem
              title={t('orderConfirmation.needSupport')}
              subtitle={t('orderConfirmation.VisitFAQ')}
              numberOfSubTitleLines={2}
              renderLeftElement={<Icon name="Chat" size={24} />}
              withNavigationIcon
              withTopDivider
              withDivider
              onPress={props.onPressFAQ}
            />
          </View>
          <BottomBar
            safeAreaBottom
            primaryButtonProps={{
              type: 'secondary',
              text: t('orderConfirmation.continueShopping'),
              onPress: props.onPressContinueShopping,
            }}
          />
        </ScrollView>
      )}
    </AppearObserverProvider>
  );
}
