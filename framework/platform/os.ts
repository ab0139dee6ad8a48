/*
 * Reduces the platform to two values: whatever isn't iOS counts as Android.
 */
import { Platform } from 'react-native';

export const os: 'ios' | 'android' = Platform.OS === 'ios' ? 'ios' : 'android';
export const isIOS = os === 'ios';
export const isAndroid = os === 'android';
