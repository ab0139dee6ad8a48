/*
 * Stands in for both phone pickers with the browser's file dialog, and describes each chosen file
 * by an object URL, its type and its size.
 */
import type { PickedPhoto, Picker, PickerAnswer } from './imagePicker';
import { device } from './standIns/device';

async function describe(file: File): Promise<PickedPhoto> {
  // A file that is no picture has no dimensions.
  const picture = await createImageBitmap(file).catch(() => null);
  return {
    uri: URL.createObjectURL(file),
    fileName: file.name,
    type: file.type,
    fileSize: file.size,
    width: picture?.width,
    height: picture?.height,
  };
}

function chooseFile(fromCamera: boolean): Promise<PickerAnswer> {
  return new Promise((resolve) => {
    if (device.pickerAnswer) return resolve(device.pickerAnswer);
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    // Mobile browsers open the rear camera for this; others show the usual dialog.
    if (fromCamera) input.capture = 'environment';
    input.addEventListener('cancel', () => resolve({ didCancel: true }));
    input.addEventListener('change', () => {
      // Answers only once every file has been measured.
      void Promise.all(Array.from(input.files ?? [], describe)).then((assets) =>
        resolve({ assets }),
      );
    });
    input.click();
  });
}

export const imagePicker: Picker = {
  launchCamera: () => chooseFile(true),
  launchImageLibrary: () => chooseFile(false),
};
