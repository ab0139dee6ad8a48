import { useEffect, useLayoutEffect, useRef } from 'react';

import { useAppNavigation } from './hooks';

/** For a screen above steps that are over: every way back from it does this instead. */
export function useWayBack(leave: () => void): void {
  const navigation = useAppNavigation();
  const isLeaving = useRef(false);

  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isLeaving.current || !['GO_BACK', 'POP'].includes(event.data.action.type)) return;
        event.preventDefault();
        isLeaving.current = true;
        leave();
      }),
    [navigation, leave],
  );
}
