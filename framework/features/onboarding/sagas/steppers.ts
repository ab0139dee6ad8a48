/*
 * Asks the personalisation service for the stepper campaign and turns its answer into show flags
 * and slides in the store. The request is built from the user's language, country and sign-in
 * state; the answer is filtered by prepareStepperData before anything is put.
 */
import { call, put, select } from 'typed-redux-saga';

import {
  selectCurrentAppVersion,
  selectIsPreviousVersionSmaller,
  selectOnboardingCompleted,
} from '@framework/core/app/selectors';
import { DEFAULT_COUNTRY } from '@framework/core/constants/market';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectCountry,
  selectCountryTwoLetterAbbreviation,
  selectIsUserAuthorized,
  selectLanguage,
} from '@framework/core/user/selectors';
import { createCurrentDateInISO8601 } from '@framework/core/utils/dates';
import { injectNetworkService } from '@framework/services/inject';
import { prepareDyLocale } from '@framework/services/personalization/prepareDyLocale';

import * as actions from '../model/actions';
import { getVisibilityOfAppUpdateStepperFlow, prepareStepperData } from '../model/steppers';
import type { StepperBlock } from '../model/types';

function* fetchStepperBlock(): Saga<StepperBlock | undefined> {
  const request = {
    choices: ['STEPPERS'],
    location: 'stepper',
    locale: prepareDyLocale(
      yield* select(selectLanguage),
      yield* select(selectCountryTwoLetterAbbreviation),
    ),
    market: (yield* select(selectCountry)) ?? DEFAULT_COUNTRY,
    userType: (yield* select(selectIsUserAuthorized)) ? ('user' as const) : ('guest' as const),
    dateTime: createCurrentDateInISO8601(),
  };
  const { choices } = yield* call(() =>
    injectNetworkService().getCustomerDyChoice<StepperBlock>(request),
  );
  // No choice, variation or payload gives undefined, which the caller takes as no campaign rather
  // than as an error.
  return choices[0]?.variations?.[0]?.payload?.data;
}

export function* initAppStepperSaga(): Saga {
  try {
    // Read before the request, so that onboarding completed while it is under way still counts as
    // a first run.
    const isFirstRun = !(yield* select(selectOnboardingCompleted));
    const stepper = yield* call(fetchStepperBlock);
    // Leaves the flags as they are, so a stepper that was already due stays due.
    if (!stepper) return;

    const freshInstall = prepareStepperData(stepper.freshInstall);
    const appUpdates = prepareStepperData(stepper.appUpdates);
    const isJustUpdated = getVisibilityOfAppUpdateStepperFlow(
      yield* select(selectCurrentAppVersion),
      stepper.appUpdates?.targetAppVersion,
      yield* select(selectIsPreviousVersionSmaller),
    );

    // The flags are written only on a first run or a matching update; on other starts the stored
    // values stand. A first run sets both, while an update from 1.0.0 to the target 1.1.0 sets
    // only the update flag.
    if (isFirstRun) yield* put(actions.setShowOnBoardingStepper(freshInstall.showStepper));
    if (isFirstRun || isJustUpdated)
      yield* put(actions.setShowAppUpdateStepper(appUpdates.showStepper));
    // Slides are put even when no flag changes, since a flag kept from an earlier start needs
    // them.
    yield* put(actions.setOnboardingStepperData(freshInstall.slides));
    yield* put(actions.setAppUpdateStepperData(appUpdates.slides));
    yield* put(actions.initAppStepperSuccess({ stepper }));
  } catch (error) {
    yield* put(actions.initAppStepperFailure(error));
  }
}
