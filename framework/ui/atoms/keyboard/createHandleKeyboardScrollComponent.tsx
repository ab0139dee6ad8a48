/*
 * Wraps a scroll container so that inputs inside it can register, pass the focus on and ask to be
 * kept above the keyboard. Inputs reach these functions through context; the avoidance hook
 * supplies the scroll ref and the shift that the container applies.
 */
import { useImperativeHandle, useMemo, type ComponentType, type ReactNode, type Ref } from 'react';
import { type ScrollViewInstance, type ScrollViewProps } from 'react-native';

import { HandleKeyboardContext } from './HandleKeyboardContext';
import { useInputsRefs } from './useInputsRefs';
import { useKeyboardAvoidance } from './useKeyboardAvoidance';

type ScrollProps = Pick<ScrollViewProps, 'contentContainerStyle' | 'onContentSizeChange'>;

interface HandleKeyboardProps {
  /** More room to keep between the focused block and the keyboard. */
  handleKeyboardAdditionalOffset?: number;
  ref?: Ref<ScrollViewInstance>;
}

/** Makes a scroll container keep its focused input above the keyboard. Call it once, outside render. */
export function createHandleKeyboardScrollComponent<Props extends ScrollProps>(
  ScrollContainer: ComponentType<Props>,
) {
  // Each call creates a new component type, so a call during render would remount the whole form.
  return function HandleKeyboardScroll(props: Props & HandleKeyboardProps): ReactNode {
    const {
      handleKeyboardAdditionalOffset = 0,
      ref,
      contentContainerStyle,
      onContentSizeChange,
    } = props;
    const { scrollRef, contentHeightRef, listBottomOffset, handleNode } = useKeyboardAvoidance(
      handleKeyboardAdditionalOffset,
    );
    const inputs = useInputsRefs();
    // Memoized so that a changed shift does not by itself hand a new context value to the inputs.
    const handling = useMemo(() => ({ ...inputs, handleNode }), [inputs, handleNode]);
    // The container's own ref is taken by `scrollRef`, so the caller's is filled from it.
    useImperativeHandle<ScrollViewInstance | null, ScrollViewInstance | null>(
      ref,
      () => scrollRef.current,
    );

    // The ref, content style and size handler follow `{...props}` because they already include the
    // caller's.
    return (
      <HandleKeyboardContext value={handling}>
        <ScrollContainer
          keyboardShouldPersistTaps="handled"
          {...props}
          ref={scrollRef}
          contentContainerStyle={[contentContainerStyle, { bottom: listBottomOffset }]}
          onContentSizeChange={(width: number, height: number) => {
            // A height of zero is not stored, so the last real one stays in use; the caller is
            // still told.
            if (height) contentHeightRef.current = height;
            onContentSizeChange?.(width, height);
          }}
        />
      </HandleKeyboardContext>
    );
  };
}
