/*
 * Builds the addresses of payment providers' pages from the build's settings. They are read once,
 * when this module is first imported, so later changes to the settings don't reach these
 * constants.
 */
import { getBuildConfig } from '@framework/platform/buildConfig';

/**
 * Without the defaults, a missing host would put the word `undefined` in front of the path.
 */
const {
  POSTPAY_WIDGETS_URL = '',
  TABBY_PAGES_HOST = '',
  TAMARA_PAGES_HOST = '',
  FAWRY_PAGES_HOST = '',
} = getBuildConfig();

export const POSTPAY_WIDGET_URL = POSTPAY_WIDGETS_URL;
export const TABBY_MODAL_WIDGET_URL = `${TABBY_PAGES_HOST}/promos/product-page/installments/`;
export const TAMARA_WIDGET_URL = `${TAMARA_PAGES_HOST}/widget/tamara-introduction.html`;
export const TAMARA_PRODUCT_SCRIPT_URL = `${TAMARA_PAGES_HOST}/widget/product-widget.min.js`;
export const FAWRY_CASH_POINTS_URL = `${FAWRY_PAGES_HOST}/storelocator`;
