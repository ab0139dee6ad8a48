/*
 * Serves product reviews: forms, pages of reviews, votes, photo uploads and new reviews. Written
 * reviews and uploaded photos are kept in lists in the world, which the reading routes filter and
 * look up. A photo is uploaded first and gets an address, and the review sent afterwards refers to
 * it by that address. The config routes are registered before the one that takes a product code,
 * or "config" would be read as a code.
 */
import type {
  ReviewFeedbackResponse,
  UploadedReviewPhoto,
} from '@framework/services/api/reviews.types';

import { findProduct } from '../data/catalogue/products.ts';
import { text } from '../data/catalogue/text.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { reviewConfiguration, reviewForm, scalesOf } from '../data/reviews/forms.ts';
import { NICKNAMES } from '../data/reviews/opinions.ts';
import { reviewedProductRecord, reviewPage } from '../data/reviews/records.ts';
import {
  findReview,
  reviewsOfProduct,
  uploadedPhotosOf,
  writtenReviewsOf,
} from '../data/reviews/reviews.ts';
import { createRoutes, customerOf, sessionOf, type SandboxContext } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

const REVIEWS = '/products/bazaar-voice/reviews';
/**
 * 10 MiB, or 10,485,760 bytes; a photo of exactly this size still passes.
 */
const MAX_PHOTO_BYTES = 10 * 1024 * 1024;
const MIN_PHOTO_SIDE = 100;

const productFor = (code: string) =>
  findProduct(code) ?? refuse(404, 'ERROR_PRODUCT_NOT_FOUND', 'No such product');

/**
 * A guest has no id and so matches none of the reviews written through the route below, which
 * carry their author's id.
 */
const reviewsBy = (c: SandboxContext, id?: number) =>
  writtenReviewsOf(c.env.world).filter(({ customerId }) => customerId === id);

/** Reads the required texts of a multipart form. */
async function formOf(c: SandboxContext) {
  // The body is parsed once, and the returned function then looks fields up by name. An empty text
  // or an uploaded file under the name counts as missing and ends the request.
  const form = await c.req.parseBody();
  return (name: string) => {
    const value = form[name];
    return typeof value === 'string' && value ? value : invalid(`The form lacks ${name}`);
  };
}

async function checkPhoto(photo: File) {
  const reject = (reason: string) => refuse(400, `ERROR_FORM_IMAGE_${reason}`, 'Unfit image');
  if (photo.size > MAX_PHOTO_BYTES) reject('TOO_LARGE');
  // The dimensions read below end at byte 24, so a shorter file would make the DataView throw a
  // RangeError instead of giving a proper refusal.
  if (!/^image\/(png|gif|jpeg|heic|tiff)$/.test(photo.type) || photo.size < 24) reject('PARSE');
  // Only the PNG layout is read here, so other formats pass without a check of their dimensions.
  if (photo.type !== 'image/png') return;
  const header = new DataView(await photo.arrayBuffer());
  // A PNG stores its width at byte 16 and its height at byte 20, both big-endian, which is what
  // getUint32 reads by default. A side of 99 pixels is refused and one of 100 passes.
  if (header.getUint32(20) < MIN_PHOTO_SIDE) reject('HEIGHT_TOO_SMALL');
  if (header.getUint32(16) < MIN_PHOTO_SIDE) reject('WIDTH_TOO_SMALL');
}

export const reviewRoutes = createRoutes()
  .get(`${REVIEWS}/config`, (c) => c.json(reviewConfiguration(viewerOf(c))))
  .get(`${REVIEWS}/config/:code`, (c) =>
    c.json(reviewForm(productFor(c.req.param('code')), sessionOf(c).language)),
  )
  .get(`${REVIEWS}/:code`, (c) => {
    // An unknown product gets an empty page here, while the form route answers it with a 404.
    const product = findProduct(c.req.param('code'));
    const reviews = product ? reviewsOfProduct(c.env.world, product) : [];
    return c.json(reviewPage(reviews, c.req.query(), viewerOf(c)));
  })
  .get(REVIEWS, (c) => {
    // Unknown codes drop out, as flatMap flattens the empty array away, so there may be fewer
    // results than codes.
    const products = (c.req.query('skus') ?? '')
      .split(',')
      .flatMap((code) => findProduct(code) ?? []);
    return c.json({
      results: products.map((product) => reviewedProductRecord(product, viewerOf(c))),
    });
  })
  .get(`/customer${REVIEWS}`, (c) =>
    c.json(reviewPage(reviewsBy(c, customerOf(c).id), c.req.query(), viewerOf(c))),
  )
  .get(`/customer${REVIEWS}/bulk`, (c) => {
    const codes = c.req.query('productCodes')?.split(',');
    // The customer is optional here, so a guest gets an empty page and not a refusal. The same
    // goes for a request without productCodes.
    const own = reviewsBy(c, sessionOf(c).customer?.id).filter(({ product }) =>
      codes?.includes(product.code),
    );
    return c.json(reviewPage(own, c.req.query(), viewerOf(c)));
  })
  .put(`${REVIEWS}/:id`, async (c) => {
    const review =
      findReview(viewerOf(c).world, c.req.param('id')) ??
      refuse(404, 'ERROR_REVIEW_NOT_FOUND', 'No such review');
    const field = await formOf(c);
    // A report needs no vote, so it is answered before that field is asked for, and nothing is
    // stored.
    if (field('FeedbackType') === 'inappropriate') return c.json({});

    const vote = field('Vote');
    // Leaves just the two names that votes has counters for, so the increment below cannot create
    // a new key.
    if (vote !== 'positive' && vote !== 'negative') invalid('No such vote');
    review.votes[vote] += 1;
    return c.json({
      feedback: { Helpfulness: { vote: vote.toUpperCase() } },
    } satisfies ReviewFeedbackResponse);
  })
  .post(`${REVIEWS}/photo`, async (c) => {
    const { world } = viewerOf(c);
    const { photo } = await c.req.parseBody();
    if (!(photo instanceof File)) invalid('The form lacks photo');
    await checkPhoto(photo);
    // push returns the new length, so one less is the photo's index: the first upload gets
    // /pictures/reviews/0. The picture route reads by that index, so entries must not be removed
    // or reordered.
    const Url = `${world.origin}/pictures/reviews/${uploadedPhotosOf(world).push(photo) - 1}`;
    return c.json({ Photo: { Sizes: { normal: { Url } } } } satisfies UploadedReviewPhoto);
  })
  .get('/pictures/reviews/:index', async (c) => {
    // An index that is not a number becomes NaN, finds nothing and ends in the 404 as well.
    const photo =
      uploadedPhotosOf(c.env.world)[Number(c.req.param('index'))] ??
      refuse(404, 'ERROR_PICTURE_NOT_FOUND', 'No such picture');
    return c.body(await photo.arrayBuffer(), 200, { 'Content-Type': photo.type });
  })
  .post(REVIEWS, async (c) => {
    const { id: customerId, email } = customerOf(c);
    const field = await formOf(c);
    if (field('userEmail') !== email) invalid('The e-mail is not the customer’s');
    const product = productFor(field('productId'));
    // Products are compared by identity, which relies on findProduct giving the same object for
    // the same code each time.
    if (reviewsBy(c, customerId).some((review) => review.product === product))
      refuse(400, 'ERROR_FORM_DUPLICATE', 'This product is reviewed already');
    if (NICKNAMES.some(({ en, ar }) => [en, ar].includes(field('userNickname'))))
      refuse(400, 'ERROR_FORM_DUPLICATE_NICKNAME', 'The nickname is taken');

    const written = writtenReviewsOf(c.env.world);
    // One field holds a JSON object with the photo addresses under photourl_ keys and the scale
    // ratings under rating_ keys.
    const options: Record<string, string> = JSON.parse(field('dynamicOptions'));
    // The shopper writes in one language, so her text stands for both.
    const asWritten = (name: string) => text(field(name), field(name));
    // The number is the list's length before the push, so the first review is own_0. Ids stay
    // unique as long as no review is taken out.
    const id = `own_${written.length}`;
    // The whole object is built before push runs, so a missing text ends the request with the list
    // unchanged. A scale without a rating is stored as 0.
    written.push({
      id,
      customerId,
      product,
      time: Date.now(),
      rating: Number(field('rating')),
      title: asWritten('title'),
      body: asWritten('reviewText'),
      nickname: asWritten('userNickname'),
      photos: Object.entries(options).flatMap(([key, url]) =>
        key.startsWith('photourl_') ? url : [],
      ),
      scales: Object.fromEntries(
        scalesOf(product).map((scale) => [scale.id, Number(options[`rating_${scale.id}`] ?? 0)]),
      ),
      votes: { positive: 0, negative: 0 },
    });
    return c.json({ id });
  });
