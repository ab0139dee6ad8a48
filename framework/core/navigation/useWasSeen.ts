import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '../hooks/useStaticCallback';
import { selectIsUserAuthorized } from '../user/selectors';

/**
 * Whether the shopper has left this screen while it showed its content. On her return the content then stays,
 * and loads again without a loader. Once she has signed in or out, the content counts as new.
 */
export function useWasSeen(isShown: boolean): boolean {
  const isCustomer = useSelector(selectIsUserAuthorized);
  const [wasCustomer, setWasCustomer] = useState<boolean>();
  const wasSeen = wasCustomer === isCustomer;
  // Content that could not load again on her return was still shown, so it counts too.
  const leave = useStaticCallback(() =>
    setWasCustomer(isShown || wasSeen ? isCustomer : undefined),
  );
  useFocusEffect(useCallback(() => leave, [leave]));
  return wasSeen;
}
