import type { Links } from './links';
import { device, linkListeners } from './standIns/device';
import { openWindow } from './standIns/dom';

const OPENABLE = /^(https?|tel|mailto):/i;

/** `?link=…` launches the app with a link. It leaves the address, so a reload starts normally. */
function takeLaunchLink() {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (link) {
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
  }
  return link;
}

async function openUrl(url: string) {
  device.sent.openedUrls.push(url);
  if (OPENABLE.test(url)) openWindow(url);
}

export const links: Links = {
  getInitialUrl: async () => takeLaunchLink(),
  // A browser opens a link as a new page.
  keepOverRestart() {},
  subscribe(listener) {
    linkListeners.add(listener);
    return () => void linkListeners.delete(listener);
  },
  canOpenUrl: async (url) => device.canOpenUrls && OPENABLE.test(url),
  openUrl,
  openInBrowser: openUrl,
  async openSettings() {
    device.sent.openedSettings.push('app');
  },
  async openNotificationSettings() {
    device.sent.openedSettings.push('notifications');
  },
};
