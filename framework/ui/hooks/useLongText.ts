import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

// More than one line of large texts has, and less than a button leaves of two lines.
const WRAPPED = 1.5;

/** Tells when a text takes more than one line of its usual type. */
export function useLongText(text: string | undefined, usualLineHeight = Infinity) {
  const [longText, setLongText] = useState<string>();

  function noteWrapping({ nativeEvent }: LayoutChangeEvent) {
    if (nativeEvent.layout.height > WRAPPED * usualLineHeight) setLongText(text);
  }
  return { isLong: !!text && longText === text, noteWrapping };
}
