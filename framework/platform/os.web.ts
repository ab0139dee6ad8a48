const STORAGE_KEY = 'halvenor.os';

// The choice is kept for the tab, so that it survives the reload of a language change.
const requested = new URLSearchParams(window.location.search).get('os');
if (requested) window.sessionStorage.setItem(STORAGE_KEY, requested);

export const os: 'ios' | 'android' =
  window.sessionStorage.getItem(STORAGE_KEY) === 'ios' ? 'ios' : 'android';
export const isIOS = os === 'ios';
export const isAndroid = os === 'android';
