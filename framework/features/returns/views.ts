/*
 * Gathers the hooks, organisms, templates and styles creators of the returns feature into one map
 * per kind and exports them together as returnsViews. The same maps also feed the types: the
 * registry's interfaces are extended with entries derived from them. One edit to a map therefore
 * changes both what is exported and which names the registry's types know.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import {
  useOrderDetailsOnlineReturnsAnalytics,
  useReturnItemsSpecificationsScreenAnalytics,
  useReturnItemsSummaryScreenAnalytics,
} from './hooks/analytics';
import { useOnlineReturnsModalLogic } from './hooks/useOnlineReturnsModalLogic';
import { useOrderDetailsOnlineReturnsInfo } from './hooks/useOrderDetailsOnlineReturnsInfo';
import { useReturnItemsConfirmationScreenData } from './hooks/useReturnItemsConfirmationScreenData';
import { useReturnItemsOrderData } from './hooks/useReturnItemsOrderData';
import { useReturnItemsScreenData } from './hooks/useReturnItemsScreenData';
import { useReturnItemsSpecificationsScreenData } from './hooks/useReturnItemsSpecificationsScreenData';
import { useReturnItemsSummaryScreenData } from './hooks/useReturnItemsSummaryScreenData';
import { OnlineReturnsModal } from './organisms/OnlineReturnsModal';
import { OrderDetailsOnlineReturnsInfo } from './organisms/OrderDetailsOnlineReturnsInfo/OrderDetailsOnlineReturnsInfo';
import { orderDetailsOnlineReturnsInfoStylesCreator } from './organisms/OrderDetailsOnlineReturnsInfo/OrderDetailsOnlineReturnsInfo.styles';
import { ReturnItemsConfirmationTemplate } from './templates/ReturnItemsConfirmationTemplate';
import { returnItemsConfirmationTemplateStylesCreator } from './templates/ReturnItemsConfirmationTemplate.styles';
import { ReturnItemsSpecificationsTemplate } from './templates/ReturnItemsSpecificationsTemplate/ReturnItemsSpecificationsTemplate';
import { returnItemsSpecificationsStylesCreator } from './templates/ReturnItemsSpecificationsTemplate/ReturnItemsSpecificationsTemplate.styles';
import { ReturnItemsSummaryTemplate } from './templates/ReturnItemsSummaryTemplate';
import { returnItemsSummaryTemplateStylesCreator } from './templates/ReturnItemsSummaryTemplate.styles';
import { ReturnItemsTemplate } from './templates/ReturnItemsTemplate/ReturnItemsTemplate';
import { returnItemsStylesCreator } from './templates/ReturnItemsTemplate/ReturnItemsTemplate.styles';

/**
 * The shorthand makes each imported identifier the registry key. Renaming a hook therefore renames
 * its key, and the toggle config, which lists these hooks by the same names, has to follow.
 */
const hooks = {
  useOnlineReturnsModalLogic,
  useOrderDetailsOnlineReturnsAnalytics,
  useOrderDetailsOnlineReturnsInfo,
  useReturnItemsConfirmationScreenData,
  useReturnItemsOrderData,
  useReturnItemsScreenData,
  useReturnItemsSpecificationsScreenAnalytics,
  useReturnItemsSpecificationsScreenData,
  useReturnItemsSummaryScreenAnalytics,
  useReturnItemsSummaryScreenData,
};
const organisms = { OnlineReturnsModal, OrderDetailsOnlineReturnsInfo };
/**
 * Styles are keyed by the creator's name and not by the component's. Only one of the two organisms
 * has an entry, so the maps need not match.
 */
const organismStyles = { orderDetailsOnlineReturnsInfoStylesCreator };
const templates = {
  ReturnItemsConfirmationTemplate,
  ReturnItemsSpecificationsTemplate,
  ReturnItemsSummaryTemplate,
  ReturnItemsTemplate,
};
/**
 * These keys are the strings given to useTemplateStyles, as with 'returnItemsStylesCreator' in the
 * sections of ReturnItemsTemplate.
 */
const templateStyles = {
  returnItemsConfirmationTemplateStylesCreator,
  returnItemsSpecificationsStylesCreator,
  returnItemsStylesCreator,
  returnItemsSummaryTemplateStylesCreator,
};

/**
 * Merges into the registry's own interfaces. This needs the file to be a module, which its imports
 * make it; otherwise the block would declare the module anew instead of extending it.
 */
declare module '@framework/core/registry' {
  // The bodies are empty because the members come from the map's type. These must stay interfaces,
  // since a type alias cannot be merged.
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The annotation gives the export the general FeatureViews type, so the exact names are taken from
 * the constants above and not from here.
 */
export const returnsViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
