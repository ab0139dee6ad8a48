/*
 * Collects the molecule components in one object, which the molecules module hands to the
 * registry. The keys are the names under which the registry knows the components, and its
 * Molecules type is derived from this object. Importing this file therefore loads every component
 * listed, along with what each of them imports.
 */
import { BottomBar } from './actions/BottomBar';
import { ButtonsSet } from './actions/ButtonsSet';
import { IconsSet } from './actions/IconsSet';
import { TabBar } from './actions/TabBar';
import { FiltersList } from './choices/FiltersList';
import { SegmentedControls } from './choices/SegmentedControls';
import { SingleChoiceLine } from './choices/SingleChoiceLine';
import { StepperLines } from './choices/StepperLines';
import { TabCarousel } from './choices/TabCarousel';
import { AutoCompleteItem } from './fields/AutoCompleteItem';
import { DatePicker } from './fields/DatePicker';
import { DropdownsSet } from './fields/DropdownsSet';
import { SearchBar } from './fields/SearchBar';
import { VerificationCode } from './fields/VerificationCode';
import { VerificationTextField } from './fields/VerificationTextField';
import { ChipsSet } from './images/ChipsSet';
import { ImageCarousel } from './images/ImageCarousel';
import { ImageContainer } from './images/ImageContainer';
import { OfferCard } from './images/OfferCard';
import { Slider } from './images/Slider';
import { ListItem } from './listItem/ListItem';
import { Carousel } from './lists/Carousel';
import { Grid } from './lists/Grid';
import { List } from './lists/List';
import { ScrollToTopButton } from './lists/ScrollToTopButton';
import { LoadingView } from './messages/LoadingView';
import { Notification } from './messages/Notification';
import { Snackbar } from './messages/Snackbar';
import { Price } from './prices/Price';
import { TotalLine } from './prices/TotalLine';
import { ActionSheet } from './sheets/ActionSheet';
import { BottomMenu } from './sheets/BottomMenu';
import { BottomSheet } from './sheets/BottomSheet';
import { MapBottomSheet } from './sheets/MapBottomSheet';
import { Modal } from './sheets/Modal';
import { RadioListActionSheet } from './sheets/RadioListActionSheet';
import { CollectionLabels } from './text/CollectionLabels';
import { IconFeatureListItem } from './text/IconFeatureListItem';
import { TextBlock } from './text/TextBlock';
import { TextHeadingSection } from './text/TextHeadingSection';
import { TextList } from './text/TextList';
import { TextSectionTitle } from './text/TextSectionTitle';

/**
 * The shorthand makes each component's own name its key, so a rename here changes the name used
 * for lookups. Parts that serve a single molecule have no entry: Price imports PricePromotions
 * directly, and Snackbar does the same with SnackBarContainer and SnackbarContent. Replacing one
 * of those through the registry is therefore not possible, while their styles can still come from
 * it. A new molecule needs both its import and its key here; if it has a style creator, that one
 * is listed separately in moleculeStyles.
 */
export const molecules = {
  ActionSheet,
  AutoCompleteItem,
  BottomBar,
  BottomMenu,
  BottomSheet,
  ButtonsSet,
  Carousel,
  ChipsSet,
  CollectionLabels,
  DatePicker,
  DropdownsSet,
  FiltersList,
  Grid,
  IconFeatureListItem,
  IconsSet,
  ImageCarousel,
  ImageContainer,
  List,
  ListItem,
  LoadingView,
  MapBottomSheet,
  Modal,
  Notification,
  OfferCard,
  Price,
  RadioListActionSheet,
  ScrollToTopButton,
  SearchBar,
  SegmentedControls,
  SingleChoiceLine,
  Slider,
  Snackbar,
  StepperLines,
  TabBar,
  TabCarousel,
  TextBlock,
  TextHeadingSection,
  TextList,
  TextSectionTitle,
  TotalLine,
  VerificationCode,
  VerificationTextField,
};
