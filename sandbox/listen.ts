/*
 * Serves a sandbox over HTTP on the local machine. The port is opened first, because the sandbox
 * needs its origin, and requests are handled once both exist. The caller gets the world, the
 * origin and a function that shuts the server down.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';

import { getRequestListener } from '@hono/node-server';

import { createSandbox, type SandboxOptions } from './createSandbox.ts';

const HOST = '127.0.0.1';

function allowBrowsers({ headers }: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, DELETE');
  response.setHeader(
    'Access-Control-Allow-Headers',
    headers['access-control-request-headers'] ?? '',
  );
  response.setHeader('Access-Control-Expose-Headers', 'total-results');
  response.setHeader('Access-Control-Max-Age', '600');
}

export async function listen({ port, log }: Pick<SandboxOptions, 'log'> & { port: number }) {
  // On a busy machine a connection would time out just as the app uses it again.
  const server = createServer({ keepAliveTimeout: 0 });
  await once(server.listen(port, HOST), 'listening');
  const address = server.address();
  // Read from the server rather than the argument, since port 0 lets the system choose one.
  const origin = `http://${HOST}:${typeof address === 'object' ? address?.port : port}`;
  const { world, fetch } = createSandbox({ origin, log });

  const answer = getRequestListener(
    (request, { outgoing }) =>
      fetch(request).catch(() => {
        // Browsers silently repeat a request whose reused connection closes without a byte.
        outgoing.socket?.end('dropped\r\n\r\n');
        return new Response(null);
      }),
    { overrideGlobalObjects: false },
  );

  server.on('request', (request, response) => {
    // Set before anything is answered, because headers cannot be added once they are sent.
    allowBrowsers(request, response);
    // Preflight requests end here and never reach the sandbox.
    if (request.method === 'OPTIONS') response.writeHead(204).end();
    else void answer(request, response);
  });

  async function close() {
    // The wait is set up before the connections are cut. Those still open would otherwise hold
    // back the close event.
    const closed = once(server.close(), 'close');
    server.closeAllConnections();
    await closed;
  }

  return { world, origin, close };
}
