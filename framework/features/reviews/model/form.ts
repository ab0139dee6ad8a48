/*
 * Turns the review service's form description into the limits, questions and checkboxes of the
 * writing steps, and decides which steps are shown. The prepared config is the input for the step
 * list, so hiding questions can remove a whole step. Missing fields take defaults, which lets an
 * empty config object pass through. A picked photo is also packed into form data here for its
 * upload.
 */
import { appendFile } from '@framework/platform/formFile';
import type { PickedPhoto } from '@framework/platform/imagePicker';
import type {
  ReviewFormField,
  SubmitReviewConfigResponse,
} from '@framework/services/api/reviews.types';

import type { ReviewAnswers, ReviewFormOption } from './types';

/**
 * The order here is the order of the steps, since the later filtering keeps it. Each name is also
 * a route name, through ReviewStepName.
 */
const STEP_NAMES = [
  'reviewGeneralRating',
  'secondaryRating',
  'questionnaire',
  'writingReviewSummary',
  'photoAddition',
  'reviewSubmission',
] as const;

export type ReviewStepName = (typeof STEP_NAMES)[number];

export interface ReviewFormTextAreaItem {
  minLength: number;
  maxLength: number;
}

export interface ReviewFormSelectItem {
  id: string;
  title: string;
  options: ReviewFormOption[];
}

export const findAnswer = (question: ReviewFormSelectItem, answers: ReviewAnswers) =>
  question.options.find(({ id }) => id === answers[question.id]);

/** A field that the form lacks, or leaves without limits, takes `min` and `max`. */
const prepareTextAreaItem = (
  field: ReviewFormField | undefined,
  min: number,
  max: number,
): ReviewFormTextAreaItem => ({
  minLength: Number(field?.['#minlength']) || min,
  maxLength: Number(field?.['#maxlength']) || max,
});

/**
 * Options arrive as an object from id to label. Object.entries lists integer-like ids first in
 * ascending order, then the others in the order they were added.
 */
const prepareSelectItem = (field: ReviewFormField): ReviewFormSelectItem => ({
  id: field['#id'] ?? '',
  title: field['#title'] ?? '',
  options: Object.entries(field['#options'] ?? {}).map(([id, value]) => ({ id, value })),
});

const describeField = (field: ReviewFormField) => ({
  type: field['#type'] ?? '',
  groupType: field['#group_type'] ?? '',
  visible: field['#visible'] || null,
});

const prepareCheckboxItem = (field: ReviewFormField = {}) => ({
  ...describeField(field),
  id: field['#id'] ?? '',
  title: field['#title'] ?? '',
  required: field['#required'] || null,
  value: field['#value'] || null,
  defaultValue: field['#default_value'] || '',
});

type ReviewFormCheckboxItem = ReturnType<typeof prepareCheckboxItem>;

const preparePhotoUpload = (field: ReviewFormField = {}) => ({
  ...describeField(field),
  text: field['#text'] ?? '',
  format: field['#format'] ?? '',
  wrapperAttributes: field['#wrapper_attributes'] ?? null,
});

/**
 * Questions are found by a marker in the form key but hidden by their '#id'. With the marker
 * 'rating_', the key rating_fit with the id fit is taken, and hiding fit drops it, while the plain
 * key rating is no question.
 */
function prepareReviewQuestions(config: SubmitReviewConfigResponse, marker: string) {
  return Object.entries(config.write_review_form ?? {})
    .flatMap(([key, field]) => (field && key.includes(marker) ? prepareSelectItem(field) : []))
    .filter(({ id }) => !config.hide_fields_write_review?.includes(id));
}

export function prepareSubmitProductReviewConfig(config: SubmitReviewConfigResponse) {
  const form = config.write_review_form ?? {};
  // Stays null when the form has no such field, unlike the settings below, which become empty
  // checkbox items.
  const isRecommended: ReviewFormCheckboxItem | null = form.isrecommended
    ? prepareCheckboxItem(form.isrecommended)
    : null;

  return {
    review: {
      title: prepareTextAreaItem(form.title, 0, 40),
      text: prepareTextAreaItem(form.reviewtext, 0, 140),
    },
    user: { nickname: prepareTextAreaItem(form.usernickname, 4, 25) },
    secondaryRatings: prepareReviewQuestions(config, 'rating_'),
    personalizedQuestionnaire: prepareReviewQuestions(config, 'contextdatavalue_'),
    photoUpload: preparePhotoUpload(form.photo_upload),
    isRecommended,
    settings: {
      sendEmailAlertWhenCommented: prepareCheckboxItem(form.sendemailalertwhencommented),
      sendEmailAlertWhenPublished: prepareCheckboxItem(form.sendemailalertwhenpublished),
    },
  };
}

export type SubmitProductReviewConfig = ReturnType<typeof prepareSubmitProductReviewConfig>;

export function prepareProductReviewStepNames(config: SubmitProductReviewConfig) {
  const questionsOf: Partial<Record<ReviewStepName, ReviewFormSelectItem[]>> = {
    secondaryRating: config.secondaryRatings,
    questionnaire: config.personalizedQuestionnaire,
  };
  // Steps without a question list give undefined, which differs from 0, so they stay. Only an
  // empty list drops its step.
  return STEP_NAMES.filter((name) => questionsOf[name]?.length !== 0);
}

export async function prepareReviewPhotoToUpload(photo: PickedPhoto) {
  const form = new FormData();
  form.append('contentType', 'review');
  await appendFile(form, 'photo', photo);
  return form;
}
