import { device } from './standIns/device';

export async function copyToClipboard(text: string): Promise<void> {
  device.sent.clipboard = text;
  // A browser refuses when the page has no focus; a phone never does.
  await navigator.clipboard?.writeText(text).catch(() => {});
}
