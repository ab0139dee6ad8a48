import { useCallback, useEffect, useState } from 'react';

export function useCountdown(seconds: number) {
  const [countDown, setCountDown] = useState(seconds);
  const [run, setRun] = useState(0);
  const isRunning = countDown > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setCountDown((left) => Math.max(left - 1, 0)), 1000);
    return () => clearInterval(timer);
  }, [isRunning, run]);

  const restart = useCallback(() => {
    setCountDown(seconds);
    setRun((count) => count + 1);
  }, [seconds]);

  return { countDown, restart };
}
