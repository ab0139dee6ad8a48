import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { navigationService } from '@framework/core/navigation/navigationService';

/** The size guide is opened from a sheet, to which the shopper expects to come back. */
const isLeavingForSizeGuide = () =>
  navigationService.getCurrentRouteData().currentRouteKey === 'sizeGuide';

export function useShoppingCartReloadLogic({ reloadHandler }: { reloadHandler?: () => void }) {
  const reloadsOnFocus = useRef(true);
  const [isDataReloadRequested, setIsDataReloadRequested] = useState(true);

  const onBlur = useStaticCallback(() => {
    reloadsOnFocus.current = !isLeavingForSizeGuide();
    if (reloadsOnFocus.current) setIsDataReloadRequested(true);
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
