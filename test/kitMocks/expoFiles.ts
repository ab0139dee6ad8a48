import { get, type IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';
import { device } from '@framework/platform/standIns/device';
import { mockKit, phone } from './phone';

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
    if (!this.exists || !device.canOpenFiles) throw new Error(`Cannot open ${this.uri}`);
    device.sent.openedFiles.push(this.uri);
  }
}

mockKit('expo-file-system', () => ({ File: FileMock, Paths: { cache: 'cache' } }));

mockKit('expo-file-system/legacy', () => ({
  async downloadAsync(url: string, uri: string, options: { headers?: Record<string, string> }) {
    const answer = await new Promise<IncomingMessage>((resolve, reject) => {
      get(url, { ...options, agent: false }, resolve).on('error', reject);
    });
    phone.files.set(uri, await text(answer));
    return { status: answer.statusCode };
  },
}));
