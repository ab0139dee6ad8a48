import { createContext, Fragment, useReducer, type PropsWithChildren } from 'react';

export const RemountContext = createContext<(() => void) | null>(null);

/**
 * Remounts its children when the toggle of a hook they use flips: React cannot start or stop
 * running a hook within one mount. Every screen has one around it.
 */
export function ToggleBoundary({ children }: PropsWithChildren) {
  const [generation, remount] = useReducer((count: number) => count + 1, 0);
  return (
    <RemountContext value={remount}>
      <Fragment key={generation}>{children}</Fragment>
    </RemountContext>
  );
}
