import { Linking } from 'react-native';
import { keyValueStore } from './keyValueStore';

const SPENT_KEY = 'spent_launch_link';

/** The system gives the launch link again after the app's own restart, and only this tells then. */
export async function spendLaunchLink(): Promise<void> {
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
  const [link, spentLink] = await Promise.all([Linking.getInitialURL(), takeSpentLink()]);
  return link && link !== spentLink ? link : null;
}
