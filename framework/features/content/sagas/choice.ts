/*
 * Asks the personalisation service for choices and completes each request with what the store
 * knows: language, country, user and preview state. It also holds the selector that decides which
 * of the two page sources is used. Errors from the service are not caught here, so each caller
 * decides what a failure means.
 */
import { call, select } from 'typed-redux-saga';

import { selectFeatureToggles, selectIsContentPreviewVisible } from '@framework/core/app/selectors';
import { DEFAULT_COUNTRY } from '@framework/core/constants/market';
import type { RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectCountry,
  selectCountryTwoLetterAbbreviation,
  selectIsUserAuthorized,
  selectLanguage,
  selectPlendorUserType,
} from '@framework/core/user/selectors';
import { createCurrentDateInISO8601 } from '@framework/core/utils/dates';
import type { DyChoice, DyChoiceRequest } from '@framework/services/api/personalisation.types';
import { injectNetworkService } from '@framework/services/inject';
import { prepareDyLocale } from '@framework/services/personalization/prepareDyLocale';

/**
 * The fields left out here are filled in by fetchDyChoiceSaga.
 */
export type DecisionRequest = Omit<DyChoiceRequest, 'locale' | 'market' | 'userType' | 'dateTime'>;

export const NO_PAGE_NAME = '_';

/**
 * Toggles that are not there, or a value other than true, count as off.
 */
export const selectUsesDyApi = (state: RootState) =>
  selectFeatureToggles(state)?.isFeatureDyApiEnabled === true;

export const selectDyLocale = (state: RootState) =>
  prepareDyLocale(selectLanguage(state), selectCountryTwoLetterAbbreviation(state));

export function* fetchDyChoiceSaga<Data = unknown>(
  decision: DecisionRequest,
): Saga<{ choices: DyChoice<Data>[] }> {
  // The fields after the spread win over those of the decision. In customAttributes it is the
  // other way round: the caller's attributes come last, so an isPreviewMode given there replaces
  // the one from the store. Without this inner spread the caller's object would be lost.
  const request: DyChoiceRequest = {
    ...decision,
    locale: yield* select(selectDyLocale),
    market: (yield* select(selectCountry)) || DEFAULT_COUNTRY,
    userType: (yield* select(selectIsUserAuthorized)) ? 'user' : 'guest',
    dateTime: createCurrentDateInISO8601(),
    customAttributes: {
      isPreviewMode: yield* select(selectIsContentPreviewVisible),
      plendorUserType: yield* select(selectPlendorUserType),
      ...decision.customAttributes,
    },
  };
  // The arrow keeps the method bound to its service and looks the service up only when the effect
  // runs.
  return yield* call(() => injectNetworkService().getCustomerDyChoice<Data>(request));
}
