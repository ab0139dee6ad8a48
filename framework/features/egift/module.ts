import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useEGiftPaymentMethodLogic } from './hooks/payment/useEGiftPaymentMethodLogic';
import { eGiftDetails } from './model/reducer';
import * as balance from './sagas/balance';
import * as linking from './sagas/linking';
import * as purchase from './sagas/purchase';
import * as redemption from './sagas/redemption';
import { eGiftRootSaga } from './sagas/root';
import { toggles } from './toggles';

const reducers = { eGiftDetails };
const sagas = { eGiftRootSaga, ...balance, ...linking, ...purchase, ...redemption };
const hooks = { useEGiftPaymentMethodLogic };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
}

export const eGiftModule: FeatureModule = { reducers, sagas, hooks, toggles };
