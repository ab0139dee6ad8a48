/*
 * Runs the device services against simulated phones: location, image picker, biometrics and files.
 * Each test sets what the device would answer, calls a service and compares the result with what
 * the phone recorded, such as alerts, prompts, opened files and crash reports. The kits are reset
 * before every test, so none depends on another.
 */
import { createVerify } from 'node:crypto';
import { BiometricsDeviceError } from '@framework/platform/biometricsErrors';
import { actAs, device, phone, resetKits } from '@test/kits';
import { serveAnswer, UNREACHABLE } from '@test/serveAnswer';
import { injectBiometricsService, injectFileManagerService } from '../inject';
import { initServices } from '../initServices';
import { imagePickerService } from './imagePickerService';
import { locationService } from './locationService';

/**
 * One number for each alert shown: `[]` means no alert, `[2]` one alert with two buttons, and
 * `[0]` one without buttons of its own.
 */
const alertButtons = () => phone.alerts.map(({ buttons }) => buttons?.length ?? 0);

beforeEach(() => {
  resetKits();
  initServices({ crashlyticService: { sentryConfig: {} } });
});
// The location test switches to fake timers, which would otherwise stay on for the tests after it.
afterEach(() => jest.useRealTimers());

describe('location', () => {
  it('asks for the permission and reads the position, for 2 s at most', async () => {
    expect(await locationService.checkLocationPermission()).toBe(true);
    expect(await locationService.getCurrentLocation()).toEqual(device.position);

    jest.useFakeTimers();
    device.position = null;
    // The expectation is attached before the clock moves. Otherwise the promise would reject with
    // nobody listening, and the run could fail for that reason.
    const failure = expect(locationService.getCurrentLocation()).rejects.toThrow('timed out');
    await jest.advanceTimersByTimeAsync(2_000);
    await failure;
  });

  // A plain refusal shows nothing. A blocked permission shows an alert with two buttons, and an
  // unavailable one an alert without any. The error is the same in all four cases.
  it.each([
    ['android', 'denied', []],
    ['android', 'blocked', [2]],
    ['ios', 'blocked', [2]],
    ['ios', 'unavailable', [0]],
  ] as const)('on %s fails when %s', async (os, status, alerts) => {
    actAs(os);
    // Sets both the current status and the answer to a request, so the outcome is the same
    // whichever the service reads.
    device.permissions.location = status;
    device.permissionAnswers.location = status;

    await expect(locationService.checkLocationPermission()).rejects.toMatchObject({
      status: -2,
      error_code: 'ERROR_LOCATION_PERMISSION_DENIED',
    });
    expect(alertButtons()).toEqual(alerts);
  });
});

describe('the image picker', () => {
  it('leads from a blocked camera to the settings', async () => {
    device.permissions.camera = 'blocked';
    expect(await imagePickerService.checkPermissionAndroid('Camera')).toBe(false);
    // The second button leads to the settings; the first one cancels.
    phone.alerts[0]?.buttons?.[1]?.onPress?.();
    expect(device.sent.openedSettings).toEqual(['app']);
  });

  it('makes do with part of the library on iOS', async () => {
    actAs('ios');
    // "limited" means that she shares only some of her photos, which is enough to pick one.
    device.permissionAnswers.photoLibrary = 'limited';
    expect(await imagePickerService.checkPermissionIOS('PhotoLibrary')).toBe(true);
  });

  const photo = { uri: 'file:///a.png', fileName: 'a.png', type: 'image/png', fileSize: 9 };
  // The last case is an error code that `open` does not know, which ends in null and not in an
  // error.
  it.each<[typeof device.pickerAnswer, unknown]>([
    [{ assets: [photo] }, photo],
    [{ didCancel: true }, 'ERROR_IMAGE_PICKER_CANCELED'],
    [{ errorCode: 'camera_unavailable' }, 'ERROR_IMAGE_PICKER'],
    [{ errorCode: 'permission' }, 'ERROR_IMAGE_PICKER'],
    [{ errorCode: 'others' }, null],
  ])('turns the answer %j into %j', async (answer, outcome) => {
    device.pickerAnswer = answer;
    const opened = imagePickerService.open('Camera');
    // A failure is replaced by its code, so that photos, codes and null can all be compared in the
    // same way.
    expect(await opened.catch((error: { error_code: string }) => error.error_code)).toEqual(
      outcome,
    );
  });
});

describe('biometrics', () => {
  it.each([
    ['ios', 35],
    ['android', 35],
    ['android', 29],
  ] as const)(
    'signs on %s %d so that the uploaded public key verifies it',
    async (os, apiLevel) => {
      actAs(os);
      phone.androidApiLevel = apiLevel;
      const { publicKey } = await injectBiometricsService().createRSAKeys();
      const { signature = '' } = await injectBiometricsService().createSignature('device-1');

      // The public key is base64 text of a DER key in SPKI form. Node checks the signature with it
      // on its own, as a server would, over the very text that was signed.
      const key = { key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' } as const;
      expect(createVerify('sha256').update('device-1').verify(key, signature, 'base64')).toBe(true);
    },
  );

  it.each(['granted', 'blocked'] as const)(
    'asks for Face ID at the first scan, which she leaves %s',
    async (answer) => {
      actAs('ios');
      device.permissionAnswers.faceId = answer;
      device.biometrics.prompt = 'cancel';
      // The methods can be taken off the service because they are arrow functions, which keep
      // their `this`.
      const { checkFaceIDPermission, requestFaceIDPermission } = injectBiometricsService();

      expect(await checkFaceIDPermission()).toBe('denied');
      expect(await requestFaceIDPermission()).toBe(answer);
      // The second request gets the same answer without a second prompt, as the single entry in
      // `permissionPrompts` shows.
      expect(await requestFaceIDPermission()).toBe(answer);
      expect(await checkFaceIDPermission()).toBe(answer);
      expect(device.sent.permissionPrompts).toEqual(['faceId']);
    },
  );

  it('answers a dismissed prompt, but reports and fails without a key', async () => {
    const { createSignature } = injectBiometricsService();
    // No keys have been created in this test, so signing fails here.
    await expect(createSignature('device-1')).rejects.toBeInstanceOf(BiometricsDeviceError);
    device.biometrics.prompt = 'cancel';
    expect(await createSignature('device-1')).toMatchObject({ error: 'User cancellation' });
    // Two calls but one report: `toMatchObject` also compares the length of the array, so the
    // dismissed prompt left none.
    expect(device.sent.crashReports).toMatchObject([{ fingerprint: ['Biometrics'] }]);
  });
});

describe('files', () => {
  it('downloads under the last part of the address and opens the file', async () => {
    const { downloadFile, openFile } = injectFileManagerService();
    // The slash in the query is there on purpose: a name cut from the whole address would be "2".
    await openFile(await downloadFile(`${await serveAnswer(200, 'PDF')}/files/guide.pdf?key=1/2`));

    expect(device.sent.openedFiles).toEqual(['cache/guide.pdf']);
    await expect(openFile('cache/other.pdf')).rejects.toMatchObject({
      error_code: 'OPEN_FILE_ERROR',
    });
  });

  it('keeps no error page and fails, as it does offline', async () => {
    // The first host answers with a page and status 404, the second cannot be reached at all; both
    // must end in the same error.
    for (const host of [await serveAnswer(404, 'Not found'), UNREACHABLE]) {
      await expect(
        injectFileManagerService().downloadFile(`${host}/guide.pdf`),
      ).rejects.toMatchObject({
        error_code: 'DOWNLOAD_OR_WRITE_FILE_ERROR',
      });
    }
    // The body of the 404 must not stay behind as a file.
    expect(phone.files.size).toBe(0);
  });

  it('never writes outside the cache folder', async () => {
    const file = { content: 'text', fileNameWithExtension: '../prefs.xml' };
    // The slash is replaced by an underscore, so "../prefs.xml" becomes a plain name and cannot
    // climb out of the folder.
    expect(await injectFileManagerService().writeFile(file)).toBe('cache/.._prefs.xml');
  });
});
