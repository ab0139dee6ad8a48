import { Share } from 'react-native';
import { isIOS } from './os';

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

export async function share({ title, message, url }: ShareContent): Promise<void> {
  // Android's sheet has no field for the address, so there it travels in the text.
  await Share.share(
    isIOS && url
      ? { title, message, url }
      : { title, message: [message, url].filter(Boolean).join('\n') },
  );
}
