import { AccessibilityInfo } from 'react-native';

import { isIOS } from './os';

/** Has the screen reader say a text that has just come up. Only iOS leaves live regions unread. */
export function announce(text: string): void {
  // Queued, or the name of the button that the shopper has just pressed would cut the text off.
  if (isIOS) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
