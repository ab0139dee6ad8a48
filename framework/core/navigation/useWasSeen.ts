import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '../hooks/useStaticCallback';
import { selectIsUserAuthorized } from '../user/selectors';

/**
 * Whether she has left the screen while it showed its content. On her return that stays, and loads again
 * behind what she sees. What she saw as a guest tells nothing of her account.
 */
export function useWasSeen(isShown: boolean): boolean {
  const isCustomer = useSelector(selectIsUserAuthorized);
  const [wasCustomer, setWasCustomer] = useState<boolean>();
  const wasSeen = wasCustomer === isCustomer;
  // What stayed while it could not load again is still there the next time.
  const leave = useStaticCallback(() =>
    setWasCustomer(isShown || wasSeen ? isCustomer : undefined),
  );
  useFocusEffect(useCallback(() => leave, [leave]));
  return wasSeen;
}
