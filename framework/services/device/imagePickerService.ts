/*
 * Asks for access to the camera or the photo library and lets the user pick one photo. Callers
 * check the permission with the method for their platform and then call `open`. A blocked
 * permission leads to an alert with a way to the settings, and failures become `RequestError`s
 * that name the operation.
 */
import {
  createImagePickerCanceledErrorPreset,
  createImagePickerErrorPreset,
  RequestError,
} from '@framework/core/errors/RequestError';
import { showAlert } from '@framework/platform/alerts';
import { imagePicker, type PickedPhoto } from '@framework/platform/imagePicker';
import { links } from '@framework/platform/links';
import { permissions } from '@framework/platform/permissions';
import { injectLocaleService } from '../inject';
import { permissionText } from './permissionText';

export const ImagePickerType = { Camera: 'Camera', PhotoLibrary: 'PhotoLibrary' } as const;
/**
 * Shares its name with the constant above, so one import serves as both value and type.
 */
export type ImagePickerType = keyof typeof ImagePickerType;

const sources = {
  Camera: { permission: 'camera', alertTitle: 'cameraPermissionTitle' },
  PhotoLibrary: { permission: 'photoLibrary', alertTitle: 'photoLibraryPermissionTitle' },
} as const;

const UNAVAILABLE = 'ImagePicker permission status is unavailable';

const pickerError = (operation: string, message: string) =>
  new RequestError(createImagePickerErrorPreset(`ImagePickerService.${operation}`, message));

class ImagePickerService {
  /**
   * Requests at once, without a check before it. "denied" gives a quiet false, "blocked" shows the
   * alert as well, and "unavailable" throws.
   */
  checkPermissionAndroid = async (type: ImagePickerType) => {
    const status = await permissions.request(sources[type].permission);
    if (status === 'blocked') this.showPermissionSettingsAlert(type);
    if (status === 'unavailable') throw pickerError('checkPermissionAndroid', UNAVAILABLE);
    return status === 'granted';
  };

  /**
   * Checks first, so a permission that was already blocked brings the alert and no request. If she
   * refuses during the request itself, the answer is false without an alert.
   */
  checkPermissionIOS = async (type: ImagePickerType) => {
    const { permission } = sources[type];
    const status = await permissions.check(permission);
    if (status === 'unavailable') throw pickerError('checkPermissionIOS', UNAVAILABLE);
    if (status === 'blocked') {
      this.showPermissionSettingsAlert(type);
      return false;
    }
    // "limited", access to some of the photos, counts as permission too.
    return ['granted', 'limited'].includes(await permissions.request(permission));
  };

  /**
   * A photo wins over everything else in the answer. Cancelling is an error with its own code, so
   * callers can tell it from a real failure. An answer with none of the known signs gives null.
   */
  open = async (type: ImagePickerType): Promise<PickedPhoto | null> => {
    // The chosen method is called without its object, which works because neither launcher uses
    // `this`.
    const launch = type === ImagePickerType.Camera ? this.launchCamera : this.launchImageLibrary;
    const { assets, errorCode, didCancel } = await launch();
    if (assets?.[0]) return assets[0];
    if (errorCode === 'camera_unavailable')
      throw pickerError('launchCamera', 'Camera is unavailable');
    if (errorCode === 'permission') {
      throw pickerError('launchImageLibrary', 'ImagePicker image library permission denied');
    }
    if (didCancel) throw new RequestError(createImagePickerCanceledErrorPreset());
    return null;
  };

  launchCamera = () => imagePicker.launchCamera();

  launchImageLibrary = () => imagePicker.launchImageLibrary();

  /**
   * Needs no body text, since the title names the permission. The settings open only if she
   * chooses the second button.
   */
  showPermissionSettingsAlert = (type: ImagePickerType) =>
    showAlert(permissionText(sources[type].alertTitle), undefined, [
      { text: injectLocaleService().t('common.cancel'), style: 'cancel' },
      { text: permissionText('settings'), onPress: () => void links.openSettings() },
    ]);
}

export const imagePickerService = new ImagePickerService();
