import { once } from 'node:events';
import { existsSync } from 'node:fs';

import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Serves the built browser app on a free port of its own, as its origin is not the gateway's. */
export async function serveApp(root = 'dist/web') {
  if (!existsSync(`${root}/index.html`)) throw new Error('Run `npm run build:web` first.');
  const app = new Hono().use(serveStatic({ root }));
  const server = serve({
    fetch: app.fetch,
    port: 0,
    hostname: '127.0.0.1',
    overrideGlobalObjects: false,
  });
  await once(server, 'listening');
  const address = server.address();
  return {
    origin: `http://127.0.0.1:${typeof address === 'object' ? address?.port : address}`,
    close: () => void server.close(),
  };
}
