import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useOrderConfirmationAnalytics } from './hooks/useOrderConfirmationAnalytics';
import { useOrderConfirmationCartDetailsData } from './hooks/useOrderConfirmationCartDetailsData';
import { useOrderConfirmationData } from './hooks/useOrderConfirmationData';
import { orderConfirmation } from './model/preservedOrders';
import * as fetchOrder from './sagas/fetchOrder';
import * as preserve from './sagas/preserve';
import { OrderConfirmationCartDetailsScreen } from './screens/OrderConfirmationCartDetailsScreen';
import { OrderConfirmationScreen } from './screens/OrderConfirmationScreen';
import { OrderConfirmationCartDetailsTemplate } from './templates/OrderConfirmationCartDetailsTemplate';
import { OrderConfirmationTemplate } from './templates/OrderConfirmationTemplate';
import { orderConfirmationStylesCreator } from './templates/OrderConfirmationTemplate.styles';
import { toggles } from './toggles';

const reducers = { orderConfirmation };
const sagas = { ...fetchOrder, ...preserve };
const hooks = {
  useOrderConfirmationAnalytics,
  useOrderConfirmationCartDetailsData,
  useOrderConfirmationData,
};
const templates = { OrderConfirmationCartDetailsTemplate, OrderConfirmationTemplate };
const templateStyles = { orderConfirmationStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
  interface Sagas extends Entries<typeof sagas> {}
}

export const orderConfirmationModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  templates,
  templateStyles,
  screens: { OrderConfirmationCartDetailsScreen, OrderConfirmationScreen },
  toggles,
};
