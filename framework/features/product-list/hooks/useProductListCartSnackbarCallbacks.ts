import { useState } from 'react';

/** Shows messages one after another. The head of the queue is the one on screen. */
export function useProductListCartSnackbarCallbacks() {
  const [callbacks] = useState(() => {
    const queue: (() => void)[] = [];
    return {
      handleSnackbarCallback: (show: () => void) => {
        if (queue.push(show) === 1) show();
      },
      showNextSnackbar: () => {
        queue.shift();
        queue[0]?.();
      },
      dropSnackbars: () => void queue.splice(0),
    };
  });
  return callbacks;
}
