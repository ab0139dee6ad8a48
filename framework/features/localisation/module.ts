/*
 * Bundles the feature's sagas and hooks into one module and adds their types to the registry.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useCountrySelect } from './hooks/useCountrySelect';
import { useDirectionSupport } from './hooks/useDirectionSupport';
import { useLanguageSelect } from './hooks/useLanguageSelect';
import { fetchCountriesSaga, fetchLanguageSaga } from './sagas/lists';
import * as rootSagas from './sagas/root';
import { translationsSaga } from './sagas/translations';

/**
 * The namespace spread takes in each export of sagas/root, so a root saga added there is
 * registered without a change here.
 */
const sagas = { ...rootSagas, fetchCountriesSaga, fetchLanguageSaga, translationsSaga };
const hooks = { useCountrySelect, useDirectionSupport, useLanguageSelect };

/**
 * Declaration merging: the registry's lookups by name are typed from these two objects.
 */
declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const localisationModule: FeatureModule = { sagas, hooks };
