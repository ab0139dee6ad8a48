import { ScrollView } from '@framework/platform/scroll/ScrollView';

import { createHandleKeyboardScrollComponent } from './createHandleKeyboardScrollComponent';

/** The scroll view of a form. */
export const KeyboardScrollView = createHandleKeyboardScrollComponent(ScrollView);
