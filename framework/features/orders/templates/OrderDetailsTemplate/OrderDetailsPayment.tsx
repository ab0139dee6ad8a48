/*
 * Shows how an order is delivered and paid: a heading and card for delivery, then a payment
 * summary and, where it applies, a section on loyalty points. The whole set of template props
 * comes in, and the delivery method decides whether the heading speaks of collection or delivery.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CLICK_AND_COLLECT_METHOD_CODE } from '@framework/core/constants/delivery';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { isCollectedByCustomer } from '../../model/delivery';
import { isPaidByPointsAlone } from '../../model/payment';
import type { OrderDetailsTemplateProps } from './types';

export function OrderDetailsPayment(props: OrderDetailsTemplateProps): ReactNode {
  // Delivery and payment data must both be there, as their fields are read without a check.
  const { deliveryMethod, deliveryData, paymentData, testID } = props;
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const TextHeadingSection = useMolecule('TextHeadingSection');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const OrderDetailsCard = useOrganism('OrderDetailsCard');
  const SummaryCard = useOrganism('SummaryCard');
  const IlvoSection = useOrganism('OrderConfirmationIlvoLoyaltySection');
  const styles = useTemplateStyles('orderDetailsStylesCreator');

  // The summary's own props come after the spread payment data, so they win over equal keys in it.
  // Its collection flag is read from deliveryOption, while the heading goes by deliveryMethod.
  // Null redeemed points are passed on as undefined. The loyalty section needs points that aren't
  // null, so 0 still shows it, and it stays out when points alone paid for the order.
  return (
    <View style={styles.block}>
      <TextHeadingSection
        testID={composeTestID(testID, 'heading')}
        title={t('orderDetails.deliveryAndPayment')}
        titleStyle={styles.heading}
        sectionHeadingContainerStyle={styles.sectionHeading}
        sectionHeading={t(
          isCollectedByCustomer(deliveryMethod)
            ? 'orderDetails.collectionSummary'
            : 'orderDetails.deliverySummary',
        )}
      />
      <OrderDetailsCard
        testID={composeTestID(testID, 'orderDetailsCard')}
        customerData={props.contactInformation}
        deliveryMethod={deliveryMethod}
        deliveryData={deliveryData}
      />
      <TextSectionTitle testID="paymentSummaryHeader" title={t('orderDetails.title')} />
      <Divider />
      <SummaryCard
        testID={composeTestID(testID, 'summaryCard')}
        {...paymentData}
        isClickAndCollectMethod={deliveryData.deliveryOption.includes(
          CLICK_AND_COLLECT_METHOD_CODE,
        )}
        ilvoPointsPayment={props.convertedRedeemPoints}
        ilvoRedeemedPoints={paymentData.ostrelleRedeemedPoints ?? undefined}
      />
      {paymentData.ostrellePoints !== null &&
        !isPaidByPointsAlone(paymentData.paymentMethod.type) && (
          <QuietBoundary subject={paymentData}>
            <IlvoSection
              testID={composeTestID(testID, 'orderConfirmationIlvoLoyaltySection')}
              title={t('secureCheckout.loyalty')}
              ilvoPoints={paymentData.ostrellePoints}
            />
          </QuietBoundary>
        )}
    </View>
  );
}
