import { useEffect, useState } from 'react';

/** One timer that a new start replaces and an unmount cancels. */
export function useTimeout() {
  const [timeout] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const clear = () => clearTimeout(timer);
    const start = (work: () => void, delayMs: number) => {
      clear();
      timer = setTimeout(() => work(), delayMs);
    };
    return { start, clear };
  });
  useEffect(() => timeout.clear, [timeout]);
  return timeout;
}
