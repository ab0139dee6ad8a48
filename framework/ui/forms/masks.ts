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

// Arabic keyboards type Arabic-Indic digits and their own decimal separator.
const toWestern = (text: string) =>
  text
    .replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/٫/g, '.');

/**
 * A separator appears only with the digit after it, or when it is typed, so deleting backwards
 * never gets stuck on one. Whatever else a pasted text holds is skipped.
 */
export function applyMask(mask: string, text: string) {
  const slots = parseMask(mask);
  let formatted = '';
  let extracted = '';
  let position = 0;

  for (const character of toWestern(text)) {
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
