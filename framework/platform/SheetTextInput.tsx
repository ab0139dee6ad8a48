import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

/** A field that lifts its sheet above the keyboard, so no form needs its `ref` to scroll to it. */
export function SheetTextInput({
  ref: _ref,
  ...props
}: TextInputProps & { ref?: Ref<TextInputInstance> }): ReactNode {
  return <BottomSheetTextInput {...props} />;
}
