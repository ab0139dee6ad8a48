/*
 * Connects the biometric settings to the store and the snackbar. The sensors are requested on
 * mount and again whenever the app becomes active, and the results come back through selectors.
 * The toggle goes out as a request whose failure is told in the snackbar.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { BIOMETRIC_ERRORS } from '@framework/core/constants/account';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useAppState } from '@framework/ui/hooks/useAppState';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import * as model from '../model/biometrics';

/** Fingerprints can be added or removed while the app is in the background. */
export function useFreshSensors() {
  const dispatch = useDispatch();
  const getBiometricSensors = useCallback(
    () => void dispatch(model.getBiometricSensorsRequest()),
    [dispatch],
  );
  useLayoutEffect(getBiometricSensors, [getBiometricSensors]);
  useAppState((state) => state === 'active' && getBiometricSensors());
  return getBiometricSensors;
}

export function useBiometricSettings(snackbar: SnackbarController) {
  const { t } = useLocale();
  const isCustomer = useSelector(selectIsUserAuthorized);
  const hasSensor = useSelector(model.selectBiometricSensor);
  const faceIdStatus = useSelector(model.selectFaceIDStatus);
  useFreshSensors();

  const toggling = useOwnRequest(model.toggleBiometricRequest, {
    onSettled: tellFailure(snackbar, ({ originalError, text }) => {
      // This one Android error gets a text of its own; other failures keep the text that came with
      // the error.
      const lacksFingerprint = hasErrorCode(originalError, BIOMETRIC_ERRORS.androidError);
      return failure(lacksFingerprint ? t('settings.biometricAndroidError') : text);
    }),
  });

  // A signed-in customer sees the setting if there is a sensor, or if the Face ID status is
  // blocked, which would otherwise hide it when no sensor is found.
  return {
    isBiometricEnabled: useSelector(model.selectIsBiometricEnabled),
    showBiometric: isCustomer && (hasSensor || faceIdStatus === 'blocked'),
    // The wrapper keeps whatever the control passes to its handler from reaching send as an
    // argument.
    onToggleBiometric: () => toggling.send(),
    biometricType: useSelector(model.selectBiometryType),
    biometricIsLoading: toggling.loading,
    faceIdStatus,
  };
}
