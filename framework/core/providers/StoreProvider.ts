/*
 * Holds the reducers, sagas and middlewares and hands them out through getters. Sagas are wrapped
 * with their feature toggles once, on construction, while the other two are returned as they came
 * in.
 */
import type { Middleware, Reducer } from '@reduxjs/toolkit';

import type { Sagas } from '../registry';
import { withFeatureToggleSaga, type AnySaga } from '../toggles/gates';
import type { ToggleConfig } from '../toggles/types';
import { mapTable } from '../utils/mapTable';

declare module '@framework/core/registry' {
  interface Services {
    StoreProvider: StoreProvider;
  }
}

export type Reducers = Record<string, Reducer>;

export interface Middlewares {
  sessionExpiredMidlleware?: Middleware;
}

/** The slices, sagas and middlewares in force: the framework's with the brand's over them. */
export class StoreProvider {
  private readonly sagas: Sagas;

  /**
   * `sagas` is a plain parameter, unlike its neighbours, so the instance keeps only the wrapped
   * table.
   */
  constructor(
    private readonly reducers: Reducers,
    sagas: Sagas,
    private readonly middlewares: Middlewares,
    toggles: ToggleConfig,
  ) {
    this.sagas = mapTable(sagas, (saga: AnySaga, name) =>
      withFeatureToggleSaga(saga, name, toggles),
    );
  }

  getReducers = () => this.reducers;
  getSagas = () => this.sagas;
  getMiddlewares = () => this.middlewares;
}
