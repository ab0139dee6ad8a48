/** A download that got no answer at all, as when the device is offline. */
export class DownloadConnectionError extends Error {
  readonly code = 'EUNSPECIFIED';

  constructor(cause: unknown) {
    super(cause instanceof Error ? cause.message : 'Download failed', { cause });
  }
}

/** File names come from addresses and order numbers; none may leave the cache folder. */
export const toSafeFileName = (name: string) => name.replace(/[/\\%?#]|^\.+$|^$/g, '_');

export const isSuccessStatus = (status: number) => status >= 200 && status < 300;
