import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import {
  useClickAndCollectAnalytics,
  useClickAndCollectPerformanceMeasure,
} from './hooks/analytics';
import { useMapClickAndCollectData } from './hooks/useMapClickAndCollectData';
import { useStoreDetailsScreenLogic } from './hooks/useStoreDetailsScreenLogic';
import { mapClickAndCollect } from './model/reducer';
import { StoreAddressListItem } from './molecules/StoreAddressListItem';
import { MapClickAndCollectBottomSheet } from './organisms/MapClickAndCollectBottomSheet';
import { mapClickAndCollectBottomSheetStyleCreator } from './organisms/MapClickAndCollectBottomSheet.styles';
import { StoreAddressDetails } from './organisms/StoreAddressDetails';
import { storeAddressDetailsStyleCreator } from './organisms/StoreAddressDetails.styles';
import { StoreAddressList } from './organisms/StoreAddressList';
import { storeAddressListStyleCreator } from './organisms/StoreAddressList.styles';
import * as storeSagas from './sagas/stores';
import { MapClickAndCollectScreen } from './screens/MapClickAndCollectScreen';
import { StoreDetailsScreen } from './screens/StoreDetailsScreen';
import { MapClickAndCollectTemplate } from './templates/MapClickAndCollectTemplate';
import { mapСlickAndCollectStyleCreator } from './templates/MapClickAndCollectTemplate.styles';
import { StoreDetailsTemplate } from './templates/StoreDetailsTemplate';
import { storeDetailsTemplateStyles } from './templates/StoreDetailsTemplate.styles';

const reducers = { mapClickAndCollect };
const sagas = { ...storeSagas };
const hooks = {
  useClickAndCollectAnalytics,
  useClickAndCollectPerformanceMeasure,
  useMapClickAndCollectData,
  useStoreDetailsScreenLogic,
};
const molecules = { StoreAddressListItem };
const organisms = { MapClickAndCollectBottomSheet, StoreAddressDetails, StoreAddressList };
const organismStyles = {
  mapClickAndCollectBottomSheetStyleCreator,
  storeAddressDetailsStyleCreator,
  storeAddressListStyleCreator,
};
const templates = { MapClickAndCollectTemplate, StoreDetailsTemplate };
const templateStyles = { mapСlickAndCollectStyleCreator, storeDetailsTemplateStyles };
const screens = { MapClickAndCollectScreen, StoreDetailsScreen };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const clickAndCollectModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  molecules,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens,
};
