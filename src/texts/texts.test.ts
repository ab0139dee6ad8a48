/*
 * Keeps the English and Arabic texts in step by flattening both nested tables to pairs of dotted
 * key and text, then comparing their marks and checking the wording.
 */
import { ar } from './ar';
import { en } from './en';

function flatten(node: unknown, path: string[] = []): [string, string][] {
  if (typeof node === 'string') return [[path.join('.'), node]];
  // A null node yields no pairs; { a: { b: 'x' } } yields ['a.b', 'x'].
  return Object.entries(node ?? {}).flatMap(([key, child]) => flatten(child, [...path, key]));
}

const english = flatten(en.translation);
const arabic = flatten(ar.translation);

// These read better without emphasis in Arabic.
const plainInArabic = /^(signIn\.list\.line\d|signInWithEmail\.title)$/;
// Arabic has a word for one thing and for two, and needs no number with them.
const otherForm = /_(zero|one|two|few|many|other)$/;

function marksByKey(texts: [string, string][]) {
  // Plural forms are left out because the languages need different ones.
  const general = texts.filter(([key]) => !otherForm.test(key));
  return Object.fromEntries(
    general.map(([key, text]) => {
      const placeholders = text.match(/{{.*?}}/g) ?? [];
      const tags = plainInArabic.test(key) ? [] : (text.match(/<.*?>/g) ?? []);
      // Sorting allows another word order, yet a placeholder used twice must still appear twice.
      return [key, [...placeholders, ...tags].sort()];
    }),
  );
}

it('has the same keys, placeholders and tags in both languages', () => {
  expect(marksByKey(arabic)).toEqual(marksByKey(english));
});

it('leaves no text empty', () => {
  expect([...english, ...arabic].filter(([, text]) => text === '')).toEqual([]);
});

it('writes Arabic with Western digits and Arabic punctuation', () => {
  expect(arabic.filter(([, text]) => /[٠-٩,?]/.test(text))).toEqual([]);
});
