/*
 * Fetches the picked file's bytes first, as a browser's form takes blobs.
 */
import type { PickedPhoto } from './imagePicker';

export async function appendFile(form: FormData, name: string, file: PickedPhoto) {
  const response = await fetch(file.uri);
  form.append(name, await response.blob(), file.fileName);
}
