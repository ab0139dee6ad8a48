/*
 * Renders a sheet's children and footer in place and turns each move into a change of index that
 * is reported at once. The mount effect and the ref's methods all go through `snapToIndex`, which
 * keeps the position in a ref and so causes no render itself.
 */
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, TextInput, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

export { ScrollView as BottomSheetScrollView, View as BottomSheetView, View as BottomSheetFooter };
export { TextInput as BottomSheetTextInput };

/** The package's own mock never moves. This sheet arrives at once and reports it. */
export default function BottomSheet(props: BottomSheetProps & { ref?: Ref<object> }) {
  const { ref, index = 0, snapPoints, footerComponent: Footer, animateOnMount = true } = props;
  // -1 is closed. Starting there makes the mount effect report a move from -1 to `index`; without
  // the animation both are equal and nothing is reported.
  const current = useRef(animateOnMount ? -1 : index);

  function snapToIndex(next: number) {
    const previous = current.current;
    if (next === previous) return;
    // Stored before the callbacks run, so one that moves the sheet again starts from the new
    // index.
    current.current = next;
    props.onAnimate?.(previous, next, 0, 0);
    props.onChange?.(next, 0, 0);
    if (next === -1) props.onClose?.();
  }

  useImperativeHandle(ref, () => ({
    snapToIndex,
    snapToPosition() {},
    // Three snap points give index 2; anything but an array counts as a single point.
    expand: () => snapToIndex(Array.isArray(snapPoints) ? snapPoints.length - 1 : 0),
    collapse: () => snapToIndex(0),
    close: () => snapToIndex(-1),
    forceClose: () => snapToIndex(-1),
  }));
  const open = useEffectEvent(() => snapToIndex(index));
  useEffect(() => open(), []);
  const animatedFooterPosition = useSharedValue(0);

  return (
    <>
      {props.children}
      {Footer && <Footer animatedFooterPosition={animatedFooterPosition} />}
    </>
  );
}
