/*
 * Gathers the feature's hooks, components and style creators into one object for the registry, and
 * adds their types to the registry's interfaces. Each group is a plain const written in shorthand,
 * so the imported name is also the string by which an entry is looked up. The same consts feed the
 * export and the type declarations, which keeps names and types in step. To add an entry, import
 * it and put it in its group; both sides then follow.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useMyAccountPlendorInfo, useMyAccountPlendorSupportedItems } from './hooks/account';
import {
  useSignInPlendorAnalytics,
  useRegisterPlendorAnalytics,
  useMyDetailsPlendorAnalytics,
} from './hooks/analytics/profile';
import { useMyAccountPlendorAnalytics } from './hooks/analytics/useMyAccountPlendorAnalytics';
import { useOrderConfirmationPlendorAnalytics } from './hooks/analytics/useOrderConfirmationPlendorAnalytics';
import { useSecureCheckoutPlendorAnalytics } from './hooks/analytics/useSecureCheckoutPlendorAnalytics';
import { useShoppingCartPlendorAnalytics } from './hooks/analytics/useShoppingCartPlendorAnalytics';
import { useBenefitDetails } from './hooks/benefits/useBenefitDetails';
import { useMyBenefits } from './hooks/benefits/useMyBenefits';
import { useMyBenefitsInfo } from './hooks/benefits/useMyBenefitsInfo';
import { useSelectBenefits } from './hooks/discounts/useSelectBenefits';
import { useShoppingCartBenefits } from './hooks/discounts/useShoppingCartBenefits';
import { useShoppingCartBenefitsLogic } from './hooks/discounts/useShoppingCartBenefitsLogic';
import { useRegisterPlendorData, useMyDetailsPlendorData } from './hooks/profile';
import {
  usePlendorPointsValue,
  useShoppingCartPlendor,
  useSecureCheckoutPlendorLoyaltyInfo,
  useOrderConfirmationPlendorData,
} from './hooks/purchase';
import { useMembershipId } from './hooks/qrCodes';
import { useMembershipModalData } from './hooks/useMembershipModalData';
import { useMyPoints } from './hooks/useMyPoints';
import { DataPointsCard } from './molecules/DataPointsCard';
import { dataPointsCardStylesCreator } from './molecules/DataPointsCard.styles';
import { PlendorCompleteRegistration } from './molecules/PlendorCompleteRegistration';
import { plendorCompleteRegistrationStylesCreator } from './molecules/PlendorCompleteRegistration.styles';
import { AdditionalDetailsForm } from './organisms/AdditionalDetailsForm/AdditionalDetailsForm';
import { additionalDetailsFormStyleCreator } from './organisms/AdditionalDetailsForm/AdditionalDetailsForm.styles';
import { BenefitCard } from './organisms/BenefitCard';
import { benefitCardStylesCreator } from './organisms/BenefitCard.styles';
import { BenefitsCheckList } from './organisms/BenefitsCheckList';
import { benefitsCheckListStylesCreator } from './organisms/BenefitsCheckList.styles';
import { LoyaltyBalanceCard } from './organisms/LoyaltyBalanceCard';
import { loyaltyBalanceCardStylesCreator } from './organisms/LoyaltyBalanceCard.styles';
import { MembershipModalContent } from './organisms/MembershipModalContent';
import { membershipModalStyleCreator } from './organisms/MembershipModalContent.styles';
import { PlendorInformation } from './organisms/PlendorInformation';
import { plendorInformationStylesCreator } from './organisms/PlendorInformation.styles';
import { QrCode } from './organisms/QrCode';
import { QRCodeTemplateStylesCreator } from './organisms/QrCode.styles';
import { SecureCheckoutPdrLoyaltySection } from './organisms/SecureCheckoutPdrLoyaltySection';
import { secureCheckoutPdrLoyaltySectionStylesCreator } from './organisms/SecureCheckoutPdrLoyaltySection.styles';
import { BenefitDetailTemplate } from './templates/BenefitDetailTemplate';
import { benefitDetailTemplateStylesCreator } from './templates/BenefitDetailTemplate.styles';
import { BenefitQRCodesTemplate } from './templates/BenefitQRCodesTemplate';
import { benefitQRCodesTemplateStylesCreator } from './templates/BenefitQRCodesTemplate.styles';
import { MembershipIdTemplate } from './templates/MembershipIdTemplate';
import { membershipIdStylesCreator } from './templates/MembershipIdTemplate.styles';
import { MyBenefitsTemplate } from './templates/MyBenefitsTemplate';
import { myBenefitsStylesCreator } from './templates/MyBenefitsTemplate.styles';
import { MyPointsTemplate } from './templates/MyPointsTemplate';
import { myPointsStylesCreator } from './templates/MyPointsTemplate.styles';
import { PointsDetailsTemplate } from './templates/PointsDetailsTemplate';
import { pointsDetailsTemplateStylesCreator } from './templates/PointsDetailsTemplate.styles';
import { ShoppingCartDiscountPdrTemplate } from './templates/ShoppingCartDiscountPdrTemplate/ShoppingCartDiscountPdrTemplate';
import { shoppingCartDiscountTemplateStylesCreator } from './templates/ShoppingCartDiscountPdrTemplate/ShoppingCartDiscountPdrTemplate.styles';

/**
 * Renaming a hook changes its registry name as well. Names such as `useMyAccountPlendorInfo` are
 * also keys of the toggle config, so change them in both places.
 */
const hooks = {
  useBenefitDetails,
  useMembershipId,
  useMembershipModalData,
  useMyAccountPlendorAnalytics,
  useMyAccountPlendorInfo,
  useMyAccountPlendorSupportedItems,
  useMyBenefits,
  useMyBenefitsInfo,
  useMyDetailsPlendorAnalytics,
  useMyDetailsPlendorData,
  useMyPoints,
  useOrderConfirmationPlendorAnalytics,
  useOrderConfirmationPlendorData,
  usePlendorPointsValue,
  useRegisterPlendorAnalytics,
  useRegisterPlendorData,
  useSecureCheckoutPlendorAnalytics,
  useSecureCheckoutPlendorLoyaltyInfo,
  useSelectBenefits,
  useShoppingCartBenefits,
  useShoppingCartBenefitsLogic,
  useShoppingCartPlendor,
  useShoppingCartPlendorAnalytics,
  useSignInPlendorAnalytics,
};
/**
 * `MyPointsTemplate` gets `DataPointsCard` through `useMolecule`, so it has to stay in this group.
 */
const molecules = { DataPointsCard, PlendorCompleteRegistration };
/**
 * Kept apart from the molecules because the registry types styles in an interface of their own,
 * `MoleculeStyles`.
 */
const moleculeStyles = { dataPointsCardStylesCreator, plendorCompleteRegistrationStylesCreator };
/**
 * Templates reach these through `useOrganism`: `BenefitCard` from the benefits grid,
 * `LoyaltyBalanceCard` from the points screen and `BenefitsCheckList` from the cart's discount
 * screen. Moving one to another group would break its lookup.
 */
const organisms = {
  AdditionalDetailsForm,
  BenefitCard,
  BenefitsCheckList,
  LoyaltyBalanceCard,
  MembershipModalContent,
  PlendorInformation,
  QrCode,
  SecureCheckoutPdrLoyaltySection,
};
/**
 * The names follow no single pattern: `QRCodeTemplateStylesCreator` starts with a capital, and two
 * end in `StyleCreator` without the plural. Copy the exact key when looking one up.
 */
const organismStyles = {
  QRCodeTemplateStylesCreator,
  additionalDetailsFormStyleCreator,
  benefitCardStylesCreator,
  benefitsCheckListStylesCreator,
  loyaltyBalanceCardStylesCreator,
  membershipModalStyleCreator,
  plendorInformationStylesCreator,
  secureCheckoutPdrLoyaltySectionStylesCreator,
};
/**
 * These also look up entries that are not in the groups here, such as `Grid`, `TabCarousel` and
 * `WebViewTemplate`, so the registry must hold those before the screens render.
 */
const templates = {
  BenefitDetailTemplate,
  BenefitQRCodesTemplate,
  MembershipIdTemplate,
  MyBenefitsTemplate,
  MyPointsTemplate,
  PointsDetailsTemplate,
  ShoppingCartDiscountPdrTemplate,
};
/**
 * Components ask for a creator by its string, as in `useTemplateStyles('myPointsStylesCreator')`,
 * and several may share one: the points screen and its row separator both use that key.
 */
const templateStyles = {
  benefitDetailTemplateStylesCreator,
  benefitQRCodesTemplateStylesCreator,
  membershipIdStylesCreator,
  myBenefitsStylesCreator,
  myPointsStylesCreator,
  pointsDetailsTemplateStylesCreator,
  shoppingCartDiscountTemplateStylesCreator,
};

/**
 * Merges the groups into the registry's own interfaces, so that their names are known to its
 * types. It adds to that module and does not replace it, because this file has imports and so
 * counts as a module itself.
 */
declare module '@framework/core/registry' {
  // The body is empty because the members come from the const through `typeof`. It has to be an
  // interface, since a type alias cannot merge with an existing declaration.
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The keys are those that `FeatureViews` expects. A group left out here would still have its types
 * merged above, though its entries would not be exported.
 */
export const plendorViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
