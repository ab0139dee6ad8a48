/*
 * Holds the logic behind the size sheets of My Fit: picking a known size, choosing how to edit a
 * size, and products to offer when the size is sold out. Each hook owns its bottom menu and
 * returns it with the handlers that open and close it. Requests go through useOwnRequest, and
 * their outcome decides whether a sheet closes, shows an error or asks again.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import type { ActionItem } from '@framework/ui/molecules/sheets/ActionSheet';
import { failure } from '@framework/ui/utils/notices';

import { addMyFitSizeRequest, fetchMyFitRecommendationsRequest } from '../../model/actions';
import {
  selectBraSizeStatus,
  selectMyFitCategoriesData,
  selectMyFitRecommendationsData,
  selectMyFitSizeSelectionData,
} from '../../model/selectors';
import { toSizeInput } from '../../model/sizes';
import { useRecommendedProducts } from '../useRecommendedProducts';

export function useMyFitSelectSize() {
  const { title, optionSet } = useSelector(selectMyFitSizeSelectionData);
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const [errorTexts, setErrorTexts] = useState<ErrorTexts | null>(null);
  // The error is cleared after the sheet has closed, so the text does not vanish while it is still
  // in view.
  const menu = useBottomMenu({ onCloseEnd: () => setErrorTexts(null) });
  const { send, loading } = useOwnRequest(addMyFitSizeRequest, {
    onSuccess: () => menu.close(),
    // If the shopper closed the sheet while the request ran, there is no place left in it for the
    // error, so it is shown as an app-wide message.
    onError: (texts) => (menu.isOpen ? setErrorTexts(texts) : tellAnywhere(failure(texts.text))),
  });

  return {
    modalTitle: title,
    optionSet,
    errorTexts,
    sizeSelectorBottomMenu: menu,
    isSaveSizeInProgress: loading,
    onIKnowMySizePress: () => {
      setErrorTexts(null);
      menu.open();
      sendMyFitClickEvent('e_myfit_iknowmysize', { button_name: 'iKnowMySize' });
    },
    // Takes the position in optionSet, not a size; an index outside the list sends no request. The
    // sheet stays open until the request succeeds.
    onSaveSize: (index: number) => {
      const option = optionSet[index];
      if (option) send(toSizeInput(option));
      sendMyFitClickEvent('e_myfit_save', { button_name: 'save' });
    },
  };
}

export function useEditSizeNavigation() {
  const navigation = useAppNavigation();
  const menu = useBottomMenu();
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  // Builds a press handler for a route. The sheet closes first, so it is not left open over the
  // new screen.
  const leaveFor = (route: 'editWithSizeSelector' | 'editBraSizeWithEvaluator') => () => {
    menu.close();
    navigation.navigate(route);
  };

  return {
    editSizeSelectorBottomMenu: menu,
    onEditMySizeOptionPress: leaveFor('editWithSizeSelector'),
    onEvaluateMyBraOptionPress: leaveFor('editBraSizeWithEvaluator'),
    onEditMySizePress: () => {
      sendMyFitClickEvent('e_myfit_editsize');
      menu.open();
    },
  };
}

/**
 * The two entries of the edit sheet; the caller supplies the handlers, such as those of
 * useEditSizeNavigation.
 */
export function usePrepareEditSizeOptions(
  onEdit: () => void,
  onEvaluate: () => void,
): ActionItem[] {
  const { t } = useLocale();
  return [
    { id: 'edit', text: t('editSize.editMySize'), icon: 'Measure', onPress: onEdit },
    { id: 'evaluate', text: t('editSize.evaluateMyBra'), icon: 'My Fit', onPress: onEvaluate },
  ];
}

/** The sheet that opens when the shopper's size turns out to be sold out. */
export function useMyFitRecommendations(onShopPress: () => void) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { favourites, openProduct } = useRecommendedProducts();
  const categoryId = useSelector(selectMyFitCategoriesData).alternative?.id ?? '';
  // Any other status, including one not known yet, asks for products without the stock condition.
  const isSizeInStock = useSelector(selectBraSizeStatus) === 'in-stock';
  const { send, loading } = useOwnRequest(fetchMyFitRecommendationsRequest, {
    // If the alternative category has nothing in the shopper's size either, it is shown in all sizes.
    onSuccess(products) {
      // Only a search limited to the size is widened. When the first request already had
      // isSizeInStock false, an empty answer stands, so the same search is not repeated.
      if (products.length === 0 && isSizeInStock)
        dispatch(fetchMyFitRecommendationsRequest({ categoryId, isSizeInStock: false }));
    },
  });
  // Serves both the opening of the sheet and its try-again button, so a retry uses the category
  // and stock status of the latest render.
  const load = () => send({ categoryId, isSizeInStock });
  const menu = useBottomMenu({ onOpen: load });

  return {
    ...favourites,
    recommendations: useSelector(selectMyFitRecommendationsData),
    recommendationsLoading: loading,
    recommendationsErrorTexts: useOnRequestError(fetchMyFitRecommendationsRequest, '').errorTexts,
    fitRecommandationsBottomMenu: menu,
    onOpenBottomMenu: menu.open,
    onMyFitRecommendationsTryAgainPress: load,
    // Like the shop button below, closes the sheet before leaving for the next screen.
    onRecommendationProductPress: (product: PlpProduct) => {
      menu.close();
      openProduct(product);
    },
    recommendtionMenuButtonProps: {
      testID: 'recommendationMenuButton',
      text: t('myFit.shopNow'),
      onPress: () => {
        menu.close();
        onShopPress();
      },
    },
  };
}
