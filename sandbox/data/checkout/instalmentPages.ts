/**
 * Renders the small web pages and the widget script that present paying in instalments, in English
 * or Arabic. A request's raw values first go through toOffer, which settles the language, the
 * number of payments and the text of one share; offerPage then turns that result into a product
 * line, a payment plan or a full explanation. The Tamara script is built from the same texts,
 * tints and styles, but works out its amount in the browser.
 */
const TINTS = { tabby: '#3eedbf', postpay: '#a9d8f5', tamara: '#f9c9a8' };

const TEXTS = {
  en: {
    offer: 'Or {count} interest-free payments of {amount}.',
    more: 'Learn more',
    title: 'Shop now, pay in {count}',
    steps: [
      'Choose {provider} at checkout',
      'Make the first payment today',
      'Pay the rest month by month',
    ],
    due: ['Today', 'In 1 month', 'In 2 months', 'In 3 months'],
  },
  ar: {
    offer: 'أو قسّميها على {count} دفعات بقيمة {amount} بدون فوائد.',
    more: 'اعرفي المزيد',
    title: 'تسوّقي الآن وادفعي على {count} دفعات',
    steps: ['اختاري {provider} عند الدفع', 'سدّدي الدفعة الأولى اليوم', 'سدّدي الباقي شهرياً'],
    due: ['اليوم', 'بعد شهر', 'بعد شهرين', 'بعد 3 أشهر'],
  },
};

type Provider = keyof typeof TINTS;

export function toOffer(
  provider: Provider,
  language: string,
  price: string | number,
  currency: string,
  instalments: string,
) {
  // The count arrives as text and divides the price: 100 with "AED" and "4" gives a share of "AED
  // 25.00". Whatever is not a capital letter is dropped from the currency, and a no-break space
  // keeps it on one line with the amount.
  const count = Number(instalments);
  const share = `${currency.replace(/[^A-Z]/g, '')}\u00a0${(Number(price) / count).toFixed(2)}`;
  // Any language but "ar" becomes "en", so the lookup in TEXTS has an entry for each offer made
  // here.
  return { provider, language: language === 'ar' ? 'ar' : 'en', count, share } as const;
}

const STYLE = `body { margin: 0; font: 14px/1.45 system-ui, sans-serif; color: #222 }
  .offer { font-size: 12px; display: flex; align-items: center; justify-content: space-between; gap: 16px }
  mark { padding: 4px 8px; border-radius: 6px; font-weight: 700 }
  .plan p { display: flex; justify-content: space-between; margin: 0; padding: 12px 0; border-bottom: 1px solid #e4e4e4 }
  main { padding: 32px 24px } h1 { font-size: 24px } ol { margin: 32px 0; padding-inline-start: 20px } li { margin: 8px 0 }`;

const markOf = (provider: Provider) =>
  `<mark style="background:${TINTS[provider]}">${provider}</mark>`;

/**
 * Leaves {count} and {amount} in place, since offerPage fills them on the server and the Tamara
 * script in the browser.
 */
const offerLine = (provider: Provider, { offer, more }: typeof TEXTS.en) =>
  `<div class="offer"><span>${offer} <u>${more}</u></span>${markOf(provider)}</div>`;

// In a browser the app cannot measure a frame's page, so the page reports its own height.
const REPORT_HEIGHT = `new ResizeObserver(() => parent.postMessage({
  webView: 'message', data: 'contentHeight:' + Math.ceil(document.body.getBoundingClientRect().height),
}, '*')).observe(document.body)`;

export function offerPage(
  kind: 'product' | 'plan' | 'info',
  { provider, language, count, share }: ReturnType<typeof toOffer>,
) {
  const texts = TEXTS[language];
  const amount = `<bdi>${share}</bdi>`;
  // There are four due dates, so a count of 3 stops at "In 2 months", and a count above 4 would
  // still show four rows.
  const rows = texts.due.slice(0, count).map((due) => `<p>${due}<b>${amount}</b></p>`);
  const plan = `<div class="plan">${rows.join('')}</div>`;
  const steps = texts.steps.map((step) => `<li>${step.replace('{provider}', provider)}</li>`);
  const body = {
    product: `<div style="padding:0 20px">${offerLine(provider, texts)}</div>`,
    plan,
    info: `<main>${markOf(provider)}<h1>${texts.title}</h1>${plan}<ol>${steps.join('')}</ol></main>`,
  }[kind];

  // The placeholders are filled last, whichever body was picked. Replacing by a string changes the
  // first match only, which is enough because no body holds either placeholder more than once.
  return `<!doctype html><html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>${STYLE}</style>
<body>${body.replace('{count}', String(count)).replace('{amount}', amount)}<script>${REPORT_HEIGHT}</script>`;
}

/**
 * Call init before render, which reads the language that init stored; without it the line is
 * English. JSON.stringify turns the markup into script literals, quotes included. The amount goes
 * into the empty bdi as textContent, so the currency from the page's data attributes is shown as
 * text and not parsed as markup.
 */
export const TAMARA_SCRIPT = `window.TamaraProductWidget = {
  init(settings) { this.isArabic = settings.lang === 'ar'; },
  render() {
    const box = document.querySelector('.tamara-product-widget');
    const { price, currency, numberOfInstallments: count } = box.dataset;
    const line = this.isArabic ? ${JSON.stringify(offerLine('tamara', TEXTS.ar))} : ${JSON.stringify(offerLine('tamara', TEXTS.en))};
    box.dir = this.isArabic ? 'rtl' : 'ltr';
    box.innerHTML = ${JSON.stringify(`<style>${STYLE}</style>`)} + line.replace('{count}', Number(count)).replace('{amount}', '<bdi></bdi>');
    box.querySelector('bdi').textContent = currency + '\u00a0' + (price / count).toFixed(2);
  },
};`;
