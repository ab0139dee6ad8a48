/*
 * Links one text field to the keyboard handling supplied through context. The field registers
 * itself while it is editable, and the returned functions report its block or move the focus on.
 */
import { use, useEffect, useImperativeHandle, useMemo, useRef, type Ref } from 'react';
import type { TextInputInstance, ViewInstance } from 'react-native';

import { HandlerContainerContext } from './HandleContainer';
import { HandleKeyboardContext } from './HandleKeyboardContext';

/** Attach `containerToHandleRef` to the block that must stay visible and `inputRef` to its field. */
export function useHandleKeyboardInput(outerRef?: Ref<TextInputInstance>, isEditable = true) {
  const { handleNode, registerInputNode, focusNextInput, focusInputByRef } =
    use(HandleKeyboardContext);
  const surroundingRef = use(HandlerContainerContext);
  const containerToHandleRef = useRef<ViewInstance>(null);
  const inputRef = useRef<TextInputInstance>(null);

  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(
    outerRef,
    () => inputRef.current,
  );
  // A field that turns read-only is unregistered by the cleanup, so focusNextInput no longer stops
  // at it.
  useEffect(
    () => (isEditable ? registerInputNode(inputRef) : undefined),
    [isEditable, registerInputNode],
  );

  return useMemo(
    () => ({
      containerToHandleRef,
      inputRef,
      // Both refs are read at call time, and an enclosing container wins over the field's own
      // block.
      handleContainerNode: () => handleNode(surroundingRef.current ?? containerToHandleRef.current),
      focusNextInput: () => focusNextInput(inputRef),
      focusInputByRef,
    }),
    [handleNode, surroundingRef, focusNextInput, focusInputByRef],
  );
}
