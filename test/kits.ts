// Jest runs the phone files of `framework/platform` over these mocks of the native kits. They
// answer from the same `device` object as the browser's stand-ins, so tests steer both alike.
import { device, linkListeners } from '@framework/platform/standIns/device';
import { createSent, createSettings } from '@framework/platform/standIns/state';
import './kitMocks/expo';
import './kitMocks/expoFiles';
import { createPhone, phone } from './kitMocks/phone';
import { linkNativeModules, linkWallet } from './kitMocks/reactNative';
import './kitMocks/vendors';

export { device, phone };
export { unlinkNativeModules } from './kitMocks/reactNative';

/** What a tracker was handed under an event's name. */
export const sentTo = (tracker: 'firebase' | 'exponea' | 'dynamicYield', name: string) =>
  device.sent[tracker].events.filter((event) => event.name === name).map(({ params }) => params);

/** For the iOS branches. Code that read the system while loading stays as on Android. */
export function actAs(os: 'ios' | 'android') {
  const system = jest.requireActual<object>('@framework/platform/os');
  Object.assign(system, { os, isIOS: os === 'ios', isAndroid: os === 'android' });
  linkWallet(os === 'ios');
}

/** Back to a freshly installed app on a phone that has every kit. */
export function resetKits() {
  Object.assign(device, createSettings(), { sent: createSent() });
  Object.assign(phone, createPhone());
  linkListeners.clear();
  linkNativeModules();
  actAs('android');
}

resetKits();
