import { useState } from 'react';

import type { TextInputProps } from '@framework/ui/atoms/inputs/TextInput';

/** The props of a password input whose eye shows and hides what was typed. */
export function useHiddenEntry(): Partial<Omit<TextInputProps, 'onFocus'>> {
  const [isHidden, setIsHidden] = useState(true);
  return {
    secureTextEntry: isHidden,
    autoCapitalize: 'none',
    autoCorrect: false,
    iconRight: isHidden ? 'Eye Closed' : 'Eye Open',
    onRightIconPress: () => setIsHidden(!isHidden),
  };
}
