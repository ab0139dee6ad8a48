/*
 * Dispatches the requests the My Fit home screen depends on and folds their progress into one
 * loading flag and one error value. The size check comes last: it waits until the saved size, the
 * shop categories and the search settings are all in the store. Each effect lists what it waits
 * for as a dependency, so a value that arrives while the screen is focused sets off the step that
 * needed it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import type { RootState } from '@framework/core/registry';
import { useWasSeen } from '@framework/core/navigation/useWasSeen';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import {
  fetchShopCategoriesRequest,
  fetchProductSearchSettingsRequest,
} from '@framework/features/catalogue/model/actions';
import { selectProductSearchSettingsFacetTitles } from '@framework/features/catalogue/model/searchSettings';
import { selectIsShopCategoriesLoaded } from '@framework/features/catalogue/model/selectors';

import { getMyFitRequest, mergeMyFitRequest, validateMyFitSizeRequest } from '../../model/actions';
import { selectIsSelectedSizeAvailable, selectMyFitSize } from '../../model/selectors';

/** Loads what the cards and their shop buttons need, whenever the screen comes to the front. */
export function useFitLoading() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const isCustomer = useSelector(selectIsUserAuthorized);
  const isMerging = useRequestLoading(mergeMyFitRequest).loading;
  const hasCategories = useSelector(selectIsShopCategoriesLoaded);
  const hasSearchSettings = useSelector(
    (state: RootState) => selectProductSearchSettingsFacetTitles('srp')(state).length > 0,
  );
  const isOffered = useSelector(selectIsSelectedSizeAvailable);
  const size = useSelector(selectMyFitSize);
  // Stays falsy until every input is present and is the bra_size string after that. As an effect
  // dependency it repeats the check when the size changes, for example from '75B' to '80B'.
  const sizeToCheck =
    isOffered && hasCategories && hasSearchSettings && size?.band_size_value && size.bra_size;

  // Nothing is fetched while a merge runs. When isMerging turns false the callback gets a new
  // identity, so the focus effect runs again and the fetch follows the merge.
  const loadData = useCallback(() => {
    if (isCustomer && !isMerging) dispatch(getMyFitRequest());
  }, [dispatch, isCustomer, isMerging]);
  useFocusEffect(loadData);

  useEffect(() => {
    if (!hasSearchSettings) dispatch(fetchProductSearchSettingsRequest());
  }, [dispatch, hasSearchSettings]);

  useFocusEffect(
    useCallback(() => {
      // The loading state is read from the store at this moment instead of being a dependency. As
      // a dependency, a failed request would turn it false, rerun the effect and send the request
      // again without end.
      if (!hasCategories && !selectIsRequestLoading(fetchShopCategoriesRequest)(store.getState()))
        dispatch(fetchShopCategoriesRequest());
    }, [dispatch, store, hasCategories]),
  );

  useFocusEffect(
    useCallback(() => {
      if (sizeToCheck) dispatch(validateMyFitSizeRequest());
    }, [dispatch, sizeToCheck]),
  );

  const isWaiting = useSelector((state: RootState) =>
    [validateMyFitSizeRequest, fetchShopCategoriesRequest].some((request) =>
      selectIsRequestLoading(request)(state),
    ),
  );
  const isFitLoading = useRequestLoading(getMyFitRequest).loading;
  const { errorTexts } = useOnRequestError(getMyFitRequest, '');
  const isLoading = useBriefly(isWaiting) || isFitLoading;
  // Once this is true, a refresh that is slow or fails no longer replaces the content with a
  // loader or an error. A merge still shows as loading, because isMerging is not masked below.
  const wasSeen = useWasSeen(!isLoading && !errorTexts);

  return {
    loadData,
    isLoading: isMerging || (isLoading && !wasSeen),
    errorTexts: wasSeen ? null : errorTexts,
  };
}
