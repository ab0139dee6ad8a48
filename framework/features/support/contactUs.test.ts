/*
 * Tests the contact form at two levels: the validation scheme alone, and the useContactUs hook
 * inside a running app with a simulated shop. The hook tests cover the choice of reasons, the
 * handling of refused and failed sends, and an answer that comes after the screen has closed.
 */
import { act } from '@testing-library/react-native';

import { injectNetworkService } from '@framework/services/inject';
import { startApp } from '@test/app';

import type { ChoiceField } from './hooks/useContactUs';
import { emptyContactForm, prepareContactUsValidationScheme } from './model/contactForm';

const SEND = 'POST /contact-us/drupal';

/**
 * Valid as it stands, so that each test has to change only the values it is about.
 */
const filled = {
  ...emptyContactForm,
  firstName: 'Huda',
  lastName: 'Karam',
  email: 'huda@example.com',
  message: 'Hello',
  feedback: 'online_shopping',
  type: 'complaint',
  reason: 'others',
};

/**
 * Waits for the options before filling the form, because the reasons on offer come from them.
 */
async function openForm() {
  const app = await startApp();
  const { result } = await app
    .onRoute('contactUs')
    .renderHook('useContactUs', { isMobileNumberRequired: false });
  await app.until(() => !result.current.fetchLoading);
  await act(async () => {
    await result.current.form.setValues(filled);
  });
  // Returns once sending has ended, whether it succeeded or failed.
  async function submit() {
    await act(() => result.current.form.submitForm());
    await app.until(() => !result.current.sendFormLoading);
  }
  return { world: app.world, result, submit };
}

// Each row changes the valid form in one respect. A mobile number is optional until "Mobile" is
// the chosen channel, a message of spaces counts as empty, and damaged items need more than an
// order number.
it.each([
  [{}, undefined],
  [{ communicationChannel: 'Mobile' }, 'validation.emptyMobile'],
  [{ mobile: '50012345' }, undefined],
  [{ mobile: '12.5' }, 'validation.invalidNumber'],
  [{ message: '  ' }, 'validation.contactMessage'],
  [{ reason: 'order_related' }, 'validation.contactOrderNumber'],
  [{ reason: 'damaged_items', orderNumber: '1' }, 'validation.contactMissingItem'],
])('a form with %j fails with %s', async (values, message) => {
  // Turns a pass into undefined and a failure into its message, so one comparison serves all rows.
  const outcome = prepareContactUsValidationScheme('965', false)
    .validate({ ...filled, ...values })
    .then(
      () => undefined,
      (error: Error) => error.message,
    );
  expect(await outcome).toBe(message);
});

it('keeps a reason only while its group offers it', async () => {
  const { world, result, submit } = await openForm();
  const choose = (field: ChoiceField, key: string) =>
    act(async () => result.current.onChoose(field, key));

  await choose('type', 'inquiry');
  // The new type offers "others" too, so the reason stays.
  expect(result.current.form.values.reason).toBe('others');
  await choose('reason', 'order_status');
  await choose('feedback', 'feeback_inquiry');
  // The new feedback group does not offer "order_status", so the reason is cleared.
  expect(result.current.form.values.reason).toBe('');

  await choose('reason', 'tervalo_card');
  await submit();
  // The reason is sent in the field of its own group, here reason4, while reason2 is null.
  expect(world.requests(SEND)[0]?.body).toMatchObject({
    reason2: null,
    reason4: 'tervalo_card',
    mobile_number_full: '',
  });
  expect(result.current.isSuccessSubmitted).toBe(true);
});

it('shows a refusal under its field and as a message, and keeps the values through any other failure', async () => {
  const { world, result, submit } = await openForm();

  world.fail(SEND, { status: 400, error_code: 'ERROR_CONTACT_US_EMPTY_LAST_NAME', once: true });
  await submit();
  const reason = 'Please enter the last name';
  expect(result.current).toMatchObject({
    form: { errors: { lastName: reason } },
    snackbar: { title: reason },
  });
  // A refusal that belongs to a field must not bring up the general error as well.
  expect(result.current.sendFormError).toBeUndefined();

  // No error code this time, so no field can be blamed.
  world.fail(SEND, { once: true });
  await submit();
  expect(result.current.sendFormError).toBeTruthy();
  await act(async () => result.current.onTryAgainPress());
  expect(result.current).toMatchObject({ sendFormError: undefined, form: { values: filled } });
});

it('stays open when the load of an earlier visit fails late', async () => {
  const app = await startApp();
  const OPTIONS = 'GET /contact-us/options/drupal';
  // Applies to the first visit's request, which is kept waiting and then refused; the second visit
  // gets the normal answer.
  const answer = app.world.hold(OPTIONS, { once: true });
  app.world.fail(OPTIONS, { once: true });
  const open = () =>
    app.onRoute('contactUs').renderHook('useContactUs', { isMobileNumberRequired: false });
  // The first visit ends before its answer arrives.
  await (await open()).unmount();
  const { result } = await open();
  await app.until(() => result.current.feedbackOptions.length);

  answer();
  await app.until(() => app.world.requests(OPTIONS)[0]?.status);
  // The refusal reaches the app a moment after it is sent.
  await injectNetworkService().getFeedbackOptions();
  // The late refusal belongs to the closed visit and must not show in the open one.
  expect(result.current.fetchError).toBeNull();
});
