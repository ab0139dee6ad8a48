import { getNativeModule } from '@framework/platform/nativeModules';

declare module '@framework/core/registry' {
  interface Services {
    BazaarvoiceService: BazaarvoiceService;
  }
}

export class BazaarvoiceService {
  /** The review provider's fingerprint of this device; empty in a build without its module. */
  getFingerPrint = async () => (await getNativeModule('Bazaarvoice')?.getFingerPrint()) ?? '';
}
