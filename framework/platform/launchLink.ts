import { Linking } from 'react-native';
import { secureStore } from './secureStore';

// In the secure store, as a link can hold the token that resets a password.
const SPENT_KEY = 'spent_launch_link';
const HELD_KEY = 'held_link';

/** Whether the launch link has been handed out. A first run restarts the app before that. */
let isTaken = false;
/** A link that has arrived since the launch, and waits until the shop is open. */
let heldLink: string | undefined;

export function keepOverRestart(link?: string) {
  heldLink = link;
}

/** After the app's own restart the system gives the launch link again, so a used one is noted. */
export async function spendLaunchLink(): Promise<void> {
  if (!isTaken && !heldLink) return;
  try {
    const link = await Linking.getInitialURL();
    if (link) await secureStore.setItem(SPENT_KEY, link);
    if (heldLink) await secureStore.setItem(HELD_KEY, heldLink);
  } catch {
    // The worst of it is that the link opens again.
  }
}

async function takeStored(key: string) {
  try {
    const link = await secureStore.getItem(key);
    if (link) await secureStore.removeItem(key);
    return link;
  } catch {
    return null;
  }
}

export async function getUnspentLaunchLink(): Promise<string | null> {
  isTaken = true;
  const [link, spentLink, keptLink] = await Promise.all([
    Linking.getInitialURL(),
    takeStored(SPENT_KEY),
    takeStored(HELD_KEY),
  ]);
  return link && link !== spentLink ? link : keptLink;
}
