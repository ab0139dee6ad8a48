/*
 * Handles Face ID permission and the key pair with which the device signs a login. The keys must
 * exist before `createSignature` can succeed. Failures around keys and signatures are reported
 * under "Biometrics", while the permission calls report nothing themselves.
 */
import { showAlert } from '@framework/platform/alerts';
import { biometrics } from '@framework/platform/biometrics';
import { links } from '@framework/platform/links';
import { permissions } from '@framework/platform/permissions';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import { createWarn, reportAndRethrow, reportAndSwallow, type Warn } from '../crashlytics/reports';
import { injectLocaleService } from '../inject';
import { permissionText } from './permissionText';

declare module '@framework/core/registry' {
  interface Services {
    BiometricsService: BiometricsService;
  }
}

export class BiometricsService {
  private readonly warn: Warn;

  constructor(crashlytics: CrashlyticService) {
    this.warn = createWarn(crashlytics, 'Biometrics');
  }

  isSensorAvaliable = () => biometrics.getSensor();

  checkFaceIDPermission = () => permissions.check('faceId');

  requestFaceIDPermission = () =>
    permissions.request('faceId', permissionText('requestFaceIdPermissionsBody'));

  /**
   * Only "allow" does something: it leads to the settings, where the permission can be changed.
   */
  showFaceIdPermissionModal = () =>
    showAlert(permissionText('faceIdPermissionsTitle'), permissionText('faceIdPermissionsBody'), [
      { text: permissionText('dontAllow'), style: 'destructive' },
      { text: permissionText('allow'), style: 'default', onPress: () => void links.openSettings() },
    ]);

  /**
   * Fails after reporting, since the caller cannot go on without the public key.
   */
  createRSAKeys = () => reportAndRethrow(this.warn, 'createRSAKeys', () => biometrics.createKeys());

  /**
   * Answers undefined on failure, so a clean-up such as this never stops its caller.
   */
  removeRSAKeys = () => reportAndSwallow(this.warn, 'removeRSAKeys', () => biometrics.deleteKeys());

  /**
   * A dismissed prompt is an answer with an `error`, not a failure, so check for `signature`
   * before using it.
   */
  createSignature = (payload: string) =>
    reportAndRethrow(this.warn, 'createSignature', () =>
      biometrics.sign(payload, {
        title: permissionText('login'),
        subtitle: permissionText('subTitle'),
        description: permissionText('description'),
        cancel: injectLocaleService().t('common.cancel'),
      }),
    );
}
