/*
 * Loads the member's points when the page mounts and gathers what the page shows from the store.
 * Three requests go out together: history, info and progress. Their answers come back through the
 * selectors, while the loading and error states are read per request. Further history pages are
 * asked for by the list itself through pointsHistoryListProps, and loadMyPoints is also returned
 * so that the page can load again.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { MEMBER_POINTS_HISTORY_BY_PAGE } from '@framework/core/constants/loyalty';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useListPagination } from '@framework/ui/hooks/useListPagination';

import * as actions from '../model/actions';
import * as selectors from '../model/selectors';

/**
 * Derived from what the hook returns, so a field added there belongs to the type at once.
 */
export type MyPoints = ReturnType<typeof useMyPoints>;

export function useMyPoints() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { sendMyAccountMenuClickEvent } = useHook('useMyAccountPlendorAnalytics')();
  const pointsHistoryData = useSelector(selectors.selectPointsHistoryData);

  const loadMyPoints = useCallback(() => {
    dispatch(actions.fetchPlendorHistoryRequest());
    dispatch(actions.fetchPlendorInfoRequest());
    dispatch(actions.fetchPlendorProgressRequest());
  }, [dispatch]);
  // loadMyPoints keeps its identity as long as dispatch does, so this runs at mounting and not on
  // later renders. Being a layout effect, it dispatches before the first paint.
  useLayoutEffect(loadMyPoints, [loadMyPoints]);

  const { errorTexts } = useOnRequestError(actions.fetchPlendorInfoRequest, '');
  // null is the store's initial value, so any info received counts here, even one that lists no
  // points.
  const hasPoints = useSelector(selectors.selectPlendorInfo) !== null;
  // Kept in a constant of its own because fetchLoading needs it apart from the others: while no
  // info is there, a running info request counts as loading whatever useBriefly returns.
  const info = useRequestLoading(actions.fetchPlendorInfoRequest);
  const loads = [
    info,
    useRequestLoading(actions.fetchPlendorHistoryRequest),
    useRequestLoading(actions.fetchPlendorProgressRequest),
  ];
  const isWaiting = useBriefly(loads.some(({ loading }) => loading));

  // The service counts its rows from 1.
  const nextPage = { limit: MEMBER_POINTS_HISTORY_BY_PAGE, offset: pointsHistoryData.length + 1 };
  const pointsHistoryListProps = useListPagination({
    isLoading: useRequestLoading(actions.fetchMorePlendorHistoryRequest).loading,
    hasMore: useSelector(selectors.selectHasMoreHistoryTransactions),
    // With 10 rows in the store the next request has offset 11. The offset comes from the rows
    // held, so it moves on only once a page has been appended.
    loadMore: () => dispatch(actions.fetchMorePlendorHistoryRequest(nextPage)),
  });

  return {
    ...useSelector(selectors.selectPlendorDetails),
    pointsDetailsDats: useSelector(selectors.selectPlendorPointsDetailsData),
    pointsHistoryData,
    pointsHistoryListProps,
    fetchLoading: isWaiting || (info.loading && !hasPoints),
    // The bag's discounts load the member's points too, and their failure must not hide this page.
    fetchError: hasPoints ? null : errorTexts,
    loadMyPoints,
    onPressHowAreMyPointsCollected: () => {
      navigation.navigate('pointsDetails');
      sendMyAccountMenuClickEvent('e_pdr_mypoints_howtocollectpoints', 'howtocollectpoints');
    },
  };
}
