/*
 * Lays offer cards out in rows of two under an optional section title. Cards fill the rows from
 * left to right in reading order, and a press reports to the caller through `onCardPress`.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface GridCard {
  primaryText?: string;
  secondaryText?: string;
  imageUrl?: string;
  link?: string;
}

export interface OffersGridProps {
  data: readonly GridCard[];
  title?: string;
  /**
   * Belongs to the section title, so without a `title` it is not shown.
   */
  subtitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  cardPrimaryTextStyle?: StyleProp<TextStyle>;
  cardSecondaryTextStyle?: StyleProp<TextStyle>;
  onCardPress?: (card: GridCard) => void;
  testID?: string;
}

export const OffersGrid = memo(function OffersGrid(props: OffersGridProps): ReactNode {
  const { data, title, testID } = props;
  const OfferCard = useMolecule('OfferCard');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useMoleculeStyles('offersGridStylesCreator');

  // Without a card the cell is still drawn, empty. It takes up its half of the row, so that a
  // single last card does not stretch over the full width.
  const renderCell = (card?: GridCard) => (
    <View style={styles.cell}>
      {card && (
        <OfferCard
          {...card}
          testID={composeTestID(testID, 'offerCard')}
          type="grid"
          item={card}
          primaryTextStyle={props.cardPrimaryTextStyle}
          secondaryTextStyle={props.cardSecondaryTextStyle}
          onPress={props.onCardPress}
        />
      )}
    </View>
  );

  // Five cards give Math.ceil(5 / 2) = 3 rows. The last one reads data[4] and data[5], and the
  // second of these is undefined, which yields the empty cell. An empty list gives no rows.
  return (
    <View testID={testID}>
      {!!title && (
        <TextSectionTitle
          testID={composeTestID(testID, 'sectionTitle')}
          title={title}
          subtitle={props.subtitle}
          titleStyle={props.titleStyle}
        />
      )}
      {Array.from({ length: Math.ceil(data.length / 2) }, (_, row) => (
        <View key={row} style={styles.row}>
          {renderCell(data[2 * row])}
          {renderCell(data[2 * row + 1])}
        </View>
      ))}
    </View>
  );
});
