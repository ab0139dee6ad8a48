import type { BannerPayloads } from '@framework/services/api/banners.types';

import type { Localised } from '../markets.ts';
import type { Audience } from './audience.ts';

export interface Campaign {
  name: string;
  originType: string;
  /** Absent for a block that the app fills by itself; gives nothing to those it does not target. */
  payload?: (audience: Audience) => object | undefined;
}

export interface Page {
  url: string;
  name: Localised;
  blocks: Campaign[];
  /** Absent for a page that everyone gets. */
  isFor?: (audience: Audience) => boolean;
}

export const banner = <Kind extends keyof BannerPayloads>(
  name: string,
  originType: Kind,
  write: (audience: Audience) => BannerPayloads[Kind] | undefined,
): Campaign => ({
  name,
  originType,
  payload(audience) {
    const data = write(audience);
    return data && { originType, ...data };
  },
});

export const slot = (
  originType:
    'magazine' | 'olapic' | 'ilvoWidget' | 'taxonomyCategories' | 'filterBar' | 'drupalPage',
): Campaign => ({ name: originType, originType });

export const active = <Entry extends object>(entries: Entry[]) =>
  entries.map((entry) => ({ status: 'active', ...entry }));
