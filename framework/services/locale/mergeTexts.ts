import { isRecord } from '@framework/core/utils/isRecord';

function mergeValue(base: unknown, update: unknown): unknown {
  if (!isRecord(base) || !isRecord(update)) return update;
  const merged = mergeTexts(base, update);
  return Array.isArray(base) ? Object.values(merged) : merged;
}

const PLURAL_FORM = /_(zero|one|two|few|many|other)$/;
const getStem = (key: string) => key.replace(PLURAL_FORM, '');

/**
 * Lays `update` deep over `base` without changing either. Lists merge by position, and a reworded
 * text takes all of its plural forms from `update`.
 */
export function mergeTexts<Texts extends Record<string, unknown>>(base: Texts, update: Texts) {
  // The server's list has empty texts for what is not translated yet.
  const words = Object.entries(update).filter(([, value]) => value !== '' && value != null);
  const reworded = new Set(
    words.filter(([key, value]) => value !== base[key]).map(([key]) => getStem(key)),
  );
  const outdated = Object.keys(base).filter(
    (key) => PLURAL_FORM.test(key) && reworded.has(getStem(key)),
  );
  const changes = words.map(([key, value]) => [key, mergeValue(base[key], value)]);
  const merged: Texts = {
    ...base,
    ...Object.fromEntries(outdated.map((key) => [key, undefined])),
    ...Object.fromEntries(changes),
  };
  return merged;
}
