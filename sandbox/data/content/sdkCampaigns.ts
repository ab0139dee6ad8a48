/*
 * Answers a campaign id with either a banner or a list of recommended products. Banners come from
 * a map of builders that run for the audience on each call and pass most of their values as
 * URI-encoded variables. Recommendations reuse the picks and the slot rules of the other campaigns
 * and only rename the product field.
 */
import { CATEGORY } from '../catalogue/categories.ts';
import { COLOUR, type Audience } from './audience.ts';
import { SLIDES } from './heroes.ts';
import { bestSellers, productsOf, SHOP_RECOMMENDATIONS, slotsOf } from './recommendations.ts';

// What the personalisation SDK's stand-in is told, for markets that do not use the API.

const variables = (values: Record<string, string | number | undefined>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value = '']) => [
      name,
      { value: encodeURIComponent(value) },
    ]),
  );

/** A slider comes as flat variables whose names end in the slide's number. */
function slider(audience: Audience) {
  // In preview the satin slide comes first and pushes the rest along: lace is slide 1 for shoppers
  // and slide 2 in preview.
  const slides = [
    ...(audience.isPreview ? [SLIDES.satin] : []),
    SLIDES.lace,
    SLIDES.everyday,
    SLIDES.bridal,
  ];
  const values: Parameters<typeof variables>[0] = { noOfSlides: slides.length };
  slides.forEach((write, index) => {
    const slide = write(audience);
    const ctas = 'ctaList' in slide ? slide.ctaList : [];
    // Names count from 1, so the second button of the first slide is ctaTitle1-2.
    const n = index + 1;
    values[`imgUrl${n}`] = slide.imageUrl;
    values[`title${n}`] = slide.header;
    values[`text${n}`] = slide.text;
    values[`link${n}`] = 'deepLinkUrl' in slide ? slide.deepLinkUrl : '';
    values[`noOfCtaSlide${n}`] = ctas.length;
    ctas.forEach((cta, position) => {
      values[`ctaTitle${n}-${position + 1}`] = cta.title;
      values[`ctaImageUrl${n}-${position + 1}`] = cta.imageUrl;
      values[`ctaLink${n}-${position + 1}`] = cta.deepLinkUrl;
    });
  });
  // Encoding happens once, here, so the values above must be stored plain.
  return { params: { js: variables(values), html: {} } };
}

const offer = ({ t, link }: Audience) => ({
  selectedVar: `<html><head><meta name="viewport" content="width=device-width, initial-scale=1"></head><body style="margin:0"><a href="${link('new-in')}" dir="auto" style="display:block;padding:20px;text-align:center;text-decoration:none;font:14px 'BentonSans-Book','Droid Arabic Kufi',sans-serif;color:${COLOUR.ink};background:${COLOUR.blush}">${t('10% off your first order with WELCOME10', 'خصم 10% على طلبيتك الأولى بالرمز WELCOME10')}</a></body></html>`,
  params: { html: variables({ 'Video URL': '' }) },
});

/**
 * Built without the variables helper, which would encode the slashes of the path too. Here only
 * '://' changes, to '%3A//'.
 */
const film = ({ world }: Audience) => ({
  params: {
    html: { 'Video URL': { value: `${world.origin}/assets/film.mp4`.replace('://', '%3A//') } },
  },
});

const BANNERS = new Map<string, (audience: Audience) => object>([
  ['HP_MAIN_SLIDER', slider],
  ['HP_OFFER_BANNER', offer],
  ['HP_FILM', film],
]);

export const findSdkBanner = (id: string, audience: Audience) =>
  BANNERS.get(id)?.(audience) ?? null;

export function findSdkRecommendations(id: string, audience: Audience) {
  // An id may end in a category number: '_42' at the end gives '42'.
  const categoryId = id === 'HP_RECOMMENDATIONS' ? CATEGORY.newIn : /_(\d+)$/.exec(id)?.[1];
  const pick = SHOP_RECOMMENDATIONS.find(({ name }) => name === id)?.pick;
  // A named campaign wins over a category, and best sellers come last. An empty list from a pick
  // stays empty, since ?? replaces only a missing value.
  const products = pick?.(audience) ?? (categoryId ? productsOf(categoryId) : bestSellers());
  return slotsOf(products, audience).map(({ productData: item, ...slot }) => ({ ...slot, item }));
}
