/*
 * Gathers the style creators of the atoms in one object, keyed by the creators' own names.
 * Components such as MultiColor and Tooltip don't import their creator; they name it to
 * useAtomStyles, as in 'multiColorStylesCreator', and read styles from what they get back.
 * Creators such as tooltipStylesCreator need a theme and build their sheet only when called, so
 * collecting them here needs no theme and creates no styles.
 */
import { badgeIndicatorStylesCreator } from './BadgeIndicator.styles';
import {
  buttonBaseStylesCreator,
  buttonPrimaryStylesCreator,
  buttonSecondaryStylesCreator,
  buttonTertiaryStylesCreator,
} from './buttons/Button.styles';
import { buttonIconStylesCreator } from './buttons/ButtonIcon.styles';
import { buttonSwipeStylesCreator } from './buttons/ButtonSwipe.styles';
import { headerButtonStylesCreator } from './buttons/HeaderButton.styles';
import {
  informationalChipsInformationalStylesCreator,
  negativeChipsInformationalStylesCreator,
  neutralChipsInformationalStylesCreator,
  positiveChipsInformationalStylesCreator,
  warningChipsInformationalStylesCreator,
  discountChipsSpecialStylesCreator,
  productPromoChipsSpecialStylesCreator,
  ratingsChipsSpecialStylesCreator,
  offerAndRewardChipsSpecialStylesCreator,
} from './chips/Chips.styles';
import { chipsActionStylesCreator } from './chips/ChipsAction.styles';
import { chipsImageStylesCreator } from './chips/ChipsImage.styles';
import { imageStylesCreator } from './Image.styles';
import { dropdownStylesCreator } from './inputs/Dropdown.styles';
import { textInputStylesCreator } from './inputs/TextInput.styles';
import { spinnerLoaderStylesCreator } from './loaders/SpinnerLoader.styles';
import { multiColorStylesCreator } from './MultiColor.styles';
import { productCardAttributeStylesCreator } from './product/ProductCardAttribute.styles';
import { productPromotionsStylesCreator } from './product/ProductPromotions.styles';
import { ratingsStylesCreator } from './product/Ratings.styles';
import { lineStylesCreator } from './progress/Line.styles';
import { pageControlStylesCreator } from './progress/PageControl.styles';
import { progressBarStylesCreator } from './progress/ProgressBar.styles';
import { stepperRoundsStylesCreator } from './progress/StepperRounds.styles';
import { timelineStylesCreator } from './progress/Timeline.styles';
import { checkboxStylesCreator } from './selection/Checkbox.styles';
import { quantitySelectorStepperStylesCreator } from './selection/QuantitySelectorStepper.styles';
import { radioButtonStylesCreator } from './selection/RadioButton.styles';
import { switchStylesCreator } from './selection/Switch.styles';
import { tabSingleMobileStylesCreator } from './selection/TabSingleMobile.styles';
import { dividerStylesCreator } from './texts/Divider.styles';
import { hyperlinkStylesCreator } from './texts/Hyperlink.styles';
import { listItemsCounterStylesCreator } from './texts/ListItemsCounter.styles';
import { textHeadingStylesCreator } from './texts/TextHeading.styles';
import { textWithHighlightStylesCreator } from './texts/TextWithHighlight.styles';
import { textWithLabelStylesCreator } from './texts/TextWithLabel.styles';
import { tooltipStylesCreator } from './Tooltip.styles';

/**
 * The shorthand makes each key equal to the imported identifier, so renaming a creator also
 * renames its key, and strings such as 'tooltipStylesCreator' in the components have to change
 * with it. The object has no type annotation: TypeScript infers the exact keys and each creator's
 * own return type, both of which a general record type would lose. Keys stand in alphabetical
 * order, unlike the imports, which follow the folders; the order has no effect at run time. An
 * atom may own several entries, as the button does with a base and three looks.
 */
export const atomStyles = {
  badgeIndicatorStylesCreator,
  buttonBaseStylesCreator,
  buttonIconStylesCreator,
  buttonPrimaryStylesCreator,
  buttonSecondaryStylesCreator,
  buttonSwipeStylesCreator,
  buttonTertiaryStylesCreator,
  checkboxStylesCreator,
  chipsActionStylesCreator,
  chipsImageStylesCreator,
  discountChipsSpecialStylesCreator,
  dividerStylesCreator,
  dropdownStylesCreator,
  headerButtonStylesCreator,
  hyperlinkStylesCreator,
  imageStylesCreator,
  informationalChipsInformationalStylesCreator,
  lineStylesCreator,
  listItemsCounterStylesCreator,
  multiColorStylesCreator,
  negativeChipsInformationalStylesCreator,
  neutralChipsInformationalStylesCreator,
  offerAndRewardChipsSpecialStylesCreator,
  pageControlStylesCreator,
  positiveChipsInformationalStylesCreator,
  productCardAttributeStylesCreator,
  productPromoChipsSpecialStylesCreator,
  productPromotionsStylesCreator,
  progressBarStylesCreator,
  quantitySelectorStepperStylesCreator,
  radioButtonStylesCreator,
  ratingsChipsSpecialStylesCreator,
  ratingsStylesCreator,
  spinnerLoaderStylesCreator,
  stepperRoundsStylesCreator,
  switchStylesCreator,
  tabSingleMobileStylesCreator,
  textHeadingStylesCreator,
  textInputStylesCreator,
  textWithHighlightStylesCreator,
  textWithLabelStylesCreator,
  timelineStylesCreator,
  tooltipStylesCreator,
  warningChipsInformationalStylesCreator,
};
