import { isRecord } from '@framework/core/utils/isRecord';

import type {
  AdvancedPage,
  MagazineArticle,
  MagazineBlock,
  MagazineTeasers,
  SimplePageContent,
} from './content.types';
import type { GatewayClient } from './gateway/request';
import type { ExpectedShape } from './http/shapes';
import { Paths } from './Paths';

/** A page with neither text nor a script to write it would be a blank screen. */
const aWrittenPage: ExpectedShape = {
  isExpected: (body) => isRecord(body) && Boolean(body.html || body.js),
};

export function contentEndpoints(http: GatewayClient) {
  const page =
    <Answer>(kind: string, shape?: ExpectedShape) =>
    ({ url }: { url: string }) =>
      http.get<Answer>(`${Paths.content}/${kind}`, { ...shape, params: { url } });

  return {
    getAdvancedPage: page<AdvancedPage>('advanced'),
    /** Takes the addresses joined by commas. */
    getAdvancedPages: page<{ url: string; page_content?: AdvancedPage }[]>('advanced/multiple'),
    getSimplePage: page<SimplePageContent>('simple', aWrittenPage),
    getMagazineDetails: page<MagazineArticle>('magazine-detail'),

    getMagazineBlock: () => http.get<MagazineBlock>(`${Paths.content}/magazine-block`),

    getMagazineItems: ({ offset, limit }: { offset: number; limit: number }) =>
      http.get<MagazineTeasers>(`${Paths.content}/magazine-teasers`, { params: { offset, limit } }),
  };
}
