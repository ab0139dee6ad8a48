import type { ComponentType } from 'react';

import type { FeatureModule } from '@framework/core/featureModule';
import type { HookVariants } from '@framework/core/providers/LogicProvider';
import type { Reducers } from '@framework/core/providers/StoreProvider';
import type { UIVariants } from '@framework/core/providers/UIProvider';
import type {
  Atoms,
  AtomStyles,
  Hooks,
  Molecules,
  MoleculeStyles,
  Organisms,
  OrganismStyles,
  Sagas,
  StaticRenderStyles,
  Templates,
  TemplateStyles,
} from '@framework/core/registry';
import type { PersistRecords } from '@framework/core/store/persistence';
import { mergeConfings } from '@framework/core/toggles/mergeConfings';
import type { Layer } from '@framework/core/toggles/types';

import * as features from './features';

export const modules: FeatureModule[] = Object.values(features);

// Each module declares the very table it registers, so the joined tables are whole.
function gather<Table>(tableOf: (module: FeatureModule) => object | undefined): Table {
  return Object.assign({}, ...modules.map(tableOf)) as Table;
}

export const reducers = gather<Reducers>((module) => module.reducers);
export const persistRecords = gather<PersistRecords>((module) => module.persist);
export const sagas = gather<Sagas>((module) => module.sagas);
export const hooksMap = gather<Hooks>((module) => module.hooks);
export const screens = gather<Record<string, ComponentType | undefined>>(
  (module) => module.screens,
);

export const atomsMap = gather<Atoms>((module) => module.atoms);
export const moleculesMap = gather<Molecules>((module) => module.molecules);
export const organismsMap = gather<Organisms>((module) => module.organisms);
export const templateMap = gather<Templates>((module) => module.templates);

export const atomsStylesMap = gather<AtomStyles>((module) => module.atomStyles);
export const moleculesStylesMap = gather<MoleculeStyles>((module) => module.moleculeStyles);
export const organismsStylesMap = gather<OrganismStyles>((module) => module.organismStyles);
export const templatesStylesMap = gather<TemplateStyles>((module) => module.templateStyles);
export const staticRenderStylesMap = gather<StaticRenderStyles>(
  (module) => module.staticRenderStyles,
);

export const featureToggleConfig = mergeConfings(...modules.map((module) => module.toggles ?? {}));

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
