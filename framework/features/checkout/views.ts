/*
 * Collects the checkout's hooks, components and style creators into the one object that the
 * feature hands to the framework. The same five groups also extend the registry's interfaces, so
 * the types follow from the values and a lookup such as `Hooks['useBillingAddress']` needs no
 * second declaration. A new view is imported, added to its group and thereby both registered and
 * typed. Keys are the exported names, which makes a rename visible to whoever looks the view up by
 * name.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as measureHooks from './hooks/analytics/measures';
import * as stepAnalyticsHooks from './hooks/analytics/steps';
import { useSecureCheckoutAnalytics } from './hooks/analytics/useSecureCheckoutAnalytics';
import { useSecureCheckoutAnalyticsListeners } from './hooks/analytics/useSecureCheckoutAnalyticsListeners';
import { useLoyaltyProgramInfo } from './hooks/loyalty/useLoyaltyProgramInfo';
import * as deliveryHooks from './hooks/page/delivery';
import * as rowHooks from './hooks/page/rows';
import { useAggregatedInformation } from './hooks/page/useAggregatedInformation';
import { usePaymentMethodData } from './hooks/page/usePaymentMethodData';
import * as phoneScreenHooks from './hooks/phoneCheck/screen';
import * as verificationHooks from './hooks/phoneCheck/verification';
import * as navigationHooks from './hooks/stepNavigation';
import * as contactHooks from './hooks/steps/contact';
import { useBillingAddress } from './hooks/steps/useBillingAddress';
import { useDeliveryOptionsLoading } from './hooks/steps/useDeliveryOptionsLoading';
import { useSecureCheckoutData } from './hooks/steps/useSecureCheckoutData';
import { useShippingMethodData } from './hooks/steps/useShippingMethodData';
import { AuthOptions } from './organisms/AuthOptions';
import { authOptionsStylesCreator } from './organisms/AuthOptions.styles';
import { ContactForm } from './organisms/ContactForm';
import { contactFormStyleCreator } from './organisms/ContactForm.styles';
import { DeliveryOptions } from './organisms/DeliveryOptions';
import { deliveryOptionsStylesCreator } from './organisms/DeliveryOptions.styles';
import { EmailForm } from './organisms/EmailForm';
import { emailFormStylesCreator } from './organisms/EmailForm.styles';
import { SummaryCard } from './organisms/SummaryCard/SummaryCard';
import { summaryCardStylesCreator } from './organisms/SummaryCard/SummaryCard.styles';
import { BillingAddressTemplate } from './templates/BillingAddressTemplate';
import { ContactInformationTemplate } from './templates/ContactInformationTemplate';
import { DeliveryOptionsTemplate } from './templates/DeliveryOptionsTemplate';
import { SecureCheckoutDeliveryMethodTemplate } from './templates/page/SecureCheckoutDeliveryMethodTemplate';
import { secureCheckoutDeliveryMethodTemplateStylesCreator } from './templates/page/SecureCheckoutDeliveryMethodTemplate.styles';
import { SecureCheckoutPaymentMethodTemplate } from './templates/payment/SecureCheckoutPaymentMethodTemplate';
import { secureCheckoutPaymentMethodStylesCreator } from './templates/payment/SecureCheckoutPaymentMethodTemplate.styles';
import { SecureCheckoutTemplate } from './templates/SecureCheckoutTemplate';
import { ShippingMethodTemplate } from './templates/ShippingMethodTemplate';
import {
  billingAddressTemplateStylesCreator,
  contactInformationStylesCreator,
  secureCheckoutTemplateStylesCreator,
  shippingMethodStyleCreator,
} from './templates/steps.styles';

/**
 * The spread modules add all their runtime exports, so a helper exported from one of them becomes
 * a registered hook too. When two sources share a name, the later one in this list silently wins;
 * that is worth checking before a module is added or moved.
 */
const hooks = {
  ...contactHooks,
  ...deliveryHooks,
  ...measureHooks,
  ...navigationHooks,
  ...phoneScreenHooks,
  useDeliveryOptionsLoading,
  ...rowHooks,
  ...stepAnalyticsHooks,
  ...verificationHooks,
  useAggregatedInformation,
  useBillingAddress,
  useLoyaltyProgramInfo,
  usePaymentMethodData,
  useSecureCheckoutAnalytics,
  useSecureCheckoutAnalyticsListeners,
  useSecureCheckoutData,
  useShippingMethodData,
};
const organisms = { AuthOptions, ContactForm, DeliveryOptions, EmailForm, SummaryCard };
/**
 * Components and their styles are registered apart, under separate names: `ContactForm` is in one
 * group and `contactFormStyleCreator` in the other. A new component with styles needs an entry in
 * both.
 */
const organismStyles = {
  authOptionsStylesCreator,
  contactFormStyleCreator,
  deliveryOptionsStylesCreator,
  emailFormStylesCreator,
  summaryCardStylesCreator,
};
const templates = {
  DeliveryOptionsTemplate,
  BillingAddressTemplate,
  ContactInformationTemplate,
  SecureCheckoutDeliveryMethodTemplate,
  SecureCheckoutPaymentMethodTemplate,
  SecureCheckoutTemplate,
  ShippingMethodTemplate,
};
/**
 * Four of these creators come from the shared step styles, and the delivery and payment templates
 * bring their own.
 */
const templateStyles = {
  billingAddressTemplateStylesCreator,
  contactInformationStylesCreator,
  secureCheckoutDeliveryMethodTemplateStylesCreator,
  secureCheckoutPaymentMethodStylesCreator,
  secureCheckoutTemplateStylesCreator,
  shippingMethodStyleCreator,
};

/**
 * Declaration merging adds these entries to interfaces that other modules can extend in the same
 * way. They have to stay interfaces, since a type alias can't be merged, and the module path must
 * match the one used in imports. The block exists for the compiler only and registers nothing at
 * run time.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The runtime half of the registration: a group missing here would still be typed by the block
 * above, but its views would not be handed over.
 */
export const checkoutViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
