/*
 * Gathers the hooks, organisms, templates and styles of the addresses feature into
 * `addressesViews` and adds their types to the registry's interfaces. Components ask for them by
 * name, as `SearchAddressTemplate` does with
 * `useTemplateStyles('searchAddressTemplateStyleCreator')`, so the property names here are the
 * lookup keys. An entry added to one of the objects below is picked up on both the value and the
 * type side.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useAddressBookNavigationHeader } from './hooks/addressBook/useAddressBookNavigationHeader';
import { useAddressBookScreenLogic } from './hooks/addressBook/useAddressBookScreenLogic';
import { useDeliveryAddressesListScreenLogic } from './hooks/addressBook/useDeliveryAddressesListScreenLogic';
import { useDeliveryAddressesPerformanceMeasure } from './hooks/addressBook/useDeliveryAddressesPerformanceMeasure';
import { useFormMapData } from './hooks/mapDelivery/useFormMapData';
import { useMapData } from './hooks/mapDelivery/useMapData';
import { useMapDeliveryAnalytics } from './hooks/mapDelivery/useMapDeliveryAnalytics';
import { useMapDeliveryPerformanceMeasure } from './hooks/mapDelivery/useMapDeliveryPerformanceMeasure';
import { useAddressesSearchAnalytics, useSearchAddressAnalytics } from './hooks/search/analytics';
import { useAddressesSearchScreenLogic } from './hooks/search/useAddressesSearchScreenLogic';
import { useSearchAddress } from './hooks/search/useSearchAddress';
import { AddressDetails } from './organisms/AddressDetails';
import { addressDetailsStylesCreator } from './organisms/AddressDetails.styles';
import { AddressForm } from './organisms/AddressForm';
import { addressFormStyleCreator } from './organisms/AddressForm.styles';
import { AlphabeticalSearch } from './organisms/AlphabeticalSearch';
import { alphabeticalSearchStylesCreator } from './organisms/AlphabeticalSearch.styles';
import { MapDeliveryBottomSheet } from './organisms/MapDeliveryBottomSheet';
import { mapDeliveryBottomSheetStyleCreator } from './organisms/MapDeliveryBottomSheet.styles';
import { AddressBookTemplate } from './templates/AddressBookTemplate';
import { addressBookTemplateStylesCreator } from './templates/AddressBookTemplate.styles';
import { AlphabeticalSearchTemplate } from './templates/AlphabeticalSearchTemplate';
import { alphabeticalSearchStylesCreator as pickerTemplateStyles } from './templates/AlphabeticalSearchTemplate.styles';
import { DeliveryAddressesListTemplate } from './templates/DeliveryAddressesListTemplate';
import { deliveryAddressesListTemplateStylesCreator } from './templates/DeliveryAddressesListTemplate.styles';
import { MapDeliveryTemplate } from './templates/MapDeliveryTemplate';
import { mapDeliveryStyleCreator } from './templates/MapDeliveryTemplate.styles';
import { SearchAddressTemplate } from './templates/SearchAddressTemplate';
import { searchAddressTemplateStyleCreator } from './templates/SearchAddressTemplate.styles';

/**
 * The shorthand properties make each import's name its key, so renaming a hook also changes the
 * name its callers have to ask for.
 */
const hooks = {
  useAddressBookNavigationHeader,
  useAddressBookScreenLogic,
  useAddressesSearchAnalytics,
  useAddressesSearchScreenLogic,
  useDeliveryAddressesListScreenLogic,
  useDeliveryAddressesPerformanceMeasure,
  useFormMapData,
  useMapData,
  useMapDeliveryAnalytics,
  useMapDeliveryPerformanceMeasure,
  useSearchAddress,
  useSearchAddressAnalytics,
};
const organisms = { AddressDetails, AddressForm, AlphabeticalSearch, MapDeliveryBottomSheet };
/**
 * This object and `templateStyles` both have a key `alphabeticalSearchStylesCreator`, for two
 * different functions. Merged into one object, the later would replace the earlier.
 */
const organismStyles = {
  addressDetailsStylesCreator,
  addressFormStyleCreator,
  alphabeticalSearchStylesCreator,
  mapDeliveryBottomSheetStyleCreator,
};
const templates = {
  AddressBookTemplate,
  AlphabeticalSearchTemplate,
  DeliveryAddressesListTemplate,
  MapDeliveryTemplate,
  SearchAddressTemplate,
};
/**
 * The template's alphabetical search styles are imported as `pickerTemplateStyles`, because the
 * organism's file exports a function of the same name. Here they get their exported name back as
 * the key.
 */
const templateStyles = {
  addressBookTemplateStylesCreator,
  alphabeticalSearchStylesCreator: pickerTemplateStyles,
  deliveryAddressesListTemplateStylesCreator,
  mapDeliveryStyleCreator,
  searchAddressTemplateStyleCreator,
};

/**
 * Declaration merging adds these entries to the interfaces the registry module already has.
 * `typeof` keeps them in step with the objects above, and nothing in this block exists at run
 * time.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The objects are declared on their own first, since `typeof` on a member of this constant would
 * give the general type from `FeatureViews` and not the exact keys.
 */
export const addressesViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
