/*
 * Collects the hooks, organisms, templates and style creators of the feature in five plain
 * objects, which then serve twice. Their values go into eGiftViews for use at run time, and their
 * types are merged into the interfaces of the registry, so that lookups by name can be typed. Both
 * come from the same objects, so a part added to one of them reaches the value and the type
 * together. Shorthand properties make the imported name the key: renaming an import here renames
 * the entry.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import {
  useEGiftAmountLogic,
  useCheckoutEGiftLinkingLogic,
} from './hooks/amount/useEGiftAmountLogic';
import { useEGiftUpdateRedeemedAmountLogic } from './hooks/amount/useEGiftUpdateRedeemedAmountLogic';
import { useEGiftUpdateSpendingAmountLogic } from './hooks/amount/useEGiftUpdateSpendingAmountLogic';
import * as analytics from './hooks/analytics';
import { useEGiftCategoryLogic } from './hooks/landing/useEGiftCategoryLogic';
import { useProductCategoriesEGiftLinkingLogic } from './hooks/landing/useProductCategoriesEGiftLinkingLogic';
import { useEGiftCardUnlinkLogic } from './hooks/linked/useEGiftCardUnlinkLogic';
import { useEmptyEGiftCardLogic } from './hooks/linked/useEmptyEGiftCardLogic';
import { useLinkedEGiftCardDetailsLogic } from './hooks/linked/useLinkedEGiftCardDetailsLogic';
import { useMyEGiftCardScreenHeader } from './hooks/linked/useMyEGiftCardScreenHeader';
import { useEGiftPaymentMethodLogic } from './hooks/payment/useEGiftPaymentMethodLogic';
import {
  useGiftCardPersonalisationOptionsScreenLogic,
  useGiftCardPersonalisationOtherData,
  useGiftCardPersonalisationForMeData,
} from './hooks/purchase/personalisation';
import {
  useGiftCardDetailsButtonProps,
  useGiftCardDetailsData,
} from './hooks/purchase/useGiftCardDetailsData';
import { useGiftCardVariantLogic } from './hooks/purchase/useGiftCardVariantLogic';
import { useGiftCartTopUp } from './hooks/purchase/useGiftCartTopUp';
import { useEGiftAddToAccountLogic, useEGiftBalanceOtpLinkingLogic } from './hooks/verify/linking';
import { useEGiftAddLogic } from './hooks/verify/useEGiftAddLogic';
import { useEGiftBalanceLogic } from './hooks/verify/useEGiftBalanceLogic';
import { useEGiftBalanceOtpLogic } from './hooks/verify/useEGiftBalanceOtpLogic';
import { useEGiftHeader } from './hooks/verify/useEGiftHeader';
import { EGiftCardWithDetails, EGiftCard } from './organisms/EGiftCard';
import { eGiftCardStylesCreator } from './organisms/EGiftCard.styles';
import { GiftCardBottomSelector } from './organisms/GiftCardBottomSelector';
import { GiftCardVariantsSelector } from './organisms/GiftCardVariantsSelector';
import {
  giftCardVariantSelectorStylesCreator,
  giftCardBottomSelectorStylesCreator,
} from './organisms/selectors.styles';
import { EGiftAddTemplate } from './templates/EGiftAddTemplate';
import { EGiftAmountTemplate } from './templates/EGiftAmountTemplate';
import { EGiftBalanceTemplate } from './templates/EGiftBalanceTemplate';
import { GiftCardDetailsTemplate } from './templates/GiftCardDetailsTemplate';
import { giftCardDetailsStylesCreator } from './templates/GiftCardDetailsTemplate.styles';
import { GiftCardLandingTemplate } from './templates/GiftCardLandingTemplate';
import { giftCardLandingTemplateStylesCreator } from './templates/GiftCardLandingTemplate.styles';
import { LinkedEGiftCardDetailsTemplate } from './templates/LinkedEGiftCardDetailsTemplate/LinkedEGiftCardDetailsTemplate';
import { linkedEGiftCardDetailsTemplateStylesCreator } from './templates/LinkedEGiftCardDetailsTemplate/LinkedEGiftCardDetailsTemplate.styles';
import * as pageStyles from './templates/pages.styles';
import * as personalisationTemplates from './templates/personalisationTemplates';
import {
  EGiftAmountEmptyTemplate,
  EGiftAmountExpiredTemplate,
} from './templates/unusableCardTemplates';

/**
 * The hooks are only collected here, not called. Spreading the analytics namespace makes an entry
 * of whatever that module exports at run time, so a helper exported there would be listed as well.
 * The names after the spread win if a key occurs in both.
 */
const hooks = {
  ...analytics,
  useEGiftAmountLogic,
  useCheckoutEGiftLinkingLogic,
  useEGiftUpdateRedeemedAmountLogic,
  useEGiftUpdateSpendingAmountLogic,
  useEGiftCategoryLogic,
  useProductCategoriesEGiftLinkingLogic,
  useEGiftCardUnlinkLogic,
  useEmptyEGiftCardLogic,
  useLinkedEGiftCardDetailsLogic,
  useMyEGiftCardScreenHeader,
  useEGiftPaymentMethodLogic,
  useGiftCardPersonalisationOptionsScreenLogic,
  useGiftCardPersonalisationOtherData,
  useGiftCardPersonalisationForMeData,
  useGiftCardDetailsButtonProps,
  useGiftCardDetailsData,
  useGiftCardVariantLogic,
  useGiftCartTopUp,
  useEGiftAddToAccountLogic,
  useEGiftBalanceOtpLinkingLogic,
  useEGiftAddLogic,
  useEGiftBalanceLogic,
  useEGiftBalanceOtpLogic,
  useEGiftHeader,
};
const organisms = {
  EGiftCardWithDetails,
  EGiftCard,
  GiftCardBottomSelector,
  GiftCardVariantsSelector,
};
/**
 * Styles form a group of their own and are keyed by the creator's name, not by the component's:
 * EGiftCard and eGiftCardStylesCreator are two separate entries.
 */
const organismStyles = {
  eGiftCardStylesCreator,
  giftCardVariantSelectorStylesCreator,
  giftCardBottomSelectorStylesCreator,
};
/**
 * LinkedEGiftCardDetailsTemplate is also a key in toggles.ts, so a new name is needed in both
 * places. As with the hooks, the explicit names override equal ones from the spread.
 */
const templates = {
  ...personalisationTemplates,
  EGiftAddTemplate,
  EGiftAmountTemplate,
  EGiftBalanceTemplate,
  GiftCardDetailsTemplate,
  GiftCardLandingTemplate,
  LinkedEGiftCardDetailsTemplate,
  EGiftAmountEmptyTemplate,
  EGiftAmountExpiredTemplate,
};
const templateStyles = {
  ...pageStyles,
  giftCardDetailsStylesCreator,
  giftCardLandingTemplateStylesCreator,
  linkedEGiftCardDetailsTemplateStylesCreator,
};

/**
 * An augmentation adds to the interfaces the registry module already declares and does not replace
 * them. It exists for the compiler only: the names type-check even where eGiftViews has not been
 * registered.
 */
declare module '@framework/core/registry' {
  // Has to be an interface, since a type alias cannot merge with an existing declaration. The body
  // stays empty because the members come from the object's type; inherited members of the same
  // name but different types are a compile error.
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The annotation widens the type to FeatureViews, so the exact keys can no longer be read from
 * this constant. That is why the objects above have no annotation and the registry interfaces use
 * typeof on them.
 */
export const eGiftViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
