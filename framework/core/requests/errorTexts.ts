/*
 * Turns an error into text for the user. A RequestError yields a list of translation keys from its
 * status, code and group, and the first key that the locale holds is used; other errors go
 * straight to the common default.
 */
import { RequestError } from '../errors/RequestError';

export interface ErrorTexts {
  originalError: unknown;
  text: string;
  /** Absent unless the translations hold one. */
  title?: string;
}

interface Translator {
  t(key: string, values?: Record<string, string>): string;
  hasText(key: string): boolean;
}

const COMMON_DEFAULT = 'common.errors.default';

/**
 * Both `[5]` and `{ max: 5 }` give "5"; an empty list, null or a nested object gives an empty
 * string.
 */
function firstParameter(parameters: unknown): string {
  const first: unknown =
    typeof parameters === 'object' && parameters ? Object.values(parameters)[0] : parameters;
  return typeof first === 'string' || typeof first === 'number' ? String(first) : '';
}

/** The translation keys that may describe an error, from the most exact to the most general. */
export function getRequestErrorLabels(
  { status, error_code, parameters }: RequestError,
  group: string,
) {
  const table = `${group}.errors`;
  // Status 400 with code LIMIT in the group bag tries bag.errors.400.LIMIT, bag.errors.LIMIT,
  // bag.errors.400, bag.errors.400.default and bag.errors.default.
  const inGroup = [
    ...(error_code ? [`${table}.${status}.${error_code}`, `${table}.${error_code}`] : []),
    `${table}.${status}`,
    `${table}.${status}.default`,
    `${table}.default`,
  ];
  const entries = [...(group ? inGroup : []), COMMON_DEFAULT];
  return {
    textLabels: entries.map((entry) => `${entry}.text`),
    titleLabels: entries.map((entry) => `${entry}.title`),
    paramName: firstParameter(parameters),
  };
}

export function getErrorTexts(error: unknown, group: string, locale: Translator): ErrorTexts {
  const { textLabels, titleLabels, paramName } =
    error instanceof RequestError
      ? getRequestErrorLabels(error, group)
      : {
          textLabels: [`${COMMON_DEFAULT}.text`],
          titleLabels: [`${COMMON_DEFAULT}.title`],
          paramName: '',
        };

  // Text and title are searched separately, so a title may come from a more general entry than its
  // text.
  const translateFirst = (keys: string[]) => {
    const key = keys.find((candidate) => locale.hasText(candidate));
    return key && locale.t(key, { paramName });
  };
  return {
    originalError: error,
    text: translateFirst(textLabels) ?? '',
    title: translateFirst(titleLabels),
  };
}
