import type { PickedPhoto } from './imagePicker';

declare global {
  interface FormData {
    /** React Native reads the file from its address as it sends the form. */
    append(name: string, file: { uri: string; type: string; name: string }): void;
  }
}

export async function appendFile(form: FormData, name: string, file: PickedPhoto) {
  form.append(name, { uri: file.uri, type: file.type, name: file.fileName });
}
