/*
 * Measures the available height with one view and applies it to another that holds the children.
 * The two are siblings, so the fixed height of the second cannot distort the measurement. Keyboard
 * events decide whether a new measurement counts.
 */
import { useEffect, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { KEYBOARD_HIDE_EVENT, KEYBOARD_SHOW_EVENT } from '@framework/core/constants/layout';
import { isAndroid } from '@framework/platform/os';

import { composeTestID } from '../../utils/composeTestID';

export interface HandleKeyboardRootWrapperProps extends PropsWithChildren {
  testID?: string;
}

/** Keeps the app at its full height while Android shrinks the window for the keyboard. */
export function HandleKeyboardRootWrapper({
  children,
  testID,
}: HandleKeyboardRootWrapperProps): ReactNode {
  // Undefined until the first layout; until then the wrapper simply fills its parent.
  const [height, setHeight] = useState<number>();
  // A ref, because the layout handler needs the current value and a change should not cause a
  // render.
  const isKeyboardShown = useRef(false);

  useEffect(() => {
    // Elsewhere the flag stays false, so each layout is measured.
    if (!isAndroid) return;
    const subscriptions = [
      Keyboard.addListener(KEYBOARD_SHOW_EVENT, () => (isKeyboardShown.current = true)),
      Keyboard.addListener(KEYBOARD_HIDE_EVENT, () => (isKeyboardShown.current = false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // With 844 measured, a layout of 600 under the keyboard is ignored; after the keyboard hides, a
  // layout of 800 replaces the 844.
  const measure = (event: LayoutChangeEvent) => {
    if (!isKeyboardShown.current) setHeight(event.nativeEvent.layout.height);
  };

  return (
    <>
      <View testID={testID} style={StyleSheet.absoluteFill} onLayout={measure} />
      <View testID={composeTestID(testID, 'wrapper')} style={height ? { height } : styles.fill}>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
