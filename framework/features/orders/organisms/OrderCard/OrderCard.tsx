/*
 * Draws a pressable order summary with optional sections for calling the store and writing a
 * review. The card keeps no state: props decide which parts appear, and callbacks carry the
 * order's ID or the phone number back to the caller. The thumbnail strip is a component of its
 * own, while the two optional sections are looked up by name in the registry. They sit inside the
 * pressable area, next to the order's number and date.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PRESS_AREA } from '@framework/core/constants/layout';
import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { OrderThumbnail } from '../../model/orderItems';
import { isOrderCalledOff, ORDER_PENDING_PAYMENT } from '../../model/statuses';
import { OrderCardThumbnails } from './OrderCardThumbnails';

export interface OrderCardProps {
  orderID: string;
  onPress: (orderID: string) => void;
  /**
   * Pass the same array while the items are unchanged: the card and the strip are both memoised
   * and compare it by reference.
   */
  productItems: OrderThumbnail[];
  rowTitle?: string;
  rowDescription?: string;
  status?: string;
  orderNumber?: string;
  /**
   * Replaces the translated label in front of the order number; an empty string counts as not
   * given.
   */
  customOrderNumberText?: string;
  orderDate?: string;
  withTitle?: boolean;
  isSquareImage?: boolean;
  /**
   * Not enough by itself: the call section also needs openDialer and a non-empty storePhoneNumber,
   * and is left out if either is missing.
   */
  showPhoneNumberSection?: boolean;
  storePhoneNumber?: string | null;
  openDialer?: (phoneNumber: string) => void;
  isWriteReviewSectionVisible?: boolean;
  /**
   * Shows the review section even when isWriteReviewSectionVisible is false, so its place is taken
   * while the caller is still finding out.
   */
  isWriteReviewSectionLoading?: boolean;
  /**
   * Called with the order's ID and number. An absent number is replaced by an empty string, so the
   * handler can rely on getting a string.
   */
  onWriteReviewPress?: (orderID: string, orderNumber: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the called-off colour, so a colour given here wins over it.
   */
  navigationRowTitleStyle?: StyleProp<TextStyle>;
  navigationRowDescriptionStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * The value is nested inside the label's Text, so both flow as one line and are cut off together
 * when space runs out.
 */
function OrderCardText({
  title,
  description,
  testID,
}: {
  title: string;
  description?: string;
  testID: string;
}): ReactNode {
  const styles = useOrganismStyles('orderCardStylesCreator');
  // Leaves the line out for a missing or empty value, so the card can render both lines without
  // checking. This return must stay below the style hook, since React needs hooks to run in the
  // same order on each render.
  if (!description) return null;
  return (
    <Text testID={testID} numberOfLines={1} style={styles.label}>
      {title}:{' '}
      <Text testID={composeTestID(testID, 'description')} style={styles.value}>
        {description}
      </Text>
    </Text>
  );
}

/**
 * Memoised with a shallow comparison, so a handler or style object created anew by the parent on
 * each render makes the card render again.
 */
export const OrderCard = memo(function OrderCard(props: OrderCardProps): ReactNode {
  const { status, storePhoneNumber, openDialer, testID = 'orderCard' } = props;
  const { t, isRTL } = useLocale();
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const OrderCardWriteReviewSection = useOrganism('OrderCardWriteReviewSection');
  const OrderDialableStoreSection = useOrganism('OrderDialableStoreSection');
  const styles = useOrganismStyles('orderCardStylesCreator');
  // Used by the card body and by the chevron. The chevron has no text of its own, so its
  // accessibility label joins the row title and order number: "Delivered" and "1042" give
  // "Delivered 1042", and a missing part is dropped without leaving a stray space.
  const open = () => props.onPress(props.orderID);

  return (
    <View testID={testID} style={[styles.container, props.containerStyle]}>
      {props.withTitle && (
        <TextSectionTitle
          testID={composeTestID(testID, 'title')}
          title={t('orderSummary.orderSummary')}
        />
      )}
      <Pressable
        {...PRESS_AREA}
        testID={composeTestID(testID, 'itemsContainerButton')}
        style={[styles.button, props.buttonStyle]}
        onPress={open}
      >
        <TextSectionTitle
          testID={composeTestID(testID, 'textSectionTitle')}
          title={props.rowTitle}
          subtitle={props.rowDescription}
          containerStyle={styles.statusRow}
          titleStyle={[isOrderCalledOff(status) && styles.calledOff, props.navigationRowTitleStyle]}
          subtitleStyle={[styles.description, props.navigationRowDescriptionStyle]}
          chipsType="informational-warning"
          chipsText={
            status === ORDER_PENDING_PAYMENT
              ? t('orderDetailsStatus.pendingPayment.chips')
              : undefined
          }
          rightIcons={[
            {
              name: isRTL ? 'Chevron Left' : 'Chevron Right',
              accessibilityLabel: [props.rowTitle, props.orderNumber].filter(Boolean).join(' '),
              onPress: open,
            },
          ]}
        />
        <OrderCardThumbnails
          items={props.productItems}
          isSquareImage={props.isSquareImage}
          testID={testID}
        />
        <View style={styles.bottomRow}>
          <View style={styles.facts}>
            <OrderCardText
              testID={composeTestID(testID, 'orderNumber')}
              title={props.customOrderNumberText || t('orderSummary.orderNo')}
              description={props.orderNumber}
            />
            <OrderCardText
              testID={composeTestID(testID, 'orderDate')}
              title={t('orderSummary.orderDate')}
              description={props.orderDate}
            />
          </View>
          {props.showPhoneNumberSection && openDialer && !!storePhoneNumber && (
            <OrderDialableStoreSection
              storePhoneNumber={storePhoneNumber}
              openDialer={openDialer}
            />
          )}
          {(props.isWriteReviewSectionVisible || props.isWriteReviewSectionLoading) && (
            <OrderCardWriteReviewSection
              testID={composeTestID(testID, 'writeReview')}
              loading={props.isWriteReviewSectionLoading}
              onWriteReviewPress={() =>
                props.onWriteReviewPress?.(props.orderID, props.orderNumber ?? '')
              }
            />
          )}
        </View>
      </Pressable>
    </View>
  );
});
