/** Above every route. */
export const ROOT_PORTAL_HOST = 'ROOT_PORTAL_HOST';
/** Above the tabs and their bar, below the routes that cover them. */
export const BOTTOM_TAB_PORTAL_HOST = 'BOTTOM_TAB_PORTAL_HOST';
/** Above the eGift flow. */
export const GIFT_TOPUP_PORTAL_HOST = 'GIFT_TOPUP_PORTAL_HOST';
