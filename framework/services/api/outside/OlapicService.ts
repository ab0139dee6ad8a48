/*
 * Reads the photo feed's customer, categories and media pages, and sends reports about single
 * photos. Reads end in `ask`, which adds the key and the version; media lists pass through
 * `askForMedia` first, which adds the paging. The key is shared state, so setSecureKeys has to run
 * before any request.
 */
import { DEFAULT_OLAPIC_MEDIA_COUNT } from '@framework/core/constants/shopping';
import type { Path, Query } from '../http/address';
import { NetworkEngine } from '../http/NetworkEngine';
import type { OlapicAnswer, OlapicCategory, OlapicMediaPage, OlapicPaging } from './olapic.types';

declare module '@framework/core/registry' {
  interface Services {
    OlapicService: OlapicService;
  }
}

/** The feed of customers' photos. */
export class OlapicService extends NetworkEngine {
  private apiKey = '';

  setSecureKeys = ({ apiKey }: { apiKey: string }) => {
    this.apiKey = apiKey;
  };

  getCustomerData = () => this.ask<OlapicAnswer<{ customer?: { id: string } }>>('');

  getCategories = (customerId: string) =>
    this.ask<OlapicAnswer<{ category?: OlapicCategory[] }>>([
      '/customers',
      customerId,
      'categories',
    ]);

  /**
   * The rest pattern takes the id out for the path, so that `paging` holds what is left. The other
   * media calls do the same with their key or id.
   */
  getCustomerMedia = ({ customerId, ...paging }: OlapicPaging & { customerId: string }) =>
    this.askForMedia(['/customers', customerId, 'media', 'recent'], paging);

  getStreamMediaByKey = ({ key, ...paging }: OlapicPaging & { key: string }) =>
    this.askForMedia('/streams/media/recent', paging, { tag_key: key, wrap_responses: 1 });

  getCategoryMediaByKey = ({ categoryKey, ...paging }: OlapicPaging & { categoryKey: string }) =>
    this.askForMedia('/categories/media/recent', paging, { tag_key: categoryKey });

  getMediaOfCategory = ({ categoryId, ...paging }: OlapicPaging & { categoryId: string }) =>
    this.askForMedia(['/categories', categoryId, 'media', 'recent'], paging, {
      rights_given: 1,
      wrap_responses: 1,
    });

  /**
   * Posts directly instead of through `ask`, so it adds the key itself and sends no version. The
   * answer may be null, so check it before reading `metadata`.
   */
  reportMedia = ({ mediaId, email, reason }: { mediaId: string; email: string; reason: string }) =>
    this.post<Pick<OlapicAnswer<unknown>, 'metadata'> | null>(
      ['/media', mediaId, 'reports'],
      { email, reason },
      { params: { auth_token: this.apiKey } },
    );

  /**
   * The default count applies only when `count` is undefined; a 0 is sent as it is. The page
   * number has no default here. Both are written after `params` and win over equal names in it.
   */
  private askForMedia(
    path: Path,
    { pageNumber, count = DEFAULT_OLAPIC_MEDIA_COUNT }: OlapicPaging,
    params?: Query,
  ) {
    return this.ask<OlapicMediaPage>(path, { ...params, page_number: pageNumber, count });
  }

  private ask<Answer>(path: Path, params?: Query) {
    return this.get<Answer>(path, {
      params: { ...params, auth_token: this.apiKey, version: 'v2.2' },
    });
  }
}
