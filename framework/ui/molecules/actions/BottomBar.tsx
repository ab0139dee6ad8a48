/*
 * Draws a bar with optional labels, extra content, one or two actions and a footnote, from top to
 * bottom. The primary button stands alone, or takes the second half of a row whose first half
 * holds the secondary item picked by the variant's `type`. Atoms and styles are looked up in the
 * registry by name. The bottom padding follows the safe area unless a tab bar lies below.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { memo, use, type ComponentProps, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { ButtonProps } from '../../atoms/buttons/Button';
import type { DropdownProps } from '../../atoms/inputs/Dropdown';
import type { QuantitySelectorStepperProps } from '../../atoms/selection/QuantitySelectorStepper';
import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';

/**
 * The `type` tag ties each kind of item to its own props, so the switch in `SecondaryItem` can
 * spread them without a cast.
 */
export type SecondaryItemVariant =
  | { type: 'button'; props: ButtonProps }
  | { type: 'stepper'; props: QuantitySelectorStepperProps }
  | { type: 'selector'; props: DropdownProps };

export interface BottomBarProps {
  primaryButtonProps: ButtonProps;
  secondaryItemVariant?: SecondaryItemVariant;
  labelOptions?: { label?: string; subLabel?: string; rightLabel?: string };
  renderAdditionalTopContent?: () => ReactNode;
  /**
   * An empty string draws nothing, just like a missing footnote.
   */
  footNote?: string;
  /** Off by default above the tab bar, which keeps clear of the screen's edge itself. */
  safeAreaBottom?: boolean;
  /**
   * Comes before the safe area padding in the style array, so a `paddingBottom` given here has
   * effect only when `safeAreaBottom` is false.
   */
  containerStyle?: ComponentProps<typeof Animated.View>['style'];
  testID?: string;
}

function SecondaryItem({
  variant,
  testID,
}: {
  variant: SecondaryItemVariant;
  testID?: string;
}): ReactNode {
  // The three lookups stand before the switch because hooks must run in the same order when the
  // variant changes.
  const Button = useAtom('Button');
  const Dropdown = useAtom('Dropdown');
  const QuantitySelectorStepper = useAtom('QuantitySelectorStepper');

  switch (variant.type) {
    case 'button':
      // The variant's props are spread last, so a `testID` among them replaces the composed one.
      // The same holds for the other two kinds.
      return <Button testID={composeTestID(testID, 'secondaryButton')} {...variant.props} />;
    case 'selector':
      return <Dropdown testID={composeTestID(testID, 'secondaryButton')} {...variant.props} />;
    case 'stepper':
      return (
        <QuantitySelectorStepper
          testID={composeTestID(testID, 'quantitySelectorStepper')}
          {...variant.props}
        />
      );
  }
}

/**
 * `memo` compares props shallowly, so objects written inline for `primaryButtonProps` or
 * `labelOptions` make the bar render with its parent. The default of `safeAreaBottom` reads the
 * context only when the prop is undefined; `use`, unlike other hooks, may be called conditionally.
 */
export const BottomBar = memo(function BottomBar({
  primaryButtonProps,
  secondaryItemVariant,
  labelOptions,
  renderAdditionalTopContent,
  footNote,
  safeAreaBottom = use(BottomTabBarHeightContext) === undefined,
  containerStyle,
  testID,
}: BottomBarProps): ReactNode {
  const Button = useAtom('Button');
  const TextWithLabel = useAtom('TextWithLabel');
  const styles = useMoleculeStyles('bottomBarStyleCreator');
  const { spacing } = useTheme();
  // An inset of 34 gives a bottom padding of 34, in place of the container's own rather than on
  // top of it. An inset of 0 falls back to `spacing.x4`.
  const { bottom } = useSafeAreaInsets();
  const primaryButton = <Button {...primaryButtonProps} />;

  return (
    <Animated.View
      testID={testID}
      style={[
        styles.container,
        containerStyle,
        safeAreaBottom && { paddingBottom: bottom || spacing.x4 },
      ]}
    >
      {labelOptions && (
        <View style={styles.labelContainer}>
          <TextWithLabel title={labelOptions.label ?? ''} label={labelOptions.subLabel ?? ''} />
          {!!labelOptions.rightLabel && (
            <Text testID={composeTestID(testID, 'rightLabel')} style={styles.rigthLabel}>
              {labelOptions.rightLabel}
            </Text>
          )}
        </View>
      )}
      {renderAdditionalTopContent?.()}
      {secondaryItemVariant ? (
        <View style={styles.actionsContainer}>
          <View style={styles.buttonContainer}>
            <SecondaryItem variant={secondaryItemVariant} testID={testID} />
          </View>
          <View style={styles.buttonContainer}>{primaryButton}</View>
        </View>
      ) : (
        primaryButton
      )}
      {!!footNote && <Text style={styles.footNote}>{footNote}</Text>}
    </Animated.View>
  );
});
