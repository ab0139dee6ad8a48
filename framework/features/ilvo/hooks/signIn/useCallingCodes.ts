/*
 * Keeps the chosen calling code together with the country list and the menu to pick it from. The
 * list is requested on mount and read from the store.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { selectCountryNumberCode } from '@framework/core/user/selectors';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import { fetchCountryListRequest } from '../../model/actions';
import { selectCountryList } from '../../model/selectors';

export function useCallingCodes() {
  const dispatch = useDispatch();
  // The store's value only seeds the state; a later change there does not replace the code.
  const [countryCode, setCountryCode] = useState(useSelector(selectCountryNumberCode));
  const countryListBottomMenu = useBottomMenu();
  // An effect may return only a cleanup function, so void drops what dispatch returns.
  useEffect(() => void dispatch(fetchCountryListRequest()), [dispatch]);

  return {
    countryCode,
    countryList: useSelector(selectCountryList),
    countryListBottomMenu,
    isCountryCodeEnabled: !!useSelector(selectFeatureToggles)?.isFeatureCountryCodeEnabled,
    handleCountryCodeChange: useStaticCallback((code: string) => {
      setCountryCode(code);
      countryListBottomMenu.close();
    }),
  };
}
