/*
 * Turns a request into a plain record of its method, path, query, headers and body, with the
 * version split from the path.
 */
import { HonoRequest } from 'hono/request';

import type { RecordedRequest } from '../world/Traffic.ts';

/**
 * The lookahead leaves the slash in place, so /v1/cart becomes /cart.
 */
const VERSION_PREFIX = /^\/v(\d)(?=\/)/;

export const withoutVersion = (path: string) => path.replace(VERSION_PREFIX, '');

async function readBody(request: Request): Promise<unknown> {
  if (request.headers.get('Content-Type')?.startsWith('multipart/form-data')) {
    return new HonoRequest(request).parseBody();
  }
  const text = await request.text();
  try {
    return JSON.parse(text);
  } catch {
    // Text that is not JSON is kept as it is, and an empty body becomes undefined.
    return text || undefined;
  }
}

export async function record(request: Request): Promise<RecordedRequest> {
  const { pathname, searchParams } = new URL(request.url);
  const version = VERSION_PREFIX.exec(pathname)?.[1];
  const query: RecordedRequest['query'] = {};
  for (const [key, value] of searchParams) {
    const earlier = query[key];
    // A repeated key collects its values: a=1&a=2 gives ['1', '2'].
    query[key] = earlier === undefined ? value : [earlier, value].flat();
  }
  return {
    method: request.method,
    path: withoutVersion(pathname),
    apiVersion: version ? Number(version) : undefined,
    query,
    headers: Object.fromEntries(request.headers),
    body: await readBody(request.clone()),
  };
}
