/*
 * Maps the names of shopping, delivery, payment and membership features to lucide icons, all drawn
 * as outlines. The names come from the app's features and the pictures from lucide, so the two
 * often differ: Orders shows a package and Union shows the combine icon. Inside this module Image
 * means the lucide icon and not React Native's picture component, and the same care applies to
 * other imports with common names. The table holds no state; defaultIcons spreads it after
 * controlIcons, so a name added to both would take its glyph from here.
 */
import Award from 'lucide-react-native/icons/award';
import Bell from 'lucide-react-native/icons/bell';
import BellRing from 'lucide-react-native/icons/bell-ring';
import BookUser from 'lucide-react-native/icons/book-user';
import Boxes from 'lucide-react-native/icons/boxes';
import Calendar from 'lucide-react-native/icons/calendar';
import Camera from 'lucide-react-native/icons/camera';
import Clock from 'lucide-react-native/icons/clock';
import Coins from 'lucide-react-native/icons/coins';
import Combine from 'lucide-react-native/icons/combine';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Crown from 'lucide-react-native/icons/crown';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Flag from 'lucide-react-native/icons/flag';
import Gift from 'lucide-react-native/icons/gift';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import House from 'lucide-react-native/icons/house';
import Image from 'lucide-react-native/icons/image';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Mic from 'lucide-react-native/icons/mic';
import MirrorRound from 'lucide-react-native/icons/mirror-round';
import Package from 'lucide-react-native/icons/package';
import PackageOpen from 'lucide-react-native/icons/package-open';
import Phone from 'lucide-react-native/icons/phone';
import Printer from 'lucide-react-native/icons/printer';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Ruler from 'lucide-react-native/icons/ruler';
import ScanFace from 'lucide-react-native/icons/scan-face';
import ScanLine from 'lucide-react-native/icons/scan-line';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Store from 'lucide-react-native/icons/store';
import Tag from 'lucide-react-native/icons/tag';
import Ticket from 'lucide-react-native/icons/ticket';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import Truck from 'lucide-react-native/icons/truck';
import Undo2 from 'lucide-react-native/icons/undo-2';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import UsersRound from 'lucide-react-native/icons/users-round';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import Zap from 'lucide-react-native/icons/zap';

import { line } from './line';

/**
 * Keys are matched exactly, with their spaces and capitals: 'Face ID' is an entry and 'FaceID' is
 * not. Some pictures serve two names, such as MapPin for Location and Pin, or Coins for Points and
 * 'Ilvo Club Points'. Each call to line makes a separate component, so React mounts afresh when a
 * screen swaps one of these names for the other, though they look alike. A brand replaces glyphs
 * by name, so a new glyph for Points leaves 'Ilvo Club Points' on the default, and both need an
 * entry to stay the same.
 */
export const shopIcons = {
  Home: line(House),
  Calendar: line(Calendar),
  Time: line(Clock),
  Location: line(MapPin),
  Pin: line(MapPin),
  PinPoint: line(MapPinned),
  'Current Location': line(LocateFixed),
  Flag: line(Flag),
  Notifications: line(Bell),
  'Notification Info': line(BellRing),
  Mail: line(Mail),
  Chat: line(MessageCircle),
  Message: line(MessageSquareText),
  Call: line(Phone),
  Camera: line(Camera),
  Image: line(Image),
  Microphone: line(Mic),
  Scan: line(ScanLine),
  Print: line(Printer),
  Measure: line(Ruler),
  Mirror: line(MirrorRound),
  'Credit Card': line(CreditCard),
  'Payment Methods': line(WalletCards),
  Discount: line(TicketPercent),
  Promotions: line(Tag),
  Trending: line(TrendingUp),
  'Home Delivery': line(Truck),
  'Express Delivery': line(Zap),
  'Click and Collect': line(Store),
  Orders: line(Package),
  'My Orders': line(ReceiptText),
  Returns: line(Undo2),
  'Icon Left': line(PackageOpen),
  Stock: line(Boxes),
  'Address Book': line(BookUser),
  Union: line(Combine),
  Gift: line(Gift),
  GiftMe: line(UserRoundCheck),
  GiftUser: line(UsersRound),
  'Gift Card': line(Ticket),
  Points: line(Coins),
  'My Points': line(Award),
  AboutMembership: line(Crown),
  'Ilvo Club Points': line(Coins),
  'Ilvo Club Reedem': line(HandCoins),
  'Ilvo Club Benefits': line(Sparkles),
  LockOn: line(LockKeyhole),
  'Face ID': line(ScanFace),
  Fingerprint: line(FingerprintPattern),
};
