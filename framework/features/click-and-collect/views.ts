/*
 * Gathers the views of click and collect into one object for the registry and declares their types
 * there. Each map serves twice: its values go into the exported object, and its type extends the
 * matching registry interface. Screens and templates then reach these entries by name through
 * hooks such as useTemplate and useOrganism.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import {
  useClickAndCollectAnalytics,
  useClickAndCollectPerformanceMeasure,
} from './hooks/analytics';
import { useMapClickAndCollectData } from './hooks/useMapClickAndCollectData';
import { useStoreDetailsScreenLogic } from './hooks/useStoreDetailsScreenLogic';
import { StoreAddressListItem } from './molecules/StoreAddressListItem';
import { MapClickAndCollectBottomSheet } from './organisms/MapClickAndCollectBottomSheet';
import { mapClickAndCollectBottomSheetStyleCreator } from './organisms/MapClickAndCollectBottomSheet.styles';
import { StoreAddressDetails } from './organisms/StoreAddressDetails';
import { storeAddressDetailsStyleCreator } from './organisms/StoreAddressDetails.styles';
import { StoreAddressList } from './organisms/StoreAddressList';
import { storeAddressListStyleCreator } from './organisms/StoreAddressList.styles';
import { MapClickAndCollectTemplate } from './templates/MapClickAndCollectTemplate';
import { mapСlickAndCollectStyleCreator } from './templates/MapClickAndCollectTemplate.styles';
import { StoreDetailsTemplate } from './templates/StoreDetailsTemplate';
import { storeDetailsTemplateStyles } from './templates/StoreDetailsTemplate.styles';

/**
 * The shorthand makes each import's name its lookup key, so renaming one here also means changing
 * the strings that ask for it, such as useHook('useMapClickAndCollectData').
 */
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
/**
 * Keys here must equal, character for character, the strings that the templates pass to
 * useTemplateStyles.
 */
const templateStyles = { mapСlickAndCollectStyleCreator, storeDetailsTemplateStyles };

/**
 * Interfaces with the same name merge, so these empty bodies add to the registry's own. Since the
 * types are taken from the objects, a new entry above is typed without a change here.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const clickAndCollectViews: FeatureViews = {
  hooks,
  molecules,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
