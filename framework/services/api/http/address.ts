import { RequestError } from '@framework/core/errors/RequestError';

/** A fixed path, or a fixed prefix followed by segments, which may come from anywhere. */
export type Path = string | readonly [prefix: string, ...segments: (string | number)[]];

type QueryValue = string | number | boolean | null | undefined;

/** Empty values are left out, and a list repeats its key. */
export type Query = Record<string, QueryValue | readonly QueryValue[]>;

function encodeSegment(segment: string | number) {
  // An empty segment, "." or ".." would lead to another route however it was encoded.
  if (/^\.{0,2}$/.test(String(segment))) {
    const message = `"${segment}" cannot be part of a path`;
    throw new RequestError({
      status: 400,
      error_code: 'ERROR_PARAMETERS_VALIDATION',
      message,
      error: message,
    });
  }
  return encodeURIComponent(segment);
}

export function encodePath(path: Path): string {
  if (typeof path === 'string') return path;
  const [prefix, ...segments] = path;
  return [prefix, ...segments.map(encodeSegment)].join('/');
}

export const encodeQuery = (query: Query) =>
  Object.entries(query)
    .flatMap(([key, values]) =>
      [values]
        .flat()
        .flatMap((value) =>
          value == null ? [] : `${encodeURIComponent(key)}=${encodeURIComponent(value)}`,
        ),
    )
    .join('&');
