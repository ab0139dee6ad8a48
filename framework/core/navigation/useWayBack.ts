import { useEffect, useLayoutEffect, useRef } from 'react';

import { useAppNavigation } from './hooks';

/** For a screen after finished steps: every way back calls `leave` instead of returning to them. */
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
