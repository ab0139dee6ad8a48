/*
 * Serves content pages and magazine teasers for the reader behind the request. The audience is
 * derived from the viewer and handed to the finders, which pick the content for it. Single pages
 * share one handler factory and answer 404 when nothing is found, while the list routes answer
 * with whatever there is.
 */
import type { MagazineBlock, MagazineTeasers } from '@framework/services/api/content.types';

import { viewerOf } from '../data/catalogue/viewer.ts';
import { audienceOf, type Audience } from '../data/content/audience.ts';
import { findCmsPage } from '../data/content/cmsPages.ts';
import { findArticle, teasersFor } from '../data/content/magazine.ts';
import { findSimplePage } from '../data/content/simplePages.ts';
import { createRoutes, queryOf, type SandboxContext } from '../http/context.ts';
import { refuse } from '../http/errors.ts';

const PREVIEWED_TEASERS = 4;

const readerOf = (c: SandboxContext) => audienceOf(viewerOf(c));

/**
 * Takes a finder and returns the route handler, so the three page routes differ in their finder
 * alone.
 */
const byUrl =
  (find: (url: string, audience: Audience) => object | undefined) => (c: SandboxContext) =>
    c.json(
      find(queryOf(c, 'url'), readerOf(c)) ?? refuse(404, 'ERROR_PAGE_NOT_FOUND', 'No such page'),
    );

export const contentRoutes = createRoutes()
  .get('/content/page/advanced', byUrl(findCmsPage))
  .get('/content/page/simple', byUrl(findSimplePage))
  .get('/content/page/magazine-detail', byUrl(findArticle))
  .get('/content/page/advanced/multiple', (c) => {
    const reader = readerOf(c);
    // One url parameter holds several addresses separated by commas, and the answer keeps their
    // order.
    const pages = queryOf(c, 'url')
      .split(',')
      .map((url) => ({ url, page_content: findCmsPage(url, reader) }));
    // Unknown pages are left out rather than refused; the url beside each page tells the caller
    // which ones came back.
    return c.json(pages.filter(({ page_content }) => page_content));
  })
  .get('/content/page/magazine-block', (c) => {
    const reader = readerOf(c);
    return c.json<MagazineBlock>({
      title: reader.t('The Journal', 'المجلة'),
      view_more_link_text: reader.t('Read all stories', 'اقرئي كل المقالات'),
      items: teasersFor(reader).slice(0, PREVIEWED_TEASERS),
    });
  })
  .get('/content/page/magazine-teasers', (c) => {
    const reader = readerOf(c);
    const teasers = teasersFor(reader);
    const offset = Number(queryOf(c, 'offset'));
    // The offset counts teasers, not pages. With 10 teasers, offset 8 and limit 4 give the last 2,
    // so current_page_count is 2 and total_view_count stays 10.
    const items = teasers.slice(offset, offset + Number(queryOf(c, 'limit')));
    return c.json<MagazineTeasers>({
      type: 'magazine',
      view_title: reader.t('The Journal', 'المجلة'),
      items,
      current_page_count: items.length,
      total_view_count: teasers.length,
    });
  });
