import { parseLink } from '@framework/features/deep-links/model/paths';
import { injectLinkingService } from '@framework/services/inject';
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

const siteOf = (address: string) =>
  (parseLink(address).host || address).toLowerCase().replace(/^www\./, '');

/** Opens a link of remote HTML: the shop's own in the app, other sites outside it. */
export function openContentLink(url: string) {
  const linking = injectLinkingService();
  const { scheme } = parseLink(url);
  if (scheme === 'javascript') return;

  const isOtherSite =
    ['http', 'https'].includes(scheme) && !linking.domains.map(siteOf).includes(siteOf(url));
  if (isOtherSite) void tryOpenURL(url);
  else void linking.handleUrl({ url });
}
