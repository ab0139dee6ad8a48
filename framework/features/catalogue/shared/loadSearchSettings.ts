/*
 * Makes a saga wait until the sort options of a search type are loaded, and returns at once if
 * they are.
 */
import { put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import type { SearchType } from '@framework/services/api/catalogue.types';

import { fetchProductSearchSettingsRequest } from '../model/actions';
import { selectProductSortOptionsLoaded } from '../model/searchSettings';

/** As a request, so that all who need the settings share one load. */
export function* loadSearchSettings(searchType: SearchType): Saga {
  if (yield* select(selectProductSortOptionsLoaded(searchType))) return;
  // The root saga handles this with takeLeading, so asking during a load starts no second one.
  yield* put(fetchProductSearchSettingsRequest());
  yield* waitForLoadingCompleted(fetchProductSearchSettingsRequest);
}
