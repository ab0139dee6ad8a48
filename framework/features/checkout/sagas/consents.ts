/*
 * Reads and saves a shopper's marketing consents during checkout and tells the tracking service
 * who the shopper is. Guests have their consents looked up by e-mail, while those of a signed-in
 * customer are also written to her profile. A failed save stays silent, so it cannot hold up the
 * checkout. The customer ids are sent only where the contact brings something new.
 */
import { call, put, select } from 'typed-redux-saga';

import {
  COMMUNICATION_CONSENT_SEPARATOR,
  CommunicationConsentType,
} from '@framework/core/constants/account';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { setUserCommunicationConsents } from '@framework/core/user/actions';
import {
  selectGuestCheckoutEmail,
  selectIsUserAuthorized,
  selectUserDetails,
} from '@framework/core/user/selectors';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchCheckoutGuestConsentsFailure,
  fetchCheckoutGuestConsentsSuccess,
} from '../model/actions';
import {
  createConsentTypeListFromExponeaAttributes,
  prepareUpdateConsentsOnCheckoutPayload,
} from '../model/contact';

export function* fetchCheckoutGuestConsentsSaga(): Saga {
  try {
    const email = yield* select(selectGuestCheckoutEmail);
    // Without a guest e-mail there is nobody to look up, so an empty list is stored without a
    // request.
    const attributes = email
      ? yield* call(injectNetworkService().getUserConsentAttributes, { email })
      : [];
    yield* put(
      fetchCheckoutGuestConsentsSuccess(createConsentTypeListFromExponeaAttributes(attributes)),
    );
  } catch (error) {
    // An unknown or rejected e-mail counts as having given no consents, not as a failed load.
    const isStranger = hasErrorCode(
      error,
      'ERROR_CUSTOMER_NOT_FOUND',
      'ERROR_PARAMETERS_VALIDATION',
    );
    if (isStranger) yield* put(fetchCheckoutGuestConsentsSuccess([]));
    else yield* put(fetchCheckoutGuestConsentsFailure(error));
  }
}

export function* saveUserConsentsOnCheckoutSaga(isGiven: boolean): Saga {
  try {
    if (yield* select(selectIsUserAuthorized)) {
      // The single switch covers all consent types: on joins every one of them, off sends an empty
      // string.
      const consents = isGiven
        ? Object.values(CommunicationConsentType).join(COMMUNICATION_CONSENT_SEPARATOR)
        : '';
      // The update sends the customer's names along, so her profile must be known.
      const profile = yield* call(injectSagas().fetchUserDetailsIfNeededSaga);
      const update = prepareUpdateConsentsOnCheckoutPayload(profile, consents);
      yield* call(injectNetworkService().updateUserDetails, update);
      // Set only after the request has succeeded. If it fails, this and the consent events below
      // are both skipped.
      yield* put(setUserCommunicationConsents(consents));
    }
    // Sent for guests as well, who have no profile to update.
    yield* call(injectSagas().sendExponeaConsentActionsSaga, {
      newsletter: isGiven,
      sms: isGiven,
      whatsapp: isGiven,
    });
  } catch {
    // The switch shows again next time.
  }
}

interface SavedContact {
  userIsGuest: boolean;
  phoneNumber: string;
  email: string;
  communicationConsent: boolean | null;
}

/**
 * Picks the ids worth sending. A guest's e-mail counts only if none was stored before, so this has
 * to run before the new one is stored, and the phone goes along only if the consent question was
 * answered.
 */
function* newIdsOf({
  userIsGuest,
  phoneNumber: phone,
  email,
  communicationConsent,
}: SavedContact): Saga<{ email?: string; phone?: string }> {
  if (userIsGuest) {
    const knownEmail = yield* select(selectGuestCheckoutEmail);
    return { ...(!knownEmail && { email }), ...(communicationConsent !== null && { phone }) };
  }
  const profile = yield* select(selectUserDetails);
  // A telephone in the profile means there is nothing to add. Otherwise the e-mail comes from the
  // profile, not from the form.
  return profile.telephone ? {} : { phone, email: profile.email };
}

export function* updateExponeaCustomerIdsOnCheckout(contact: SavedContact): Saga {
  const ids = yield* newIdsOf(contact);
  // A guest with a known e-mail and no answer on consent yields no ids, and then no call is made.
  if (Object.keys(ids).length > 0) yield* call(injectSagas().identifyCustomerInExponeaSaga, ids);
}
