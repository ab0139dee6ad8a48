/*
 * Binds LinkingService in the container to a factory, which builds the full service from the
 * settings and three injected services, or an inert one that ignores links when there are no
 * settings.
 */
import { container } from '@framework/core/container';
import {
  injectAdjustService,
  injectCrashlyticsService,
  injectNetworkService,
} from '@framework/services/inject';
import type { Linking } from '@framework/services/linking';

import type { LinkingSettings } from '../model/types';
import { LinkingService } from './LinkingService';

class LinkingServiceFallback implements Linking {
  readonly domains = [];
  /**
   * Refusing every URL here goes with handleUrl doing nothing.
   */
  canOpenURL = async () => false;
  async handleUrl() {}
  receiveLink() {}
  startListen() {}
  holdLinks() {}
  stopListen() {}
}

/** Without settings no link opens any screen. */
export function initLinking(settings?: LinkingSettings): void {
  container.bind('LinkingService', () =>
    settings
      ? new LinkingService(
          settings,
          injectNetworkService(),
          injectAdjustService(),
          injectCrashlyticsService(),
        )
      : new LinkingServiceFallback(),
  );
}
