/*
 * Builds the calls that fetch pages and magazine content. Four of the six come from one helper,
 * which adds the kind to the content path and sends the page's address as a query parameter. The
 * shapes passed along tell the client which answers count as usable.
 */
import { isRecord } from '@framework/core/utils/isRecord';

import type {
  AdvancedPage,
  MagazineArticle,
  MagazineBlock,
  MagazineTeasers,
  SimplePageContent,
} from './content.types';
import type { GatewayClient } from './gateway/request';
import { aList, aRecordWith, type ExpectedShape } from './http/shapes';
import { Paths } from './Paths';

/** A page with none of these fields would be a blank screen. */
const withAnyOf = (...fields: string[]): ExpectedShape => ({
  // Truthiness decides: `{ name: '' }` fails, while `{ blocks: [] }` passes because an empty array
  // is truthy.
  isExpected: (body) => isRecord(body) && fields.some((field) => body[field]),
});

/** A magazine that has no articles yet may lack their list. */
const aTeaserList: ExpectedShape = {
  // A missing list passes only with a count of exactly 0, so `{ total_view_count: 3 }` alone is
  // refused.
  isExpected: (body) => isRecord(body) && (!!body.items || body.total_view_count === 0),
};

export function contentEndpoints(http: GatewayClient) {
  // The outer call fixes kind and shape when the endpoints are built, the inner one runs per
  // request. Without a shape, spreading undefined adds nothing.
  const page =
    <Answer>(kind: string, shape?: ExpectedShape) =>
    ({ url }: { url: string }) =>
      http.get<Answer>(`${Paths.content}/${kind}`, { ...shape, params: { url } });

  return {
    getAdvancedPage: page<AdvancedPage>('advanced', withAnyOf('name', 'blocks')),
    /** Takes the addresses joined by commas. */
    getAdvancedPages: page<{ url: string; page_content?: AdvancedPage }[]>(
      'advanced/multiple',
      aList,
    ),
    getSimplePage: page<SimplePageContent>('simple', withAnyOf('html', 'js')),
    getMagazineDetails: page<MagazineArticle>(
      'magazine-detail',
      withAnyOf('name', 'magazine_paragraphs'),
    ),

    getMagazineBlock: () =>
      http.get<MagazineBlock>(`${Paths.content}/magazine-block`, aRecordWith('items')),

    getMagazineItems: ({ offset, limit }: { offset: number; limit: number }) =>
      http.get<MagazineTeasers>(`${Paths.content}/magazine-teasers`, {
        ...aTeaserList,
        params: { offset, limit },
      }),
  };
}
