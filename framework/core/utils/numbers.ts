import { removeSpaces, removeSpecialCharacters } from './text';

export const divideNumberOnRanks = (value: number | string) =>
  String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

export const isNumberLike = (text: string) =>
  !Number.isNaN(Number(removeSpaces(removeSpecialCharacters(text))));

/** All the digits of the text, with any decimal point that stands between two of them. */
export const extractNumberFromString = (text: string) => text.match(/\d+(?:\.\d+)?/g)?.join('');

export const isFloatEq = (a: number, b: number) => Math.abs(a - b) < Number.EPSILON;

export const createNumericArray = (length: number) =>
  Array.from({ length }, (_, index) => index + 1);

/** Drops binary noise from money: six decimals are more than any currency has. */
export const withoutNoise = (amount: number) => Number(amount.toFixed(6));

export const floorToHundredths = (amount: number) => Math.floor(withoutNoise(amount * 100)) / 100;
