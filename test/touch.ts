import { fireEvent, type screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

type Control = ReturnType<typeof screen.getByRole>;

interface View {
  type: string;
  props: Partial<
    Record<
      'onStartShouldSetResponderCapture' | 'onMoveShouldSetResponderCapture',
      (event: object) => boolean
    >
  > & { keyboardShouldPersistTaps?: string };
}

/** While the keyboard is open, a press in such a view only closes it. */
const closesKeyboard = ({ type, props }: View) =>
  type === 'RCTScrollView' && !props.keyboardShouldPersistTaps && Keyboard.isVisible();

function viewsAround(control: Control) {
  const views: View[] = [];
  for (let view = control.parent; view; view = view.parent) views.unshift(view);
  return views;
}

const at = (control: Control, pageY: number) => ({
  target: control,
  nativeEvent: { pageX: 0, pageY },
});

/** A finger's press, which the views around a control can keep to themselves. */
export async function touch(control: Control, pageY: number) {
  const event = at(control, pageY);
  const isKept = viewsAround(control).some(
    (view) => closesKeyboard(view) || view.props.onStartShouldSetResponderCapture?.(event),
  );
  if (!isKept) await fireEvent.press(control, event);
}

/** A finger that comes down on a control, but scrolls. */
export function flick(control: Control, pageY: number) {
  for (const { props } of viewsAround(control)) {
    props.onStartShouldSetResponderCapture?.(at(control, pageY));
    props.onMoveShouldSetResponderCapture?.(at(control, pageY - 30));
  }
}
