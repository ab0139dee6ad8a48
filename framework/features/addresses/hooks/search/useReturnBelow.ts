import { StackActions } from '@react-navigation/native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';

import type { PickedOption, PickedPlace } from '../../model/routes';

/** Closes a picker and merges its result into the parameters of the screen that opened it. */
export function useReturnBelow() {
  const navigation = useAppNavigation();

  return useStaticCallback((result: PickedOption | PickedPlace) => {
    const { routes, index } = navigation.getState();
    const below = routes[Math.max(index - 1, 0)];
    // A second press can arrive while the picker slides away.
    if (below && navigation.isFocused())
      navigation.dispatch(StackActions.popTo(below.name, result, { merge: true }));
  });
}
