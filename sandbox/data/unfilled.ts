/** Sends these fields as null, as the real gateway does with whatever nobody has filled in. */
export const unfilled = <Entry extends object>(
  entry: Entry,
  ...fields: (keyof Entry)[]
): Entry => ({
  ...entry,
  ...Object.fromEntries(fields.map((field) => [field, null])),
});
