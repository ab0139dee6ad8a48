/*
 * Feeds a country picker and loads its list. The rows and the saved country come from the store,
 * while a tap changes local state only, so nothing here writes the choice back. Loading goes
 * through fetchCountriesRequest, whose progress and error texts are returned beside the rows.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { fetchCountriesRequest } from '@framework/core/app/actions';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import {
  selectCountriesMappedForList,
  selectCountry,
  selectLanguageOrDefault,
} from '@framework/core/user/selectors';

import { selectIssOnlySingleMarketSupported } from '../model/selectors';
import type { SelectionRow } from '../model/types';

export function useCountrySelect() {
  const dispatch = useDispatch();
  const rows = useSelector(selectCountriesMappedForList);
  const language = useSelector(selectLanguageOrDefault);
  const storedCode = useSelector(selectCountry) ?? '';
  const isOnlySingleMarketSupported = useSelector(selectIssOnlySingleMarketSupported);
  const { loading } = useRequestLoading(fetchCountriesRequest);
  const { errorTexts } = useOnRequestError(fetchCountriesRequest, '');

  // The stored code is only the starting value; a later change in the store does not move the
  // choice.
  const [tappedCode, setTappedCode] = useState(storedCode);
  // In a single market the first row wins over any tap. With no rows the expression falls through
  // to tappedCode.
  const selectedCountryCode = (isOnlySingleMarketSupported && rows[0]?.id) || tappedCode;

  return {
    countries: rows.map((row) => ({ ...row, selected: row.id === selectedCountryCode })),
    selectedCountryCode,
    onSelectCountry: ({ id }: SelectionRow) => setTappedCode(id),
    isCountryChanged: selectedCountryCode !== storedCode,
    loadCountries: () => {
      dispatch(fetchCountriesRequest(language));
    },
    isCountriesLoading: loading,
    error: errorTexts,
    isOnlySingleMarketSupported,
  };
}
