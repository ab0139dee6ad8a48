import { isRecord } from '@framework/core/utils/isRecord';

function mergeValue(base: unknown, update: unknown): unknown {
  if (!isRecord(base) || !isRecord(update)) return update ?? base;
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
  const reworded = new Set(Object.keys(update).map(getStem));
  const outdated = Object.keys(base).filter(
    (key) => PLURAL_FORM.test(key) && reworded.has(getStem(key)),
  );
  const changes = Object.entries(update).map(([key, value]) => [key, mergeValue(base[key], value)]);
  const merged: Texts = {
    ...base,
    ...Object.fromEntries(outdated.map((key) => [key, undefined])),
    ...Object.fromEntries(changes),
  };
  return merged;
}
