import { isRecord } from '@framework/core/utils/isRecord';

function mergeValue(base: unknown, update: unknown): unknown {
  if (!isRecord(base) || !isRecord(update)) return update ?? base;
  const merged = mergeTexts(base, update);
  return Array.isArray(base) ? Object.values(merged) : merged;
}

/** Lays `update` deep over `base` without changing either. Lists merge by position. */
export function mergeTexts<Texts extends Record<string, unknown>>(base: Texts, update: Texts) {
  const changes = Object.entries(update).map(([key, value]) => [key, mergeValue(base[key], value)]);
  const merged: Texts = { ...base, ...Object.fromEntries(changes) };
  return merged;
}
