/*
 * Shows what the order costs and lets the shopper pay. SummarySection gives the breakdown inside
 * the scrolling page, and PayBar repeats the total above the pay button. Both read the same
 * cartTotals and the same loading flag, so they change together while the loyalty program is being
 * switched.
 */
import { useMemo, type ReactNode } from 'react';
import { View } from 'react-native';

import { CLICK_AND_COLLECT_METHOD_CODE } from '@framework/core/constants/delivery';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { Section } from '../Section';
import type { CheckoutPageProps } from './types';

export function SummarySection(props: CheckoutPageProps): ReactNode {
  const { cartTotals, paymentMethodData, shippingMethod, vatInfo } = props;
  const { onPrivacyPolicyLinkPress, onReturnPolicyLinkPress, onTermsAndConditionsLinkPress } =
    props;
  const SummaryCard = useOrganism('SummaryCard');
  const { t } = useLocale();
  // Keeps the same object until one of its four parts changes, so SummaryCard does not see a new
  // prop on each render. The handlers are taken out of props first so that the dependencies are
  // the functions themselves.
  const vatPolicyData = useMemo(
    () => ({
      vatInfo,
      onPrivacyPolicyLinkPress,
      onReturnPolicyLinkPress,
      onTermsAndConditionsLinkPress,
    }),
    [vatInfo, onPrivacyPolicyLinkPress, onReturnPolicyLinkPress, onTermsAndConditionsLinkPress],
  );

  // The totals are spread first, then the fields that SummaryCard knows by other names are added,
  // such as subTotal as subTotalPrice. Collection is judged by the shipping method's code, not by
  // the active item.
  return (
    <Section title={t('secureCheckout.orderSummary')}>
      <SummaryCard
        {...cartTotals}
        testID="orderSummary"
        isSecureCheckout
        loading={props.loadingSwitchLoayalty}
        subTotalPrice={cartTotals.subTotal}
        isClickAndCollectMethod={shippingMethod?.method_code === CLICK_AND_COLLECT_METHOD_CODE}
        ilvoCardTotals={props.ilvoCardTotals}
        eGiftSpending={props.giftCardTotals?.hps_redeemed_amount}
        otherSpending={paymentMethodData?.partialAmountToPay}
        otherSpendingTitle={paymentMethodData?.title}
        vatPolicyData={vatPolicyData}
      />
    </Section>
  );
}

export function PayBar({
  cartTotals,
  paymentMethodData: method,
  ...props
}: CheckoutPageProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const TotalLine = useMolecule('TotalLine');
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');
  const { t } = useLocale();
  // The logo needs both conditions: the method must pay at least part of the order, and its icon
  // must be the Apple Pay one.
  const isWallet = method?.willBeFullyOrPartiallyPaid && method.icon === 'Apple Pay';

  // Falls back to total only when payable is null or undefined. With payable 0 and total 200 the
  // bar shows 0; with payable missing it shows 200.
  const renderTotal = () => (
    <View style={styles.total}>
      <TotalLine
        testID="checkoutTotal"
        type="primary"
        typePrice="primary"
        title={t('secureCheckout.total')}
        currency={cartTotals.currency}
        price={cartTotals.payable ?? cartTotals.total}
        totalItems={props.shoppingCartItemsCount}
        isLoading={props.loadingSwitchLoayalty}
      />
    </View>
  );

  // The button offers to place the order only when payable is exactly 0. A missing payable keeps
  // the pay text, in line with the fallback to total above.
  return (
    <BottomBar
      safeAreaBottom
      renderAdditionalTopContent={renderTotal}
      primaryButtonProps={{
        testID: 'payNowButton',
        text: t(cartTotals.payable === 0 ? 'secureCheckout.placeOrder' : 'secureCheckout.payNow'),
        icon: isWallet ? 'AppleLogo' : undefined,
        loading: props.payNowLoading || props.loadingSwitchLoayalty,
        onPress: props.onMakePaymentPress,
      }}
    />
  );
}
