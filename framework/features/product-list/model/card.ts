/*
 * Describes what a product card takes in, and reads small facts out of product data with pure
 * helpers. The helpers hold no state and leave their arguments as they are, so a reducer can hand
 * them a draft: the list's reducer writes the variation that findVariation returns over the card.
 * Missing variations or swatches count as none.
 */
import type { LayoutRectangle, StyleProp, ViewStyle } from 'react-native';

import type { PlpProduct, PlpProductSwatch } from '@framework/features/catalogue/model/types';
import type { ProductPromotion } from '@framework/services/api/catalogue.types';

type ProductHandler = (product: PlpProduct) => void;

/** Keep the handlers' identities stable: the card is memoised. */
export interface ProductCardPLPProps {
  product: PlpProduct & { isClickable?: boolean };
  size?: 'S' | 'M' | 'L';
  onPress?: ProductHandler;
  onPromotionPress?: (promotion: ProductPromotion) => void;

  isAddedToFavorites?: boolean;
  favouritesIconActiveColor?: string;
  onAddToFavoritesPress?: (
    codes: Pick<PlpProduct, 'productCode' | 'styleCode'>,
    product: PlpProduct,
  ) => void;

  /** Swatch presses are passed on only by a card that knows its place in a list. */
  productItemIndex?: number;
  onSwatchPress?: (productIndex: number, swatch: PlpProductSwatch) => void;
  onClickSwatchChevron?: ProductHandler;
  onSwipeSwatchColor?: ProductHandler;
  onSwipeSwatchImage?: ProductHandler;
  onSwatchLayout?: (layout: LayoutRectangle) => void;

  isAddToBagButtonVisible?: boolean;
  isAddingToCartInProgress?: boolean;
  onAddToBagPress?: ProductHandler;

  withSlider?: boolean;
  isSquareImage?: boolean;
  shouldHidePriceIfNull?: boolean;
  productNameNumberOfLines?: number;
  collectionLabelsNumberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * With a slider the result has one entry per medium, an empty string standing for a missing URL,
 * so positions match the media. Without a slider it has exactly one entry, even if there are no
 * media.
 */
export function getCardImages(media: PlpProduct['media'], withSlider = false): string[] {
  if (withSlider) return media.map(({ baseUrl }) => baseUrl ?? '');
  // The first look-book image is the cover wherever it stands; failing that, the first medium is.
  const cover = media.find(({ imageType }) => imageType === 'LOOK_BOOK') ?? media[0];
  return [cover?.baseUrl ?? ''];
}

export const findVariation = (card: PlpProduct, code: string) =>
  card.variations?.find(({ productCode }) => productCode === code);

export const hasSeveralColours = ({ swatches }: Pick<PlpProduct, 'swatches'>) =>
  (swatches?.length ?? 0) > 1;

/**
 * Both codes have to match; -1 means that no card does.
 */
export const indexOfProduct = (
  cards: readonly PlpProduct[],
  { productCode, styleCode }: PlpProduct,
) => cards.findIndex((card) => card.productCode === productCode && card.styleCode === styleCode);

/** The tutorial is shown on a card of the first row. */
export const TUTORIAL_CARD_COUNT = 2;
