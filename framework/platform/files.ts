import { File, Paths } from 'expo-file-system';
import { downloadAsync, FileSystemSessionType } from 'expo-file-system/legacy';
import { DownloadConnectionError, isSuccessStatus, toSafeFileName } from './fileRules';

export interface Download {
  url: string;
  fileName: string;
  headers?: Record<string, string>;
}

/** Files in the app's cache folder. */
export interface Files {
  /** The file exists only after a 2xx answer. No answer at all is a `DownloadConnectionError`. */
  download(download: Download): Promise<{ status: number; path: string }>;
  write(fileName: string, content: string): Promise<string>;
  /** Hands the file to the system's viewer. */
  open(path: string): Promise<void>;
}

const cacheFile = (name: string) => new File(Paths.cache, toSafeFileName(name));

export const files: Files = {
  async download({ url, fileName, headers }) {
    const file = cacheFile(fileName);
    // The legacy call is the one that reports the answer's status.
    const { status } = await downloadAsync(url, file.uri, {
      headers,
      // Offline, iOS would let a background download wait for a connection instead of failing.
      sessionType: FileSystemSessionType.FOREGROUND,
    }).catch((error: unknown) => {
      throw new DownloadConnectionError(error);
    });
    if (!isSuccessStatus(status) && file.exists) file.delete();
    return { status, path: file.uri };
  },
  async write(fileName, content) {
    const file = cacheFile(fileName);
    await file.write(content);
    return file.uri;
  },
  open: (path) => new File(path).preview(),
};
