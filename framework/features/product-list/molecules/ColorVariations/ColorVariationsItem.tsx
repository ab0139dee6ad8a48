/*
 * Draws one swatch as a pressable frame around a disc, which shows a picture, several colours or
 * one flat colour. Several colours and a picture can be drawn together, the picture placed over
 * them; the flat disc appears only when there is neither. The component holds no state: the parent
 * says whether it is selected and gets the whole swatch back on a press.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import type { PlpProductSwatch } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';
import {
  checkIfMultiColor,
  getColourKeys,
  MULTI_COLOR_SEPARATOR,
} from '@framework/ui/utils/colors';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface ColorVariationsItemProps {
  item: PlpProductSwatch;
  index: number;
  size: 'S' | 'M';
  isSelected: boolean;
  handlePress: (swatch: PlpProductSwatch) => void;
  testID?: string;
}

/**
 * One picture size serves both S and M.
 */
const IMAGE_SIZE = 19;

/** A swatch in the colour of the page would not be seen without a border. */
const checkIfWithBorder = (colorValue: string, pageColor: string) =>
  colorValue.toUpperCase().split(MULTI_COLOR_SEPARATOR).includes(pageColor.toUpperCase());

export function ColorVariationsItem(props: ColorVariationsItemProps): ReactNode {
  const { item, index, size, isSelected } = props;
  const { colorValue, imageValue } = item;
  const MultiColor = useAtom('MultiColor');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useMoleculeStyles('colorVariationsStylesCreator');
  const { background } = useTheme().colors;
  const { t } = useLocale();

  // Adds the index to the part's name, so the third swatch's button ends in `button2` and swatches
  // of one row stay apart.
  const idOf = (part: string) => composeTestID(props.testID, `${part}${index}`);
  // The search brings a swatch without its name.
  const colourNames = getColourKeys(colorValue)
    .map((key) => t(key))
    .join(' / ');
  const isMultiColor = checkIfMultiColor(colorValue);
  // One matching part is enough for the border: a swatch of two colours gets it when either equals
  // the page's background. Letter case does not matter, so `#ffffff` matches `#FFFFFF`.
  const disc = [
    styles[`disc${size}`],
    checkIfWithBorder(colorValue, background.option1) && styles.bordered,
  ];

  // The label falls back in steps: the swatch's own name, the translated colour names, then the
  // word for colour with a number counted from 1, so index 2 reads as 3. `||` is used so that an
  // empty string moves on to the next step too. An empty `colorValue` becomes `undefined`, which
  // leaves the flat disc without a background.
  return (
    <Pressable
      testID={idOf('button')}
      role="button"
      aria-label={item.attributeName || colourNames || `${t('common.color')} ${index + 1}`}
      aria-selected={isSelected}
      style={[styles.frame, styles[`frame${size}`], isSelected && styles.selected]}
      onPress={() => props.handlePress(item)}
    >
      {isMultiColor && (
        <MultiColor
          testID={idOf('multiColor')}
          color={colorValue}
          size={size}
          additionalStyles={disc}
        />
      )}
      {!!imageValue && (
        <ImageContainer
          testID={idOf('image')}
          source={{ uri: imageValue }}
          roundImageSize={IMAGE_SIZE}
          style={[disc, styles.image]}
        />
      )}
      {!isMultiColor && !imageValue && (
        <View testID={idOf('color')} style={[disc, { backgroundColor: colorValue || undefined }]} />
      )}
    </Pressable>
  );
}
