import type { NavigationAction } from '@react-navigation/native';

import type { Services } from '@framework/core/registry';

import type { Query } from './paths';

export interface LinkFailure {
  error?: unknown;
  deeplinkURL?: string;
  location?: string;
  /** The title of the banner that carried the link. */
  title?: string;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    deeplinkErrorScreen: LinkFailure | undefined;
  }
}

export interface HandlerContext {
  dispatchNavigationAction: (action: NavigationAction) => void;
  networkService: Services['NetworkService'];
}

export interface HandlerInput extends HandlerContext, LinkFailure {
  route: { routeName: string };
  query: Query;
}

export type LinkHandler = (input: HandlerInput) => void | Promise<void>;

export interface LinkRoute {
  routeName: string;
  path: { test(path: string): boolean };
  handler: LinkHandler;
  /** For signed-in customers; anyone else lands on the account tab. */
  isPrivate?: boolean;
  /** Together with `regexpPath`, gives the handler the path's named segments in place of the link's query. */
  needParsePath?: boolean;
  regexpPath?: string;
}

export interface LinkingSettings {
  domains: string[];
  appScheme: string;
  /** Tried after the built-in routes. */
  customRoutesMap?: LinkRoute[];
}
