/*
 * Keeps downloaded and written files as blobs in a map in memory, under their cache path, so they
 * are gone after a reload. The path that a download or write returns is the key by which opening
 * finds the blob.
 */
import { DownloadConnectionError, isSuccessStatus, toSafeFileName } from './fileRules';
import type { Files } from './files';
import { device } from './standIns/device';

const FOLDER = 'cache/';
const cache = new Map<string, Blob>();
const pathOf = (fileName: string) => FOLDER + toSafeFileName(fileName);

export const files: Files = {
  async download({ url, fileName, headers }) {
    const answer = await fetch(url, { headers }).catch((error: unknown) => {
      throw new DownloadConnectionError(error);
    });
    const path = pathOf(fileName);
    // A 404 still resolves with its status and path, but stores nothing.
    if (isSuccessStatus(answer.status)) cache.set(path, await answer.blob());
    return { status: answer.status, path };
  },
  async write(fileName, content) {
    cache.set(pathOf(fileName), new Blob([content]));
    return pathOf(fileName);
  },
  // Saved, not shown: a blob opened in a tab would run with the app's origin.
  async open(path) {
    const blob = cache.get(path);
    if (!blob || !device.canOpenFiles) throw new Error(`Cannot open ${path}`);
    device.sent.openedFiles.push(path);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(blob);
    // Cuts the folder off again: cache/bill.pdf is saved as bill.pdf.
    link.download = path.slice(FOLDER.length);
    link.click();
    URL.revokeObjectURL(link.href);
  },
};
