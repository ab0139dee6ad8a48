/*
 * Runs the steps in which a shopper says whom a gift card is for: a choice between a gift and
 * herself, then the matching form. The choice is stored at once and a form's values on submit, so
 * the purchase code reads them from the store and needs no route params. Both forms start from the
 * stored values, which lets her come back and edit them.
 */
import { useDispatch, useSelector } from 'react-redux';
import { object, string } from 'yup';

import type { GiftCardPersonalisation } from '@framework/core/constants/shopping';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import {
  selectIsUserAuthorized,
  selectUserEmail,
  selectUserNames,
} from '@framework/core/user/selectors';
import { emailRule, nameRule } from '@framework/ui/forms/rules';
import { useForm } from '@framework/ui/forms/useForm';

import {
  setGiftCardPersonalisationForMeEmail,
  setGiftCardPersonalisationOption,
  setGiftCardPersonalisationOther,
} from '../../model/actions';
import {
  selectCurrentEGiftPersonalisationOption,
  selectEGiftPersonalisationForMe,
  selectEGiftPersonalisationOther,
} from '../../model/selectors';

/**
 * The limit is inclusive: 200 characters pass and 201 fail.
 */
export const MAX_MESSAGE_LENGTH = 200;
/** The form and the choice of option before it. */
const PERSONALISATION_SCREENS = 2;

/**
 * Name and email go through the shared rules, while the message has just a maximum length and may
 * be left empty.
 */
const giftSchema = object({
  recipientName: nameRule('FirstName'),
  recipientEmail: emailRule,
  message: string().max(MAX_MESSAGE_LENGTH, 'validation.giftCardMessageMax'),
});
const forMeSchema = object({ name: nameRule('FirstName'), email: emailRule });
/**
 * Both fields count as touched from the start, so a prefilled name or email that breaks a rule can
 * show its error before the shopper has entered the field.
 */
const ALL_TOUCHED = { name: true, email: true };

export function useGiftCardPersonalisationOptionsScreenLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  return {
    personalisationOption: useSelector(selectCurrentEGiftPersonalisationOption),
    onPress: (option: GiftCardPersonalisation) => {
      dispatch(setGiftCardPersonalisationOption(option));
      navigation.navigate(
        option === 'gift' ? 'giftCardPersonalisationOther' : 'giftCardPersonalisationForMe',
      );
    },
  };
}

export function useGiftCardPersonalisationOtherData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const personalisationForm = useForm({
    initialValues: useSelector(selectEGiftPersonalisationOther),
    validationSchema: giftSchema,
    validateOnMount: true,
    enableReinitialize: true,
    onSubmit(values) {
      dispatch(setGiftCardPersonalisationOther(values));
      // Leaves the form and the choice together, back to the screen that opened them. The values
      // must be stored before this, because regaining focus there can resume a waiting checkout
      // that reads them from the store.
      navigation.pop(PERSONALISATION_SCREENS);
    },
  });
  useHook('useFieldErrorAnalytics')(personalisationForm);
  return { personalisationForm };
}

export function useGiftCardPersonalisationForMeData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const stored = useSelector(selectEGiftPersonalisationForMe);
  const { firstName, lastName } = useSelector(selectUserNames);
  const email = useSelector(selectUserEmail);
  // Joins the names that exist, so a first name of "Ann" without a last name gives "Ann" with no
  // trailing space. A guest has no profile, and her fields start empty unless something is stored.
  const profile = useSelector(selectIsUserAuthorized)
    ? { name: [firstName, lastName].filter(Boolean).join(' '), email }
    : undefined;

  // Stored values win over the profile, and the choice is made for each field apart: a stored
  // email with an empty stored name is shown beside the name from the profile.
  const personalisationForm = useForm({
    initialValues: {
      name: stored.name || profile?.name || '',
      email: stored.email || profile?.email || '',
    },
    initialTouched: ALL_TOUCHED,
    validationSchema: forMeSchema,
    validateOnMount: true,
    enableReinitialize: true,
    onSubmit(values) {
      dispatch(setGiftCardPersonalisationForMeEmail(values));
      // As in the gift form, the dispatch comes first so that the page below finds the values on
      // focus.
      navigation.pop(PERSONALISATION_SCREENS);
    },
  });
  useHook('useFieldErrorAnalytics')(personalisationForm);
  return { personalisationForm };
}
