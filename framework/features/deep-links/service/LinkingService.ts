/*
 * Receives links from the app's launch, the platform subscription and callers inside the app, and
 * sends them all through `follow`. Links that arrive before `startListen`, or after `holdLinks`,
 * are parked and picked up at the next start. For each link, `open` tries the market's browser
 * rule, then the local route table, then the back end. Handlers get a context whose dispatch drops
 * the navigation once the shopper has moved on, and an error thrown on the way leads to the error
 * route.
 */
import { selectAppConfiguration } from '@framework/core/app/selectors';
import { DEFAULT_COUNTRY } from '@framework/core/constants/market';
import { navigationService } from '@framework/core/navigation/navigationService';
import { maskResetToken } from '@framework/core/navigation/secrets';
import type { Services } from '@framework/core/registry';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { selectCountry } from '@framework/core/user/selectors';
import { links } from '@framework/platform/links';
import type { DeepLinkAnswer } from '@framework/services/api/links.types';
import type { Linking, LinkRequest } from '@framework/services/linking';
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

import {
  getDataFromPath,
  isContactLink,
  isOtherSite,
  parseLink,
  prepareIndirectLink,
  preparePathname,
  type Query,
} from '../model/paths';
import type { HandlerContext, LinkingSettings, LinkRoute } from '../model/types';
import { isLinkShouldBeOpenedInBrowser, type CurrentMarket } from './browserRule';
import { productDetailsHandle, productListHandle } from './catalogueHandlers';
import { openContentPage } from './contentPages';
import { errorRouteHandle } from './handlers';
import { followUnlessInputIsLost, isSignedIn, leaveErrorPage, within } from './navigate';
import { routeMap } from './routeMap';

/** Turns a web link, an app-scheme link or a bare path into a screen. */
export class LinkingService implements Linking {
  readonly domains: string[];
  private readonly appScheme: string;
  private readonly routeMap: LinkRoute[];
  private unsubscribe?: () => void;
  private hasLaunched = false;
  /**
   * Starts as true, so a link received before the first `startListen` is parked, not followed.
   */
  private isHolding = true;
  /**
   * Holds one link: a later one replaces it.
   */
  private heldLink?: string;

  constructor(
    { domains, appScheme, customRoutesMap = [] }: LinkingSettings,
    private readonly networkService: Services['NetworkService'],
    private readonly adjustService: Services['AdjustService'],
    private readonly crashlyticsService: Services['CrashlyticService'],
  ) {
    this.domains = domains;
    this.appScheme = appScheme;
    // `findRoute` takes the first match, so a built-in route wins over a custom one for the same
    // path.
    this.routeMap = [...routeMap, ...customRoutesMap];
  }

  /**
   * Holding ends first, so links from the new subscription are followed at once. `handleFirstLink`
   * takes the parked link before its first await, and so before `listen` subscribes again.
   */
  startListen = () => {
    this.isHolding = false;
    void this.handleFirstLink();
    this.listen();
  };

  holdLinks = () => {
    this.isHolding = true;
    this.listen();
  };

  /**
   * An arrow property, because `listen` passes it on as a bare function and it still needs `this`.
   */
  receiveLink = (url: string) => {
    if (this.isHolding) this.hold(url);
    else void this.follow({ url });
  };

  stopListen = () => {
    this.unsubscribe?.();
    this.unsubscribe = undefined;
  };

  private listen() {
    // Dropping the previous subscription keeps repeated calls from delivering a link twice.
    this.stopListen();
    this.unsubscribe = links.subscribe(this.receiveLink);
  }

  /**
   * Called without a link, it clears both the field and the copy kept over a restart.
   */
  private hold(link?: string) {
    this.heldLink = link;
    links.keepOverRestart(link);
  }

  /** The navigators can be mounted anew, as after maintenance; the app is launched once. */
  private async handleFirstLink() {
    // Both values are read before the next two lines overwrite them. The flag is set ahead of the
    // await, so a second start during the wait does not read the launch link again.
    const { heldLink, hasLaunched } = this;
    this.hold();
    this.hasLaunched = true;
    const launchLink = hasLaunched ? null : await links.getInitialUrl();
    // A parked link takes precedence over the one that launched the app.
    const url = heldLink ?? launchLink;
    if (url) await this.follow({ url });
  }

  /** The shopper may go to another screen while the link that she has pressed is slow. */
  handleUrl = (link: LinkRequest) => {
    // The key is read before any waiting starts. The callback compares it with the key at that
    // later moment, and a difference means that the shopper has left.
    const screen = navigationService.getScreenKey();
    return this.follow(link, () => screen === navigationService.getScreenKey());
  };

  /** Never fails: a link that cannot be opened ends on the error screen. */
  private async follow(
    { url, location = 'PLP', title }: LinkRequest,
    isAwaited: () => boolean = () => true,
  ) {
    const context: HandlerContext = {
      networkService: this.networkService,
      dispatchNavigationAction(action) {
        // Checked at dispatch and not earlier, because the network calls before it may take long.
        // It comes before `leaveErrorPage`, so an outdated link leaves the current screen alone.
        if (!isAwaited()) return;
        leaveErrorPage();
        followUnlessInputIsLost(action);
      },
    };
    try {
      // Thrown inside the try, so a missing link reaches the error route like any other failure.
      if (!url) throw new Error('There is no link to open');
      // The await matters: without it a rejection would bypass the catch below.
      if (isContactLink(url)) return await tryOpenURL(url);
      this.adjustService.handleDeeplLink(maskResetToken(url));
      await this.open(url, location, context, isAwaited);
    } catch (error) {
      // The log gets the masked link, while the error route gets the full one, since its retry has
      // to send it again.
      this.warn(url ? maskResetToken(url) : 'Linking handleUrl error');
      errorRouteHandle({
        ...context,
        route: { routeName: 'deeplinkErrorScreen' },
        query: {},
        error,
        deeplinkURL: url,
        title,
      });
    }
  }

  private async open(
    url: string,
    location: string,
    context: HandlerContext,
    isAwaited: () => boolean,
  ) {
    const { pathname, query } = this.handleSchemaUrl(url);
    // The browser rule comes before the route table, so a page that the market excludes goes to
    // the browser even if a local route matches it.
    if (isLinkShouldBeOpenedInBrowser(url, pathname, await this.getCurrentMarketConfiguration()))
      return links.openInBrowser(url.trim());
    // A path with a local route needs no request to the back end.
    if (this.findRoute(pathname)) return this.openPath(pathname, query, context);

    const answer = await this.networkService.getDeepLink({
      url: prepareIndirectLink(pathname),
      location,
    });
    if (!answer || Object.keys(answer).length === 0) {
      // Opening another site does not pass through the context's dispatch, so it needs its own
      // check that the shopper is still waiting.
      if (isOtherSite(url, this.domains) && isAwaited()) await tryOpenURL(url);
      return;
    }
    // The answer's address goes through the route table again, with its own query in place of the
    // original link's.
    if (answer.type === 'CONTENT')
      return this.openPath(preparePathname(answer.url), parseLink(answer.url).query, context);
    this.handleProductDetailAndProductListDeeplink(answer, context);
    // The path itself can name a content page.
    return openContentPage(context, pathname, query);
  }

  private async openPath(pathname: string, query: Query, context: HandlerContext) {
    const route = this.findRoute(pathname);
    if (!route) return openContentPage(context, pathname, query);
    if (route.isPrivate && !isSignedIn())
      return context.dispatchNavigationAction(within('myAccount', 'myAccountHome'));

    // With the pattern `/orders/:id`, the path `/orders/42` gives the handler `{ id: '42' }`.
    const { needParsePath, regexpPath } = route;
    return route.handler({
      ...context,
      route,
      query: needParsePath && regexpPath ? getDataFromPath(pathname, regexpPath) : query,
    });
  }

  private findRoute(pathname: string) {
    return this.routeMap.find(({ path }) => path.test(pathname));
  }

  private handleProductDetailAndProductListDeeplink(
    answer: DeepLinkAnswer,
    context: HandlerContext,
  ) {
    if (answer.type === 'PDP') productDetailsHandle({ ...context, productData: answer });
    if (answer.type === 'PLP') productListHandle({ ...context, categoryData: answer });
  }

  private isDeepLinkSchema(url: string) {
    return parseLink(url).scheme === this.appScheme.toLowerCase().replace(/:\/*$/, '');
  }

  /** In an app-scheme link the path starts where a web link has its host. */
  private handleSchemaUrl(url: string) {
    const { host, path, query } = parseLink(url);
    return { pathname: preparePathname(this.isDeepLinkSchema(url) ? host + path : path), query };
  }

  private async getCurrentMarketConfiguration(): Promise<CurrentMarket> {
    try {
      const state = dangerouslyGetStoreInstance()?.getState();
      const market = state && selectCountry(state);
      const configuration =
        (state && selectAppConfiguration(state)) ??
        (await this.networkService.getFrontendConfiguration(market ?? DEFAULT_COUNTRY)).runtimeData;
      return {
        isMarketSelected: !!market,
        marketConfiguration: configuration.market_configurations ?? null,
      };
    } catch {
      // A failed lookup does not stop the link: with no configuration the browser rule answers
      // false and the app goes on to open it.
      this.warn('Linking check if link should be opened in browser');
      return { isMarketSelected: false, marketConfiguration: null };
    }
  }

  /**
   * An unsupported link and a failed check both give false, and each is logged.
   */
  canOpenURL = async (url: string) => {
    try {
      if (await links.canOpenUrl(url)) return true;
      this.crashlyticsService.log(`Url ${maskResetToken(url)} is not supported`);
    } catch (error) {
      this.crashlyticsService.log(error);
    }
    return false;
  };

  private warn(message: string) {
    this.crashlyticsService.log(message, { message }, 'warning', ['Linking']);
  }
}
