interface Attribute {
  attribute_code: string;
  value?: unknown;
}

/** Entries of `second` that `first` lacks do not matter. */
export const isCustomAttributesEqual = (
  first: readonly Attribute[],
  second: readonly Attribute[],
) =>
  first.every(({ attribute_code, value }) =>
    second.some((other) => other.attribute_code === attribute_code && other.value === value),
  );
