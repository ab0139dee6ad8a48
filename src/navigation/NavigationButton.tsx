/*
 * Draws a header's back or close button with the HeaderButton that the registry supplies.
 */
import { useAtom } from '@framework/core/registry';

interface NavigationButtonProps {
  name: 'Arrow Left' | 'Cross';
  onPress: () => void;
}

export function NavigationButton(props: NavigationButtonProps) {
  const HeaderButton = useAtom('HeaderButton');
  return <HeaderButton testID="headerButton" {...props} />;
}
