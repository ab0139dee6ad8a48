/*
 * Builds what the web views of the instalment providers load. Tabby, Postpay and Tamara's general
 * widget get an address with the offer in its query, while Tamara's product widget gets a whole
 * HTML page. The values come from settings and the shop's data, so each place encodes them in its
 * own way: query, path, HTML attribute or script.
 */
import {
  POSTPAY_WIDGET_URL,
  TABBY_MODAL_WIDGET_URL,
  TAMARA_PRODUCT_SCRIPT_URL,
  TAMARA_WIDGET_URL,
} from '@framework/core/constants/providerPages';
import { escapeHtml } from '@framework/core/utils/text';
import { encodeQuery } from '@framework/services/api/http/address';

export interface TabbyOffer {
  widgetType: 'product' | 'checkout';
  currency: string;
  lang: string;
  price: string;
}

export interface PostpayOffer {
  widgetType: 'product' | 'payment-summary';
  merchantId: string;
  numInstalments: number;
  currency: string;
  locale: string;
  /** In hundredths of the currency unit. */
  amount: number;
}

export interface TamaraOffer {
  widgetType: 'product-widget' | 'installment-plan';
  /**
   * Sent as it stands, so 199.5 goes out as price=199.5, unlike Postpay's amount in hundredths.
   */
  amount: number;
  numInstalments: number;
  currency: string;
  countryCode: string;
  locale: string;
  publicKey: string;
}

/**
 * Both limits are inclusive. An undefined or zero amount is outside them, even where the minimum
 * is 0.
 */
export const isWithinLimits = (
  amount: number | undefined,
  { minAmount, maxAmount }: { minAmount: number; maxAmount: number },
) => !!amount && minAmount <= amount && amount <= maxAmount;

/**
 * The language is part of the path, which `encodeQuery` does not cover. `widgetType` is not sent.
 */
export const getTabbyInfoUri = ({ lang, price, currency }: TabbyOffer) =>
  `${TABBY_MODAL_WIDGET_URL}${encodeURIComponent(lang)}/?${encodeQuery({ price, currency })}`;

/**
 * The info page takes the same query as the widgets, so one offer serves both.
 */
export const getPostpayUri = (page: PostpayOffer['widgetType'] | 'info', offer: PostpayOffer) =>
  `${POSTPAY_WIDGET_URL}/${page}?${encodeQuery({
    merchant_id: offer.merchantId,
    amount: offer.amount,
    currency: offer.currency,
    num_instalments: offer.numInstalments,
    locale: offer.locale,
  })}`;

export const getWidgetUri = (offer: TamaraOffer) =>
  `${TAMARA_WIDGET_URL}?${encodeQuery({
    lang: offer.locale,
    price: offer.amount,
    currency: offer.currency,
    countryCode: offer.countryCode,
    numberOfInstallments: offer.numInstalments,
    widgetType: offer.widgetType,
    publicKey: offer.publicKey,
  })}`;

/**
 * The time the page gives Tamara's script to define its global object. If that is still missing
 * afterwards, nothing is drawn, as there is no second try.
 */
const TAMARA_SCRIPT_WAIT_MS = 2000;

export function getTamaraProductPage(offer: TamaraOffer) {
  // Numbers and booleans are made into text first, then escaped, so that a quote in a value cannot
  // end its attribute.
  const attributes = Object.entries({
    lang: offer.locale,
    price: offer.amount,
    currency: offer.currency,
    'country-code': offer.countryCode,
    'color-type': 'default',
    'tag-position': 'edge',
    'show-border': false,
    'payment-type': 'installment',
    'number-of-installments': offer.numInstalments,
    'disable-installment': false,
    'disable-paylater': true,
  }).map(([name, value]) => `data-${name}="${escapeHtml(String(value))}"`);
  const settings = JSON.stringify({ lang: offer.locale }).replaceAll('<', '\\u003c');

  return `<div class="tamara-product-widget" ${attributes.join(' ')}></div>
<script src="${escapeHtml(TAMARA_PRODUCT_SCRIPT_URL)}" charset="utf-8"></script>
<script>
  setTimeout(function () {
    if (!window.TamaraProductWidget) return;
    window.TamaraProductWidget.init(${settings});
    window.TamaraProductWidget.render();
  }, ${TAMARA_SCRIPT_WAIT_MS});
</script>`;
}
