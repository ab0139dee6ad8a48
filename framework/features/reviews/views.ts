/*
 * Gathers the hooks, components and style creators of the review feature into seven groups and
 * exports them as one `FeatureViews` object. The groups serve twice: their types are merged into
 * the registry's interfaces, and their values go into `reviewsViews`. Shorthand properties make
 * each explicit key equal to the imported identifier, so renaming an import also renames what is
 * registered. A new view needs its import and an entry in its group; the type and the value both
 * follow from that entry.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { useMyReviewsAnalytics, useProductReviewListAnalytics } from './hooks/analytics';
import {
  useReviewSubmissionScreenHeader,
  useSubmitReviewScreensHeader,
} from './hooks/flow/headers';
import {
  useReviewListSubmissionSuccessData,
  useReviewSubmissionFailureData,
} from './hooks/flow/outcomeSteps';
import {
  useReviewGeneralRatingData,
  useReviewQuestionnaireData,
  useReviewSecondaryRatingData,
} from './hooks/flow/ratingSteps';
import { useReviewFinalizationData } from './hooks/flow/useReviewFinalizationData';
import { useReviewPhotoAdditionData } from './hooks/flow/useReviewPhotoAdditionData';
import { useSuccessReviewData } from './hooks/flow/useSuccessReviewData';
import { useWriteReviewFlowAnalytics } from './hooks/flow/useWriteReviewFlowAnalytics';
import { useWritingReviewSummaryData } from './hooks/flow/useWritingReviewSummaryData';
import {
  useMyOrdersProductReviewsData,
  useMyOrdersSubmitReviewsData,
} from './hooks/orderedProducts';
import { useProductDetailsReview, useProductDetailsReviewAnalytics } from './hooks/productPage';
import { useDetailedProductReviewData, useProductReviewReportData } from './hooks/reviewList';
import { useMyReviewsData } from './hooks/useMyReviewsData';
import { useNavigateToWriteReview } from './hooks/useNavigateToWriteReview';
import { QuestionCard } from './molecules/QuestionCard';
import { questionCardStylesCreator } from './molecules/QuestionCard.styles';
import { ScaleLinear } from './molecules/ScaleLinear';
import { scaleLinearStylesCreator } from './molecules/ScaleLinear.styles';
import { StarDistributionScale } from './molecules/StarDistributionScale';
import { starDistributionScaleStylesCreator } from './molecules/StarDistributionScale.styles';
import { AddPhotoCard } from './organisms/AddPhotoCard';
import { addPhotoCardStylesCreator } from './organisms/AddPhotoCard.styles';
import { OrderCardWriteReviewSection } from './organisms/OrderCardWriteReviewSection';
import { orderCardWriteReviewSectionStylesCreator } from './organisms/OrderCardWriteReviewSection.styles';
import { ProductCardPDPRatingChips } from './organisms/ProductCardPDPRatingChips';
import { productCardPDPRatingChipsStylesCreator } from './organisms/ProductCardPDPRatingChips.styles';
import { ReviewCard } from './organisms/ReviewCard/ReviewCard';
import { reviewCardStyleCreator } from './organisms/ReviewCard/ReviewCard.styles';
import { ReviewSummaryCard } from './organisms/ReviewSummaryCard';
import { reviewSummaryCardStyleCreator } from './organisms/ReviewSummaryCard.styles';
import { SelectorSheet } from './organisms/SelectorSheet';
import { selectorSheetStyleCreator } from './organisms/SelectorSheet.styles';
import { DetailedProductReviewTemplate } from './templates/DetailedProductReviewTemplate';
import { detailedProductReviewStylesCreator } from './templates/DetailedProductReviewTemplate.styles';
import * as outcomeStyles from './templates/flow/outcomes.styles';
import * as ratingStepStyles from './templates/flow/ratingSteps.styles';
import * as writingStepStyles from './templates/flow/writingSteps.styles';
import {
  ReviewListSubmissionSuccessTemplate,
  ReviewSubmissionFailureTemplate,
} from './templates/flow/outcomes';
import {
  ReviewGeneralRatingTemplate,
  ReviewQuestionnaireTemplate,
  ReviewSecondaryRatingTemplate,
} from './templates/flow/ratingSteps';
import {
  ReviewFinalizationTemplate,
  ReviewPhotoAdditionTemplate,
  WritingReviewSummaryTemplate,
} from './templates/flow/writingSteps';
import { MyOrdersSubmitReviewsTemplate } from './templates/MyOrdersSubmitReviewsTemplate';
import { myOrdersSubmitReviewsTemplateStylesCreator } from './templates/MyOrdersSubmitReviewsTemplate.styles';
import { MyReviewsTemplate } from './templates/MyReviewsTemplate';
import { myReviewsTemplateStylesCreator } from './templates/MyReviewsTemplate.styles';

/**
 * The six names in the `hooks` section of the toggle config are all among these keys, so renaming
 * one of them here has to be repeated there. The others, such as `useMyReviewsData`, have no idle
 * value in that config.
 */
const hooks = {
  useDetailedProductReviewData,
  useMyOrdersProductReviewsData,
  useMyOrdersSubmitReviewsData,
  useMyReviewsAnalytics,
  useMyReviewsData,
  useNavigateToWriteReview,
  useProductDetailsReview,
  useProductDetailsReviewAnalytics,
  useProductReviewListAnalytics,
  useProductReviewReportData,
  useReviewFinalizationData,
  useReviewGeneralRatingData,
  useReviewListSubmissionSuccessData,
  useReviewPhotoAdditionData,
  useReviewQuestionnaireData,
  useReviewSecondaryRatingData,
  useReviewSubmissionFailureData,
  useReviewSubmissionScreenHeader,
  useSubmitReviewScreensHeader,
  useSuccessReviewData,
  useWriteReviewFlowAnalytics,
  useWritingReviewSummaryData,
};
/**
 * Components and their styles sit in separate groups, so adding a component here does not register
 * its style creator.
 */
const molecules = { QuestionCard, ScaleLinear, StarDistributionScale };
/**
 * The key is the name of the creator, not of the component. Nothing in these objects pairs
 * `QuestionCard` with `questionCardStylesCreator`; whoever adds one has to remember the other.
 */
const moleculeStyles = {
  questionCardStylesCreator,
  scaleLinearStylesCreator,
  starDistributionScaleStylesCreator,
};
/**
 * `OrderCardWriteReviewSection`, `ProductCardPDPRatingChips` and `ReviewSummaryCard` are also
 * named in the toggle config, so their keys must stay the same in both places.
 */
const organisms = {
  AddPhotoCard,
  OrderCardWriteReviewSection,
  ProductCardPDPRatingChips,
  ReviewSummaryCard,
  SelectorSheet,
  ReviewCard,
};
/**
 * The endings differ: the first three keys end in `StylesCreator`, the last three in
 * `StyleCreator`. Copy the exact name when looking one up, because the key is the imported
 * identifier as it stands.
 */
const organismStyles = {
  addPhotoCardStylesCreator,
  orderCardWriteReviewSectionStylesCreator,
  productCardPDPRatingChipsStylesCreator,
  reviewCardStyleCreator,
  reviewSummaryCardStyleCreator,
  selectorSheetStyleCreator,
};
/**
 * `DetailedProductReviewTemplate` is the one template that the toggle config also names.
 */
const templates = {
  DetailedProductReviewTemplate,
  MyOrdersSubmitReviewsTemplate,
  MyReviewsTemplate,
  ReviewFinalizationTemplate,
  ReviewGeneralRatingTemplate,
  ReviewListSubmissionSuccessTemplate,
  ReviewPhotoAdditionTemplate,
  ReviewQuestionnaireTemplate,
  ReviewSecondaryRatingTemplate,
  ReviewSubmissionFailureTemplate,
  WritingReviewSummaryTemplate,
};
/**
 * The three spreads take in whole modules, so whatever those style files export at runtime becomes
 * a registry key, a helper or constant included. If two of the spread modules export the same
 * name, the later spread silently wins: `writingStepStyles` over `ratingStepStyles`, and that over
 * `outcomeStyles`.
 */
const templateStyles = {
  detailedProductReviewStylesCreator,
  myOrdersSubmitReviewsTemplateStylesCreator,
  myReviewsTemplateStylesCreator,
  ...outcomeStyles,
  ...ratingStepStyles,
  ...writingStepStyles,
};

/**
 * Declaration merging adds these names to the interfaces of the registry module. They must be
 * interfaces, since a type alias can't be merged, and their bodies are empty because the members
 * come from `typeof` the groups above. The types therefore can't drift from the objects, and no
 * name has to be written twice.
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
 * The property names must match those of `FeatureViews`. The annotation replaces the inferred
 * type, so the precise type of each entry reaches the registry through the merged interfaces above
 * and not through this constant.
 */
export const reviewsViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
