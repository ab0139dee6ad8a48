/*
 * Keeps the app's files in the `phone.files` map, keyed by path, while downloads make real HTTP
 * requests and put the body in the same map.
 */
import { get, type IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';
import { device } from '@framework/platform/standIns/device';
import { mockKit, phone } from './phone';

/**
 * Holds nothing but the path, so two instances built from `cache` and `a.pdf` both mean
 * `cache/a.pdf` and see each other's writes.
 */
class FileMock {
  readonly uri: string;

  constructor(...parts: string[]) {
    this.uri = parts.join('/');
  }

  get exists() {
    return phone.files.has(this.uri);
  }

  async write(content: string) {
    phone.files.set(this.uri, content);
  }

  delete() {
    phone.files.delete(this.uri);
  }

  async preview() {
    const isKnownType = /\.(pdf|html|png|txt)$/.test(this.uri);
    if (!this.exists || !isKnownType || !device.canOpenFiles)
      throw new Error(`Cannot open ${this.uri}`);
    device.sent.openedFiles.push(this.uri);
  }
}

mockKit('expo-file-system', () => ({ File: FileMock, Paths: { cache: 'cache' } }));

const FOREGROUND = 1;

mockKit('expo-file-system/legacy', () => ({
  FileSystemSessionType: { FOREGROUND },
  async downloadAsync(
    url: string,
    uri: string,
    { headers, sessionType }: { headers?: Record<string, string>; sessionType?: number },
  ) {
    const answer = await new Promise<IncomingMessage>((resolve, reject) => {
      // `agent: false` gives the request an agent of its own, so no pooled connection is shared
      // between downloads.
      const request = get(url, { headers, agent: false }, resolve);
      // On iOS a background download waits for a connection.
      request.on('error', (error) => sessionType === FOREGROUND && reject(error));
    });
    // The body is stored whatever the status, so a 404 leaves a file too and the caller has to
    // look at `status`.
    phone.files.set(uri, await text(answer));
    return { status: answer.statusCode };
  },
}));
