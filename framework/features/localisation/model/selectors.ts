/*
 * Derives picker data from the app's country and language lists.
 */
import { selectCountries, selectLanguages } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';

/**
 * An empty list gives false, not only a list of several.
 */
export const selectIssOnlySingleMarketSupported = (state: RootState) =>
  selectCountries(state).length === 1;

/**
 * Marks the stored language; useLanguageSelect overwrites selected with the choice on screen.
 */
export const selectLanguagesMappedForList = createSelector(
  [selectLanguages, selectLanguageOrDefault],
  (languages, chosen) =>
    languages.map(({ code, name }) => ({ id: code, title: name, selected: code === chosen })),
);
