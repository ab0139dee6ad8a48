import { getAdjust } from '@framework/platform/adjust';
import { isIOS } from '@framework/platform/os';
import type { PublicPart } from '../publicPart';
import { withTimeLimit } from '../withTimeLimit';

declare module '@framework/core/registry' {
  interface Services {
    AdjustService: PublicPart<AdjustService>;
  }
}

export interface AdjustSettings {
  appToken: string;
  adjustConfigEnvironment?: string;
  /** The app secret of older SDKs. This one signs its requests by itself and ignores it. */
  secretId?: string;
  info1?: string;
  info2?: string;
  info3?: string;
  info4?: string;
}

export interface AdjustIdentifierKeys {
  gps_adid?: string;
  idfa?: string;
}

// Placing an order waits for the identifier, so a silent kit must not hold it up.
const IDENTIFIER_LIMIT_MS = 2_000;

const toIdentifierKeys = (id: string): AdjustIdentifierKeys =>
  isIOS ? { idfa: id } : { gps_adid: id };

export class AdjustService {
  private readonly kit = getAdjust();
  private readonly settings: AdjustSettings;

  constructor(settings: AdjustSettings) {
    this.settings = settings;
  }

  init = () => {
    const { appToken, adjustConfigEnvironment } = this.settings;
    const isProduction = adjustConfigEnvironment?.toLowerCase() === 'production';
    this.kit?.start(appToken, isProduction ? 'production' : 'sandbox');
  };

  disable = () => this.kit?.stop();

  handleDeeplLink = (url: string) => this.kit?.processDeepLink(url);

  /** The identifier is empty when the device has none or the shopper has withheld it. */
  getAdjustPlatformIdentifierKeys = async () => {
    const asked = this.kit?.getAdvertisingId() ?? Promise.resolve(null);
    const id = await withTimeLimit(asked, IDENTIFIER_LIMIT_MS, () => null).catch(() => null);
    return toIdentifierKeys(id ?? '');
  };
}

export class AdjustServiceFallback implements PublicPart<AdjustService> {
  init() {}
  disable() {}
  handleDeeplLink() {}
  getAdjustPlatformIdentifierKeys = async () => toIdentifierKeys('');
}
