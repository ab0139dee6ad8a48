/*
 * Reads once whether the app has just restarted, and keeps the answer in state.
 */
import { useCallback, useEffect, useState } from 'react';

import { useRestart } from '@framework/services/hooks';

/** `appJustRestarted` is undefined until the marker has been read. */
export function useAppRestartState() {
  const restart = useRestart();
  const [appJustRestarted, setAppJustRestarted] = useState<boolean>();

  useEffect(() => {
    void restart.isAppJustRestarted().then((isRestarted) => {
      // The stored marker is reset right after reading, so from here on the answer lives in this
      // state.
      void restart.resetKey();
      setAppJustRestarted(isRestarted);
    });
  }, [restart]);

  const resetAppRestartState = useCallback(() => setAppJustRestarted(false), []);
  return { appJustRestarted, resetAppRestartState };
}
