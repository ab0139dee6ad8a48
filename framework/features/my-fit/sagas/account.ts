/*
 * Loads the shopper's fit from her account and hands over to it what the device holds. Both
 * exported sagas use handOverDeviceData, which goes through the languages one after another and
 * sends the size with the current one alone. Errors inside travel up to the exported saga, which
 * turns them into its failure action.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import type { MyFitRecord, MyFitStyleRecord } from '@framework/services/api/myFit.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectIsMyFitMergeDue, selectMyFitSize, selectMyFitStyles } from '../model/selectors';
import { prepareMyFitMergeData, sizeOrNull } from '../model/sizes';
import type { SavedSize, StylesByLanguage } from '../model/types';
import { validateMyFitStockSizeSaga } from './size';
import { withStyles } from './withStyles';

function* handOver(
  language: string,
  size: SavedSize | null,
  styles?: MyFitStyleRecord[] | null,
): Saga<MyFitRecord> {
  // A missing list counts as nothing to send and costs no request, while an empty list still leads
  // to a read of the account.
  if (!size && !styles) return {};
  const { getMyFit, saveMyFitData } = injectNetworkService();
  const account = yield* call(getMyFit, language);
  const { sizeToSave, styleToSave } = prepareMyFitMergeData(account, size, styles);
  return sizeToSave || styleToSave
    ? yield* call(saveMyFitData, { size: sizeToSave, styles: styleToSave }, language)
    : {};
}

/** Each language has styles of its own. */
function* handOverDeviceData(): Saga<actions.FitData> {
  const language = yield* select(selectLanguageOrDefault);
  // With language `en` and styles `{ en: [a], de: [b] }`, `current` is `[a]` and `others` is `{
  // de: [b] }`.
  const { [language]: current, ...others } = yield* select(selectMyFitStyles);
  const { size, styles } = yield* handOver(language, yield* select(selectMyFitSize), current);
  const style: StylesByLanguage = { [language]: styles ?? null };
  for (const [other, list] of Object.entries(others))
    style[other] = (yield* handOver(other, null, list)).styles ?? null;
  return { size: sizeOrNull(size), style };
}

export function* mergeMyFitSaga(): Saga {
  try {
    yield* put(actions.mergeMyFitSuccess(yield* handOverDeviceData()));
  } catch (error) {
    yield* put(actions.mergeMyFitFailure(error));
  }
}

export function* getMyFitSaga(): Saga {
  try {
    // Reading first would replace what the shopper saved as a guest with the account's empty record.
    if (yield* select(selectIsMyFitMergeDue)) yield* handOverDeviceData();
    const { size, styles = null } = yield* call(() => injectNetworkService().getMyFit());
    yield* put(
      actions.getMyFitSuccess({ size: sizeOrNull(size), style: yield* withStyles(styles) }),
    );
    // Comes after the success action because the check reads the size from the store. It reports
    // its own errors, so a failed check does not turn the finished load into a failure.
    yield* call(validateMyFitStockSizeSaga);
  } catch (error) {
    yield* put(actions.getMyFitFailure(error));
  }
}
