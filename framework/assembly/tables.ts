/*
 * Folds the feature modules into the tables that the app is assembled from. `modules` is the one
 * source: `gather` and `gatherViews` pick a part of each module and join the picks, so a feature
 * is added through `./features` and not here. All of it runs once, as the module is evaluated.
 */
import type { ComponentType } from 'react';

import type { FeatureModule } from '@framework/core/featureModule';
import type { HookVariants } from '@framework/core/providers/LogicProvider';
import type { Reducers } from '@framework/core/providers/StoreProvider';
import type { UIVariants } from '@framework/core/providers/UIProvider';
import type { Sagas } from '@framework/core/registry';
import type { PersistRecords } from '@framework/core/store/persistence';
import { mergeConfings } from '@framework/core/toggles/mergeConfings';
import type { Layer } from '@framework/core/toggles/types';

import * as features from './features';
import { gatherFrom, gatherViews } from './gatherViews';

export const modules: FeatureModule[] = Object.values(features);

const gather = gatherFrom(modules);

export const reducers = gather<Reducers>((module) => module.reducers);
export const persistRecords = gather<PersistRecords>((module) => module.persist);
export const sagas = gather<Sagas>((module) => module.sagas);
export const screens = gather<Record<string, ComponentType | undefined>>(
  (module) => module.screens,
);

/** The views that the app starts with. The rest are in `lateTables`. */
export const viewTables = gatherViews(modules);

/**
 * Taken apart so that a single table can be imported by its name.
 */
export const {
  hooksMap,
  atomsMap,
  moleculesMap,
  organismsMap,
  templateMap,
  atomsStylesMap,
  moleculesStylesMap,
  organismsStylesMap,
  templatesStylesMap,
} = viewTables;

/**
 * A module without toggles contributes an empty object, so the merge gets no undefined argument.
 */
export const featureToggleConfig = mergeConfings(...modules.map((module) => module.toggles ?? {}));

/**
 * Collects both halves of one layer's variants. Modules may leave out the variants, the layer or
 * either half. The cast is needed because `gather` is not told here which entry types belong to
 * the layer.
 */
const layerVariants = <Name extends Layer>(layer: Name) =>
  ({
    components: gather((module) => module.uiVariants?.[layer]?.components),
    styles: gather((module) => module.uiVariants?.[layer]?.styles),
  }) as UIVariants[Name];

export const uiAbTestingConfig: UIVariants = {
  atoms: layerVariants('atoms'),
  molecules: layerVariants('molecules'),
  organisms: layerVariants('organisms'),
  templates: layerVariants('templates'),
};
export const hooksAbTestingConfig = gather<HookVariants>((module) => module.hookVariants);
