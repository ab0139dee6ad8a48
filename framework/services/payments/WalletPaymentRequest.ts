/*
 * Wraps the native wallet sheet for a single payment: the methods and details are fixed on
 * construction, and show hands back the payment with a function to close the sheet.
 */
import { requireKit } from '@framework/platform/nativeKit';
import { getNativeModule } from '@framework/platform/nativeModules';
import type {
  WalletDetails,
  WalletMethodData,
  WalletPayment,
  WalletResult,
} from '@framework/platform/nativeModuleTypes/wallet';

export interface WalletResponse {
  details: WalletPayment;
  /** Closes the sheet with the outcome of the order. */
  complete: (result: WalletResult) => Promise<void>;
}

/** One showing of the wallet's payment sheet. */
export class WalletPaymentRequest {
  private readonly sheet = getNativeModule('WalletSheet');
  private readonly methods: WalletMethodData[];
  private readonly details: WalletDetails;

  constructor(methods: WalletMethodData[], details: WalletDetails) {
    this.methods = methods;
    this.details = details;
  }

  async canMakePayments() {
    // Without the native module the optional call gives undefined, which becomes false.
    return (await this.sheet?.canMakePayments(this.methods)) ?? false;
  }

  async show(): Promise<WalletResponse> {
    // Unlike the other two methods, show has no sensible answer without the sheet, so it demands
    // the module.
    const sheet = requireKit(this.sheet, 'The wallet sheet');
    const details = await sheet.show(this.methods, this.details);
    return { details, complete: (result) => sheet.complete(result) };
  }

  async abort() {
    await this.sheet?.abort();
  }
}
