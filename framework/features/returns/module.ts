/*
 * Bundles the sagas, screens and toggles of returns into one module object, and adds the types of
 * the sagas to the registry.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as returnSagas from './sagas/returns';
import { ReturnsAndRefundsScreen } from './screens/ReturnsAndRefundsScreen';
import {
  ReturnItemsConfirmationScreen,
  ReturnItemsScreen,
  ReturnItemsSpecificationsScreen,
  ReturnItemsSummaryScreen,
} from './screens/stepScreens';
import { onlineReturnsFeatureToggleConfig } from './toggles';

const sagas = { ...returnSagas };
const screens = {
  ReturnItemsConfirmationScreen,
  ReturnItemsScreen,
  ReturnItemsSpecificationsScreen,
  ReturnItemsSummaryScreen,
  ReturnsAndRefundsScreen,
};

/**
 * This merges types only; the sagas themselves travel in returnsModule. Because of typeof, a newly
 * exported saga is typed without an edit here.
 */
declare module '@framework/core/registry' {
  interface Sagas extends Entries<typeof sagas> {}
}

export const returnsModule: FeatureModule = {
  sagas,
  screens,
  toggles: onlineReturnsFeatureToggleConfig,
};
