import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useCountrySelect } from './hooks/useCountrySelect';
import { useDirectionSupport } from './hooks/useDirectionSupport';
import { useLanguageSelect } from './hooks/useLanguageSelect';
import {
  countriesRootSaga,
  fetchCountriesSaga,
  fetchLanguageSaga,
  languagesRootSaga,
} from './sagas/lists';
import { localizationRootSaga, translationsSaga } from './sagas/translations';

const sagas = {
  countriesRootSaga,
  fetchCountriesSaga,
  languagesRootSaga,
  fetchLanguageSaga,
  localizationRootSaga,
  translationsSaga,
};
const hooks = { useCountrySelect, useDirectionSupport, useLanguageSelect };

declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const localisationModule: FeatureModule = { sagas, hooks };
