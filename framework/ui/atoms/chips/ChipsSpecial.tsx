/*
 * Renders the special chips: a title and, if asked for, an icon after it in the markup. createChip
 * binds a kind, and for some kinds a fixed icon setting, to a component that fetches the kind's
 * styles and passes everything to one shared base.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';
import type { StyledChipProps } from './types';

export interface ChipsSpecialProps extends StyledChipProps {
  /**
   * Takes effect only on the offer and reward chip, as the other kinds fix it.
   */
  withIcon?: boolean;
  iconName?: IconName;
  iconWrapperStyle?: StyleProp<ViewStyle>;
}

interface ChipsSpecialBaseProps extends ChipsSpecialProps {
  /**
   * Names just the keys the base reads, so the separately built offer and reward styles fit as
   * well.
   */
  styles: Record<'chipsWrapperS' | 'chipsWrapperM' | 'chipsIcon', ViewStyle> & {
    chipsText: TextStyle;
  };
}

function ChipsSpecialBase({
  title,
  size = 'S',
  styles,
  withIcon,
  iconName = 'Rating',
  textStyle,
  wrapperStyle,
  iconWrapperStyle,
  onLayout,
  testID,
}: ChipsSpecialBaseProps): ReactNode {
  const Icon = useAtom('Icon');
  const { spacing } = useTheme();

  return (
    <View testID={testID} onLayout={onLayout} style={[styles[`chipsWrapper${size}`], wrapperStyle]}>
      <Text testID={composeTestID(testID, 'title')} style={[styles.chipsText, textStyle]}>
        {title}
      </Text>
      {withIcon && (
        <View style={[styles.chipsIcon, iconWrapperStyle]}>
          <Icon testID={composeTestID(testID, 'icon')} name={iconName} size={spacing.x3} />
        </View>
      )}
    </View>
  );
}

type Kind = 'discount' | 'productPromo' | 'ratings' | 'offerAndReward';

/**
 * The fixed props are spread after the caller's, so they win: a ratings chip given withIcon false
 * still shows its icon.
 */
const createChip = (kind: Kind, fixed?: Pick<ChipsSpecialProps, 'withIcon'>) =>
  function ChipsSpecial(props: ChipsSpecialProps): ReactNode {
    // The kind 'ratings' asks for 'ratingsChipsSpecialStylesCreator', so a new kind needs styles
    // registered under the matching name.
    const styles = useAtomStyles(`${kind}ChipsSpecialStylesCreator`);
    return <ChipsSpecialBase {...props} {...fixed} styles={styles} />;
  };

export const DiscountChipsSpecial = createChip('discount', { withIcon: false });
export const ProductPromoChipsSpecial = createChip('productPromo', { withIcon: false });
export const RatingsChipsSpecial = createChip('ratings', { withIcon: true });
/**
 * Nothing is fixed here, so the icon shows only if the caller sets withIcon, and it is 'Rating'
 * unless iconName says otherwise.
 */
export const OfferAndRewardChipsSpecial = memo(createChip('offerAndReward'));
