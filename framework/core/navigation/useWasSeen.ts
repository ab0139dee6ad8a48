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
  const leave = useStaticCallback(() => setWasCustomer(isShown ? isCustomer : undefined));
  useFocusEffect(useCallback(() => leave, [leave]));
  return wasCustomer === isCustomer;
}
