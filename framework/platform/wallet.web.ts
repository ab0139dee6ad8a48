/*
 * Acts out the wallet sheet by the reaction set in `device.wallet.prompt`, and keeps a record of
 * each showing in `device.sent.walletSheets`.
 */
import { isIOS } from './os';
import { device } from './standIns/device';
import type { Sent } from './standIns/state';
import { createWalletPayment } from './standIns/wallet';
import type { Wallet } from './wallet';

async function closeSheet(result: Sent['walletSheets'][number]['result']) {
  // The outcome goes to the newest sheet; without one nothing happens.
  const sheet = device.sent.walletSheets.at(-1);
  if (sheet) sheet.result = result;
}

export const wallet: Wallet = {
  canMakePayments: async () => isIOS && device.wallet.canMakePayments,
  createRequest: (_methods, details) => ({
    abort: () => closeSheet('aborted'),
    async show() {
      const { displayItems, total } = details;
      // Recorded before the reaction, so a cancelled or failed sheet is listed too, without a
      // result.
      device.sent.walletSheets.push({ displayItems, total });
      if (device.wallet.prompt === 'cancel') throw new Error('AbortError');
      if (device.wallet.prompt === 'fail') throw new Error('The wallet has no usable card');
      return { details: createWalletPayment(total.amount.value), complete: closeSheet };
    },
  }),
};
