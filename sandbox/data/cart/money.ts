/*
 * Converts dinar amounts to a market's currency, rounds them to its decimals and formats them for
 * display.
 */
import type { Language, Market } from '../markets.ts';

export const round = (amount: number, { decimals }: Market) => Number(amount.toFixed(decimals));

/**
 * With a rate of 12 and 0 decimals, 1.5 dinars become 18.
 */
export const fromDinars = (dinars: number, market: Market) => round(dinars * market.rate, market);

/** As the app writes it. */
export const priceText = (amount: number, { currency, decimals }: Market, language: Language) =>
  language === 'ar'
    ? `${amount.toFixed(decimals)} ${currency.ar}`
    : `${currency.en} ${amount.toFixed(decimals)}`;

/** Every price includes the tax. */
export const withoutTax = (amount: number, market: Market) =>
  round(amount / (1 + market.vatPercent / 100), market);

/**
 * Does not round; an empty list gives 0.
 */
export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
