/*
 * Lists an order's contact, delivery or collection, and billing details as labelled blocks of
 * text. The card prepares the strings, including those that need care in right-to-left layouts,
 * and hands them to Block, which drops the empty ones. Contact details are always shown, while the
 * other blocks depend on the delivery method or on there being a billing address.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import { inLayoutDirection, LEFT_TO_RIGHT_MARK } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import { isCollectedByCustomer } from '../model/delivery';
import type { OrderModel } from '../model/order';

export interface OrderDetailsCardProps extends Pick<OrderModel, 'deliveryMethod' | 'deliveryData'> {
  customerData: OrderModel['contactInformation'];
  testID?: string;
}

function Block({
  label,
  lines,
  testID,
}: {
  label: string;
  /**
   * Empty entries are skipped, so callers may pass fields that can be blank. The text of a line is
   * also its React key, so lines within one block should differ.
   */
  lines: string[];
  testID?: string;
}): ReactNode {
  const styles = useOrganismStyles('orderDetailsCardStyleCreator');
  return (
    <View testID={testID} style={styles.block}>
      <Text style={styles.label}>{label}</Text>
      {lines.filter(Boolean).map((line) => (
        <Text key={line} style={styles.value}>
          {line}
        </Text>
      ))}
    </View>
  );
}

export function OrderDetailsCard({
  customerData,
  deliveryMethod,
  deliveryData,
  testID,
}: OrderDetailsCardProps): ReactNode {
  const { t, hasText, isRTL, joinList } = useLocale();
  const styles = useOrganismStyles('orderDetailsCardStyleCreator');
  // The telephone gets a left-to-right mark so that its digits and plus sign keep their order in
  // right-to-left text. As + binds tighter than &&, an absent number stays empty and does not turn
  // into a lone mark.
  const { firstName, lastName, email, telephone } = customerData;
  // The key is built from data, so it may have no translation. A value of "express" gives
  // "orderDetails.deliveryOption.express"; if hasText rejects that key, the suffix is empty and
  // the delivery method stands alone.
  const optionKey = `orderDetails.deliveryOption.${deliveryData.deliveryOption}`;
  const option = hasText(optionKey) ? ` - ${t(optionKey)}` : '';

  return (
    <View testID={testID} style={styles.container}>
      <Block
        testID="orderDetailsContainer"
        label={t('orderDetails.contactInfo')}
        lines={[
          `${firstName} ${lastName}`,
          joinList([email, telephone && LEFT_TO_RIGHT_MARK + telephone]),
        ]}
      />
      {deliveryMethod === 'home_delivery' && (
        <Block
          testID="orderDetailsDeliveryBlock"
          label={t('orderDetails.deliveryInfo')}
          lines={[
            t('orderDetails.deliveryMethod.home_delivery') + option,
            inLayoutDirection(deliveryData.deliveryAddress, isRTL),
          ]}
        />
      )}
      {isCollectedByCustomer(deliveryMethod) && (
        <Block
          label={t('orderDetails.collectionInfo')}
          lines={[deliveryData.storeName, deliveryData.storeAddress]}
        />
      )}
      {!!deliveryData.billingAddress && (
        <Block
          testID="orderDetailsBillingAddress"
          label={t('orderDetails.billingAddress')}
          lines={[inLayoutDirection(deliveryData.billingAddress, isRTL)]}
        />
      )}
    </View>
  );
}
