/*
 * Keeps the tiers in one table by code, each with its name, text key, background and following
 * tier, and finds them by code or by English name.
 */
import { IlvoTierCodes, IlvoTierTypes } from '@framework/core/constants/loyalty';
import type { ImageName } from '@framework/ui/theme/imageNames';

interface Tier {
  name: IlvoTierTypes;
  textKey: string;
  background: ImageName;
  /**
   * Missing for the last tier, which has none above it.
   */
  next?: IlvoTierCodes;
}

/**
 * The `Record` type makes the compiler demand an entry for each tier code.
 */
const TIERS: Record<IlvoTierCodes, Tier> = {
  Tier1: {
    name: IlvoTierTypes.IlvoHello,
    textKey: 'myIlvo.ilvoHello',
    background: 'IlvoCardHelloBackground',
    next: IlvoTierCodes.Tier2,
  },
  Tier2: {
    name: IlvoTierTypes.IlvoStar,
    textKey: 'myIlvo.ilvoStar',
    background: 'IlvoCardBackground',
    next: IlvoTierCodes.Tier3,
  },
  Tier3: {
    name: IlvoTierTypes.IlvoVIP,
    textKey: 'myIlvo.ilvoVIP',
    background: 'IlvoCardVipBackground',
  },
};

/**
 * Searching the entries accepts any text: null, undefined and unknown codes all give undefined,
 * which callers must handle.
 */
export const findTier = (tierCode?: string | null) =>
  Object.entries(TIERS).find(([code]) => code === tierCode)?.[1];

/**
 * A missing or unknown code is shown as the first tier.
 */
export const getLocatedTierInfo = (t: (key: string) => string, tierCode?: string | null) =>
  t((findTier(tierCode) ?? TIERS.Tier1).textKey);

/** The programme names its tiers in English. Any other text stays as it is. */
export function localiseTierName(
  name: string,
  locale: { t: (key: string) => string; isRTL: boolean },
) {
  // Matched by name, not code. The translation is used only in a right-to-left layout; elsewhere
  // the name is returned unchanged.
  const tier = Object.values(TIERS).find((known) => known.name === name);
  return tier && locale.isRTL ? locale.t(tier.textKey) : name;
}

export const CLUB_BENEFITS = [
  { icon: 'Ilvo Club Points', textKey: 'joinIlvo.clubPoints' },
  { icon: 'Ilvo Club Reedem', textKey: 'joinIlvo.clubRedeem' },
  { icon: 'Ilvo Club Benefits', textKey: 'joinIlvo.clubBenefits' },
] as const;
