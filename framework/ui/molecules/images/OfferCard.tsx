/*
 * Draws an offer either as a grid card with the picture on top or as a low row with the picture at
 * the start. The type selects the styles by name, the order of the two texts and whether an icon
 * button can appear. Presses on the card and on the button both hand back `item`.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { CARD_AREA, HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';

export interface OfferCardProps<Item> {
  type: 'grid' | 'line';
  /**
   * Passed unchanged to both callbacks, so one handler can serve many cards.
   */
  item: Item;
  imageUrl?: string;
  primaryText?: string;
  secondaryText?: string;
  /**
   * Has an effect on grid cards only. The button is drawn even without `onIconButtonPress`, and
   * its press then does nothing.
   */
  iconName?: IconName;
  onIconButtonPress?: (item: Item) => void;
  onPress?: (item: Item) => void;
  primaryTextStyle?: StyleProp<TextStyle>;
  secondaryTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const OfferCard = memoGeneric(function OfferCard<Item>({
  type,
  item,
  imageUrl,
  primaryText,
  secondaryText,
  iconName,
  onIconButtonPress,
  onPress,
  primaryTextStyle,
  secondaryTextStyle,
  containerStyle,
  testID,
}: OfferCardProps<Item>): ReactNode {
  const ButtonIcon = useAtom('ButtonIcon');
  const Image = useAtom('Image');
  const styles = useMoleculeStyles('offerCardStylesCreator');
  const isGrid = type === 'grid';
  const hasButton = isGrid && iconName;

  // Missing or empty text gives false, so no empty Text takes up room. On a card with a button
  // this text carries the link role in place of the card, which then contains a second control.
  const primary = !!primaryText && (
    <Text
      testID={composeTestID(testID, `${type}PrimaryText`)}
      role={hasButton ? 'link' : undefined}
      numberOfLines={isGrid ? 3 : 2}
      style={[styles[`${type}PrimaryText`], primaryTextStyle]}
    >
      {primaryText}
    </Text>
  );
  // Its test ID has no type prefix, unlike that of the primary text.
  const secondary = !!secondaryText && (
    <Text
      testID={composeTestID(testID, 'secondaryText')}
      numberOfLines={2}
      style={[styles[`${type}SecondaryText`], secondaryTextStyle]}
    >
      {secondaryText}
    </Text>
  );

  // A grid card without texts drops the text container and its top margin, while a line card keeps
  // it to fill the rest of the row. Grid cards put the primary text first, line cards the
  // secondary text.
  return (
    <Pressable
      {...(hasButton ? CARD_AREA : { role: 'link' })}
      testID={testID}
      style={[styles[`${type}Container`], containerStyle]}
      onPress={() => onPress?.(item)}
    >
      <Image
        source={{ uri: imageUrl }}
        style={styles[`${type}Image`]}
        testID={composeTestID(testID, 'image')}
      />
      {hasButton && (
        <ButtonIcon
          icon={iconName}
          hitSlop={HIT_SLOP_12}
          style={styles.buttonIcon}
          onPress={() => onIconButtonPress?.(item)}
          testID={composeTestID(testID, 'buttonIcon')}
        />
      )}
      {(!isGrid || primary || secondary) && (
        <View
          testID={composeTestID(testID, 'textContainer')}
          style={styles[`${type}TextContainer`]}
        >
          {isGrid ? primary : secondary}
          {isGrid ? secondary : primary}
        </View>
      )}
    </Pressable>
  );
});
