import { createContext, type RefObject } from 'react';
import type { TextInputInstance, ViewInstance } from 'react-native';

export type InputRef = RefObject<TextInputInstance | null>;

export interface KeyboardHandling {
  /** Keeps this block above the keyboard. */
  handleNode: (node: ViewInstance | null) => void;
  /** Returns the function that takes the input off the register. */
  registerInputNode: (input: InputRef) => () => void;
  focusNextInput: (current: InputRef) => void;
  focusInputByRef: (input: InputRef) => void;
}

const ignore = () => {};

/** Outside a keyboard-handling scroll container an input works without any of this. */
export const HandleKeyboardContext = createContext<KeyboardHandling>({
  handleNode: ignore,
  registerInputNode: () => ignore,
  focusNextInput: ignore,
  focusInputByRef: ignore,
});
