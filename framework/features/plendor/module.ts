/*
 * Gathers the feature's reducers, sagas, hooks, templates and screens into one module object for
 * the framework. The same constants also feed the type declarations, which make the feature's
 * state and entries known to the registry. An entry therefore has to be in its constant to be both
 * registered and typed.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useBirthdayBenefitPdrAnalytics } from './hooks/analytics/useBirthdayBenefitPdrAnalytics';
import { useBirthdayBenefitPopup } from './hooks/birthday';
import { benefits, plendor } from './model/reducer';
import * as benefitsSagas from './sagas/benefits';
import * as memberSagas from './sagas/member';
import * as pointsRateSagas from './sagas/pointsRate';
import * as profileSagas from './sagas/profile';
import * as rootSagas from './sagas/root';
import {
  MyBenefitsScreen,
  BenefitDetailsScreen,
  BenefitQRCodesScreen,
  MyBenefitsInfoScreen,
} from './screens/benefitScreens';
import { BirthdayBenefitPopup } from './screens/BirthdayBenefitPopup';
import { MembershipIdScreen, MembershipInfoScreen } from './screens/membershipScreens';
import { MyPointsScreen, PointsDetailsScreen } from './screens/pointsScreens';
import { ShoppingCartDiscountPdrScreen } from './screens/ShoppingCartDiscountPdrScreen';
import { BenefitPopupTemplate } from './templates/BenefitPopupTemplate';
import { benefitPopupTemplateStyleCreator } from './templates/BenefitPopupTemplate.styles';
import { plendorFeatureToggleConfig } from './toggles';

/**
 * The keys are the names of the state slices. The selectors read state.benefits and state.plendor,
 * so renaming a key here breaks them.
 */
const reducers = { benefits, plendor };
/**
 * Everything the saga modules export lands in one object. Export names must differ between them,
 * because a later spread silently replaces an entry of the same name.
 */
const sagas = {
  ...benefitsSagas,
  ...memberSagas,
  ...pointsRateSagas,
  ...profileSagas,
  ...rootSagas,
};
const hooks = {
  useBirthdayBenefitPdrAnalytics,
  useBirthdayBenefitPopup,
};
const templates = { BenefitPopupTemplate };
const templateStyles = { benefitPopupTemplateStyleCreator };
const screens = {
  BenefitDetailsScreen,
  BenefitQRCodesScreen,
  BirthdayBenefitPopup,
  MembershipIdScreen,
  MembershipInfoScreen,
  MyBenefitsInfoScreen,
  MyBenefitsScreen,
  MyPointsScreen,
  PointsDetailsScreen,
  ShoppingCartDiscountPdrScreen,
};

/**
 * Merges into the registry's interfaces, which is how RootState gets the types of both slices. The
 * types follow the constants above, so a new hook or template needs no declaration of its own.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The whitelists name the fields to keep between runs: which birthday popups were seen, and
 * whether the welcome is pending or dismissed. Without them a dismissed welcome could return after
 * a restart. Points, benefit lists and other fetched data are not listed, so they start empty and
 * have to be loaded again.
 */
export const plendorModule: FeatureModule = {
  reducers,
  persist: {
    benefits: { whitelist: ['seenBirthdayBenefits'] },
    plendor: { whitelist: ['isMembershipInAcceptance', 'isModalManuallyClosed'] },
  },
  sagas,
  hooks,
  templates,
  templateStyles,
  screens,
  toggles: plendorFeatureToggleConfig,
};
