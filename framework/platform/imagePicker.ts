/*
 * Opens the phone's camera or photo library and turns the outcome into a single answer. Both
 * launches go through the same conversion, which also catches a rejected launch, so callers read
 * an error code instead of catching.
 */
import * as ImagePicker from 'expo-image-picker';

export interface PickedPhoto {
  uri: string;
  fileName: string;
  /** The MIME type. */
  type: string;
  fileSize?: number;
  width?: number;
  height?: number;
}

/**
 * The conversion below fills in just one of these: photos, a cancellation or an error code.
 */
export interface PickerAnswer {
  assets?: PickedPhoto[];
  didCancel?: boolean;
  errorCode?: 'camera_unavailable' | 'permission' | 'others';
}

export interface Picker {
  launchCamera(): Promise<PickerAnswer>;
  launchImageLibrary(): Promise<PickerAnswer>;
}

// The kit tells its failures apart by their wording only.
function toErrorCode(error: unknown): PickerAnswer['errorCode'] {
  const text = String(error);
  // Tested first, so a text that matches both patterns counts as a permission failure.
  if (/permission/i.test(text)) return 'permission';
  return /resolve activity|not available/i.test(text) ? 'camera_unavailable' : 'others';
}

async function toAnswer(launch: Promise<ImagePicker.ImagePickerResult>): Promise<PickerAnswer> {
  try {
    const result = await launch;
    if (result.canceled) return { didCancel: true };
    const assets = result.assets.map(({ uri, fileName, mimeType, fileSize, width, height }) => ({
      uri,
      fileName: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
      type: mimeType ?? 'image/jpeg',
      fileSize,
      width,
      height,
    }));
    return { assets };
  } catch (error) {
    return { errorCode: toErrorCode(error) };
  }
}

export const imagePicker: Picker = {
  launchCamera: () =>
    toAnswer(
      ImagePicker.launchCameraAsync({
        mediaTypes: 'images',
        cameraType: ImagePicker.CameraType.back,
      }),
    ),
  launchImageLibrary: () =>
    toAnswer(ImagePicker.launchImageLibraryAsync({ mediaTypes: 'images', selectionLimit: 1 })),
};
