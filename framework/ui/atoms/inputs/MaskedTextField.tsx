import { useRef, useState, type ReactNode, type Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

import { leftToRight } from '@framework/platform/direction';

import { applyMask, caretAfterEdit, isDeletion, packDigits } from '../../forms/masks';

export interface TextFieldProps extends Omit<TextInputProps, 'onChangeText'> {
  ref?: Ref<TextInputInstance>;
  mask?: string;
  /** `extracted` is the text without the mask's decoration; only a masked field has it. */
  onChangeText?: (text: string, extracted?: string) => void;
}

export function MaskedTextField({
  mask = '',
  value,
  style,
  onChangeText,
  onSelectionChange,
  ...props
}: TextFieldProps): ReactNode {
  const [ownText, setOwnText] = useState('');
  // Held only after an edit in the middle, where formatting would throw the caret to the end.
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const lastCaret = useRef(0);
  const shown = applyMask(mask, value ?? ownText).formatted;

  const handleChange = (typed: string) => {
    // After a deletion in a date, the shortened part is about to be typed anew, so it gets no leading zero.
    const format = isDeletion(shown, typed, lastCaret.current) ? packDigits : applyMask;
    const { formatted, extracted } = format(mask, typed);
    const caret = caretAfterEdit(mask, shown, typed, lastCaret.current);
    lastCaret.current = caret;
    setSelection(caret < formatted.length ? { start: caret, end: caret } : undefined);
    setOwnText(formatted);
    onChangeText?.(formatted, extracted);
  };

  return (
    <TextInput
      autoCorrect={false}
      {...props}
      value={shown}
      selection={selection}
      // Groups of digits would change places in a right-to-left field.
      style={[style, leftToRight]}
      onChangeText={handleChange}
      onSelectionChange={(event) => {
        lastCaret.current = event.nativeEvent.selection.end;
        setSelection(undefined);
        onSelectionChange?.(event);
      }}
    />
  );
}
