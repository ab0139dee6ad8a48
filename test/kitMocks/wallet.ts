/*
 * Plays the native side of the payment kit while the kit's own JavaScript runs for real on top.
 * `show` checks the request, records the sheet and answers as `device.wallet.prompt` says, and
 * `complete` then notes the result on that sheet.
 */
import { NativeModules } from 'react-native';

import { device } from '@framework/platform/standIns/device';
import { createWalletPayment } from '@framework/platform/standIns/wallet';
import type { WalletDetails, WalletResult } from '@framework/platform/wallet';
import { mockKit } from './phone';

const KIT = '@rnw-community/react-native-payments';

const reject = (code: string, message: string) => Object.assign(new Error(message), { code });

/** The kit's native half. Its own script runs over it. */
export const nativeWallet = {
  canMakePayments: async () => device.wallet.canMakePayments,
  async show(methodData: string, { displayItems, total }: WalletDetails) {
    const method: { merchantIdentifier?: string; supportedNetworks: (string | null)[] } =
      JSON.parse(methodData);
    const { merchantIdentifier, supportedNetworks } = method;
    if (!merchantIdentifier) throw reject('no_merchant_id', 'No merchant identifier provided');
    // `JSON.stringify` writes an undefined array element as null, so a network name that the
    // caller failed to map arrives here as null.
    if (supportedNetworks.includes(null)) throw reject('invalid_supported_network', methodData);
    const numbers = [...displayItems, total].filter(
      ({ amount }) => typeof amount.value !== 'string',
    );
    // An amount of `'5.00'` passes and 5 throws. All these checks come before the sheet is
    // recorded, so a refused request leaves none, while a cancelled one does.
    if (numbers.length > 0) throw new TypeError('A number where the system wants a text');

    device.sent.walletSheets.push({ displayItems, total });
    if (device.wallet.prompt === 'cancel')
      throw reject('payment_error', 'Payment process canceled by user.');
    if (device.wallet.prompt === 'fail') throw reject('no_view_controller', 'Failed initializing');
    // `paymentData` is encoded on its own and again with the token, so the reader has to parse
    // twice.
    const { paymentData, paymentMethod } = createWalletPayment(total.amount.value);
    return JSON.stringify({ token: { paymentData: JSON.stringify(paymentData), paymentMethod } });
  },
  async complete(result: WalletResult) {
    // The result belongs to the sheet opened last; without one it is ignored.
    const sheet = device.sent.walletSheets.at(-1);
    if (sheet) sheet.result = result;
  },
  abort: async () => {},
};

// The kit is linked on iPhones only, and asks React Native where it runs.
mockKit(KIT, () => {
  let kit = {};
  // Runs synchronously, so `kit` is filled before the return. The separate registry keeps the
  // small `react-native` stub, which always says iOS, away from the app's modules.
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({
      NativeModules,
      Platform: { OS: 'ios', select: (choices: { ios: unknown }) => choices.ios },
      TurboModuleRegistry: { get: (name: string) => NativeModules[name] },
    }));
    kit = jest.requireActual(KIT);
    jest.dontMock('react-native');
  });
  return kit;
});
