/*
 * Splits what the registered cart hook returns into three loaders, which run here, and the
 * remaining fields, which go back to the caller. The widget data loads on focus, the points to be
 * earned load for each new amount or currency, and the next tier loads only for an authorized user
 * whose link is fully enrolled.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import type { IlvoCartInfo } from '@framework/features/ilvo/model/cart';
import { LinkStatus } from '@framework/features/ilvo/model/membership';
import { selectIlvoWidgetData } from '@framework/features/ilvo/model/selectors';

/** Keeps the bag's Ilvo row up to date. */
export function useIlvoCart(finalAmount?: number): IlvoCartInfo {
  const { getEarnIlvoPointsInfo, getIlvoWidgetInfo, getIlvoNextTierInfo, ...ilvoCartInfo } =
    useHook('useShoppingCartIlvoData')();
  const currencyCode = useSelector(selectUserCurrencyEn);
  const { ostrelleLink, points } = useSelector(selectIlvoWidgetData);
  const hasNextTier = ilvoCartInfo.isUserAuthorized && ostrelleLink === LinkStatus.FullyEnrolled;

  useFocusEffect(getIlvoWidgetInfo);
  useEffect(() => {
    getEarnIlvoPointsInfo(finalAmount, currencyCode);
  }, [getEarnIlvoPointsInfo, finalAmount, currencyCode]);
  // The effect does not read points; it is a dependency so that a changed balance loads the next
  // tier again.
  useEffect(() => {
    if (hasNextTier) getIlvoNextTierInfo();
  }, [getIlvoNextTierInfo, hasNextTier, points]);

  return ilvoCartInfo;
}
