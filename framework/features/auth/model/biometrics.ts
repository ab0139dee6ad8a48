/*
 * Holds what the app knows about biometric sign-in on this device. The sagas dispatch the setters,
 * the reducer copies their payloads into the state, and the selectors read it back for sagas and
 * screens. Of the request actions only the e-mail success changes this state; the others just
 * start work or announce its end. The auth module persists isBiometricEnabled and
 * isPublicRSASaved, so after a restart the remaining fields hold their initial values until the
 * sagas fill them again.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import { requestActions } from '@framework/core/store/actions';
import type { BiometricSensor } from '@framework/platform/biometrics';
import type { PermissionStatus } from '@framework/platform/permissions';

export const [getBiometricSensorsRequest, getBiometricSensorsSuccess, getBiometricSensorsFailure] =
  requestActions('GET_BIOMETRICS_SENSORS');
export const [toggleBiometricRequest, toggleBiometricSuccess, toggleBiometricFailure] =
  requestActions('TOGGLE_BIOMETRIC');
/**
 * No failure action is taken out here: the saga that answers only looks into storage on the
 * device.
 */
export const [getUserEmailIsExistRequest, getUserEmailIsExistSuccess] = requestActions<
  void,
  boolean
>('USER_EMAIL_IS_EXIST');

export const setBiometricAvailableSensors = createAction<BiometricSensor>(
  'SET_BIOMETRIC_AVAILABLE_SENSORS',
);
export const setBiometricFaceIDPermission = createAction<PermissionStatus>(
  'SET_BIOMETRIC_FACE_ID_PERMISSION',
);
export const setIsBiometricEnabled = createAction<boolean>('SET_IS_BIOMETRIC_ENABLED');
export const setIsPublicRSASaved = createAction<boolean>('SET_IS_PUBLIC_RSA_SAVED');

interface BiometricsState {
  available: boolean;
  biometryType: string | null;
  biometrySensorError: string | null;
  /** "denied" can still be asked for; "blocked" only the system settings can change. */
  faceIdStatus: PermissionStatus;
  isBiometricEnabled: boolean;
  /** Whether the back end knows this device's key. */
  isPublicRSASaved: boolean;
  /**
   * Tells whether secure storage holds an e-mail, which biometricLoginSaga sends as the user name.
   */
  isUserEmailExist: boolean;
}

const initialState: BiometricsState = {
  available: false,
  biometryType: null,
  biometrySensorError: null,
  faceIdStatus: 'unavailable',
  isBiometricEnabled: false,
  isPublicRSASaved: false,
  isUserEmailExist: false,
};

export const biometrics = createReducer(initialState, (builder) =>
  builder
    .addCase(setBiometricAvailableSensors, (state, { payload }) => {
      state.available = payload.available;
      // A missing type or error becomes null, so an error from an earlier check does not outlive a
      // later good one.
      state.biometryType = payload.biometryType ?? null;
      state.biometrySensorError = payload.error ?? null;
    })
    .addCase(setBiometricFaceIDPermission, (state, { payload }) => {
      state.faceIdStatus = payload;
    })
    .addCase(setIsBiometricEnabled, (state, { payload }) => {
      state.isBiometricEnabled = payload;
    })
    .addCase(setIsPublicRSASaved, (state, { payload }) => {
      state.isPublicRSASaved = payload;
    })
    .addCase(getUserEmailIsExistSuccess, (state, { payload }) => {
      state.isUserEmailExist = payload;
    }),
);

export const selectBiometricSensor = (state: RootState) => state.biometrics.available;
export const selectBiometryType = (state: RootState) => state.biometrics.biometryType;
export const selectFaceIDStatus = (state: RootState) => state.biometrics.faceIdStatus;
/**
 * True for "denied" and "blocked" as well: it tells that the device has Face ID, not that the app
 * may use it.
 */
export const selectIsFaceIDEnabled = (state: RootState) =>
  selectFaceIDStatus(state) !== 'unavailable';
export const selectIsBiometricEnabled = (state: RootState) => state.biometrics.isBiometricEnabled;
export const selectIsPublicRSASaved = (state: RootState) => state.biometrics.isPublicRSASaved;
const selectIsSavedUserEmailExist = (state: RootState) => state.biometrics.isUserEmailExist;

/**
 * All four must hold. With the switch on, the key registered and a sensor present, but no stored
 * e-mail, the result is false.
 */
export const selectCanSignInWithBiometrics = (state: RootState) =>
  selectIsBiometricEnabled(state) &&
  selectIsPublicRSASaved(state) &&
  selectBiometricSensor(state) &&
  selectIsSavedUserEmailExist(state);
