import { select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import type { MyFitStyleRecord } from '@framework/services/api/myFit.types';

import { selectMyFitStyles } from '../model/selectors';
import type { StylesByLanguage } from '../model/types';

/** The styles of all languages, with a new list for the current one. */
export function* withStyles(styles: MyFitStyleRecord[] | null): Saga<StylesByLanguage> {
  return {
    ...(yield* select(selectMyFitStyles)),
    [yield* select(selectLanguageOrDefault)]: styles,
  };
}
