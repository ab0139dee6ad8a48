import { webOriginOf } from '@framework/platform/webView/frame';

export type Query = Partial<Record<string, string>>;

const LINK = /^(?:([a-z][\w+.-]*):)?(?:\/\/([^/?#]*))?([^?#]*)(?:\?([^#]*))?/i;

/** Unlike `URL`, this also takes bare paths and keeps the case of an app-scheme link's host. */
export function parseLink(link: string) {
  const [, scheme = '', host = '', path = '', search = ''] = LINK.exec(link.trim()) ?? [];
  const query: Query = Object.fromEntries(new URLSearchParams(search));
  return { scheme: scheme.toLowerCase(), host, path, query };
}

const CONTACT_SCHEMES = ['mailto', 'tel', 'sms', 'whatsapp'];

/** An e-mail address or a phone number, which another app opens. */
export const isContactLink = (link: string) => CONTACT_SCHEMES.includes(parseLink(link).scheme);

const siteOf = (address: string) =>
  webOriginOf(address) && new URL(address).hostname.replace(/^www\./, '');

/** A web address on none of the shop's domains. The phone would hand one of those back to the app. */
export function isOtherSite(link: string, domains: readonly string[]) {
  const site = siteOf(link.trim());
  const shopSites = domains.map((domain) => siteOf(`https://${parseLink(domain).host || domain}`));
  return !!site && !shopSites.includes(site);
}

/** The path that patterns are tested against: one slash in front and none behind. */
export const preparePathname = (pathOrLink: string) =>
  `/${parseLink(pathOrLink).path.replace(/^\/+|(?<!\/)\/+$/g, '')}`;

/** The back end knows its pages by their path without the language. */
export const prepareIndirectLink = (pathname: string) =>
  preparePathname(pathname).replace(/^\/(en|ar)(?=\/)/i, '');

function compile(pattern: string) {
  const names: string[] = [];
  const source = pattern
    .replace(/\/\??\$?$|\$$/, '')
    .replace(/:(\w+)|\.?\*|[(.+^[\]{}\\]/g, (token, name?: string) => {
      if (name && names.push(name)) return '([^/]+)';
      if (token.endsWith('*')) return '.*';
      return token === '(' ? '(?:' : `\\${token}`;
    });
  try {
    return { names, regexp: new RegExp(`^(?:${source})/?$`, 'i') };
  } catch {
    // The market's configuration brings patterns too, and a bad one must not break every link.
    return { names };
  }
}

/**
 * Matches whole paths, ignoring case and a trailing slash. A pattern may hold `:name` for one
 * segment, `(a|b)` for a choice, `?` after a group or a slash, and `*` for anything.
 */
export function pathToRegexp(patterns: string | string[]) {
  const compiled = [patterns].flat().map(compile);
  return { test: (path: string) => compiled.some(({ regexp }) => regexp?.test(path)) };
}

/** The named segments of the path; none when it does not match. */
export function getDataFromPath(path: string, pattern: string): Query {
  const { names, regexp } = compile(pattern);
  const segments = regexp?.exec(path)?.slice(1);
  return segments ? Object.fromEntries(names.map((name, index) => [name, segments[index]])) : {};
}
