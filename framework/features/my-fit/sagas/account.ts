import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import type { MyFitRecord } from '@framework/services/api/myFit.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import {
  selectHasMyFitMergeFailed,
  selectMyFitSize,
  selectMyFitStylesByLanguage,
} from '../model/selectors';
import { prepareMyFitMergeData, sizeOrNull } from '../model/sizes';
import { validateMyFitStockSizeSaga } from './size';
import { withStyles } from './withStyles';

function* toFitData({ size, styles }: MyFitRecord): Saga<actions.FitData> {
  return { size: sizeOrNull(size), style: yield* withStyles(styles ?? null) };
}

function* handOverDeviceData(): Saga<MyFitRecord> {
  const size = yield* select(selectMyFitSize);
  const styles = yield* select(selectMyFitStylesByLanguage);
  if (!size && !styles) return {};

  const { getMyFit, saveMyFitData } = injectNetworkService();
  const { sizeToSave, styleToSave } = prepareMyFitMergeData(yield* call(getMyFit), size, styles);
  return sizeToSave || styleToSave
    ? yield* call(saveMyFitData, { size: sizeToSave, styles: styleToSave })
    : {};
}

export function* mergeMyFitSaga(): Saga {
  try {
    yield* put(actions.mergeMyFitSuccess(yield* toFitData(yield* handOverDeviceData())));
  } catch (error) {
    yield* put(actions.mergeMyFitFailure(error));
  }
}

export function* getMyFitSaga(): Saga {
  try {
    // Reading first would replace what she saved as a guest with the account's empty record.
    if (yield* select(selectHasMyFitMergeFailed)) yield* handOverDeviceData();
    yield* put(
      actions.getMyFitSuccess(yield* toFitData(yield* call(injectNetworkService().getMyFit))),
    );
    yield* call(validateMyFitStockSizeSaga);
  } catch (error) {
    yield* put(actions.getMyFitFailure(error));
  }
}
