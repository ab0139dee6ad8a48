import { DEFAULT_COUNTRY } from '@framework/core/constants/market';
import type { RootState } from '@framework/core/registry';
import { selectCountry, selectLanguageOrDefault } from '@framework/core/user/selectors';
import type { MarketAndLanguage } from '@framework/services/api/auth.types';

/** What a token issued now is bound to. */
export const selectMarketAndLanguage = (state: RootState): MarketAndLanguage => ({
  market: selectCountry(state) ?? DEFAULT_COUNTRY,
  language: selectLanguageOrDefault(state),
});
