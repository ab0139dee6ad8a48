/*
 * Downloads, writes and opens files, and turns whatever goes wrong into a `RequestError` with one
 * of two presets: one for opening, one for storing.
 */
import {
  createDownloadOrWriteFileError,
  createOpenFileError,
  RequestError,
} from '@framework/core/errors/RequestError';
import { isSuccessStatus } from '@framework/platform/fileRules';
import { files } from '@framework/platform/files';

declare module '@framework/core/registry' {
  interface Services {
    FileManagerService: FileManagerService;
  }
}

/**
 * Returns `never`, so it fits both as a `catch` handler and as a branch of a condition.
 */
function failToStore(): never {
  throw new RequestError(createDownloadOrWriteFileError());
}

export class FileManagerService {
  openFile = (path: string) =>
    files.open(path).catch(() => {
      throw new RequestError(createOpenFileError());
    });

  writeFile = (file: { content: string; fileNameWithExtension: string }) =>
    files.write(file.fileNameWithExtension, file.content).catch(failToStore);

  downloadFile = async (fromUrl: string) => {
    // The phone picks a viewer by the file's ending, so the name must end before the address's query.
    const [address = ''] = fromUrl.split(/[?#]/);
    // "/files/guide.pdf?key=1/2" gives "guide.pdf"; with the query still on, the last slash would
    // give "2".
    const fileName = address.slice(address.lastIndexOf('/') + 1);
    // An error page such as a 404 still counts as a finished download, hence the check of the
    // status afterwards.
    const { status, path } = await files.download({ url: fromUrl, fileName }).catch(failToStore);
    return isSuccessStatus(status) ? path : failToStore();
  };
}
