import { normalizeTyped } from './normalizeTyped';

export const CARD_NUMBER_MASK = '[0000] [0000] [0000] [0000]';
export const EXPIRY_DATE_MASK = '[00]{/}[00]';
export const DATE_MASK = '[00]{/}[00]{/}[0000]';

type Slot =
  | { kind: 'digit'; isOptional: boolean }
  | { kind: 'separator'; character: string; isExtracted: boolean };

/** `[0]` is a required digit, `[9]` an optional one, `{/}` a separator that is part of the value. */
function parseMask(mask: string): Slot[] {
  return (mask.match(/\[.*?\]|\{.*?\}|./g) ?? []).flatMap((group): Slot[] => {
    const inner = group.slice(1, -1).split('');
    if (group.startsWith('[')) {
      return inner.map((digit) => ({ kind: 'digit', isOptional: digit === '9' }));
    }
    const isExtracted = group.startsWith('{');
    return (isExtracted ? inner : [group]).map((character) => ({
      kind: 'separator',
      character,
      isExtracted,
    }));
  });
}

/**
 * A pasted date's separators say where its parts end: "1/2028" is 01/28, as "2028-01" is. Parts
 * that fit no date come from an edit in the middle, and their digits just move up.
 */
function alignDate(mask: string, text: string) {
  const widths = Array.from(mask.matchAll(/\d+/g), ([digits]) => digits.length);
  const parts = text
    .replace(/^\D+/, '')
    .replace(/^(\d\d)(20\d\d)$/, '$1/$2')
    .split(/\D+/);
  if (parts.length < 2) return text;
  if (parts[0]?.length === 4) parts.reverse();

  const aligned = parts.map((part, index) => {
    const width = widths[index] ?? 0;
    if (part.length === 4) return part.slice(-width);
    return index < parts.length - 1 ? part.padStart(width, '0') : part;
  });
  return aligned.every((part, index) => part.length <= (widths[index] ?? 0))
    ? aligned.join('/')
    : text;
}

/** What the separators of a typed or pasted text mean in this field. */
function readSeparators(mask: string, text: string) {
  if (mask.includes('{/}')) return alignDate(mask, text);
  // A comma before three digits groups thousands; any other one starts the decimals.
  return mask.includes('.') ? text.replace(/,(?!\d{3}(?!\d))/g, '.') : text;
}

export const applyMask = (mask: string, text: string) =>
  packDigits(mask, readSeparators(mask, normalizeTyped(text)));

/**
 * A separator appears only with the digit after it, or when it is typed, so deleting backwards
 * never gets stuck on one. Whatever else a pasted text holds is skipped.
 */
export function packDigits(mask: string, text: string) {
  const slots = parseMask(mask);
  let formatted = '';
  let extracted = '';
  let position = 0;

  for (const character of text) {
    const isDigit = /\d/.test(character);
    const target = slots.findIndex(
      (slot, index) =>
        index >= position &&
        (isDigit ? slot.kind === 'digit' : slot.kind !== 'digit' || !slot.isOptional),
    );
    const slot = slots[target];
    if (!slot || (!isDigit && (slot.kind === 'digit' || slot.character !== character))) continue;

    for (const passed of slots.slice(position, target + 1)) {
      if (passed.kind !== 'separator') continue;
      formatted += passed.character;
      if (passed.isExtracted) extracted += passed.character;
    }
    if (isDigit) {
      formatted += character;
      extracted += character;
    }
    position = target + 1;
  }
  return { formatted, extracted };
}

/** Whether the edit only took characters away before the caret. */
export function isDeletion(previous: string, typed: string, caretBefore: number) {
  const kept = typed.length - (previous.length - caretBefore);
  return (
    kept >= 0 &&
    kept < caretBefore &&
    typed === previous.slice(0, kept) + previous.slice(caretBefore)
  );
}

/**
 * Where the caret belongs once `typed`, an edit of `previous`, has been formatted. Among equal
 * digits only `caretBefore` tells where the edit was made.
 */
export function caretAfterEdit(
  mask: string,
  previous: string,
  typed: string,
  caretBefore: number,
): number {
  let untouched = 0;
  const longest = Math.min(previous.length - caretBefore, typed.length);
  while (untouched < longest && previous.at(-1 - untouched) === typed.at(-1 - untouched)) {
    untouched += 1;
  }
  return applyMask(mask, typed.slice(0, typed.length - untouched)).formatted.length;
}
