import { createContext, useContext, useEffect, useSyncExternalStore } from 'react';

/** The portal host that draws a menu. */
export const HostContext = createContext<string | undefined>(undefined);

const menus = new Set<{ host?: string; close: () => void }>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function useCountAsOpenMenu(isOpen: boolean, close: () => void): void {
  const host = useContext(HostContext);
  useEffect(() => {
    if (!isOpen) return;
    const menu = { host, close };
    menus.add(menu);
    listeners.forEach((listener) => listener());
    return () => {
      menus.delete(menu);
      listeners.forEach((listener) => listener());
    };
  }, [isOpen, host, close]);
}

/** Closes the menus that lie over the screen in view. */
export const closeOpenMenus = (): void => menus.forEach(({ close }) => close());

/** Whether a menu lies over the screen in view. */
export const useIsMenuOpen = () => useSyncExternalStore(subscribe, () => menus.size > 0);

/** Whether an open menu is drawn by this portal host, and so covers its children. */
export const useHasOpenMenu = (name: string) =>
  useSyncExternalStore(subscribe, () => [...menus].some(({ host }) => host === name));
