/*
 * Builds English and Arabic text pairs, and slugs such as "cafe-noir" from "Café Noir".
 */
import type { Localised } from '../markets.ts';

export const text = (en: string, ar: string): Localised => ({ en, ar });

export const slugOf = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/&amp;|\p{M}/gu, '')
    .replace(/[^a-z\d]+/g, '-');
