import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

// In usual line heights: more than one line of the largest text size, less than two lines in a button.
const WRAPPED = 1.5;

/** Tells when a text takes more than one line of its usual type. */
export function useLongText(text: string | undefined, usualLineHeight = Infinity) {
  const [longText, setLongText] = useState<string>();

  function noteWrapping({ nativeEvent }: LayoutChangeEvent) {
    if (nativeEvent.layout.height > WRAPPED * usualLineHeight) setLongText(text);
  }
  return { isLong: !!text && longText === text, noteWrapping };
}
