import { isOtherSite, parseLink } from '@framework/features/deep-links/model/paths';
import { injectLinkingService } from '@framework/services/inject';
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

/** Opens a link of remote HTML: the shop's own in the app, other sites outside it. */
export function openContentLink(url: string) {
  const linking = injectLinkingService();
  if (parseLink(url).scheme === 'javascript') return;

  if (isOtherSite(url, linking.domains)) void tryOpenURL(url);
  else void linking.handleUrl({ url });
}
