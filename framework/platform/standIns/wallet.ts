import type { WalletSheet } from '../nativeModuleTypes/wallet';
import { device } from './device';
import type { Sent } from './state';

async function closeSheet(result: Sent['walletSheets'][number]['result']) {
  const sheet = device.sent.walletSheets.at(-1);
  if (sheet) sheet.result = result;
}

export const walletStandIn: WalletSheet = {
  canMakePayments: async () => device.wallet.canMakePayments,
  async show(_methods, details) {
    device.sent.walletSheets.push({ details });
    if (device.wallet.prompt === 'cancel') throw new Error('AbortError');
    if (device.wallet.prompt === 'fail') throw new Error('The wallet has no usable card');
    return {
      paymentData: {
        version: 'EC_v1',
        data: btoa(`payment of ${details.total.amount.value}`),
        signature: btoa('signature'),
        header: {
          ephemeralPublicKey: btoa('ephemeral public key'),
          publicKeyHash: btoa('public key hash'),
          transactionId: Date.now().toString(16).padStart(64, '0'),
        },
      },
      paymentMethod: { network: 'Visa' },
    };
  },
  complete: closeSheet,
  abort: () => closeSheet('aborted'),
};
