/*
 * Runs the form where a shopper types an eGift card number and picks the step it leads to. A
 * submitted number loses its white space, then is refused, handed to the linking hook, or sent in
 * a request for a balance code. The linking hook and the request are given the same two outcomes:
 * askForCode moves on to 'eGiftVerify', and onError reports on the field or in the snackbar.
 */
import { useSelector } from 'react-redux';
import { object, string } from 'yup';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectToppedUpCardNumber } from '@framework/features/checkout/model/selectors/eGift';
import { CARD_NUMBER_VALIDATION_REGEX } from '@framework/ui/forms/patterns';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { eGiftGetBalanceOTPRequest } from '../../model/actions';
import { prepareEGiftCardNumber } from '../../model/cards';
import { isRefusal } from '../../model/errors';

const INVALID_CARD = 'validation.invalidGiftCardAdd';

/**
 * White space is stripped before the test, so "1234 5678" is judged as "12345678". An undefined
 * value is tested as an empty text.
 */
const validationSchema = object({
  cardNumber: string().test('isCardNumber', INVALID_CARD, (typed = '') =>
    CARD_NUMBER_VALIDATION_REGEX.test(prepareEGiftCardNumber(typed)),
  ),
});

export function useEGiftAddLogic() {
  const navigation = useAppNavigation();
  const flow = useRouteParams('eGiftAdd');
  const analytics = useHook('useAddEGiftCardAnalytics')();
  const toppedUpNumber = useSelector(selectToppedUpCardNumber);
  const snackbarProps = useSnackbar();

  const form = useForm({
    initialValues: { cardNumber: '' },
    validationSchema,
    validateOnChange: false,
    validateOnBlur: false,
    // linking and balanceCode are declared further down because their callbacks need the form.
    // That works since this runs on submit, after the hook's body has finished.
    onSubmit(values, { setFieldError }) {
      analytics.sendAddEGiftCardContinueEvent();
      const cardNumber = prepareEGiftCardNumber(values.cardNumber);
      if (cardNumber === toppedUpNumber) setFieldError('cardNumber', 'validation.topUpItself');
      else if (flow?.getBalanceSuccessRedirect === 'myEGift') linking.onSubmitLinkedCar(cardNumber);
      else balanceCode.send({ cardNumber });
    },
  });
  useHook('useFieldErrorAnalytics')(form);

  function askForCode(email = '') {
    // Keeps the number for a shopper who comes back. As it has been sent, the form counts as unchanged.
    form.resetForm({ values: form.values });
    // The reply can arrive after the shopper has left this screen, and navigating then would pull
    // them away from where they are.
    if (!navigation.isFocused()) return;
    const cardNumber = prepareEGiftCardNumber(form.values.cardNumber);
    navigation.navigate('eGiftVerify', { ...flow, cardNumber, email });
  }

  function onError(error: ErrorTexts) {
    if (isRefusal(error)) form.setFieldError('cardNumber', INVALID_CARD);
    else snackbarProps.show(failure(error.text));
  }

  const linking = useHook('useEGiftAddToAccountLogic')({ onSuccess: () => askForCode(), onError });
  const balanceCode = useOwnRequest(eGiftGetBalanceOTPRequest, {
    onSuccess: ({ email }) => askForCode(email),
    onError,
  });

  return {
    form,
    snackbarProps,
    loading: balanceCode.loading || linking.isEGiftLinkToAccountLoading,
    onFieldFocus: analytics.sendAddEGiftCardFieldEntryPrecontinueEvent,
  };
}
