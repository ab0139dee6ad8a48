/** The forms that i18next knows for a counted noun. English has two of them, Arabic all six. */
type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** A number with its noun, such as "{{count}} stars", in each form. */
export type CountedNoun = Record<PluralForm, string>;

/**
 * The texts of one key for every number: "stars", "stars_one" and so on. The plain key is the one
 * that the server rewords. Pass the number to `t` as `count`.
 */
export function counted<Key extends string>(
  key: Key,
  noun: CountedNoun,
  write = (words: string) => words,
): Record<Key | `${Key}_${PluralForm}`, string> {
  const forms = Object.entries(noun).map(([form, words]) => [`${key}_${form}`, write(words)]);
  return Object.fromEntries([[key, write(noun.other)], ...forms]);
}
