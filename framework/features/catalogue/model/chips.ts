/*
 * Reduces product labels to the plain texts shown as chips. Search hits keep the text under `text`
 * and product records under `txt`, so each has its own reader.
 */
import { PreviewPreAccessTypes } from '@framework/core/constants/catalogue';
import type {
  ProductLabel,
  ProductRecord,
  SearchHit,
} from '@framework/services/api/catalogue.types';

type Labelled = Pick<ProductRecord, 'amasty_labels' | 'variants'>;

/**
 * An empty text becomes an empty array, which `flatMap` flattens away: 'New' and '' give just
 * ['New'].
 */
export const prepareProductChipsTags = (chipTags?: SearchHit['chipTags']) =>
  (chipTags ?? []).flatMap(({ text }) => text || []);

export const prepareProductChipsTagsFromAmastyLabels = (labels?: ProductLabel[]) =>
  (labels ?? []).flatMap(({ txt }) => txt || []);

/**
 * The two label lists are never merged. The first variant's labels count only when the record has
 * none of its own.
 */
export const prepareProductChips = (record?: Labelled) =>
  prepareProductChipsTagsFromAmastyLabels(
    record?.amasty_labels?.length ? record.amasty_labels : record?.variants?.[0]?.amasty_labels,
  );

/** An early-access product carries two labels: the preview's, then the pre-access one. */
export function preparePreviewPreAccessChips(
  record: Labelled | undefined,
  kind?: PreviewPreAccessTypes,
) {
  // Any kind but the preview, a missing one included, reads the second label. A record with a
  // single label then gives no chip.
  const text = record?.amasty_labels?.[kind === PreviewPreAccessTypes.Preview ? 0 : 1]?.txt;
  return text ? [text] : [];
}
