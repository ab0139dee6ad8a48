import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';

import { isIOS } from '@framework/platform/os';

const { width, height } = Dimensions.get('window');

export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;
export const STATUS_BAR_HEIGHT = StatusBar.currentHeight ?? (isIOS ? 44 : 0);
export const PDP_CAROUSEL_HEIGHT = 0.66 * height;
export const MULTI_BANNERS_HEIGHT = 100;

export const BUTTON_ACTIVE_OPACITY = 1;
export const DEFAULT_ACTIVE_OPACITY = 1;
export const SMALL_ACTIVE_OPACITY = 0.7;

export const HIT_SLOP_20 = { top: 20, right: 20, bottom: 20, left: 20 };
export const HIT_SLOP_12 = { top: 12, right: 12, bottom: 12, left: 12 };

/** A line of small print that a finger can hit, without standing far from its neighbours. */
export const LINK_AREA = { paddingVertical: 10, marginVertical: -4 };
export const LINK_HIT_SLOP = { top: 6, bottom: 6 };

/**
 * Screen readers and keyboards pass over a pressable area that only repeats what a control in it or beside it
 * does. A `TouchableOpacity` heeds `focusable`, and the browser `tabIndex`.
 */
export const PRESS_AREA = { accessible: false, focusable: false, tabIndex: -1 } as const;

/**
 * For a pressable card that holds controls of its own, with its title in the role of a link. On an iPhone a
 * card that is a link itself would hide those controls from the screen reader. On Android it hides none, and
 * it has to be the link, because no keyboard or switch can press a text there.
 */
export const CARD_AREA = Platform.OS === 'android' ? ({ role: 'link' } as const) : PRESS_AREA;

export const KEYBOARD_SHOW_EVENT = isIOS ? 'keyboardWillShow' : 'keyboardDidShow';
export const KEYBOARD_HIDE_EVENT = isIOS ? 'keyboardWillHide' : 'keyboardDidHide';
export const NO_EMOJI_KEYBOARD_TYPE = isIOS ? 'ascii-capable' : 'visible-password';
/** For texts in the shopper's own words: an iPhone's keyboard without emoji has no Arabic letters either. */
export const FREE_TEXT_KEYBOARD_TYPE = isIOS ? 'default' : NO_EMOJI_KEYBOARD_TYPE;

/** How far texts follow the phone's text size: rows and buttons of a fixed height hold no more. */
export const MAX_TEXT_SCALE = 1.3;
/** Never below 1: what stands beside the texts doesn't shrink with them. */
export const TEXT_SCALE = Math.max(1, Math.min(PixelRatio.getFontScale(), MAX_TEXT_SCALE));

/** Too narrow for texts to stand side by side at the phone's text size. */
export const IS_NARROW_SCREEN = width / TEXT_SCALE < 360;
/** Too short for the usual space above a page's content. */
export const IS_SHORT_SCREEN = height < 700;
