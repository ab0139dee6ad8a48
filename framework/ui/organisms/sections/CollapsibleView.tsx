/*
 * Shows a pressable title that opens and closes the content below it. The open state lives here
 * and isn't reported to the parent. It drives the icon, the `aria-expanded` value and the content
 * together.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';

export interface CollapsibleViewProps {
  titleContent: ReactNode;
  /**
   * Mounted while the section is open. Closing it unmounts them, so any state they hold themselves
   * is lost and they start afresh at the next opening.
   */
  children?: ReactNode;
  /** The first state only. */
  expanded?: boolean;
  showStatusIcon?: boolean;
  collapsedIcon?: IconName;
  expandedIcon?: IconName;
  titleContentWrapperStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function CollapsibleView({
  titleContent,
  children,
  expanded = false,
  showStatusIcon = true,
  collapsedIcon = 'Chevron Down',
  expandedIcon = 'Chevron Up',
  titleContentWrapperStyle,
  accessibilityLabel,
  testID,
}: CollapsibleViewProps): ReactNode {
  const Icon = useAtom('Icon');
  // `useState` reads `expanded` at the first render, so a later change of the prop doesn't move
  // the section. A parent that has to reset it can give the component a new `key`.
  const [isOpen, setIsOpen] = useState(expanded);

  return (
    <View>
      <Pressable
        testID={testID}
        role="button"
        aria-label={accessibilityLabel}
        aria-expanded={isOpen}
        style={titleContentWrapperStyle}
        onPress={() => setIsOpen(!isOpen)}
      >
        {titleContent}
        {showStatusIcon && <Icon name={isOpen ? expandedIcon : collapsedIcon} />}
      </Pressable>
      {isOpen && children}
    </View>
  );
}
