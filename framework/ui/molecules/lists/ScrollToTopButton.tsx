/*
 * Renders an arrow button that starts hidden and appears once its owner calls `setIsShown(true)`
 * through the ref. A press only calls `onPress`; hiding the button again is left to the owner.
 */
import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export interface ScrollToTopButtonHandle {
  setIsShown(isShown: boolean): void;
}

export interface ScrollToTopButtonProps {
  ref?: Ref<ScrollToTopButtonHandle>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Holds its own visibility, so that scrolling never renders the screen again. */
export function ScrollToTopButton({
  ref,
  onPress,
  style,
  testID = 'scrollToTopButton',
}: ScrollToTopButtonProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('scrollToTopButtonStylesCreator');
  const { t } = useLocale();
  const [isShown, setIsShown] = useState(false);
  // The empty dependency list is enough, because React keeps a state setter the same for the
  // component's whole life.
  useImperativeHandle(ref, () => ({ setIsShown }), []);

  // Comes after the hooks, so their order holds and the ref handle still works while nothing is
  // drawn.
  if (!isShown) return null;
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={t('accessibility.scrollToTop')}
      style={[styles.container, style]}
      onPress={() => onPress()}
    >
      <Icon name="Arrow Up" size={20} />
    </Pressable>
  );
}
