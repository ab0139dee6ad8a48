import { injectCrashlyticsService } from './inject';

/**
 * Prepares each record of an answer by itself: one that cannot be used is reported and left out, and
 * the rest of the list stands.
 */
export function prepareEach<Entry, Item>(
  records: readonly Entry[] | undefined,
  prepare: (record: Entry, index: number) => Item,
): Item[] {
  return (records ?? []).flatMap((record, index) => {
    try {
      return [prepare(record, index)];
    } catch (error) {
      injectCrashlyticsService().log(error);
      return [];
    }
  });
}
