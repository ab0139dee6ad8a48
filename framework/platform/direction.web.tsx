import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Direction } from './direction';

let current: 'ltr' | 'rtl' | undefined;
const listeners = new Set<() => void>();

export const direction: Direction = {
  isRTL: () => current === 'rtl',
  // The first call brings the stored language's direction. As on a phone, a later one waits
  // for the restart.
  force(rightToLeft, language) {
    document.documentElement.lang = language;
    if (current) return;
    current = rightToLeft ? 'rtl' : 'ltr';
    document.documentElement.dir = current;
    listeners.forEach((listener) => listener());
  },
};

// The browser's style sheets refuse `direction`, and make it from `writingDirection`.
export const leftToRight = { writingDirection: 'ltr' } as const;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function DirectionRoot({ children }: PropsWithChildren) {
  const dir = useSyncExternalStore(subscribe, () => current ?? 'ltr');
  return (
    <View style={styles.root} {...{ dir }}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
