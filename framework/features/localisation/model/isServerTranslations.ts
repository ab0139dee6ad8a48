/*
 * Checks at run time that an unknown value has the shape of a translation list.
 */
import type { ServerTranslations } from '@framework/services/api/configuration.types';

const isTable = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Language codes, each holding a `translation` record. */
export function isServerTranslations(value: unknown): value is ServerTranslations {
  if (!isTable(value)) return false;
  // every() is true for an empty array, so without the length check {} would pass.
  const resources = Object.values(value);
  return (
    resources.length > 0 &&
    resources.every((resource) => isTable(resource) && isTable(resource.translation))
  );
}
