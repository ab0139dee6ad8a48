/*
 * Assembles everything the bag screen needs into one object. It reads the bag, builds the shared
 * context of messages and analytics, and hands that context to the smaller hooks, whose results
 * are merged at the end. Failures from those hooks come back through showError, which picks the
 * place of the message and may reload the bag. The hooks that return nothing work as listeners for
 * as long as the screen is mounted.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { selectVatInfo } from '@framework/features/checkout/model/selectors/totals';
import { useLocale } from '@framework/services/hooks';
import { useLateSnackbar } from '@framework/ui/hooks/useLateSnackbar';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { removeItemFromShoppingCartRequest } from '../../model/actions';
import { selectHomeDeliveryAvailableShippingMethods } from '../../model/deliverySelectors';
import { isUndoneRemoval } from '../../model/errors';
import { selectShoppingCartTransformedData } from '../../model/selectors';
import { useQuantityCorrection, useQuantitySheet } from './quantities';
import type { BagContext } from './types';
import {
  useBagLoading,
  useFailedRefreshNotice,
  useInvalidLinesNotice,
  useViewCartReport,
} from './useBagLoading';
import { useCheckoutPath } from './useCheckoutPath';
import { useIlvoCart } from './useIlvoCart';
import { useMoveToFavourites } from './useMoveToFavourites';
import { useOpenLine } from './useOpenLine';
import { usePromoCodeSection } from './usePromoCodeSection';
import { usePromoNotices } from './usePromoNotices';
import { useVariantSheet } from './useVariantSheet';

interface Options {
  snackBarProps: SnackbarController;
  promoCodeSnackBarProps: SnackbarController;
}

/**
 * Derived from the hook, so a field added to or dropped from its result changes this type too.
 */
export type ShoppingCartData = ReturnType<typeof useShoppingCartData>;

export function useShoppingCartData({ snackBarProps, promoCodeSnackBarProps }: Options) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const analytics = useHook('useShoppingCartAnalytics')();
  useHook('useShoppingCartPerformanceMeasure')();
  const plendorAnalytics = useHook('useShoppingCartPlendorAnalytics')();

  const bag = useSelector(selectShoppingCartTransformedData);
  // Set when useQuantityCorrection reports a correction, and cleared when the bag loader calls
  // onReload.
  const [isQuantityChangeMSGVisible, setIsQuantityChangeMSGVisible] = useState(false);
  const loading = useBagLoading({ onReload: () => setIsQuantityChangeMSGVisible(false) });
  // These two are taken out because only the hooks below use them; the rest of the loader is
  // passed on to the screen.
  const { isRefreshing, refreshAfterChange, ...loader } = loading;

  const { show, hide } = snackBarProps;
  const lateSnackBarProps = useLateSnackbar(snackBarProps);
  const showLate = lateSnackBarProps.show;
  // On a focused screen the message goes through showLate, and an error with originalError also
  // reloads the bag. A plain text, such as the one useCheckoutPath shows for lines it could not
  // delete, causes no reload.
  function showError({ text, description, originalError }: Parameters<BagContext['showError']>[0]) {
    const message = failure(text, { description });
    // A removal is sent only once it can no longer be undone, and the shopper may have left the bag by then.
    if (!navigation.isFocused()) return tellAnywhere(message);
    showLate(message);
    // The line may have sold out or been removed on another phone, or only the answer to the change was lost.
    if (originalError) loader.getShoppingCartData();
  }
  // Built anew at each render, so the hooks below get the current bag and handlers. A callback
  // that outlives the render has to reach them through something like useStaticCallback.
  const context: BagContext = { bag, analytics, plendorAnalytics, show, hide, showLate, showError };
  const quantitySheet = useQuantitySheet(context);

  usePromoNotices(context, {
    showPromo: promoCodeSnackBarProps.show,
    refresh: refreshAfterChange,
    isRefreshing,
  });
  useFailedRefreshNotice(context, loading);
  useInvalidLinesNotice(context, isRefreshing);
  useViewCartReport(context);
  useQuantityCorrection(context, isRefreshing, () => setIsQuantityChangeMSGVisible(true));
  useOnRequestError(
    removeItemFromShoppingCartRequest,
    'shopping_cart',
    ({ text, originalError }) => {
      // A removal that was undone also ends as an error of this request, but it is what the
      // shopper asked for, so no message appears.
      if (isUndoneRemoval(originalError)) return;
      // The title says that the line was not removed, and the text of the request moves to the
      // description. Passing originalError on makes showError read the bag again.
      showError({ text: t('shopping_cart.notRemoved'), description: text, originalError });
    },
  );
  useHook('useShoppingCartErrorAnalytics')();

  // Several hooks run inside this literal, so no return may come before it and no entry may become
  // conditional: React needs the same order of hooks at each render. The order of the entries
  // matters too, as a later field replaces an earlier one of the same name.
  return {
    ...loader,
    ...quantitySheet,
    ...useVariantSheet(context),
    ...useMoveToFavourites(context),
    ...usePromoCodeSection(context),
    ...useCheckoutPath(context, loader.getShoppingCartData),
    shoppingCartTransformedData: bag,
    isQuantityChangeMSGVisible,
    lateSnackBarProps,
    ilvoCartInfo: useIlvoCart(bag?.total.price.finalAmount),
    onCardPress: useOpenLine(context),
    shippingMethods: useSelector(selectHomeDeliveryAvailableShippingMethods),
    isIncludeOfVat: Boolean(useSelector(selectVatInfo)),
  };
}
