import { useEffect, useSyncExternalStore } from 'react';

import { readFontAsBase64 } from '@framework/platform/fonts';
import { whenIdle } from '@framework/platform/whenIdle';

/**
 * A hook that gives the base64 text of font files, or nothing until they are read. They are read
 * once, when the first web view asks, which keeps them out of the bundle and the start-up.
 */
export function createFontDataHook<Name extends string>(
  files: Record<Name, number>,
): () => Record<Name, string> | undefined {
  const listeners = new Set<() => void>();
  let data: Record<Name, string> | undefined;
  let reading: Promise<void> | undefined;

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }

  async function read() {
    try {
      const entries = Object.entries<number>(files).map(async ([name, file]) => [
        name,
        await readFontAsBase64(file),
      ]);
      data = Object.fromEntries(await Promise.all(entries)) as Record<Name, string>;
      listeners.forEach((listener) => listener());
    } catch {
      // Pages keep the web view's own fonts, and the next one tries again.
      reading = undefined;
    }
  }

  return function useFontData() {
    useEffect(() => whenIdle(() => void (reading ??= read())), []);
    return useSyncExternalStore(subscribe, () => data);
  };
}

export const fontFace = (family: string, ...declarations: string[]): string =>
  ['@font-face {', `font-family: ${family};`, ...declarations, '}'].join('\n');
