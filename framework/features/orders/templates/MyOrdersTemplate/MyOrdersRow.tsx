/*
 * Draws one order in the list: its card, then a row about its return if it has one, then a notice
 * if payment is pending. The order supplies the data, while the handlers and the loading flag come
 * from the parent and are the same for each row.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { isNumberLike } from '@framework/core/utils/numbers';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { formatDateTimeWithDate } from '../../model/dates';
import type { OrderListItem } from '../../model/orderList';
import { getOrderStatusName, ORDER_PENDING_PAYMENT } from '../../model/statuses';

export interface OrderRowHandlers {
  onOrderPress: (orderID: string) => void;
  openDialer: (phoneNumber: string) => void;
  onWriteReviewPress: (orderID: string, orderNumber: string) => void;
  /**
   * One flag for the whole list, so each change renders the rows again.
   */
  isWriteReviewDataLoading: boolean;
}

interface MyOrdersRowProps extends OrderRowHandlers {
  order: OrderListItem;
  testID: string;
}

/**
 * Memo compares the props one by one, so a row skips rendering only while its order object and its
 * handlers keep their identity.
 */
export const MyOrdersRow = memo(function MyOrdersRow({
  order,
  onOrderPress,
  openDialer,
  onWriteReviewPress,
  isWriteReviewDataLoading,
  testID,
}: MyOrdersRowProps): ReactNode {
  const PendingPaymentNotification = useMolecule('PendingPaymentNotification');
  const OrderCard = useOrganism('OrderCard');
  const OrderListReturnInfo = useOrganism('OrderListReturnInfo');
  const styles = useTemplateStyles('myOrdersTemplateStylesCreator');
  const { status, order_return: latestReturn, store_phone_number: phone } = order;
  const { isSubmitReviewAvailable, hasProductsValidForReviews } = order.productReviewsData;

  // The phone section needs a number that is present and looks numeric. Both review flags need
  // isSubmitReviewAvailable: when it is false, the section neither loads nor shows, but when it is
  // true, loading doesn't wait for hasProductsValidForReviews.
  return (
    <View testID={testID}>
      <OrderCard
        orderID={order.id}
        status={status}
        rowTitle={getOrderStatusName(status)}
        rowDescription={order.title}
        orderNumber={order.number}
        orderDate={formatDateTimeWithDate(order.created_at)}
        productItems={order.items}
        storePhoneNumber={phone}
        showPhoneNumberSection={!!phone && isNumberLike(phone)}
        containerStyle={styles.orderSummaryContainer}
        navigationRowDescriptionStyle={styles.orderSummaryDescription}
        onPress={onOrderPress}
        openDialer={openDialer}
        isWriteReviewSectionLoading={isSubmitReviewAvailable && isWriteReviewDataLoading}
        isWriteReviewSectionVisible={isSubmitReviewAvailable && hasProductsValidForReviews}
        onWriteReviewPress={onWriteReviewPress}
      />
      {latestReturn && (
        <OrderListReturnInfo
          id={order.id}
          title={latestReturn.return_status}
          description={latestReturn.return_description}
        />
      )}
      {status === ORDER_PENDING_PAYMENT && (
        <PendingPaymentNotification testID={composeTestID(testID, 'notification')} />
      )}
    </View>
  );
});
