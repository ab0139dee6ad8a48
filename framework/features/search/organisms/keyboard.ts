/** The shopper picks from these lists while typing, so they leave the keyboard open. */
export const KEEP_KEYBOARD = {
  keyboardDismissMode: 'none',
  keyboardShouldPersistTaps: 'always',
} as const;
