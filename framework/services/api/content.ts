import type {
  AdvancedPage,
  MagazineArticle,
  MagazineBlock,
  MagazineTeasers,
  SimplePageContent,
} from './content.types';
import type { GatewayClient } from './gateway/request';
import { Paths } from './Paths';

export function contentEndpoints(http: GatewayClient) {
  const page =
    <Answer>(kind: string) =>
    ({ url }: { url: string }) =>
      http.get<Answer>(`${Paths.content}/${kind}`, { params: { url } });

  return {
    getAdvancedPage: page<AdvancedPage>('advanced'),
    /** Takes the addresses joined by commas. */
    getAdvancedPages: page<{ url: string; page_content: AdvancedPage }[]>('advanced/multiple'),
    getSimplePage: page<SimplePageContent>('simple'),
    getMagazineDetails: page<MagazineArticle>('magazine-detail'),

    getMagazineBlock: () => http.get<MagazineBlock>(`${Paths.content}/magazine-block`),

    getMagazineItems: ({ offset, limit }: { offset: number; limit: number }) =>
      http.get<MagazineTeasers>(`${Paths.content}/magazine-teasers`, { params: { offset, limit } }),
  };
}
