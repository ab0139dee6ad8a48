/*
 * Adds, changes and removes styles in the current language's list. For a signed-in shopper the
 * account is changed first; a guest's new list is worked out from the store. withStyles then puts
 * that list into the map of all languages, which the success action carries. Since each saga reads
 * the list and later replaces it whole, they must not overlap.
 */
import { call, put, select } from 'typed-redux-saga';

import { hasStatus } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import type { MyFitStyleRecord } from '@framework/services/api/myFit.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectMyFitStylesByLanguage } from '../model/selectors';
import { validateMyFitStyleSaga } from './styleStock';
import { withStyles } from './withStyles';

/**
 * A language without a list counts as having no styles.
 */
function* savedStyles(): Saga<MyFitStyleRecord[]> {
  return (yield* select(selectMyFitStylesByLanguage)) ?? [];
}

export function* addMyFitStylesSaga({
  payload,
}: ReturnType<typeof actions.addMyFitStylesRequest>): Saga {
  try {
    // Read before the request, because the new style is found by comparing the ids from before and
    // after.
    const before = yield* savedStyles();
    const answer = (yield* select(selectIsUserAuthorized))
      ? yield* call(injectNetworkService().saveMyFitData, { styles: [payload] })
      : null;
    // Without a list from the account, the style gets the current time in milliseconds as its id
    // and goes to the front. If the ids were 3 and 7 and are now 9, 3 and 7, the new style is 9.
    // If no id is new, the result is null.
    const styles = answer?.styles ?? [{ ...payload, style_id: Date.now() }, ...before];
    const newStyle =
      styles.find((style) => !before.some(({ style_id }) => style_id === style.style_id)) ?? null;

    // Checked before the success action, so the stock result usually arrives with or before the
    // list, though a slow check does not hold it up for long.
    if (newStyle)
      yield* awaitBriefly(() =>
        injectSagas().validateMyFitStyleSaga(actions.validateMyFitStyleRequest(newStyle)),
      );
    yield* put(actions.addMyFitStylesSuccess({ myStyles: yield* withStyles(styles), newStyle }));
  } catch (error) {
    yield* put(actions.addMyFitStylesFailure(error));
  }
}

export function* updateMyFitStyleSaga({
  payload: style,
}: ReturnType<typeof actions.updateMyFitStyleRequest>): Saga {
  try {
    const answer = (yield* select(selectIsUserAuthorized))
      ? yield* call(injectNetworkService().updateMyFitData, {
          styleId: String(style.style_id),
          data: { style },
        })
      : null;
    // The account's list wins. Otherwise the style is swapped in place by id, which keeps the
    // order; an unknown id changes nothing.
    const styles =
      answer?.styles ??
      (yield* savedStyles()).map((saved) => (saved.style_id === style.style_id ? style : saved));

    yield* awaitBriefly(() => validateMyFitStyleSaga(actions.validateMyFitStyleRequest(style)));
    yield* put(
      actions.updateMyFitStyleSuccess({ myStyles: yield* withStyles(styles), updatedStyle: style }),
    );
  } catch (error) {
    yield* put(actions.updateMyFitStyleFailure(error));
  }
}

export function* removeMyFitStyleSaga({
  payload: styleId,
}: ReturnType<typeof actions.removeMyFitStyleRequest>): Saga {
  try {
    const { removeMyFitData } = injectNetworkService();
    if (yield* select(selectIsUserAuthorized))
      yield* call(() =>
        removeMyFitData({ styleId, isRemoveSize: false }).catch((error: unknown) => {
          // The style may be gone already, say after a removal on another phone.
          if (!hasStatus(error, 404)) throw error;
        }),
      );
    // The account's answer to a removal is not used, so guest and signed-in shopper share this
    // path. The full list is kept to look up the removed style, which is undefined if its id was
    // not there.
    const styles = yield* savedStyles();
    yield* put(
      actions.removeMyFitStyleSuccess({
        myStylesData: yield* withStyles(styles.filter(({ style_id }) => style_id !== styleId)),
        deletedStyleData: styles.find(({ style_id }) => style_id === styleId),
      }),
    );
  } catch (error) {
    yield* put(actions.removeMyFitStyleFailure(error));
  }
}
