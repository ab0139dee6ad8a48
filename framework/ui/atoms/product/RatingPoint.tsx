/*
 * Draws one star of a rating. With onPress it is a radio button that reports its own value;
 * without it the star takes the PRESS_AREA props instead of the radio ones.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { PRESS_AREA } from '@framework/core/constants/layout';
import { useAtom, useAtomStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { composeTestID } from '../../utils/composeTestID';

export interface RatingPointProps {
  type: 'filled' | 'half' | 'empty';
  size: number;
  value: number;
  question?: string;
  /**
   * Becomes the checked state of the radio button, so it has no effect without onPress.
   */
  isChosen: boolean;
  onPress?: (value: number) => void;
  disabled?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const iconNames = { filled: 'Rating Filled', half: 'Rating Half', empty: 'Rating' } as const;
const getRatingIconName = (type: RatingPointProps['type']) => iconNames[type];

export function RatingPoint({
  type,
  size,
  value,
  question = '',
  isChosen,
  onPress,
  disabled,
  color,
  style,
  testID,
}: RatingPointProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('ratingsStylesCreator');
  const { t, isRTL } = useLocale();
  // The label joins the question with the star count, so that a screen reader names the choice
  // this star stands for.
  const choice = {
    role: 'radio',
    'aria-checked': isChosen,
    'aria-label': `${question} ${t('productReview.starsCount', { count: value })}`,
  } as const;

  // In a right-to-left layout the icon is mirrored, which matters for the half star.
  return (
    <Pressable
      testID={testID}
      {...(onPress ? choice : PRESS_AREA)}
      disabled={disabled}
      onPress={() => onPress?.(value)}
      style={style}
    >
      <Icon
        testID={composeTestID(testID, 'icon')}
        accessibilityLabel={type}
        name={getRatingIconName(type)}
        size={size}
        color={color}
        style={isRTL && styles.iconRtl}
      />
    </Pressable>
  );
}
