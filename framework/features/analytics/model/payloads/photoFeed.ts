/*
 * Reads the name of a photo's first category and decodes its HTML entities; a gap anywhere on the
 * path counts as an empty name.
 */
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';

interface Photo {
  _embedded?: {
    'categories:all'?: { _embedded?: { category?: readonly { name?: string }[] } | null } | null;
  };
}

export const getOlapicMediaAnalyticsCategory = (photo: Photo) =>
  decodeHTMLEntities(photo._embedded?.['categories:all']?._embedded?.category?.[0]?.name ?? '');
