import type { ServerTranslations } from '@framework/services/api/configuration.types';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Language codes, each holding a `translation` record. */
export function isServerTranslations(value: unknown): value is ServerTranslations {
  if (!isRecord(value)) return false;
  const resources = Object.values(value);
  return (
    resources.length > 0 &&
    resources.every((resource) => isRecord(resource) && isRecord(resource.translation))
  );
}
