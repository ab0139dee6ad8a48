/*
 * Handles the press that links a gift card to an account. A guest is sent to sign in, and a
 * customer's linked card is looked up. A card that is found opens myEGift, a missing one opens the
 * card entry, and any other error shows a notice.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { eGiftFetchLinkedRequest } from '../../model/actions';
import { isLinkedEGiftNotFoundError } from '../../model/cards';
import { cardEntryFor } from '../../model/routes';

export function useProductCategoriesEGiftLinkingLogic() {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const isCustomer = useSelector(selectIsUserAuthorized);
  const snackBarProps = useSnackbar();
  const lookup = useOwnRequest(eGiftFetchLinkedRequest, {
    // The card travels along, so that myEGift needn't look it up again; if the shopper has left
    // this page by now, she isn't pulled away.
    onSuccess(preloadedCardData) {
      if (navigation.isFocused())
        navigation.navigate('myAccount', {
          screen: 'myEGift',
          initial: false,
          params: { preloadedCardData },
        });
    },
    // Having no linked card is an expected answer here, not a failure.
    onError(error) {
      if (!isLinkedEGiftNotFoundError(error))
        snackBarProps.show(
          failure(t('common.errors.default.text'), { testID: 'linkCardSnackbar' }),
        );
      else if (navigation.isFocused()) navigation.navigate('eGift', cardEntryFor('myEGift'));
    },
  });

  return {
    snackBarProps,
    isLinkedEGiftCardLoading: lookup.loading,
    onLinkToAccountPress: useStaticCallback(() => {
      if (!isCustomer)
        return navigation.navigate('startSignIn', {
          successSigningRouteName: 'eGift',
          screen: 'signIn',
          params: { isLogInMode: true },
        });
      lookup.send();
    }),
  };
}
