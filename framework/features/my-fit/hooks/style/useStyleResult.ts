/*
 * Saves a style, as a new one or over an existing one, and prepares what the result step shows and
 * opens. After a successful save the returned record is kept in local state, its recommendations
 * are requested and onSaved runs; a failure offers the retry instead. The kept record then
 * supplies the last step's values, the colours for a recommended product and the product list to
 * open.
 */
import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';

import { useHook, type RootState } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { MyFitStyle, MyFitStyleRecord } from '@framework/services/api/myFit.types';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

import {
  addMyFitStylesRequest,
  fetchMyFitStyleRecommendationsRequest,
  updateMyFitStyleRequest,
} from '../../model/actions';
import { selectIsMyFitStyleInStock } from '../../model/selectors';
import { prepareLastStepData } from '../../model/styles';
import { useRetryMessage } from '../useRetryMessage';

interface ResultOptions {
  styleId?: number;
  onSaved: () => void;
  retry: () => void;
}

export function useStyleResult({ styleId, onSaved, retry }: ResultOptions) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { t } = useLocale();
  const snackBarProps = useSnackbar();
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const { navigateToPlpWithStyle, navigateToStyleAlternativePlp } =
    useHook('useMyFitPlpNavigation')();
  // The match and the product handler are taken out of the spread: the first stays internal, and
  // the second is replaced below by one that adds the colours.
  const {
    recommendationsValidationResult: match,
    onRecommendationProductPress,
    ...recommended
  } = useHook('useFindMyStyleRecommendations')();
  const [result, setResult] = useState<MyFitStyleRecord>();

  // Adding may succeed with no record, as newStyle can be null. The result step still opens then,
  // but without a new result or a request for recommendations.
  function show(style: MyFitStyleRecord | null) {
    if (style) {
      setResult(style);
      dispatch(fetchMyFitStyleRecommendationsRequest(style));
    }
    onSaved();
  }
  const onSettled = useRetryMessage(snackBarProps, retry);
  const add = useOwnRequest(addMyFitStylesRequest, {
    onSuccess: ({ newStyle }) => show(newStyle),
    onSettled,
  });
  const update = useOwnRequest(updateMyFitStyleRequest, {
    onSuccess: ({ updatedStyle }) => show(updatedStyle),
    onSettled,
  });

  return {
    ...recommended,
    snackBarProps,
    isSaving: add.loading || update.loading,
    lastStepValues: prepareLastStepData(t, result),
    save: (style: MyFitStyle): void => {
      // Only undefined means a new style, so an id of 0 would still update.
      const isNew = styleId === undefined;
      sendMyFitClickEvent(isNew ? 'e_myfit_getmystyle' : 'e_myfit_saveeditedstyle', {
        button_name: 'save',
        braStyle: style.bra_type,
      });
      if (isNew) add.send(style);
      else update.send({ ...style, style_id: styleId });
    },
    onRecommendationProductPress: (product: PlpProduct) =>
      onRecommendationProductPress(
        product,
        result?.preferred_colors?.map(({ color }) => color) ?? [],
      ),
    // The click is reported even when there is no result to open. A style with anything left in
    // stock opens its own list without another stock check. Otherwise the alternative category
    // opens, narrowed to her size only if the recommendations were of the type
    // alternativeWithSize.
    onShopByStylePress: () => {
      sendMyFitClickEvent('e_myfit_shopmystyle', {
        button_name: 'shopByStyle',
        braStyle: result?.bra_type,
      });
      if (!result) return;
      // The store is asked, as the recommendations may still be loading or have failed.
      if (selectIsMyFitStyleInStock(store.getState(), result))
        navigateToPlpWithStyle(result, false);
      else navigateToStyleAlternativePlp(result, match === 'alternativeWithSize');
    },
  };
}
