import type { CartItem, MovedLine, PressedLine } from '../../model/types';

export interface ProductCardCartProps {
  product: CartItem;
  onCardPress?: (line: PressedLine) => void;
  onQuantityPress?: (line: CartItem) => void;
  onColorAndSizePress?: (line: CartItem) => void;
  onDeletePress?: () => void;
  onAddToFavoritesPress?: (codes: MovedLine, line: CartItem) => void;
  /** Shows the colour and size in a selector instead of as text, even where there is nothing to choose. */
  isSizeColorSelectorEnabled?: boolean;
  isSwatchesImage?: boolean;
  isSquareImage?: boolean;
  testID?: string;
}
