/*
 * Draws a pressable summary of an order: a status heading, up to four thumbnails, then the number
 * and date beside whatever children the caller passes. The card holds no state; what it shows is
 * worked out from props and locale on each render. A press on the body and a press on the chevron
 * run the same handler, which hands the order's ID back to the caller. The card and its two
 * helpers draw on one style sheet, looked up by name in the registry.
 */
import { memo, type PropsWithChildren, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { TextSectionTitleProps } from '@framework/ui/molecules/text/TextSectionTitle';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * The id serves as React key and as part of the test ID, so it has to be unique within one order.
 */
interface Thumbnail {
  id: string;
  source: { uri: string };
}

export interface OrderCardProps extends PropsWithChildren {
  orderID: string | number;
  productItems: readonly Thumbnail[];
  /**
   * Receives orderID exactly as it was passed in, number or string, without conversion.
   */
  onPress: (orderID: string | number) => void;
  rowTitle?: string;
  rowDescription?: string;
  status?: string;
  orderNumber?: string;
  customOrderNumberText?: string;
  orderDate?: string;
  /**
   * Adds a translated heading above the pressable area, so a tap on that heading does not open the
   * order.
   */
  withTitle?: boolean;
  isSquareImage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  navigationRowTitleStyle?: TextSectionTitleProps['titleStyle'];
  navigationRowDescriptionStyle?: TextSectionTitleProps['subtitleStyle'];
  testID?: string;
}

/**
 * Tied to the 25% thumbnail width in the styles: four fill the row exactly, so change both
 * together.
 */
const MAX_THUMBNAILS = 4;

/**
 * Takes the card's whole props object but reads just the items, the image shape and the test ID.
 */
function Thumbnails({ productItems, isSquareImage, testID }: OrderCardProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('orderCardStylesCreator');
  // Zero or negative when everything fits, which is why the overlay tests for > 0. With 7 items
  // this is 3, and the fourth thumbnail shows "+3"; with 4 items it is 0 and with 2 it is -2, so
  // no overlay appears.
  const hiddenCount = productItems.length - MAX_THUMBNAILS;

  return (
    <View style={styles.strip}>
      {productItems.slice(0, MAX_THUMBNAILS).map(({ id, source }, index) => (
        <View key={id} testID={composeTestID(testID, `productItem${id}`)} style={styles.thumbnail}>
          <ImageContainer
            source={source}
            style={isSquareImage ? styles.squareImage : styles.image}
          />
          {hiddenCount > 0 && index === MAX_THUMBNAILS - 1 && (
            <View style={styles.overlay}>
              <Text numberOfLines={1} style={styles.count}>{`+${hiddenCount}`}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Label and value are separate texts in a row. The value is limited to one line and may shrink, so
 * a long value is cut off while the label stays readable. Callers check that there is a value
 * before rendering this.
 */
function OrderCardText({
  title,
  description,
  testID,
}: Record<'title' | 'description' | 'testID', string>): ReactNode {
  const styles = useOrganismStyles('orderCardStylesCreator');

  return (
    <View testID={testID} style={styles.line}>
      <Text style={styles.label}>{`${title}:`}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {description}
      </Text>
    </View>
  );
}

/** An order, or the items of a return. Its children stand at the end of the bottom row. */
export const OrderCard = memo(function OrderCard({
  testID = 'orderCard',
  ...props
}: OrderCardProps): ReactNode {
  // testID was split off to get its default, so props no longer contains it and it must be handed
  // to Thumbnails separately. The number and date are tested with !! below because an empty string
  // would otherwise be left as a bare child of a View, which React Native does not allow outside
  // Text.
  const { status, orderNumber, orderDate } = props;
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('orderCardStylesCreator');
  const { t, isRTL } = useLocale();
  // The comparison is exact, including case. A match colours the row title as invalid, but
  // navigationRowTitleStyle comes later in the style array and can override that colour.
  const hasFailed = status === 'CANCELLED' || status === 'FAILED PICKUP';
  // Shared by the card body and the chevron, so both open the same order.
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
        testID={composeTestID(testID, 'itemsContainerButton')}
        accessible={false}
        style={[styles.button, props.buttonStyle]}
        onPress={open}
      >
        <TextSectionTitle
          testID={composeTestID(testID, 'textSectionTitle')}
          title={props.rowTitle}
          subtitle={props.rowDescription}
          containerStyle={styles.statusRow}
          titleStyle={[hasFailed && styles.failedTitle, props.navigationRowTitleStyle]}
          subtitleStyle={[styles.description, props.navigationRowDescriptionStyle]}
          chipsType="informational-warning"
          chipsText={
            status === 'PENDING PAYMENT' ? t('orderDetailsStatus.pendingPayment.chips') : undefined
          }
          rightIcons={[{ name: isRTL ? 'Chevron Left' : 'Chevron Right', onPress: open }]}
        />
        <Thumbnails {...props} testID={testID} />
        <View style={styles.bottomRow}>
          <View style={styles.lines}>
            {!!orderNumber && (
              <OrderCardText
                testID={composeTestID(testID, 'orderNumber')}
                title={props.customOrderNumberText || t('orderSummary.orderNo')}
                description={orderNumber}
              />
            )}
            {!!orderDate && (
              <OrderCardText
                testID={composeTestID(testID, 'orderDate')}
                title={t('orderSummary.orderDate')}
                description={orderDate}
              />
            )}
          </View>
          {props.children}
        </View>
      </Pressable>
    </View>
  );
});
