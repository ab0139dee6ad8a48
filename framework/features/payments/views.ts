/*
 * Gathers the payment feature's hooks, components and style creators into one object for the
 * registry. The same groups serve twice: as values in paymentsViews, and as types merged into the
 * registry's interfaces. Screens and templates then look the entries up by name, for example with
 * useTemplate('PaymentMethodsTemplate'), and do not import them directly.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as analytics from './hooks/analytics';
import { usePaymentContactFormLogic } from './hooks/step/usePaymentContactFormLogic';
import { usePaymentMethodScreenLogic } from './hooks/step/usePaymentMethodScreenLogic';
import { useSecureCheckoutPaymentMeasurePerformance } from './hooks/step/useSecureCheckoutPaymentMeasurePerformance';
import { useCreditCardValidation } from './hooks/useCreditCardValidation';
import { useExternalPaymentMethodsScreenLogic } from './hooks/useExternalPaymentMethodsScreenLogic';
import { useSecureCheckoutAddPaymentCardScreenLogic } from './hooks/useSecureCheckoutAddPaymentCardScreenLogic';
import { useSecureCheckoutPaymentCardsScreenLogic } from './hooks/useSecureCheckoutPaymentCardsScreenLogic';
import { useUserPaymentMethodsScreenLogic } from './hooks/useUserPaymentMethodsScreenLogic';
import { CreditCard } from './molecules/CreditCard/CreditCard';
import { creditCardStylesCreator } from './molecules/CreditCard/CreditCard.styles';
import { PostpayWidget } from './molecules/Postpay/PostpayWidget';
import { postpayWidgetStylesCreator } from './molecules/Postpay/PostpayWidget.styles';
import { providerPageModalStylesCreator } from './molecules/ProviderPageModal.styles';
import { TabbyWidget } from './molecules/Tabby/TabbyWidget';
import { tabbyWidgetStylesCreator } from './molecules/Tabby/TabbyWidget.styles';
import { TamaraWidget } from './molecules/Tamara/TamaraWidget';
import { tamaraWidgetStylesCreator } from './molecules/Tamara/TamaraWidget.styles';
import { PaymentContactForm } from './organisms/PaymentContactForm';
import { paymentContactFormStylesCreator } from './organisms/PaymentContactForm.styles';
import { PaymentOptions } from './organisms/PaymentOptions/PaymentOptions';
import { paymentOptionsStylesCreator } from './organisms/PaymentOptions/PaymentOptions.styles';
import { WidgetCarousel } from './organisms/WidgetCarousel';
import { widgetCarouselStylesCreator } from './organisms/WidgetCarousel.styles';
import { AddPaymentCardTemplate } from './templates/AddPaymentCardTemplate';
import { addPaymentCardTemplateStylesCreator } from './templates/AddPaymentCardTemplate.styles';
import { ExternalPaymentMethodsTemplate } from './templates/ExternalPaymentMethodsTemplate';
import { externalPaymentMethodsTemplateStylesCreator } from './templates/ExternalPaymentMethodsTemplate.styles';
import { PaymentCardSelectionTemplate } from './templates/PaymentCardSelectionTemplate';
import { paymentCardSelectionTemplateStylesCreator } from './templates/PaymentCardSelectionTemplate.styles';
import { PaymentMethodsTemplate } from './templates/PaymentMethodsTemplate';
import { paymentMethodsTemplateStylesCreator } from './templates/PaymentMethodsTemplate.styles';

/**
 * Everything that the analytics module exports at runtime is registered as a hook too, so a new
 * export there becomes a registry entry. The entries after the spread win if a name occurs twice.
 */
const hooks = {
  ...analytics,
  usePaymentContactFormLogic,
  usePaymentMethodScreenLogic,
  useSecureCheckoutPaymentMeasurePerformance,
  useCreditCardValidation,
  useExternalPaymentMethodsScreenLogic,
  useSecureCheckoutAddPaymentCardScreenLogic,
  useSecureCheckoutPaymentCardsScreenLogic,
  useUserPaymentMethodsScreenLogic,
};
/**
 * The shorthand makes each variable's name its registry key. Renaming a component here therefore
 * also means changing the strings passed to useMolecule.
 */
const molecules = { CreditCard, PostpayWidget, TabbyWidget, TamaraWidget };
/**
 * Style creators are registered apart from their components, under their own names. The provider
 * page modal has styles here but no entry among the molecules above.
 */
const moleculeStyles = {
  creditCardStylesCreator,
  postpayWidgetStylesCreator,
  tabbyWidgetStylesCreator,
  tamaraWidgetStylesCreator,
  providerPageModalStylesCreator,
};
/**
 * InstalmentOffers finds WidgetCarousel under this name, and the toggle configuration refers to it
 * by the same name.
 */
const organisms = { PaymentContactForm, PaymentOptions, WidgetCarousel };
const organismStyles = {
  paymentContactFormStylesCreator,
  paymentOptionsStylesCreator,
  widgetCarouselStylesCreator,
};
/**
 * The screens request these by name and pass them the results of their logic hooks.
 */
const templates = {
  AddPaymentCardTemplate,
  ExternalPaymentMethodsTemplate,
  PaymentCardSelectionTemplate,
  PaymentMethodsTemplate,
};
/**
 * The keys must match the strings given to useTemplateStyles, such as
 * 'paymentMethodsTemplateStylesCreator', which both the saved cards screen and its template use.
 */
const templateStyles = {
  addPaymentCardTemplateStylesCreator,
  externalPaymentMethodsTemplateStylesCreator,
  paymentCardSelectionTemplateStylesCreator,
  paymentMethodsTemplateStylesCreator,
};

/**
 * Interface merging adds this feature's names to the registry's own types. It exists only at
 * compile time and registers nothing by itself. Since the types are derived from the constants
 * above, an entry added to one of them reaches both the types and the exported object.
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
 * The annotation gives this object the general FeatureViews type, so the exact names are taken
 * from the separate constants and not from here. A new group would have to be added both here and
 * in the declaration above.
 */
export const paymentsViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
