import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type RefObject } from 'react';

/** Focuses the field whenever its screen comes to the front. */
export function useInputAutoFocus(input: RefObject<{ focus(): void } | null>): void {
  useFocusEffect(
    useCallback(() => {
      // A field cannot take the focus before its screen has been drawn.
      const frame = requestAnimationFrame(() => input.current?.focus());
      return () => cancelAnimationFrame(frame);
    }, [input]),
  );
}
