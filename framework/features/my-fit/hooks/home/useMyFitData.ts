/*
 * Assembles everything the My Fit home screen shows: the size card first, then the style cards,
 * plus loading state, recommendations and FAQ props. The saved size and its stock status decide
 * which size card is built and where its button leads. An in-stock size is checked for products
 * before navigation, and the answer picks between the product list and the bottom menu.
 */
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';

import { validateMyFitSizeBeforeNavigationRequest } from '../../model/actions';
import { selectBraSizeStatus, selectMyFitSize } from '../../model/selectors';
import type { MyFitCardData } from '../../organisms/MyFitCard';
import { useFitLoading } from './useFitLoading';

/**
 * Holds texts only for the statuses other than 'in-stock'; the card looks a status up here after
 * ruling that one out. A new status needs an entry, or its description has no key to translate.
 */
const STATUS_TEXTS = {
  'out-of-stock': 'myFit.mySizeNotInStock',
  'not-support': 'myFit.mySizeNotSupported',
};

export function useMyFitData(
  onIKnowMySizePress: () => void,
  onEditPress: () => void,
  onDeletePress: () => void,
  onDeleteStylePress: (styleId: number) => void,
) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const braSize = useSelector(selectMyFitSize)?.bra_size;
  const status = useSelector(selectBraSizeStatus);
  const isInStock = status === 'in-stock';
  // isLoading is taken out of the rest so that it can be combined with the style validation flag
  // in the returned object.
  const { isLoading, ...loading } = useFitLoading();
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const { navigateToPlp, navigateToAlternativePlp } = useHook('useMyFitPlpNavigation')();
  const { myStyleItem, stylePreNavigationValidationLoading, ...moreStyles } =
    useHook('useMyFitStyleData')(onDeleteStylePress);
  const { onOpenBottomMenu, ...myFitRecommendationsProps } =
    useHook('useMyFitRecommendations')(navigateToAlternativePlp);
  const myFitFaqProps = useHook('useMyFitDynamicBlockData')();

  const count = useOwnRequest(validateMyFitSizeBeforeNavigationRequest, {
    onSuccess(hasProducts) {
      // The answer can arrive after the shopper has moved to another screen. Without this check a
      // late success would navigate or open the menu over whatever is in front by then.
      if (!navigation.isFocused()) return;
      if (hasProducts) navigateToPlp();
      else onOpenBottomMenu();
    },
  });

  // A missing or empty bra_size gives the 'empty' card, whose button starts the size finder and
  // whose link is for shoppers who know their size.
  const sizeCard: MyFitCardData = braSize
    ? {
        type: 'fulfilled',
        subtitle: t('myFit.mySize'),
        title: braSize,
        description: isInStock ? undefined : t(STATUS_TEXTS[status]),
        imageName: 'FitSizeActive',
        buttonType: isInStock ? 'primary' : 'secondary',
        primaryButtonText: t(isInStock ? 'myFit.shopBySize' : 'myFit.shopNow').toUpperCase(),
        isLoading: count.loading,
        // Only the in-stock path asks for products first and continues in onSuccess above. For the
        // other statuses the shopper goes straight to the list, so count.loading stays out of
        // play.
        onPrimaryButtonPress: () => (isInStock ? count.send() : navigateToPlp()),
        onEditPress,
        onDeletePress,
      }
    : {
        type: 'empty',
        title: t('myFit.mySize'),
        description: t('myFit.mySizeDesc'),
        imageName: 'FitSize',
        primaryButtonText: t('myFit.findMySize').toUpperCase(),
        onPrimaryButtonPress: () => {
          navigation.navigate('braFit');
          sendMyFitClickEvent('e_myfit_findmysize', { button_name: 'findMySize' });
        },
        linkText: t('myFit.iKnowMySize'),
        onLinkPress: onIKnowMySizePress,
      };

  return {
    ...loading,
    ...moreStyles,
    data: [sizeCard, ...myStyleItem],
    isLoading: isLoading || stylePreNavigationValidationLoading,
    myFitFaqProps,
    myFitRecommendationsProps,
  };
}
