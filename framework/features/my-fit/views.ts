/*
 * Gathers the hooks, components and style creators of the feature into one object for the
 * registry, and declares their types there. Other code then asks for them by name, as in
 * useTemplateStyles('findMySizeTemplateStylesCreator'), without importing them from here. The same
 * constants feed both the runtime object and the type declarations, so the two can't drift apart.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as analyticsHooks from './hooks/analytics';
import * as headerHooks from './hooks/headers';
import * as deletionHooks from './hooks/home/deletion';
import * as faqHooks from './hooks/home/faq';
import * as sheetHooks from './hooks/home/sizeSheets';
import { useMyFitData } from './hooks/home/useMyFitData';
import { useMyFitStyleData } from './hooks/home/useMyFitStyleData';
import * as calculatorHooks from './hooks/size/calculator';
import * as evaluationHooks from './hooks/size/evaluation';
import * as resultHooks from './hooks/size/result';
import * as selectorHooks from './hooks/size/selector';
import * as stepHooks from './hooks/size/steps';
import { useFindMyStyleData } from './hooks/style/useFindMyStyleData';
import { useFindMyStyleRecommendations } from './hooks/style/useFindMyStyleRecommendations';
import { useFindMyStyleStepper } from './hooks/style/useFindMyStyleStepper';
import { useMyFitPlpNavigation } from './hooks/useMyFitPlpNavigation';
import { MyFitCard } from './organisms/MyFitCard';
import { myFitCardStylesCreator } from './organisms/MyFitCard.styles';
import { BraFitTemplate } from './templates/BraFitTemplate';
import {
  EditWithSizeCalculatorTemplate,
  EditWithSizeSelectorTemplate,
} from './templates/editSizeTemplates';
import { EvaluateMyBraTemplate } from './templates/EvaluateMyBraTemplate';
import { FindMySizeTemplate } from './templates/FindMySizeTemplate';
import { FindMyStyleTemplate } from './templates/FindMyStyleTemplate/FindMyStyleTemplate';
import { findMyStyleTemplateStylesCreator } from './templates/FindMyStyleTemplate/FindMyStyleTemplate.styles';
import { MyFitSizeResultTemplate } from './templates/MyFitSizeResultTemplate';
import { MyFitTemplate } from './templates/MyFitTemplate/MyFitTemplate';
import { myFitTemplateStylesCreator } from './templates/MyFitTemplate/MyFitTemplate.styles';
import * as sizeStyles from './templates/size.styles';

/**
 * Spreading a module registers all its runtime exports, so exporting a helper from one of these
 * hook files makes it an entry too. If two modules export the same name, the later spread replaces
 * the earlier one.
 */
const hooks = {
  ...analyticsHooks,
  ...headerHooks,
  ...deletionHooks,
  ...faqHooks,
  ...sheetHooks,
  ...calculatorHooks,
  ...evaluationHooks,
  ...resultHooks,
  ...selectorHooks,
  ...stepHooks,
  useFindMyStyleData,
  useFindMyStyleRecommendations,
  useFindMyStyleStepper,
  useMyFitData,
  useMyFitPlpNavigation,
  useMyFitStyleData,
};
const organisms = { MyFitCard };
const organismStyles = { myFitCardStylesCreator };
const templates = {
  BraFitTemplate,
  EditWithSizeCalculatorTemplate,
  EditWithSizeSelectorTemplate,
  EvaluateMyBraTemplate,
  FindMySizeTemplate,
  FindMyStyleTemplate,
  MyFitSizeResultTemplate,
  MyFitTemplate,
};
/**
 * The size styles come in as a whole module, the other two creators one by one.
 */
const templateStyles = {
  ...sizeStyles,
  findMyStyleTemplateStylesCreator,
  myFitTemplateStylesCreator,
};

/**
 * These interfaces merge with the ones the registry module declares, which makes the names above
 * known to its typed lookups. They use `typeof`, so a new entry in a constant needs no change
 * here.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The annotation gives the export the general FeatureViews type. The exact entry types survive
 * only in the constants, which is why the declarations above refer to those.
 */
export const myFitViews: FeatureViews = {
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
