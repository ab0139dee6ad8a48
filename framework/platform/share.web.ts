import type { ShareContent } from './share';
import { device } from './standIns/device';

export async function share(content: ShareContent): Promise<void> {
  device.sent.shared.push(content);
  if (navigator.webdriver || !('share' in navigator)) return;
  // Closing the browser's sheet rejects; closing a phone's does not.
  await navigator
    .share({ title: content.title, text: content.message, url: content.url })
    .catch(() => {});
}
