/*
 * Lays out the order details screen from one props object, which carries both the data and the
 * handlers. The status block, returns section, product list, payment section and help button
 * scroll together, while the modal and two snackbars are siblings of the scroll view. Whether a
 * section or the modal shows is decided by the props; the template holds no state of its own.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { OrderDetailsItems } from './OrderDetailsItems';
import { OrderDetailsPayment } from './OrderDetailsPayment';
import { OrderDetailsStatus } from './OrderDetailsStatus';
import type { OrderDetailsTemplateProps } from './types';

export function OrderDetailsTemplate(props: OrderDetailsTemplateProps): ReactNode {
  const { returnData, groupedProducts, testID } = props;
  const { t } = useLocale();
  const Snackbar = useMolecule('Snackbar');
  const HelpAndSupportButton = useOrganism('HelpAndSupportButton');
  const OnlineReturnsModal = useOrganism('OnlineReturnsModal');
  const OrderDetailsOnlineReturnsInfo = useOrganism('OrderDetailsOnlineReturnsInfo');
  const styles = useTemplateStyles('orderDetailsStylesCreator');

  // Attribute order matters where props are spread: OrderDetailsOnlineReturnsInfo gets its own
  // testID because that comes after the spread, whereas the status and payment sections keep the
  // screen's. The modal and snackbars stay outside the ScrollView so that they do not move with
  // its content. Order messages and label messages have separate snackbars, so one set of props
  // does not overwrite the other.
  return (
    <>
      <ScrollView testID={testID} style={styles.container}>
        <OrderDetailsStatus {...props} />
        {returnData.isReturnSectionVisible && (
          <OrderDetailsOnlineReturnsInfo
            {...props}
            testID={composeTestID(testID, 'orderDetailsOnlineReturnsItems')}
            isReturnEligible={returnData.isReturnEligible}
            isAllItemsReturned={returnData.isAllItemsReturned}
          />
        )}
        {groupedProducts.length > 0 && (
          <OrderDetailsItems
            testID={composeTestID(testID, 'orderDetailsItems')}
            products={groupedProducts}
            onPress={props.onProductItemPress}
          />
        )}
        <OrderDetailsPayment {...props} />
        <HelpAndSupportButton
          testID="helpAndSupportButton"
          onHelpAndSupportPress={props.onHelpPress}
        />
      </ScrollView>
      <OnlineReturnsModal
        testID={composeTestID(testID, 'onlineReturnsModal')}
        isModalOpen={props.isCancelReturnModalOpened}
        closeModal={props.closeModal}
        modalTitle={t('orderDetails.returns.cancelReturnModalTitle')}
        modalDescription={t('orderDetails.returns.cancelReturnModalDescription')}
        modalPrimaryButtonText={t('orderDetails.returns.cancelReturnModalAccept')}
        modalSecondaryButtonText={t('orderDetails.returns.cancelReturnModalReject')}
        onPrimaryButtonPress={props.onCancelReturnHandle}
      />
      <Snackbar testID={composeTestID(testID, 'snackbar')} {...props.snackbarProps} />
      <Snackbar testID={composeTestID(testID, 'labelSnackbar')} {...props.labelSnackbarProps} />
    </>
  );
}
