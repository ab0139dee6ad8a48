import type { Picker, PickerAnswer } from './imagePicker';
import { device } from './standIns/device';

function chooseFile(fromCamera: boolean): Promise<PickerAnswer> {
  return new Promise((resolve) => {
    if (device.pickerAnswer) return resolve(device.pickerAnswer);
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (fromCamera) input.capture = 'environment';
    input.addEventListener('cancel', () => resolve({ didCancel: true }));
    input.addEventListener('change', () => {
      const assets = Array.from(input.files ?? [], (file) => ({
        uri: URL.createObjectURL(file),
        fileName: file.name,
        type: file.type,
        fileSize: file.size,
      }));
      resolve({ assets });
    });
    input.click();
  });
}

export const imagePicker: Picker = {
  launchCamera: () => chooseFile(true),
  launchImageLibrary: () => chooseFile(false),
};
