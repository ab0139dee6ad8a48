/**
 * Builds changed copies of lists and leaves the list passed in as it was. Replacing is patching
 * with a constant, so both replace functions end in patchAtIndex, whose map keeps each untouched
 * entry as the same object.
 */
type Predicate<Item> = (item: Item) => boolean;
type MaybeList<Item> = Item[] | null | undefined;

export const patchAtIndex = <Item>(
  list: MaybeList<Item>,
  index: number,
  patch: (item: Item) => Item,
): Item[] => (list ?? []).map((item, position) => (position === index ? patch(item) : item));

/** Gives back the very same list when nothing matches, so that selectors see no change. */
export function patchByCondition<Item>(
  list: MaybeList<Item>,
  predicate: Predicate<Item>,
  patch: (item: Item) => Item,
): Item[] {
  if (!list) return [];
  const index = list.findIndex(predicate);
  return index < 0 ? list : patchAtIndex(list, index, patch);
}

export const replaceAtIndex = <Item>(list: Item[], index: number, value: Item) =>
  patchAtIndex(list, index, () => value);

/**
 * Without a match findIndex gives -1, which no position equals, so the result is a new list of the
 * same entries.
 */
export const replaceByCondition = <Item>(list: Item[], predicate: Predicate<Item>, value: Item) =>
  replaceAtIndex(list, list.findIndex(predicate), value);

export const excludeAt = <Item>(list: readonly Item[], ...indexes: number[]) =>
  list.filter((_, index) => !indexes.includes(index));

/**
 * Five entries by 2 give ceil(5 / 2) = 3 slices, the last with a single entry.
 */
export const chunk = <Item>(list: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  );
