/*
 * Lays out the outer box of a list row: a plain View when no press handler is given, a Pressable
 * otherwise, with the same accessibility and style props on both. The caller's styles come after
 * the row's own, so they win where the two overlap.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CARD_AREA } from '@framework/core/constants/layout';
import { useMoleculeStyles } from '@framework/core/registry';

import type { BaseListItemProps } from './types';

interface ListItemWrapperProps extends Pick<
  BaseListItemProps<unknown>,
  | 'testID'
  | 'contentAlign'
  | 'applyRTL'
  | 'accessibilityState'
  | 'hasControls'
  | 'containerStyle'
  | 'disabled'
  | 'children'
> {
  containerSize: 'S' | 'M' | 'L';
  onPress?: () => void;
}

export const ListItemWrapper = memo(function ListItemWrapper({
  testID,
  contentAlign,
  applyRTL,
  accessibilityState,
  hasControls,
  containerStyle,
  containerSize,
  disabled,
  onPress,
  children,
}: ListItemWrapperProps): ReactNode {
  const styles = useMoleculeStyles('listItemStylesCreator');
  // Only `height` counts: `{ height: 80 }` drops the size's container style, while a caller's
  // `minHeight` leaves it in place.
  const hasOwnHeight = StyleSheet.flatten(containerStyle)?.height !== undefined;
  const row = {
    accessibilityState,
    'aria-selected': accessibilityState?.selected,
    style: [
      applyRTL ? styles.directionReverse : styles.directionRow,
      styles.container,
      !hasOwnHeight && styles[`container${containerSize}`],
      containerStyle,
      contentAlign && { alignItems: contentAlign },
    ],
  };

  // A row without a press turns the testID `cart` into `row_cart`; a pressable one keeps `cart`.
  if (!onPress)
    return (
      <View {...row} testID={testID && `row_${testID}`}>
        {children}
      </View>
    );
  // A row with controls of its own takes CARD_AREA's props in place of the button role.
  return (
    <Pressable
      {...row}
      {...(hasControls ? CARD_AREA : { role: 'button' })}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
    >
      {children}
    </Pressable>
  );
});
