/*
 * Maps the names of general interface controls to glyphs made from lucide icons. Each icon is
 * imported from its own module and not through the package's index, so this table does not pull in
 * the full lucide set. It then passes through line, which draws the outline only, or solid, which
 * also fills the shape with the same colour. The glyphs are built once, when the module loads, but
 * read the theme on each render, so a default colour follows the current brand.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Copy from 'lucide-react-native/icons/copy';
import CornerDownRight from 'lucide-react-native/icons/corner-down-right';
import Download from 'lucide-react-native/icons/download';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Heart from 'lucide-react-native/icons/heart';
import Info from 'lucide-react-native/icons/info';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import LayoutList from 'lucide-react-native/icons/layout-list';
import List from 'lucide-react-native/icons/list';
import LogOut from 'lucide-react-native/icons/log-out';
import Maximize2 from 'lucide-react-native/icons/maximize-2';
import Menu from 'lucide-react-native/icons/menu';
import Minimize2 from 'lucide-react-native/icons/minimize-2';
import Minus from 'lucide-react-native/icons/minus';
import Pause from 'lucide-react-native/icons/pause';
import Pencil from 'lucide-react-native/icons/pencil';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Search from 'lucide-react-native/icons/search';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import TextSearch from 'lucide-react-native/icons/text-search';
import Trash from 'lucide-react-native/icons/trash';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import UserRound from 'lucide-react-native/icons/user-round';
import Volume2 from 'lucide-react-native/icons/volume-2';
import VolumeX from 'lucide-react-native/icons/volume-x';
import X from 'lucide-react-native/icons/x';

import { line, solid } from './line';

/**
 * One component under two names, so Edit and Create look the same, and React keeps the mounted
 * icon when a screen swaps one name for the other.
 */
const edit = line(Pencil);

/**
 * The keys are the lookup names and become part of IconName through defaultIcons, so renaming one
 * breaks its callers. A plain Arrow points up, which matters to code that rotates it. Favourites
 * and its filled twin share one outline, so toggling them changes the fill and not the shape.
 * Without a size a glyph is 24 wide and high, with a pen of 32 / 24, about 1.33 grid units. At 48
 * the pen would be 0.67 but is held at 0.7, and at 12 it would be 2.67 but is held at 2.6.
 */
export const controlIcons = {
  Profile: line(UserRound),
  Favourites: line(Heart),
  'Favourites Filled': solid(Heart),
  'Chevron Down': line(ChevronDown),
  'Chevron Up': line(ChevronUp),
  'Chevron Left': line(ChevronLeft),
  'Chevron Right': line(ChevronRight),
  Trash: line(Trash),
  'Arrow Left': line(ArrowLeft),
  'Arrow Right': line(ArrowRight),
  'Arrow Down': line(ArrowDown),
  'Arrow Up': line(ArrowUp),
  Arrow: line(ArrowUp),
  'Shape L': line(CornerDownRight),
  'List View': line(List),
  'Grid View': line(LayoutGrid),
  Search: line(Search),
  'Search Categories': line(TextSearch),
  Cross: line(X),
  Checkmark: line(Check),
  Confirmation: line(CircleCheck),
  'Eye Open': line(Eye),
  'Eye Closed': line(EyeOff),
  Settings: line(Settings),
  Filters: line(SlidersHorizontal),
  Refresh: line(RefreshCw),
  'More Horizontal': line(Ellipsis),
  'More Vertical': line(EllipsisVertical),
  Edit: edit,
  Create: edit,
  Plus: line(Plus),
  Minus: line(Minus),
  Information: line(Info),
  Warning: line(TriangleAlert),
  Error: line(CircleAlert),
  Menu: line(Menu),
  Download: line(Download),
  Categories: line(LayoutList),
  Collapse: line(Minimize2),
  Expand: line(Maximize2),
  'Share 2': line(Share2),
  Logout: line(LogOut),
  Copy: line(Copy),
  Play: solid(Play),
  Pause: solid(Pause),
  Stop: line(CircleX),
  'Volume On': line(Volume2),
  'Volume Off': line(VolumeX),
};
