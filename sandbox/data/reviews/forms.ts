/*
 * Defines the sort orders, rating scales and personal questions of reviews, and builds from them
 * the configuration of the review list and the form for writing a review. The product's sizing
 * steers the form: it decides whether there are scales, whether the text fields carry length
 * limits and whether the questions are hidden. The review records use the same scales through
 * scalesOf.
 */
import type { ProductReviewConfig } from '@framework/core/app/types';
import type { ReviewForm, SubmitReviewConfigResponse } from '@framework/services/api/reviews.types';

import type { Product } from '../catalogue/products.ts';
import { text } from '../catalogue/text.ts';
import type { Viewer } from '../catalogue/viewer.ts';
import type { Language } from '../markets.ts';

/**
 * Apart from the first, each key is a field and a direction, which the sorting of reviews splits
 * at the colon. The options are offered in this order.
 */
const SORTS = {
  none: text('None', 'بدون ترتيب'),
  'Rating:Desc': text('Highest rating', 'الأعلى تقييماً'),
  'Rating:Asc': text('Lowest rating', 'الأدنى تقييماً'),
  'SubmissionTime:Desc': text('Most recent', 'الأحدث'),
  'Helpfulness:Desc': text('Most helpful', 'الأكثر فائدة'),
};

/**
 * The points run from one end of the scale to the other, and an answer is a position counted from
 * 1, so reordering them changes what a stored answer means.
 */
const SCALES = [
  {
    id: 'TrueToSize',
    label: text('True to size', 'مطابق للمقاس'),
    points: [text('Runs small', 'أصغر'), text('Just right', 'مناسب'), text('Runs large', 'أكبر')],
  },
  {
    id: 'Comfort',
    label: text('Comfort', 'الراحة'),
    points: [text('Firm', 'مشدود'), text('Comfortable', 'مريح'), text('Second skin', 'مريح جداً')],
  },
];

const QUESTIONS = {
  Age: {
    label: text('How old are you?', 'كم عمرك؟'),
    options: {
      under25: text('Under 25', 'أقل من 25'),
      '25to34': text('25 to 34', 'من 25 إلى 34'),
      '35to44': text('35 to 44', 'من 35 إلى 44'),
      over44: text('45 or over', '45 فأكثر'),
    },
  },
  Wear: {
    label: text('How often do you wear it?', 'كم مرة ترتدينه؟'),
    options: {
      daily: text('Most days', 'معظم الأيام'),
      weekly: text('Once a week', 'مرة في الأسبوع'),
      occasions: text('On special occasions', 'في المناسبات'),
    },
  },
};

/**
 * An empty list has a second effect in reviewForm: it turns the length limits on.
 */
export const scalesOf = ({ style }: Product) =>
  style.sizing === 'bandAndCup' || style.sizing === 'letters' ? SCALES : [];

/**
 * The language sets the labels and the first half of the locale; the country half is KW whatever
 * the market.
 */
export function reviewConfiguration({ language }: Viewer): ProductReviewConfig {
  return {
    basic: {
      Include: 'Products,Authors',
      locale: `${language}_KW`,
      content_locale: 'en_KW,ar_KW',
      reviews_initial_load: '10',
      reviews_on_loadmore: '10',
    },
    sorting_options: Object.entries(SORTS).map(([value, label]) => ({
      value,
      label: label[language],
    })),
  };
}

/** Bras take six steps and other clothes five. The rest take four, and set limits of their own. */
export function reviewForm(product: Product, language: Language): SubmitReviewConfigResponse {
  const scales = scalesOf(product);
  // With scales there is nothing to spread, and the fields go without limits of their own.
  const limits = (min: number, max: number) =>
    scales.length > 0 ? {} : { '#minlength': min, '#maxlength': max };
  const form: ReviewForm = {
    rating: { '#id': 'rating' },
    title: { '#id': 'title', ...limits(3, 50) },
    reviewtext: { '#id': 'reviewtext', ...limits(10, 500) },
    usernickname: { '#id': 'usernickname', ...limits(4, 20) },
    useremail: { '#id': 'useremail' },
    photo_upload: { '#id': 'photo_upload' },
    isrecommended: { '#id': 'isrecommended' },
    sendemailalertwhencommented: { '#id': 'sendemailalertwhencommented' },
    sendemailalertwhenpublished: { '#id': 'sendemailalertwhenpublished' },
  };

  // The form key is in lower case while the ID keeps its capitals: rating_truetosize holds the ID
  // rating_TrueToSize. Its options are 1 for "Runs small", 2 for "Just right" and 3 for "Runs
  // large".
  for (const { id, label, points } of scales) {
    form[`rating_${id.toLowerCase()}`] = {
      '#id': `rating_${id}`,
      '#title': label[language],
      '#options': Object.fromEntries(points.map((point, index) => [index + 1, point[language]])),
    };
  }
  // The questions are added for every product, even where they are hidden further down. The option
  // keys, such as under25, stay the same in both languages.
  for (const [id, { label, options }] of Object.entries(QUESTIONS)) {
    form[`contextdatavalue_${id.toLowerCase()}`] = {
      '#id': `contextdatavalue_${id}`,
      '#title': label[language],
      '#options': Object.fromEntries(
        Object.entries(options).map(([key, option]) => [key, option[language]]),
      ),
    };
  }

  // Fields are hidden by their ID, capitals included, and not by their key in the form:
  // contextdatavalue_Age, not contextdatavalue_age.
  const hidden = product.style.sizing === 'bandAndCup' ? [] : Object.keys(QUESTIONS);
  return {
    write_review_form: form,
    hide_fields_write_review: hidden.map((id) => `contextdatavalue_${id}`),
  };
}
