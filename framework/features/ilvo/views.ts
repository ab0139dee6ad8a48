/*
 * Gathers the Ilvo feature's hooks, components and style creators into one object per registry
 * section and exports them together as `ilvoViews`. The same objects feed the type declarations,
 * so the registry's types follow the values without a second list. Screens then look entries up by
 * name: `useOrganism('CountryCodeSelectorList')` in the form parts, for example, refers to the key
 * registered here. Since the keys are mostly shorthand, renaming an import also renames the
 * registry entry and breaks lookups under the old name.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { SignInToIlvoLabel } from './atoms/SignInToIlvoLabel';
import { signInToIlvoLabelStylesCreator } from './atoms/SignInToIlvoLabel.styles';
import * as checkoutHooks from './hooks/checkout';
import { useIlvoPromoOffers } from './hooks/membership';
import * as confirmationHooks from './hooks/orderConfirmation';
import { useJoinIlvoData } from './hooks/signIn/useJoinIlvoData';
import { useSignInWithIlvo } from './hooks/signIn/useSignInWithIlvo';
import { useWelcomeIlvoScreenLogic } from './hooks/signIn/useWelcomeIlvoScreenLogic';
import { useIlvoRedemption } from './hooks/useIlvoRedemption';
import * as myIlvoHooks from './hooks/useMyIlvo';
import { useProductDetailsIlvo } from './hooks/useProductDetailsIlvo';
import { useShoppingCartIlvoData } from './hooks/useShoppingCartIlvoData';
import { IlvoInformation } from './molecules/IlvoInformation';
import { ilvoInformationStylesCreator } from './molecules/IlvoInformation.styles';
import { OfferProgress } from './molecules/offers/OfferProgress';
import * as offerStyles from './molecules/offers/offers.styles';
import { OfferStatus } from './molecules/offers/OfferStatus';
import { OfferSummary } from './molecules/offers/OfferSummary';
import { ProductImageIlvo } from './molecules/offers/ProductImageIlvo';
import { TierCard } from './molecules/TierCard';
import { tierCardStylesCreator } from './molecules/TierCard.styles';
import * as checkoutSections from './organisms/checkout/sections';
import * as checkoutStyles from './organisms/checkout/sections.styles';
import * as confirmationSections from './organisms/confirmation/sections';
import * as confirmationStyles from './organisms/confirmation/sections.styles';
import { CountryCodeSelectorList } from './organisms/CountryCodeSelectorList';
import { countryCodeSelectorListStylesCreator } from './organisms/CountryCodeSelectorList.styles';
import { IlvoCard } from './organisms/IlvoCard/IlvoCard';
import { ilvoCardStylesCreator } from './organisms/IlvoCard/IlvoCard.styles';
import { IlvoCart } from './organisms/IlvoCart/IlvoCart';
import { ilvoCartStylesCreator } from './organisms/IlvoCart/IlvoCart.styles';
import { IlvoOfferRewardCard } from './organisms/IlvoOfferRewardCard';
import { offerRewardCardStylesCreator } from './organisms/IlvoOfferRewardCard.styles';
import { JoinIlvo } from './organisms/JoinIlvo';
import { joinIlvoStylesCreator } from './organisms/JoinIlvo.styles';
import * as formStyles from './templates/forms.styles';
import { IlvoRedemptionTemplate } from './templates/IlvoRedemptionTemplate';
import { JoinIlvoTemplate } from './templates/JoinIlvoTemplate';
import { MyIlvoTemplate } from './templates/MyIlvoTemplate';
import { myIlvoStylesCreator } from './templates/MyIlvoTemplate.styles';
import { SignInWithIlvoTemplate } from './templates/SignInWithIlvoTemplate';
import { WelcomeIlvoTemplate } from './templates/WelcomeIlvoTemplate';
import { welcomeIlvoTemplateStylesCreator } from './templates/WelcomeIlvoTemplate.styles';

/**
 * The three spreads take over every export of their modules, so a helper exported there would be
 * registered as well. `useIlvoPromoOffers` is imported by name instead, which leaves anything else
 * in the membership module out. If two sources ever share a name, the later entry silently
 * replaces the earlier one.
 */
const hooks = {
  ...checkoutHooks,
  ...confirmationHooks,
  ...myIlvoHooks,
  useIlvoPromoOffers,
  useIlvoRedemption,
  useJoinIlvoData,
  useProductDetailsIlvo,
  useShoppingCartIlvoData,
  useSignInWithIlvo,
  useWelcomeIlvoScreenLogic,
};
/**
 * These objects carry no type annotation on purpose of inference: `typeof` below needs their exact
 * keys, and annotating them with a general record type would widen those keys away.
 */
const atoms = { SignInToIlvoLabel };
const atomStyles = { signInToIlvoLabelStylesCreator };
const molecules = {
  IlvoInformation,
  OfferProgress,
  OfferStatus,
  OfferSummary,
  ProductImageIlvo,
  TierCard,
};
const moleculeStyles = { ...offerStyles, ilvoInformationStylesCreator, tierCardStylesCreator };
const organisms = {
  ...checkoutSections,
  ...confirmationSections,
  CountryCodeSelectorList,
  IlvoCard,
  IlvoCart,
  IlvoOfferRewardCard,
  JoinIlvo,
};
/**
 * Components and their style creators are separate registry sections, so a new organism with its
 * own styles needs an entry in both.
 */
const organismStyles = {
  ...checkoutStyles,
  ...confirmationStyles,
  countryCodeSelectorListStylesCreator,
  ilvoCardStylesCreator,
  ilvoCartStylesCreator,
  joinIlvoStylesCreator,
  offerRewardCardStylesCreator,
};
const templates = {
  IlvoRedemptionTemplate,
  JoinIlvoTemplate,
  MyIlvoTemplate,
  SignInWithIlvoTemplate,
  WelcomeIlvoTemplate,
};
/**
 * `formStyles` brings in the creators for the sign-in, join and redemption templates; the other
 * two are named one by one.
 */
const templateStyles = { ...formStyles, myIlvoStylesCreator, welcomeIlvoTemplateStylesCreator };

/**
 * Since the file has imports, this extends the registry module's types and does not declare a new
 * module. It uses interfaces because those merge across declarations, which lets other features
 * add entries to the same names; a type alias could not be reopened. The bodies are empty as the
 * members come from `Entries`. This affects types only, and the runtime values travel through
 * `ilvoViews`.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Atoms extends Entries<typeof atoms> {}
  interface AtomStyles extends Entries<typeof atomStyles> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The annotation checks the sections against `FeatureViews` only here, after their exact key types
 * have been used above.
 */
export const ilvoViews: FeatureViews = {
  hooks,
  atoms,
  atomStyles,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
