/*
 * Holds the contact form's blank values, its yup validation and its conversion to the request
 * body. Feedback and type together pick one of four reason groups; the group supplies the reasons
 * to offer and later decides which of reason1 to reason4 carries the chosen one. The predicates on
 * the reason decide which extra fields are mandatory, and the template uses the same predicates
 * for its star marks.
 */
import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { object, string, type StringSchema } from 'yup';

import type {
  ContactUsBody,
  ContactUsOptions,
  ReasonGroup,
} from '@framework/services/api/customer.types';
import {
  EMAIL_VALIDATE_REGEX,
  NO_FIRST_LETTER_SPACE,
  NUMBER_WITHOUT_DOT,
} from '@framework/ui/forms/patterns';
import { nameRule } from '@framework/ui/forms/rules';
import { getFormattedlistOptions } from '@framework/ui/utils/getFormattedlistOptions';

export const emptyContactForm = {
  firstName: '',
  lastName: '',
  communicationChannel: 'Email',
  mobile: '',
  email: '',
  orderNumber: '',
  missingItems: '',
  message: '',
  feedback: '',
  type: '',
  reason: '',
};

export type ContactFormValues = typeof emptyContactForm;

type Topic = Pick<ContactFormValues, 'feedback' | 'type'>;

/**
 * Outer keys are feedback values and inner keys are types, so online_shopping with inquiry gives
 * reason2. The spelling feeback_inquiry has to match the option key in the store, or the lookup
 * finds no group.
 */
const REASON_GROUPS: Partial<Record<string, Partial<Record<string, ReasonGroup>>>> = {
  online_shopping: { complaint: 'reason1', inquiry: 'reason2' },
  feeback_inquiry: { complaint: 'reason3', inquiry: 'reason4' },
};

/**
 * Gives undefined for a pair outside the table; the optional chain covers an unknown feedback.
 */
const getReasonGroup = ({ feedback, type }: Topic) => REASON_GROUPS[feedback]?.[type];

export function getReasonOptions(reasons: ContactUsOptions['reasons'], topic: Topic) {
  const group = getReasonGroup(topic);
  return getFormattedlistOptions(group && reasons[group]);
}

export const needsMissingItems = (reason: string) =>
  reason === 'missing_items' || reason === 'damaged_items';
/**
 * missing_items makes both the order number and the missing items mandatory, while order_related
 * asks for the order number alone.
 */
export const needsOrderNumber = (reason: string) =>
  reason === 'order_related' || needsMissingItems(reason);

/**
 * Builds the callback for yup's when(), which passes the watched values as an array along with the
 * rule built so far. If the test fails, the rule goes back unchanged and the field stays optional.
 */
const requiredIf =
  (is: (value: string) => boolean, message: string) =>
  ([value]: string[], rule: StringSchema) =>
    is(value ?? '') ? rule.required(message) : rule;

/**
 * The format test on mobile lets an empty number pass, so the when() rule alone decides whether it
 * may stay empty. A filled one is parsed with the calling code in front: 44 and 123 become "Phone:
 * +44123."
 */
export const prepareContactUsValidationScheme = (
  countryCallingCode: string,
  isMobileNumberRequired: boolean,
) =>
  object({
    firstName: nameRule('FirstName'),
    lastName: nameRule('LastName'),
    communicationChannel: string().required().oneOf(['Email', 'Mobile']),
    email: string()
      .matches(EMAIL_VALIDATE_REGEX, 'validation.invalidEmail')
      .required('validation.emptyEmail'),
    mobile: string()
      .test(
        'isPhoneNumber',
        'validation.invalidNumber',
        (mobile) =>
          !mobile ||
          (NUMBER_WITHOUT_DOT.test(mobile) &&
            !!parsePhoneNumberFromString(`Phone: +${countryCallingCode}${mobile}.`)?.isValid()),
      )
      .when(
        'communicationChannel',
        requiredIf(
          (channel) => isMobileNumberRequired || channel === 'Mobile',
          'validation.emptyMobile',
        ),
      ),
    feedback: string().required(''),
    type: string().required(''),
    reason: string().required(''),
    message: string()
      .required('validation.contactMessage')
      .matches(NO_FIRST_LETTER_SPACE, 'validation.contactMessage'),
    missingItems: string().when(
      'reason',
      requiredIf(needsMissingItems, 'validation.contactMissingItem'),
    ),
    orderNumber: string().when(
      'reason',
      requiredIf(needsOrderNumber, 'validation.contactOrderNumber'),
    ),
  });

export function toContactUsBody(
  values: ContactFormValues,
  countryCallingCode: string,
): ContactUsBody {
  // Gives the reason to the one group that matches feedback and type, and null to the others:
  // online_shopping with complaint fills reason1 alone. A pair outside the table leaves all four
  // null.
  const reasonIn = (group: ReasonGroup) =>
    group === getReasonGroup(values) ? values.reason : null;
  // An empty mobile stays empty in mobile_number_full instead of turning into a bare calling code.
  return {
    webform_id: 'tervalo_contact',
    select_your_preference_of_channel_of_communication: values.communicationChannel,
    first_name: values.firstName,
    last_name: values.lastName,
    mobile_number: values.mobile,
    mobile_number_full: values.mobile && `+${countryCallingCode}${values.mobile}`,
    email: values.email,
    message: values.message,
    request_from: 'mapp',
    feedback: values.feedback,
    reason1: reasonIn('reason1'),
    reason2: reasonIn('reason2'),
    reason3: reasonIn('reason3'),
    reason4: reasonIn('reason4'),
    missing_items: values.missingItems,
    order_number: values.orderNumber,
    type: values.type,
  };
}
