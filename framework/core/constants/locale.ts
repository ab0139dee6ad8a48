export const DEFAULT_LOCALE = 'en';
export const DEFAULT_RTL_LOCALES: readonly string[] = ['ar', 'ur', 'fa'];

/** The personalisation service's market names, each with the app's market code. */
export const DY_COUNTRIES = { ksa: 'sau', kwt: 'kwt', uae: 'are', egy: 'egy', qat: 'qat' };
