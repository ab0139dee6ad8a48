/*
 * Shows a rating as a row of stars and, with onChange, lets the user choose one. The component
 * works out each star's type from the value and leaves drawing and pressing to RatingPoint. It
 * holds no state: a press only calls onChange, and the stars change when a new value comes in.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';
import { createNumericArray } from '@framework/core/utils/numbers';
import { useLocale } from '@framework/services/hooks';

import { composeTestID } from '../../utils/composeTestID';
import { RatingPoint, type RatingPointProps } from './RatingPoint';

export interface RatingsProps {
  value?: number;
  range?: number;
  size?: 'S' | 'M' | 'L';
  onChange?: (value: number) => void;
  /** A screen reader says it with each star to choose from. */
  question?: string;
  disabled?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const getRatingIconSize = (size: 'S' | 'M' | 'L') => ({ S: 16, M: 20, L: 32 })[size];

/**
 * A started star counts as half, whatever the fraction: with a value of 3.2 or 3.8, point 3 is
 * filled, point 4 is half and point 5 is empty.
 */
function getRatingItemType(value: number, point: number): RatingPointProps['type'] {
  if (value >= point) return 'filled';
  return value > point - 1 ? 'half' : 'empty';
}

export function Ratings({
  value = 0,
  range = 5,
  size = 'M',
  onChange,
  question,
  disabled,
  color,
  style,
  testID,
}: RatingsProps): ReactNode {
  const styles = useAtomStyles('ratingsStylesCreator');
  const { t } = useLocale();
  // S and M share the narrow spacing.
  const spacing = size === 'L' ? 'Large' : 'Basic';
  // As one picture, because a screen reader would stop at each star.
  const asPicture = {
    accessible: true,
    role: 'img',
    'aria-label': `${value} ${t('common.stars', { count: value })}`,
  } as const;

  // isChosen needs an exact match, so a value of 3.5 leaves every star unchecked.
  return (
    <View
      testID={testID}
      {...(!onChange && asPicture)}
      aria-valuetext={String(value)}
      style={[styles.container, styles[`container${spacing}`], style]}
    >
      {createNumericArray(range).map((point) => (
        <RatingPoint
          key={point}
          testID={composeTestID(testID, 'point')}
          type={getRatingItemType(value, point)}
          size={getRatingIconSize(size)}
          value={point}
          question={question}
          isChosen={point === value}
          onPress={onChange}
          disabled={disabled}
          color={color}
          style={styles[`point${spacing}`]}
        />
      ))}
    </View>
  );
}
