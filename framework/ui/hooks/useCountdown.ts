import { useCallback, useEffect, useState } from 'react';

const fromNow = (seconds: number) => Date.now() + seconds * 1000;

/** Each tick reads the clock, as timers stand still while the app is in the background. */
export function useCountdown(seconds: number) {
  const [countDown, setCountDown] = useState(seconds);
  const [endsAt, setEndsAt] = useState(() => fromNow(seconds));
  const isRunning = countDown > 0;

  useEffect(() => {
    if (!isRunning) return;
    const tick = () => setCountDown(Math.max(Math.round((endsAt - Date.now()) / 1000), 0));
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isRunning, endsAt]);

  const restart = useCallback(() => {
    setCountDown(seconds);
    setEndsAt(fromNow(seconds));
  }, [seconds]);

  return { countDown, restart };
}
