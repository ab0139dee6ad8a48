import { Dimensions, StatusBar } from 'react-native';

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

export const KEYBOARD_SHOW_EVENT = isIOS ? 'keyboardWillShow' : 'keyboardDidShow';
export const KEYBOARD_HIDE_EVENT = isIOS ? 'keyboardWillHide' : 'keyboardDidHide';
export const NO_EMOJI_KEYBOARD_TYPE = isIOS ? 'ascii-capable' : 'visible-password';

/** Too narrow for texts of the usual size to stand side by side. */
export const IS_NARROW_SCREEN = width < 360;
/** Too short for the usual space above a page's content. */
export const IS_SHORT_SCREEN = height < 700;
