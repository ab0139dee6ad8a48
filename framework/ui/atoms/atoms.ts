/*
 * Gathers the UI atoms in one object keyed by component name, then hands that object to
 * restoreDisplayName. A component that needs another atom can ask for it by key instead of
 * importing it, as MapStoreMarker does with useAtom('Icon'). Such a lookup happens while
 * rendering, not while modules load, so atoms can use each other without import cycles between
 * their files. The tests take their components from the same object.
 */
import { NativeScrollGestureDetector } from '@framework/platform/NativeScrollGestureDetector';

import { restoreDisplayName } from '../utils/restoreDisplayName';
import { WithFormikInput } from '../forms/WithFormikInput';
import { WithFormikValue } from '../forms/WithFormikValue';
import { BadgeIndicator } from './BadgeIndicator';
import { BottomOffsetView } from './BottomOffsetView';
import { BrandLogo } from './BrandLogo';
import { Button } from './buttons/Button';
import { ButtonIcon } from './buttons/ButtonIcon';
import { ButtonSwipe } from './buttons/ButtonSwipe';
import { HeaderButton } from './buttons/HeaderButton';
import { Chips } from './chips/Chips';
import { ChipsAction } from './chips/ChipsAction';
import { ChipsImage } from './chips/ChipsImage';
import {
  InformationalChipsInformational,
  NegativeChipsInformational,
  NeutralChipsInformational,
  PositiveChipsInformational,
  WarningChipsInformational,
} from './chips/ChipsInformational';
import {
  DiscountChipsSpecial,
  ProductPromoChipsSpecial,
  RatingsChipsSpecial,
  OfferAndRewardChipsSpecial,
} from './chips/ChipsSpecial';
import { ExperimentalMountAnimation } from './ExperimentalMountAnimation';
import { FadeTransition } from './FadeTransition';
import { Icon } from './Icon';
import { Image } from './Image';
import { Dropdown } from './inputs/Dropdown';
import { TextInput } from './inputs/TextInput';
import { RectangleLoader } from './loaders/RectangleLoader';
import { SizedLoader } from './loaders/SizedLoader';
import { SpinnerLoader } from './loaders/SpinnerLoader';
import { MapStoreMarker } from './MapStoreMarker';
import { MultiColor } from './MultiColor';
import { ProductCardAttribute } from './product/ProductCardAttribute';
import { ProductPromotions } from './product/ProductPromotions';
import { Ratings } from './product/Ratings';
import { Line } from './progress/Line';
import { PageControl } from './progress/PageControl';
import { ProgressBar } from './progress/ProgressBar';
import { StepperRounds } from './progress/StepperRounds';
import { Timeline } from './progress/Timeline';
import { Checkbox } from './selection/Checkbox';
import { QuantitySelectorStepper } from './selection/QuantitySelectorStepper';
import { RadioButton } from './selection/RadioButton';
import { Switch } from './selection/Switch';
import { TabSingleMobile } from './selection/TabSingleMobile';
import { Divider } from './texts/Divider';
import { Hyperlink } from './texts/Hyperlink';
import { ListItemsCounter } from './texts/ListItemsCounter';
import { TextHeading } from './texts/TextHeading';
import { TextWithHighlight } from './texts/TextWithHighlight';
import { TextWithLabel } from './texts/TextWithLabel';
import { Tooltip } from './Tooltip';
import { PinchToZoomProvider } from './zoom/PinchToZoomProvider';
import { ZoomableView } from './zoom/ZoomableView';

/**
 * The keys are the names that callers pass as strings, so renaming a component here means changing
 * those strings too. The object has no type annotation, which keeps each component's own props,
 * including generic ones such as the item type of MapStoreMarker. Not all entries come from this
 * folder: the Formik wrappers belong to the forms, and the scroll gesture detector to the platform
 * layer. Overlay, QuietBoundary and Text have no entry and are imported directly where they are
 * used. Keys are kept in alphabetical order, which has no effect at run time.
 */
export const atoms = {
  BadgeIndicator,
  BottomOffsetView,
  BrandLogo,
  Button,
  ButtonIcon,
  ButtonSwipe,
  Checkbox,
  Chips,
  ChipsAction,
  ChipsImage,
  DiscountChipsSpecial,
  Divider,
  Dropdown,
  ExperimentalMountAnimation,
  FadeTransition,
  HeaderButton,
  Hyperlink,
  Icon,
  Image,
  InformationalChipsInformational,
  Line,
  ListItemsCounter,
  MapStoreMarker,
  MultiColor,
  NativeScrollGestureDetector,
  NegativeChipsInformational,
  NeutralChipsInformational,
  OfferAndRewardChipsSpecial,
  PageControl,
  PinchToZoomProvider,
  PositiveChipsInformational,
  ProductCardAttribute,
  ProductPromoChipsSpecial,
  ProductPromotions,
  ProgressBar,
  QuantitySelectorStepper,
  RadioButton,
  Ratings,
  RatingsChipsSpecial,
  RectangleLoader,
  SizedLoader,
  SpinnerLoader,
  StepperRounds,
  Switch,
  TabSingleMobile,
  TextHeading,
  TextInput,
  TextWithHighlight,
  TextWithLabel,
  Timeline,
  Tooltip,
  WarningChipsInformational,
  WithFormikInput,
  WithFormikValue,
  ZoomableView,
};

// Runs once, when this module is first loaded, and has to follow the object so that it receives
// the complete set. A component added above is covered without a change here. The result is
// ignored, so the call matters only for its effect.
restoreDisplayName(atoms);
