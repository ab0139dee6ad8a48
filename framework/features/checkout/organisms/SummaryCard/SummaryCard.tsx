/*
 * Lays out the price breakdown as stacked blocks: payment method, amounts, payment sources, VAT
 * text and total. The helpers in lines decide which rows exist; the component turns them into rows
 * through renderLines and places the dividers between blocks. A secure checkout leaves out the
 * payment method and the total, whereas an order leaves out the VAT block when it has no VAT text.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { TotalLineProps } from '@framework/ui/molecules/prices/TotalLine';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { getAmountLines, getSourceLines } from './lines';
import { PaymentMethodInfo } from './PaymentMethodInfo';
import type { SummaryCardProps } from './types';
import { VatInfoSection } from './VatInfoSection';

/** The amounts of a bag, a checkout or a placed order. */
export const SummaryCard = memo(function SummaryCard(props: SummaryCardProps): ReactNode {
  const {
    isSecureCheckout,
    paymentMethod,
    vatPolicyData,
    isToBePaid,
    showPaymentSourcesDivider = true,
    testID = 'summaryCard',
  } = props;
  const Divider = useAtom('Divider');
  const TotalLine = useMolecule('TotalLine');
  const styles = useOrganismStyles('summaryCardStylesCreator');
  const { t } = useLocale();
  // Computed ahead of the markup because the divider below the sources also depends on whether any
  // row is left.
  const sources = getSourceLines(props, t);
  // While the main share is still owed, the last row states that share instead of the sum already
  // paid.
  const total = isToBePaid
    ? { title: t('secureCheckout.toPay'), price: props.mainPaymentPrice }
    : { title: t('orderDetails.total'), price: props.totalPaid };

  // The title serves as the key, so titles must differ within a block. Each line is spread last
  // and overrides the defaults, which is how the total stays primary and never shows as loading.
  // An empty list renders nothing, not a padded gap.
  const renderLines = (part: string, lines: TotalLineProps[]) =>
    lines.length > 0 && (
      <View testID={composeTestID(testID, part)} style={styles.block}>
        {lines.map((line) => (
          <TotalLine
            key={line.title}
            type="secondary"
            currency={props.currency}
            isLoading={props.loading}
            {...line}
          />
        ))}
      </View>
    );

  return (
    <View testID={testID} style={styles.container}>
      {!isSecureCheckout && paymentMethod && !props.hidePaidInfoHeaderContainer && (
        <>
          <PaymentMethodInfo
            {...paymentMethod}
            ilvoPayment={props.ilvoPointsPayment}
            isToBePaid={isToBePaid}
            testID={composeTestID(testID, 'paymentMethod')}
          />
          <Divider />
        </>
      )}
      {renderLines('amounts', getAmountLines(props, t))}
      <Divider />
      {renderLines('paymentSources', sources)}
      {sources.length > 0 && showPaymentSourcesDivider && <Divider />}
      {vatPolicyData && (isSecureCheckout || !!vatPolicyData.vatInfo) && (
        <>
          <VatInfoSection
            isSecureCheckout={isSecureCheckout}
            vatPolicyData={vatPolicyData}
            testID={composeTestID(testID, 'vatInfo')}
          />
          <Divider />
        </>
      )}
      {!isSecureCheckout &&
        !!total.price &&
        renderLines('total', [
          { ...total, type: 'primary', typePrice: 'primary', isLoading: false },
        ])}
    </View>
  );
});
