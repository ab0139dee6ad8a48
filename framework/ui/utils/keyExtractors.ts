/**
 * Makes list keys from an item's position or from one field, where a missing item or field gives
 * an empty string.
 */
export const indexKeyExtractor = (_item: unknown, index: number) => String(index);

export const createKeyExtractor =
  <Field extends string>(field: Field) =>
  (item: { [Key in Field]?: string | number | null } | null | undefined) =>
    String(item?.[field] ?? '');

export const idKeyExtractor = createKeyExtractor('id');
export const productKeyExtractor = createKeyExtractor('productCode');
