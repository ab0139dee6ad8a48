import { links } from '@framework/platform/links';
import { logDebug } from '@framework/services/logDebug';

/** Hands the address to the browser or the app that handles it. Never rejects. */
export async function tryOpenURL(address: string | null | undefined): Promise<void> {
  if (!address) return;
  try {
    await links.openUrl(address.trim());
  } catch (error) {
    logDebug('The address could not be opened', error);
  }
}
