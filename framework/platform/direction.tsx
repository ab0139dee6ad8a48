import type { PropsWithChildren } from 'react';
import { I18nManager } from 'react-native';

export interface Direction {
  /** How the screen is laid out now, which trails the language until the app restarts. */
  isRTL(): boolean;
  /** Only a browser's page has to name its language. */
  force(rightToLeft: boolean, language: string): void;
}

export const direction: Direction = {
  isRTL: () => I18nManager.isRTL,
  force(rightToLeft) {
    I18nManager.allowRTL(rightToLeft);
    I18nManager.forceRTL(rightToLeft);
  },
};

/** The style of what reads from the left in Arabic too. */
export const leftToRight = { direction: 'ltr', writingDirection: 'ltr' } as const;

/** Wraps the whole app. Phones mirror the layout by themselves; the browser needs a root for it. */
export function DirectionRoot({ children }: PropsWithChildren) {
  return children;
}
