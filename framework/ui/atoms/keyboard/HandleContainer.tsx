import { createContext, useRef, type ReactNode, type RefObject } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

export const HandlerContainerContext = createContext<RefObject<ViewInstance | null>>({
  current: null,
});

/** Keeps this whole view above the keyboard, not only the focused input inside it. */
export function HandleContainer(props: ViewProps): ReactNode {
  const ref = useRef<ViewInstance>(null);

  return (
    <HandlerContainerContext value={ref}>
      <View {...props} ref={ref} collapsable={false} />
    </HandlerContainerContext>
  );
}
