import type { RouteName } from '@framework/core/navigation/routeNames';

import type { EGiftCardBalance, LinkedEGiftCard } from './types';

export interface EGiftFlowParams {
  /** What the card's code unlocks: a balance check (also when absent), a payment or a link. */
  getBalanceSuccessRedirect?: 'eGiftBalance' | 'eGiftAmount' | 'myEGift';
  /** The screen that follows if the card leaves something to pay. */
  eGiftRedeemedAmountSuccessRedirect?: RouteName;
}

type CheckedCardParams = { card: EGiftCardBalance } & Pick<
  EGiftFlowParams,
  'eGiftRedeemedAmountSuccessRedirect'
>;

declare module '@framework/core/navigation/routes' {
  interface Routes {
    eGiftAdd: EGiftFlowParams | undefined;
    eGiftVerify: EGiftFlowParams & { cardNumber: string; email: string };
    eGiftBalance: CheckedCardParams;
    eGiftAmount: CheckedCardParams;
    eGiftRedeemedAmount: { card: EGiftCardBalance & { isExpired: boolean } };
    eGiftCategory: { url?: string };
    myEGift: { preloadedCardData?: LinkedEGiftCard | null; isCardJustAdded?: boolean } | undefined;
  }
}

/** The parameters of the route "eGift" that start its flow. */
export const cardEntryFor = (
  getBalanceSuccessRedirect: EGiftFlowParams['getBalanceSuccessRedirect'],
) => ({ screen: 'eGiftAdd', params: { getBalanceSuccessRedirect } }) as const;

/** The parameters of the route "eGiftCategory" for the page that explains eGift cards. */
export const EGIFT_LANDING = { url: 'egift' };
