/*
 * Shows categories as a horizontal row of tiles under an optional section title. The carousel
 * keeps the list and the title for itself and hands its remaining props on to every tile
 * unchanged. A press travels the other way: the tile gives its whole entry to `onCategoryPress`,
 * and the caller decides where to go.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle } from 'react-native';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * No field is required. An empty title or subtitle leaves out its text, while the picture's
 * container is drawn even without an address.
 */
export interface CarouselCategoryEntry {
  title?: string;
  subtitle?: string;
  imgUrl?: string;
  /**
   * Not read by the tile, which just passes it back within the entry on a press.
   */
  deepLinkUrl?: string;
}

interface TileProps {
  /** "circle" or "squareWithPromo"; any other is a plain square. */
  variant?: string;
  isCenterAlignment?: boolean;
  categoryTitleStyle?: StyleProp<TextStyle>;
  categorySubtitleStyle?: StyleProp<TextStyle>;
  onCategoryPress?: (entry: CarouselCategoryEntry) => void;
  testID?: string;
}

/**
 * Extends the tile's props so that whatever the carousel does not take out itself can be spread
 * into the tiles. A new tile option needs no change in the carousel.
 */
export interface CarouselCategoryProps extends TileProps {
  items: readonly CarouselCategoryEntry[];
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
}

function CarouselCategoryItem({
  item,
  variant,
  testID,
  ...props
}: TileProps & { item: CarouselCategoryEntry }): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useMoleculeStyles('carouselCategoryStylesCreator');
  // The shape is the first half of the style keys, so "circle" leads to `roundTile`, `roundImage`
  // and `roundTexts`.
  const shape = variant === 'circle' ? 'round' : 'square';
  const isPromo = variant === 'squareWithPromo';
  // Round tiles are centred whatever `isCenterAlignment` says. Otherwise this is false or
  // undefined, which a style list ignores.
  const alignment = (props.isCenterAlignment || shape === 'round') && styles.centered;

  // In a style list the later entry wins, so the caller's text styles come last and can override
  // colour, font and alignment.
  return (
    <Pressable
      testID={testID}
      role="link"
      style={styles[`${shape}Tile`]}
      onPress={() => props.onCategoryPress?.(item)}
    >
      <ImageContainer
        testID={composeTestID(testID, 'itemImageContainer')}
        source={{ uri: item.imgUrl }}
        style={styles[`${shape}Image`]}
      />
      <View style={styles[`${shape}Texts`]}>
        {!!item.title && (
          <Text
            testID={composeTestID(testID, 'itemTitle')}
            style={[
              isPromo ? styles.promoTitle : styles.title,
              alignment,
              props.categoryTitleStyle,
            ]}
          >
            {item.title}
          </Text>
        )}
        {!!item.subtitle && (
          <Text
            testID={composeTestID(testID, 'itemSubtitle')}
            style={[
              isPromo ? styles.promoSubtitle : styles.subtitle,
              variant === 'square' && !item.title && styles.loneSubtitle,
              alignment,
              props.categorySubtitleStyle,
            ]}
          >
            {item.subtitle}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

export const CarouselCategory = memo(function CarouselCategory({
  items,
  title,
  titleStyle,
  testID,
  ...tile
}: CarouselCategoryProps): ReactNode {
  const Carousel = useMolecule('Carousel');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useMoleculeStyles('carouselCategoryStylesCreator');

  // The tiles share one test id, ending in the same "item" part, so a test has to tell them apart
  // by position or text.
  return (
    <View testID={testID}>
      {!!title && (
        <TextSectionTitle
          testID={composeTestID(testID, 'sectionTitle')}
          title={title}
          titleStyle={titleStyle}
        />
      )}
      <Carousel
        testID={composeTestID(testID, 'carousel')}
        items={items}
        listProps={{ contentContainerStyle: styles.list }}
        renderItem={({ item }) => (
          <CarouselCategoryItem {...tile} testID={composeTestID(testID, 'item')} item={item} />
        )}
      />
    </View>
  );
});
