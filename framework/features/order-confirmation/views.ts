/*
 * Gathers the hooks, templates and styles of order confirmation for the registry, both as values
 * and as types. The objects feed the exported views and, through module augmentation, the
 * registry's interfaces.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useOrderConfirmationAnalytics } from './hooks/useOrderConfirmationAnalytics';
import { useOrderConfirmationCartDetailsData } from './hooks/useOrderConfirmationCartDetailsData';
import { useOrderConfirmationData } from './hooks/useOrderConfirmationData';
import { OrderConfirmationCartDetailsTemplate } from './templates/OrderConfirmationCartDetailsTemplate';
import { OrderConfirmationTemplate } from './templates/OrderConfirmationTemplate';
import { orderConfirmationStylesCreator } from './templates/OrderConfirmationTemplate.styles';

/**
 * The shorthand keys are the names under which the registry types know these hooks, so renaming an
 * import renames the entry.
 */
const hooks = {
  useOrderConfirmationAnalytics,
  useOrderConfirmationCartDetailsData,
  useOrderConfirmationData,
};
const templates = { OrderConfirmationCartDetailsTemplate, OrderConfirmationTemplate };
const templateStyles = { orderConfirmationStylesCreator };

/**
 * Interfaces merge across modules, so these entries join those of other features. Being derived
 * with typeof, they follow the objects above without a second list.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const orderConfirmationViews: FeatureViews = { hooks, templates, templateStyles };
