/*
 * Fetches, activates and reads Firebase Remote Config values. Without a kit the calls still
 * resolve and the read gives an empty record, just as the fallback does.
 */
import { firebase } from '@framework/platform/firebase';
import type { PublicPart } from '../publicPart';
import { assertInstalledFirebaseRemoteConfigSdk } from '../sdkGuards';

declare module '@framework/core/registry' {
  interface Services {
    FirebaseRemoteConfigService: PublicPart<FirebaseRemoteConfigService>;
  }
}

const getRemoteConfig = assertInstalledFirebaseRemoteConfigSdk(() => firebase.remoteConfig());

export class FirebaseRemoteConfigService {
  private readonly kit = getRemoteConfig();

  fetchConfig = async () => this.kit?.fetch();

  /**
   * Awaits without returning, so the result of `activate` does not reach the caller.
   */
  activateConfig = async () => {
    await this.kit?.activate();
  };

  getAbRemoteConfg = (): Record<string, string> => this.kit?.getAll() ?? {};
}

export class FirebaseRemoteConfigServiceFallback implements PublicPart<FirebaseRemoteConfigService> {
  async fetchConfig() {}
  async activateConfig() {}
  getAbRemoteConfg = () => ({});
}
