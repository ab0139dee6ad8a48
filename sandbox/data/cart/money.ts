import type { Market } from '../markets.ts';

export const round = (amount: number, { decimals }: Market) => Number(amount.toFixed(decimals));

export const fromDinars = (dinars: number, market: Market) => round(dinars * market.rate, market);

/** Every price includes the tax. */
export const withoutTax = (amount: number, market: Market) =>
  round(amount / (1 + market.vatPercent / 100), market);

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
