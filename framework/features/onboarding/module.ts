import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { appStepper } from './model/reducer';
import { initializeOnboardingSaga, completeOnboardingForAndroidSaga } from './sagas/firstRun';
import { initAppStepperSaga, appStepperRootSaga } from './sagas/steppers';
import { appStepperToggleConfig } from './toggles';

const reducers = { appStepper };
const sagas = {
  initializeOnboardingSaga,
  completeOnboardingForAndroidSaga,
  initAppStepperSaga,
  appStepperRootSaga,
};

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const onboardingModule: FeatureModule = {
  reducers,
  persist: { appStepper: { whitelist: ['showAppUpdateStepper', 'showOnboardingStepper'] } },
  sagas,
  toggles: appStepperToggleConfig,
};
