/*
 * Draws the top block of an order's details: collection message and payment notice when they
 * apply, then the order number, a progress card and a list of action buttons. Most components are
 * fetched by name through the registry hooks, while OrderDetailsNumber is imported directly. The
 * progress card's position and the phone button's position are both derived from the delivery
 * status index in the props. Child test IDs are built on the template's testID.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import {
  getOrderStatusName,
  ORDER_PENDING_PAYMENT,
  ORDER_READY_FOR_COLLECTION,
} from '../../model/statuses';
import { OrderDetailsNumber } from '../../shared/OrderDetailsNumber';
import type { OrderDetailsTemplateProps } from './types';

function OrderDetailsButtons({
  buttons,
  testID,
}: Pick<OrderDetailsTemplateProps, 'buttons' | 'testID'>): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');

  // The title serves as the React key, so buttons in one list need different titles. Test IDs
  // count from 1, so index 0 gives orderDetailsButton1. An entry without onPress is still listed,
  // but without the navigation icon.
  return buttons.map(({ icon, title, onPress }, index) => (
    <ListItem
      key={title}
      testID={composeTestID(testID, `orderDetailsButton${index + 1}`)}
      title={title}
      renderLeftElement={<Icon name={icon} size={24} />}
      withNavigationIcon={!!onPress}
      withTopDivider
      onPress={onPress}
    />
  ));
}

export function OrderDetailsStatus(props: OrderDetailsTemplateProps): ReactNode {
  const { status, readyForCollectionInfo, testID } = props;
  const PendingPaymentNotification = useMolecule('PendingPaymentNotification');
  const OrderProgressCard = useOrganism('OrderProgressCard');
  const ReadyForCollectionMessage = useOrganism('ReadyForCollectionMessage');
  const styles = useTemplateStyles('orderDetailsStylesCreator');

  // The phone button belongs to the step after the current one, and just for a ship_to_store order
  // that is ready for collection: with index 2 the card receives 3. Otherwise it receives
  // undefined.
  const step = props.deliveryStatusData.currentDeliveryStatusIndex;
  const isAtStore =
    props.deliveryMethod === 'ship_to_store' && status === ORDER_READY_FOR_COLLECTION;

  return (
    <View style={styles.statusBlock}>
      {readyForCollectionInfo && (
        <ReadyForCollectionMessage
          testID={composeTestID(testID, 'readyForCollectionMessage')}
          readyForCollectionInfo={readyForCollectionInfo}
          handleGetDirectionPress={() => props.onGetDirectionsPress(readyForCollectionInfo)}
        />
      )}
      {status === ORDER_PENDING_PAYMENT && (
        <PendingPaymentNotification testID={composeTestID(testID, 'pendingPaymentNotification')} />
      )}
      <OrderDetailsNumber testID={composeTestID(testID, 'orderNumber')} orderNo={props.orderNo} />
      <OrderProgressCard
        testID={composeTestID(testID, 'orderProgressCard')}
        statusTitle={getOrderStatusName(status)}
        statusDescription={props.orderProgressStatusDescription}
        steps={props.orderProgressSteps}
        currentStepIndex={step}
        storePhoneNumber={props.deliveryData.storePhoneNumber}
        storePhoneNumberButtonStepIndex={isAtStore ? step + 1 : undefined}
        openDialer={props.openDialer}
        isPendingPaymentStatus={status === ORDER_PENDING_PAYMENT}
      />
      <OrderDetailsButtons buttons={props.buttons} testID={testID} />
    </View>
  );
}
