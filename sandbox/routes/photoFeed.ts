/*
 * Serves a photo feed: the account, its categories, pages of media and a place to report a photo.
 * The media routes differ only in which photos they select; page then does the slicing, the link
 * to the next page and the answer for an empty selection. The key sent with a request both admits
 * it and sets the language of the records.
 */
import type { OlapicMediaPage } from '@framework/services/api/outside/olapic.types';

import { CATEGORIES } from '../data/catalogue/categories.ts';
import { findLanguage } from '../data/markets.ts';
import {
  categoryRecord,
  FEED_CATEGORIES,
  mediaRecord,
  photoReportsOf,
  PHOTOS,
  type Photo,
} from '../data/photoFeed.ts';
import { bodyOf, createRoutes, queryOf, type SandboxContext } from '../http/context.ts';
import { refuse } from '../http/errors.ts';

/**
 * The account route hands this id out and the customer routes have it in their paths, so the two
 * must agree.
 */
const ACCOUNT_ID = '217001';
const OK = { code: 200 };

/** There is one key per language. */
const languageOf = (c: SandboxContext) =>
  findLanguage(queryOf(c, 'auth_token').replace('sandbox-photos-', '')) ??
  refuse(401, 'ERROR_UNKNOWN_KEY', 'Unknown key');

function page(c: SandboxContext, photos: Photo[]) {
  // Read first, so that an unknown key is refused even where there are no photos to show.
  const language = languageOf(c);
  // A caller that asks for wrapped responses gets status 200 with the 404 inside the metadata,
  // others get a real 404.
  if (photos.length === 0) {
    return c.req.query('wrap_responses')
      ? c.json({ metadata: { code: 404 }, data: {} })
      : refuse(404, 'ERROR_NO_MEDIA', 'No media');
  }

  // Pages count from 1. With 25 photos and a count of 10, page 2 takes indexes 10 to 19 and links
  // to page 3, which ends the feed as 30 is not below 25.
  const number = Number(c.req.query('page_number') ?? 1);
  const count = Number(queryOf(c, 'count'));
  const media = photos
    .slice((number - 1) * count, number * count)
    .map((photo) => mediaRecord(photo, c.env.world, language));
  const href = number * count < photos.length ? `${c.req.path}?page_number=${number + 1}` : null;
  return c.json<OlapicMediaPage>({
    metadata: OK,
    data: { _embedded: { media }, _links: { next: { href } } },
  });
}

const account = (c: SandboxContext) => {
  // Called for its check alone; the language is not needed here.
  languageOf(c);
  return c.json({ metadata: OK, data: { _embedded: { customer: { id: ACCOUNT_ID } } } });
};

export const photoFeedRoutes = createRoutes()
  .get('/photo-feed', account)
  .basePath('/photo-feed')
  .get(`/customers/${ACCOUNT_ID}/media/recent`, (c) => page(c, PHOTOS.slice(0, 25)))
  .get(`/customers/${ACCOUNT_ID}/categories`, (c) => {
    const category = FEED_CATEGORIES.map((each) =>
      categoryRecord(each, c.env.world, languageOf(c)),
    );
    return c.json({ metadata: OK, data: { _embedded: { category } } });
  })
  .get('/categories/media/recent', (c) => {
    const key = queryOf(c, 'tag_key').toLowerCase();
    // The key may be a title in either language or the URL path, in any letter case. Several
    // categories can match, and a photo qualifies if any of its products is in one of them.
    const named = CATEGORIES.filter(({ title, urlPath }) =>
      [title.en, title.ar, urlPath].some((name) => name.toLowerCase() === key),
    );
    return page(
      c,
      PHOTOS.filter(({ products }) =>
        products.some(({ categories }) => categories.some((category) => named.includes(category))),
      ),
    );
  })
  .get('/categories/:id/media/recent', (c) =>
    page(
      c,
      PHOTOS.filter(({ category }) => category.id === c.req.param('id')),
    ),
  )
  .get('/streams/media/recent', (c) =>
    page(
      c,
      PHOTOS.filter(({ products }) => products.some(({ code }) => code === c.req.query('tag_key'))),
    ),
  )
  .post('/media/:id/reports', async (c) => {
    // Checks the key before the report is read and stored.
    languageOf(c);
    const { email, reason } = await bodyOf<{ email: string; reason: string }>(c, 'email', 'reason');
    photoReportsOf(c.env.world).push({ mediaId: c.req.param('id'), email, reason });
    return c.json({ metadata: OK });
  });
