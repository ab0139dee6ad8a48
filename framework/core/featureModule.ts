import type { Reducer } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';

import type { HookVariants } from './providers/LogicProvider';
import type { UIVariants } from './providers/UIProvider';
import type { RootState } from './registry';
import type { PersistRecords } from './store/persistence';
import type { ToggleConfig } from './toggles/types';

// Entries are typed where they are looked up. Naming those types here would make each module's
// table depend on itself.
type Table = Record<string, unknown>;

/** What screens look up by name. */
export interface FeatureViews {
  hooks?: Table;
  atoms?: Table;
  molecules?: Table;
  organisms?: Table;
  templates?: Table;
  atomStyles?: Table;
  moleculeStyles?: Table;
  organismStyles?: Table;
  templateStyles?: Table;
  staticRenderStyles?: Table;
}

/** What a feature adds to the registries. Sagas named `…RootSaga` are started with the store. */
export interface FeatureModule extends FeatureViews {
  reducers?: { [Name in keyof RootState]?: Reducer<RootState[Name]> };
  persist?: PersistRecords;
  sagas?: Table;
  screens?: Record<string, ComponentType>;
  toggles?: ToggleConfig;
  uiVariants?: UIVariants;
  hookVariants?: HookVariants;
}
