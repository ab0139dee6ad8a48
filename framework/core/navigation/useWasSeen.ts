import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useStaticCallback } from '../hooks/useStaticCallback';

/**
 * Whether she has left the screen while it showed its content. On her return that stays, and loads again
 * behind what she sees.
 */
export function useWasSeen(isShown: boolean): boolean {
  const [wasSeen, setWasSeen] = useState(false);
  const leave = useStaticCallback(() => setWasSeen(isShown));
  useFocusEffect(useCallback(() => leave, [leave]));
  return wasSeen;
}
