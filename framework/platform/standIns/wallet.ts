/*
 * Makes a payment with placeholder texts in base64; the transaction id is the current time in hex,
 * zero-padded to 64 digits.
 */
import type { WalletPayment } from '../wallet';

export const createWalletPayment = (amount: number | string): Required<WalletPayment> => ({
  paymentData: {
    version: 'EC_v1',
    data: btoa(`payment of ${amount}`),
    signature: btoa('signature'),
    header: {
      ephemeralPublicKey: btoa('ephemeral public key'),
      publicKeyHash: btoa('public key hash'),
      transactionId: Date.now().toString(16).padStart(64, '0'),
    },
  },
  paymentMethod: { network: 'Visa' },
});
