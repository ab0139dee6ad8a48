/** The event label of each root category, by its English analytics name. */
const LABELS = {
  Lingerie: 'lingerie',
  Sleep: 'sleep',
  Beauty: 'beauty',
  Sport: 'sport',
} as const;

const PREFIXES = { home: 'e_supercategory_', search: 'e_search_supercategory_' } as const;

export const superCategoryEventNames = Object.values(LABELS).flatMap((label) =>
  Object.values(PREFIXES).map((prefix) => `${prefix}${label}` as const),
);

/** A category that is not in the table has no event. */
export function getSuperCategoryEventName(tab: keyof typeof PREFIXES, categoryName?: string) {
  const label = Object.entries(LABELS).find(([name]) => name === categoryName)?.[1];
  return label && (`${PREFIXES[tab]}${label}` as const);
}
