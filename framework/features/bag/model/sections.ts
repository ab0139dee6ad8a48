/** One row per line, so that a plain list can draw sections. `index` counts within the section. */
export const flattenSections = <Section extends { data: readonly unknown[] }>(
  sections: readonly Section[],
): SectionRow<Section>[] =>
  sections.flatMap((section) => section.data.map((item, index) => ({ section, item, index })));

export interface SectionRow<Section extends { data: readonly unknown[] }> {
  section: Section;
  item: Section['data'][number];
  index: number;
}

export const keyOfRow = ({ item }: { item: { itemId: number | string } }) => String(item.itemId);
