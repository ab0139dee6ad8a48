/*
 * Collects the style creators of the molecules in one object, which the molecules module hands to
 * the registry. Components then ask for a creator by its key, as Price does with
 * useMoleculeStyles('priceStylesCreator'), and do not import the style file themselves. The values
 * are the creator functions, not finished styles, because a creator such as priceStylesCreator
 * needs the theme before it can build anything. The registry's MoleculeStyles type is derived from
 * this object, so the set of keys here is also the set of names that the type gains.
 */
import { bottomBarStyleCreator } from './actions/BottomBar.styles';
import { buttonsSetStylesCreator } from './actions/ButtonsSet.styles';
import { iconsSetStylesCreator } from './actions/IconsSet.styles';
import { tabBarStylesCreator } from './actions/TabBar.styles';
import { filtersListStylesCreator } from './choices/FiltersList.styles';
import { segmentedControlsStylesCreator } from './choices/SegmentedControls.styles';
import { singleChoiceLineStylesCreator } from './choices/SingleChoiceLine.styles';
import { stepperLinesStylesCreator } from './choices/StepperLines.styles';
import { tabCarouselStylesCreator } from './choices/TabCarousel.styles';
import { autoCompleteItemStylesCreator } from './fields/AutoCompleteItem.styles';
import { datePickerStylesCreator } from './fields/DatePicker.styles';
import { dropdownsSetStylesCreator } from './fields/DropdownsSet.styles';
import { searchBarStylesCreator } from './fields/SearchBar.styles';
import { verificationCodeStylesCreator } from './fields/VerificationCode.styles';
import { chipsSetStylesCreator } from './images/ChipsSet.styles';
import { imageCarouselStylesCreator } from './images/ImageCarousel.styles';
import { imageContainerStylesCreator } from './images/ImageContainer.styles';
import { offerCardStylesCreator } from './images/OfferCard.styles';
import { sliderStylesCreator } from './images/Slider.styles';
import { listItemStylesCreator } from './listItem/ListItem.styles';
import { listItemWithActionStylesCreator } from './listItem/ListItemAction.styles';
import { listItemCategoryStylesCreator } from './listItem/ListItemCategory.styles';
import { listItemRadioStylesCreator } from './listItem/ListItemCheckRadio.styles';
import { listItemWithDetailsStylesCreator } from './listItem/ListItemDetails.styles';
import { listItemExpandedCreator } from './listItem/ListItemExpanded.styles';
import { listItemWithLabelStylesCreator } from './listItem/ListItemIconImage.styles';
import { listItemPaymentStylesCreator } from './listItem/ListItemPayment.styles';
import { listItemWithRatingStylesCreator } from './listItem/ListItemWithRating.styles';
import { carouselStylesCreator } from './lists/Carousel.styles';
import { gridStylesCreator } from './lists/Grid.styles';
import { listStylesCreator } from './lists/List.styles';
import { scrollToTopButtonStylesCreator } from './lists/ScrollToTopButton.styles';
import { loadingViewStylesCreator } from './messages/LoadingView.styles';
import { notificationStyleCreator } from './messages/Notification.styles';
import { snackbarStyleCreator } from './messages/Snackbar.styles';
import { priceStylesCreator } from './prices/Price.styles';
import { totalLineStylesCreator } from './prices/TotalLine.styles';
import { actionSheetStylesCreator } from './sheets/ActionSheet.styles';
import { bottomMenuStylesCreator } from './sheets/BottomMenu.styles';
import { bottomSheetStylesCreator } from './sheets/BottomSheet.styles';
import { modalStylesCreator } from './sheets/Modal.styles';
import { radioListActionSheetStylesCreator } from './sheets/RadioListActionSheet.styles';
import { collectionLabelsStylesCreator } from './text/CollectionLabels.styles';
import { iconFeatureStylesCreator } from './text/IconFeatureListItem.styles';
import { textBlockStylesCreator } from './text/TextBlock.styles';
import { textHeadingSectionStylesCreator } from './text/TextHeadingSection.styles';
import { textListStylesCreator } from './text/TextList.styles';
import { textSectionTitleStylesCreator } from './text/TextSectionTitle.styles';

/**
 * Shorthand properties make each import's name its lookup key, so renaming a creator also changes
 * the string that components must pass. The names follow no single pattern: most end in
 * StylesCreator, but snackbarStyleCreator, notificationStyleCreator and bottomBarStyleCreator have
 * a singular Style, and listItemExpandedCreator has neither. Copy a key from here instead of
 * deriving it from a file name; ListItemDetails.styles, for example, supplies
 * listItemWithDetailsStylesCreator. One entry can serve several components: Price and
 * PricePromotions both read priceStylesCreator, so a change to its keys must suit both.
 */
export const moleculeStyles = {
  actionSheetStylesCreator,
  autoCompleteItemStylesCreator,
  bottomBarStyleCreator,
  bottomMenuStylesCreator,
  bottomSheetStylesCreator,
  buttonsSetStylesCreator,
  carouselStylesCreator,
  chipsSetStylesCreator,
  collectionLabelsStylesCreator,
  datePickerStylesCreator,
  dropdownsSetStylesCreator,
  filtersListStylesCreator,
  gridStylesCreator,
  iconFeatureStylesCreator,
  iconsSetStylesCreator,
  imageCarouselStylesCreator,
  imageContainerStylesCreator,
  listItemCategoryStylesCreator,
  listItemExpandedCreator,
  listItemPaymentStylesCreator,
  listItemRadioStylesCreator,
  listItemStylesCreator,
  listItemWithActionStylesCreator,
  listItemWithDetailsStylesCreator,
  listItemWithLabelStylesCreator,
  listItemWithRatingStylesCreator,
  listStylesCreator,
  loadingViewStylesCreator,
  modalStylesCreator,
  notificationStyleCreator,
  offerCardStylesCreator,
  priceStylesCreator,
  radioListActionSheetStylesCreator,
  scrollToTopButtonStylesCreator,
  searchBarStylesCreator,
  segmentedControlsStylesCreator,
  singleChoiceLineStylesCreator,
  sliderStylesCreator,
  snackbarStyleCreator,
  stepperLinesStylesCreator,
  tabBarStylesCreator,
  tabCarouselStylesCreator,
  textBlockStylesCreator,
  textHeadingSectionStylesCreator,
  textListStylesCreator,
  textSectionTitleStylesCreator,
  totalLineStylesCreator,
  verificationCodeStylesCreator,
};
