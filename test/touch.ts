import { fireEvent, type screen } from '@testing-library/react-native';

type Control = ReturnType<typeof screen.getByRole>;

interface View {
  props: { onStartShouldSetResponderCapture?: (event: object) => boolean };
}

/** A finger's press, which the views around a control can keep to themselves. */
export async function touch(control: Control, pageY: number) {
  const event = { target: control, nativeEvent: { pageX: 0, pageY } };
  const views: View[] = [];
  for (let view = control.parent; view; view = view.parent) views.unshift(view);
  const isKept = views.some(({ props }) => props.onStartShouldSetResponderCapture?.(event));
  if (!isKept) await fireEvent.press(control, event);
}
