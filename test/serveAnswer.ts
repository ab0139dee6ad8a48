import { once } from 'node:events';
import { createServer } from 'node:http';

/** A loopback server that gives one request this answer and then closes. Returns its address. */
export async function serveAnswer(status: number, body: string): Promise<string> {
  const server = createServer((_request, response) => {
    response.writeHead(status, { Connection: 'close' }).end(body);
    server.close();
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const address = server.address();
  return `http://127.0.0.1:${typeof address === 'object' ? address?.port : address}`;
}

export const UNREACHABLE = 'http://127.0.0.1:1';
