import { BottomSheetTextInput } from '@gorhom/bottom-sheet';

/** A field that lifts its sheet above the keyboard. */
export const SheetTextInput = BottomSheetTextInput;
