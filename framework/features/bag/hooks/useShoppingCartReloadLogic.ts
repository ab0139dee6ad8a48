import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { navigationService } from '@framework/core/navigation/navigationService';
import { removeAllOutOfStockProducts } from '@framework/features/checkout/model/actions';

/** The size guide is opened from a sheet, to which the shopper expects to come back. */
const isLeavingForSizeGuide = () =>
  navigationService.getCurrentRouteData().currentRouteKey === 'sizeGuide';

export function useShoppingCartReloadLogic({ reloadHandler }: { reloadHandler?: () => void }) {
  const dispatch = useDispatch();
  const reloadsOnFocus = useRef(true);
  const [isDataReloadRequested, setIsDataReloadRequested] = useState(true);

  const onBlur = useStaticCallback(() => {
    reloadsOnFocus.current = !isLeavingForSizeGuide();
    if (!reloadsOnFocus.current) return;
    setIsDataReloadRequested(true);
    // By her next visit, the shop may have again what checkout refused.
    dispatch(removeAllOutOfStockProducts());
  });

  useFocusEffect(
    useStaticCallback(() => {
      if (reloadsOnFocus.current) reloadHandler?.();
      setIsDataReloadRequested(false);
      return onBlur;
    }),
  );

  return { isDataReloadRequested };
}
