/*
 * Gathers the hooks, components and style creators of the orders feature and exports them as one
 * object for the registry. The same grouped objects serve twice: their values go into ordersViews,
 * and their types are merged into the registry's interfaces. A part added to one of the groups
 * therefore gains its runtime entry and its type together.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import {
  useMyOrdersReturnData,
  useMyOrdersScreenData,
  useMyOrdersScreenEmpty,
} from './hooks/myOrders';
import { useOrderDetails } from './hooks/useOrderDetails';
import { useOrderDetailsAnalytics } from './hooks/useOrderDetailsAnalytics';
import { useOrderInvoiceInfo } from './hooks/useOrderInvoiceInfo';
import { useReadyForCollectionInfo } from './hooks/useReadyForCollectionInfo';
import { PendingPaymentNotification } from './molecules/PendingPaymentNotification';
import { pendingPaymentNotificationStylesCreator } from './molecules/PendingPaymentNotification.styles';
import { HelpAndSupportButton } from './organisms/HelpAndSupportButton';
import { helpAndSupportButtonStylesCreator } from './organisms/HelpAndSupportButton.styles';
import { OrderCard } from './organisms/OrderCard/OrderCard';
import { orderCardStylesCreator } from './organisms/OrderCard/OrderCard.styles';
import { OrderDetailsCard } from './organisms/OrderDetailsCard';
import { orderDetailsCardStyleCreator } from './organisms/OrderDetailsCard.styles';
import { OrderDialableStoreSection } from './organisms/OrderDialableStoreSection';
import { orderDialableStoreStyleCreator } from './organisms/OrderDialableStoreSection.styles';
import { OrderListReturnInfo } from './organisms/OrderListReturnInfo';
import { OrderProgressCard } from './organisms/OrderProgressCard';
import { orderProgressCardStylesCreator } from './organisms/OrderProgressCard.styles';
import { ReadyForCollectionMessage } from './organisms/ReadyForCollectionMessage';
import { readyForCollectionMessageStyleCreator } from './organisms/ReadyForCollectionMessage.styles';
import { MyOrdersTemplate } from './templates/MyOrdersTemplate/MyOrdersTemplate';
import { myOrdersTemplateStylesCreator } from './templates/MyOrdersTemplate/MyOrdersTemplate.styles';
import { OrderDetailsTemplate } from './templates/OrderDetailsTemplate/OrderDetailsTemplate';
import { orderDetailsStylesCreator } from './templates/OrderDetailsTemplate/OrderDetailsTemplate.styles';

/**
 * Shorthand properties make each identifier the registry name as well. Renaming one here changes
 * the string that lookups must use, and the keys in the toggles have to follow.
 */
const hooks = {
  useMyOrdersReturnData,
  useMyOrdersScreenData,
  useMyOrdersScreenEmpty,
  useOrderDetails,
  useOrderDetailsAnalytics,
  useOrderInvoiceInfo,
  useReadyForCollectionInfo,
};
const molecules = { PendingPaymentNotification };
const moleculeStyles = { pendingPaymentNotificationStylesCreator };
/**
 * OrderDetailsStatus looks up OrderProgressCard and ReadyForCollectionMessage by these keys
 * instead of importing them.
 */
const organisms = {
  HelpAndSupportButton,
  OrderCard,
  OrderDetailsCard,
  OrderDialableStoreSection,
  OrderListReturnInfo,
  OrderProgressCard,
  ReadyForCollectionMessage,
};
/**
 * Style creators are kept apart from their components, so the two are separate entries with
 * separate names. Some names end in StyleCreator and others in StylesCreator; a lookup has to use
 * the exact spelling.
 */
const organismStyles = {
  helpAndSupportButtonStylesCreator,
  orderCardStylesCreator,
  orderDetailsCardStyleCreator,
  orderDialableStoreStyleCreator,
  orderProgressCardStylesCreator,
  readyForCollectionMessageStyleCreator,
};
const templates = { MyOrdersTemplate, OrderDetailsTemplate };
const templateStyles = { myOrdersTemplateStylesCreator, orderDetailsStylesCreator };

/**
 * Declaration merging adds the orders entries to interfaces that the registry module owns, so
 * other features can add theirs in the same way. The interfaces are empty in themselves and take
 * their members from typeof the groups above, which spares a second list of names.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The property names are fixed by FeatureViews, which is why the local constants carry the same
 * names.
 */
export const ordersViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
