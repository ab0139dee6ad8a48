/*
 * Saves a size for the calculator, the questionnaire and the edit screen, and opens the results
 * screen afterwards. Whether the size is added or updated depends on a size already being in the
 * store, so callers don't need to know. Both requests share one outcome: success runs the caller's
 * callback, and settling goes to the retry message tied to the returned snackbar props.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import type { MyFitSizeRecord } from '@framework/services/api/myFit.types';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

import {
  addMyFitSizeRequest,
  clearMyFitRecommendations,
  updateMyFitSizeRequest,
} from '../../model/actions';
import { selectMyFitSize } from '../../model/selectors';
import { useRetryMessage } from '../useRetryMessage';

interface SaveOptions {
  onSaved: () => void;
  retry: () => void;
}

/** Adds the shopper's first size or replaces the saved one, and offers to try again when that fails. */
export function useSaveSize({ onSaved, retry }: SaveOptions) {
  const dispatch = useDispatch();
  const snackBarProps = useSnackbar();
  const outcome = { onSuccess: onSaved, onSettled: useRetryMessage(snackBarProps, retry) };
  const add = useOwnRequest(addMyFitSizeRequest, outcome);
  const update = useOwnRequest(updateMyFitSizeRequest, outcome);
  const hasSize = !!useSelector(selectMyFitSize);

  return {
    snackBarProps,
    saveLoading: add.loading,
    updateLoading: update.loading,
    save: (size: MyFitSizeRecord): void => {
      // A second press during either request is dropped. The check stands before the clearing, so
      // an ignored press leaves the recommendations alone.
      if (add.loading || update.loading) return;
      // Recommendations depend on the size, so the old ones are cleared before the new size is
      // sent.
      dispatch(clearMyFitRecommendations());
      (hasSize ? update : add).send(size);
    },
  };
}

/**
 * Returns a function to call later, not a navigation. The flow only picks the header:
 * 'evaluateMyBra' reads the key 'navigation.evaluateMyBra', and the screen opened is the same for
 * both.
 */
export function useOpenSizeResult(flow: 'findMySize' | 'evaluateMyBra') {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  return () => navigation.navigate('myFitSizeResults', { headerTitle: t(`navigation.${flow}`) });
}
