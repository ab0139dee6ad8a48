/*
 * Delivers events and page views to Dynamic Yield over one of two channels: the network service
 * when the API feature toggle is on, the personalization service otherwise. The toggle is read at
 * each send, so a change applies from the next one. Named events enter through dyEventsSaga, which
 * singles out 'Add to Cart' and passes the others on to sendDyEventSaga with their data unchanged.
 */
import { call, select, take } from 'typed-redux-saga';

import { setInitialSetupIsCompleted } from '@framework/core/app/actions';
import { selectFeatureToggles, selectIsInitialSetupCompleted } from '@framework/core/app/selectors';
import { injectSagas, type RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectCountryTwoLetterAbbreviation, selectLanguage } from '@framework/core/user/selectors';
import { injectNetworkService, injectPersonalizationService } from '@framework/services/inject';
import { prepareDyLocale } from '@framework/services/personalization/prepareDyLocale';

import type { NamedEvent } from '../model/events';
import type { DyPage } from '../model/types';

/**
 * Toggles that are not loaded count as off, which selects the personalization service.
 */
const selectGoesThroughBackEnd = (state: RootState) =>
  !!selectFeatureToggles(state)?.isFeatureDyApiEnabled;

export function* sendDyEventSaga(name: string, properties?: object): Saga {
  // The personalization service gets a shallow copy, so missing properties arrive as an empty
  // object; the network service gets them as they are.
  if (yield* select(selectGoesThroughBackEnd))
    yield* call(injectNetworkService().trackDyEvent, name, properties);
  else injectPersonalizationService().trackEvent(name, { ...properties });
}

export function* sendDyPageViewEventSaga({
  pageId = '',
  type = 'OTHER',
  data,
}: DyPage & { pageId?: string }): Saga {
  // Read before the wait below, so the locale is the one in force when the page view was
  // requested.
  const locale = prepareDyLocale(
    yield* select(selectLanguage),
    yield* select(selectCountryTwoLetterAbbreviation),
  );
  // The flag has to be checked first: take sees only future actions, so it would block if setup
  // had already completed.
  if (!(yield* select(selectIsInitialSetupCompleted))) yield* take(setInitialSetupIsCompleted.type);

  if (yield* select(selectGoesThroughBackEnd))
    yield* call(injectNetworkService().trackDyPageView, { type, pageName: pageId, locale, data });
  else injectPersonalizationService().trackPageView(pageId, { lng: locale, type, data });
}

export function* dyEventsSaga(event: NamedEvent): Saga {
  if (event.name === 'Add to Cart') yield* call(injectSagas().dyAddToCartEventHandlerSaga, event);
  else yield* call(injectSagas().genericDYEventHandlerSaga, event);
}

export function* genericDYEventHandlerSaga({ name, data }: NamedEvent): Saga {
  yield* call(injectSagas().sendDyEventSaga, name, data);
}
