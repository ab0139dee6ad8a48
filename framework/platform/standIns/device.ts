import type { ExponeaProperties, OpenedPush } from '../nativeModuleTypes/exponea';
import { restoreDevice } from './restoreDevice';
import { createSent, createSettings, type DeviceSettings, type Sent } from './state';

/** The one object through which tests steer the stand-ins and read what they were sent. */
export interface Device extends DeviceSettings {
  sent: Sent;
  /** A link arrives while the app runs. */
  openLink(url: string): void;
  openPush(push: OpenedPush): void;
  receivePush(push: ExponeaProperties): void;
}

declare global {
  var device: Device;
  /** Set before the page loads, for settings that start-up reads. */
  var devicePreset: Partial<DeviceSettings> | undefined;
}

export const linkListeners = new Set<(url: string) => void>();
export const pushListeners: {
  opened?: (push: OpenedPush) => void;
  /** The push that launched the app waits for the listener. */
  launch?: OpenedPush;
  received?: (push: ExponeaProperties) => void;
} = {};

export const device: Device = {
  ...createSettings(),
  sent: createSent(),
  openLink: (url) => linkListeners.forEach((listener) => listener(url)),
  openPush(push) {
    if (pushListeners.opened) pushListeners.opened(push);
    else pushListeners.launch = push;
  },
  receivePush: (push) => pushListeners.received?.(push),
};

globalThis.device = device;
if (typeof document !== 'undefined') restoreDevice(device, globalThis.devicePreset);
