/*
 * Tests the form fields together with Formik, from the typed text to the value that is held, shown
 * or submitted. Most tests fire changeText, blur or submitEditing on the input and then read its
 * value, its message or the calls to a mock. The order of these events matters, because some
 * cleaning happens while typing, some on leaving the field and some on submitting.
 */
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  userEvent,
} from '@testing-library/react-native';
import { Formik, FormikProvider } from 'formik';
import type { ReactElement } from 'react';
import { AccessibilityInfo, Keyboard } from 'react-native';
import { object, string } from 'yup';

import { useTemplateStyles } from '@framework/core/registry';
import { bindUI } from '@test/bindUI';
import { actAs } from '@test/kits';

import { Dropdown } from '../atoms/inputs/Dropdown';
import { TextInput } from '../atoms/inputs/TextInput';
import { Switch } from '../atoms/selection/Switch';
import { EMAIL_INPUT, FormField } from './FormField';
import { FormPage } from './FormPage';
import { EXPIRY_DATE_MASK } from './masks';
import { MobileNumberField } from './MobileNumberField';
import { noEmojiesRegex } from './patterns';
import { useEmailValidation } from './useEmailValidation';
import { useForm } from './useForm';
import { WithFormikInput } from './WithFormikInput';
import { WithFormikValue } from './WithFormikValue';

beforeAll(() => bindUI());

const input = () => screen.getByTestId('input');
/**
 * Gives undefined when no message is on the screen, which the tests use to check that an error is
 * absent.
 */
const message = () => screen.queryByTestId('errorMessage')?.children[0];

/**
 * Takes its form from useEmailValidation, so the tests meet its real rules. The binding's onChange
 * is passed as onChangeText, the name under which the input reports a text.
 */
function EmailForm({ initialEmail }: { initialEmail?: string }) {
  return (
    <FormikProvider value={useEmailValidation(jest.fn(), initialEmail).form}>
      <WithFormikInput name="email">
        {({ onChange, ...field }) => <TextInput {...field} onChangeText={onChange} />}
      </WithFormikInput>
    </FormikProvider>
  );
}

it('checks at once the e-mail that a link brings', async () => {
  // No blur is fired: WithFormikInput shows errors of touched fields only, so a given address has
  // to start out as touched.
  await render(<EmailForm initialEmail="noor@bad" />);
  expect(message()).toBe('validation.invalidEmail');
});

it('shows an e-mail error only after the field is left, and from then on at once', async () => {
  await render(<EmailForm />);

  // The address is already wrong here, but the field is untouched and its error stays hidden.
  await fireEvent.changeText(input(), 'a@b');
  expect(message()).toBeUndefined();
  await fireEvent(input(), 'blur');
  expect(message()).toBe('validation.invalidEmail');
  // Once touched, the field answers each change, and an empty text has a message of its own.
  await fireEvent.changeText(input(), '');
  expect(message()).toBe('validation.emptyEmail');
  await fireEvent.changeText(input(), 'noor@example.com');
  expect(message()).toBeUndefined();
});

it('returns a field that leaves the screen to its initial value', async () => {
  // Each switch resets itself on leaving, and the second one is on the screen only while "save" is
  // on.
  const renderSwitch = (name: string) => (
    <WithFormikInput<boolean> name={name} resetOnUnmount>
      {({ value, onChange }) => <Switch testID={name} value={value} onValueChanged={onChange} />}
    </WithFormikInput>
  );
  await render(
    <Formik initialValues={{ save: true, isDefault: false }} onSubmit={jest.fn()}>
      <>
        {renderSwitch('save')}
        <WithFormikValue<boolean> name="save">
          {(save) => save && renderSwitch('isDefault')}
        </WithFormikValue>
      </>
    </Formik>,
  );

  await fireEvent.press(screen.getByTestId('isDefault'));
  expect(screen.getByTestId('isDefault')).toBeChecked();
  // The first press takes the other switch off the screen, which sets it back to false; the second
  // press brings it back.
  await fireEvent.press(screen.getByTestId('save'));
  await fireEvent.press(screen.getByTestId('save'));
  // Lets the reset settle, since nothing awaits the promise of setValue.
  await act(async () => {});
  expect(screen.getByTestId('isDefault')).not.toBeChecked();
});

// Each row holds a field, the text that arrives and the value expected. Outer spaces go, except in
// a password, and so do invisible direction marks. A number loses its calling code, written with +
// or 00, and its Arabic digits become Western ones; for 966 the leading 0 goes too.
it.each([
  [<FormField key="" name="field" />, 'Anne Marie ', 'Anne Marie'],
  [<FormField key="" name="field" autoComplete="current-password" />, 'Secret ', 'Secret '],
  [<FormField key="" name="field" {...EMAIL_INPUT} />, ' noor@example.com ', 'noor@example.com'],
  [<FormField key="" name="field" />, '\u200f\u202aAnne\u202c \u2068Marie\u2069', 'Anne Marie'],
  ...['+965 5550 1234', '00965-55501234', '\u202a5550 1234\u202c', '٥٥٥٠١٢٣٤'].map(
    (text): [ReactElement, string, string] => [
      <MobileNumberField key="" name="field" countryCallingCode="965" />,
      text,
      '55501234',
    ],
  ),
  [<MobileNumberField key="" name="field" countryCallingCode="966" />, '0501234567', '501234567'],
])('takes what the phone fills in for what it means: %#', async (field, text, value) => {
  await render(
    <Formik initialValues={{ field: '' }} onSubmit={jest.fn()}>
      {field}
    </Formik>,
  );
  await fireEvent.changeText(input(), text);
  // The blur is needed as well, because a plain field trims its spaces only when it is left.
  await fireEvent(input(), 'blur');
  expect(input()).toHaveProp('value', value);
});

it.each([TextInput, Dropdown])('an iPhone says the error of a field (%#)', async (Field) => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  actAs('ios');
  await render(<Field messageText="As in your passport" />);
  // A hint without an error is shown but not announced.
  expect(say).not.toHaveBeenCalled();
  await screen.rerender(<Field messageText="Enter your name" error />);
  // The queue option lets the announcement wait for speech that is under way instead of cutting it
  // off.
  expect(say.mock.calls).toEqual([['Enter your name', { queue: true }]]);
  // Platform and spy outlive a test, so both are set here for the tests that follow.
  actAs('android');
  say.mockRestore();
});

it('sends texts without the spaces around them, though she has not left the field', async () => {
  const onSubmit = jest.fn();
  function Form() {
    // The password has no field on the screen; it is there to show that submitting leaves its
    // spaces alone.
    const form = useForm({
      initialValues: { field: '', password: ' Secret ' },
      validationSchema: object({ field: string().required() }),
      onSubmit,
    });
    return (
      <FormikProvider value={form}>
        <FormField name="field" onSubmitEditing={() => void form.submitForm()} />
      </FormikProvider>
    );
  }
  await render(<Form />);
  // The schema's required() accepts a text of two spaces, so the refusal shows that trimming comes
  // before validation.
  await fireEvent.changeText(input(), '  ');
  await fireEvent(input(), 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();

  await fireEvent.changeText(input(), 'Anne Marie ');
  // Submitting from the keyboard fires no blur, so the trimming on blur cannot have cleaned this
  // text.
  await fireEvent(input(), 'submitEditing');
  const sent = { field: 'Anne Marie', password: ' Secret ' };
  expect(onSubmit).toHaveBeenCalledWith(sent, expect.anything());
  // The form keeps the trimmed text too, so the field shows what was sent.
  expect(input()).toHaveProp('value', 'Anne Marie');
});

it('takes late starting values for the fields that she has not changed', async () => {
  const start = { name: 'Noor', email: '', mobile: '' };
  const { result, rerender } = await renderHook(
    (initialValues: typeof start) =>
      useForm({ initialValues, enableReinitialize: true, onSubmit: jest.fn() }),
    { initialProps: start },
  );
  // Waits inside act for the new value and the validation that follows, so that the next step sees
  // both.
  const type = (name: string, text: string) =>
    act(async () => {
      await result.current.setFieldValue(name, text);
    });

  await type('name', 'Noura');
  // The name was changed by hand and stays "Noura", while the untouched e-mail takes its new
  // starting value.
  await rerender({ ...start, name: 'Nora', email: 'noor@example.com' });
  expect(result.current.values).toEqual({ name: 'Noura', email: 'noor@example.com', mobile: '' });

  // Now the starting name equals the typed one, so nothing counts as changed any more.
  await rerender({ ...start, name: 'Noura', email: 'noor@example.com' });
  expect(result.current.dirty).toBe(false);
});

it('lets her edit a saved text that holds what she could not type', async () => {
  const onChangeText = jest.fn();
  await render(
    <TextInput invalidChars={noEmojiesRegex} value="Home 🏠" onChangeText={onChangeText} />,
  );
  // The saved value already holds an emoji, so a text that still holds it must pass, though the
  // same characters would be refused in a fresh field.
  await fireEvent.changeText(input(), 'My home 🏠');
  expect(onChangeText).toHaveBeenCalledWith('My home 🏠', undefined);
});

// Each row holds the props, the typed text and the expected calls, where an empty list means that
// the text was refused. Clearing a field passes even with invalidChars. Arabic digits become
// Western ones, except in a password. With a mask the second argument is the extracted value: it
// keeps the slash from braces but drops a plain space. The last row passes although the bare
// digits match invalidChars.
it.each([
  [{ invalidChars: noEmojiesRegex }, 'Hi 😀', []],
  [{ invalidChars: noEmojiesRegex }, '', [['', undefined]]],
  [{ allowedChars: /\d/ }, 'a1', []],
  [{}, 'Block ٣', [['Block 3', undefined]]],
  [{ autoComplete: 'new-password' as const }, 'Secret٣!', [['Secret٣!', undefined]]],
  [{ mask: EXPIRY_DATE_MASK }, '1228', [['12/28', '12/28']]],
  [{ mask: '[00] [00]', invalidChars: /^\d+$/ }, '1234', [['12 34', '1234']]],
])('a field with %p answers %j with %j', async (props, typed, changes) => {
  const onChangeText = jest.fn();
  await render(<TextInput {...props} value="1" onChangeText={onChangeText} />);
  await fireEvent.changeText(input(), typed);
  expect(onChangeText.mock.calls).toEqual(changes);
});

it('moves the digits up when one is deleted inside a date', async () => {
  const onChangeText = jest.fn();
  await render(<TextInput mask={EXPIRY_DATE_MASK} value="12/28" onChangeText={onChangeText} />);
  // The caret stands behind the first 2, so going from "12/28" to "1/28" deletes that digit.
  const selection = { start: 2, end: 2 };
  await fireEvent(input(), 'selectionChange', { nativeEvent: { selection } });
  await fireEvent.changeText(input(), '1/28');
  // The remaining digits 1, 2 and 8 fill the mask from the left. Read as a pasted date, the same
  // text would have become "01/28".
  expect(onChangeText).toHaveBeenCalledWith('12/8', '12/8');
});

it('takes her out of a field when she presses the button that waits for it', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const submit = jest.fn();
  function Page({ disabled }: { disabled: boolean }) {
    const styles = useTemplateStyles('changePasswordTemplateStylesCreator');
    return (
      <Formik initialValues={{}} onSubmit={submit}>
        <FormPage styles={styles} button={{ text: 'Submit', disabled }} />
      </Formik>
    );
  }

  await render(<Page disabled />);
  // The disabled button does not take the press, so it reaches the view around the bar, which
  // dismisses the keyboard.
  await userEvent.press(screen.getByText('Submit'));
  expect(dismiss).toHaveBeenCalledTimes(1);

  await screen.rerender(<Page disabled={false} />);
  await userEvent.press(screen.getByText('Submit'));
  // The button has no onPress of its own, so the page submits the enclosing form.
  expect(submit).toHaveBeenCalledTimes(1);
  // The count stays at one, because the enabled button handles the press itself and the view
  // around it gets none.
  expect(dismiss).toHaveBeenCalledTimes(1);
});
