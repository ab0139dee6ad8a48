import { Linking } from 'react-native';
import { keyValueStore } from './keyValueStore';

const SPENT_KEY = 'spent_launch_link';

/** A first run restarts the app before the shop, and so the link, can open. */
let isTaken = false;

/** The system gives the launch link again after the app's own restart, and only this tells then. */
export async function spendLaunchLink(): Promise<void> {
  if (!isTaken) return;
  try {
    const link = await Linking.getInitialURL();
    if (link) await keyValueStore.setItem(SPENT_KEY, link);
  } catch {
    // The worst of it is that the link opens again.
  }
}

async function takeSpentLink() {
  try {
    const link = await keyValueStore.getItem(SPENT_KEY);
    if (link) await keyValueStore.removeItem(SPENT_KEY);
    return link;
  } catch {
    return null;
  }
}

export async function getUnspentLaunchLink(): Promise<string | null> {
  isTaken = true;
  const [link, spentLink] = await Promise.all([Linking.getInitialURL(), takeSpentLink()]);
  return link && link !== spentLink ? link : null;
}
