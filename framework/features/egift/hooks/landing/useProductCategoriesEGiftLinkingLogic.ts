import { useRef } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { eGiftFetchLinkedRequest } from '../../model/actions';
import { isLinkedEGiftNotFoundError } from '../../model/cards';
import { cardEntryFor } from '../../model/routes';
import { useLinkedCardLookup } from '../useLinkedCardLookup';

export function useProductCategoriesEGiftLinkingLogic() {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const isCustomer = useSelector(selectIsUserAuthorized);
  const snackBarProps = useSnackbar();
  const lookup = useLinkedCardLookup();
  // Signing in, the checkout and the card's own page look the card up too, and keep their errors.
  const isAwaited = useRef(false);

  function takeOutcome() {
    const isOwn = isAwaited.current;
    isAwaited.current = false;
    return isOwn;
  }

  function onError(error: ErrorTexts) {
    if (!takeOutcome()) return;
    if (!isLinkedEGiftNotFoundError(error))
      snackBarProps.show(failure(t('common.errors.default.text'), { testID: 'linkCardSnackbar' }));
    else if (navigation.isFocused()) navigation.navigate('eGift', cardEntryFor('myEGift'));
  }

  useOnRequestError(eGiftFetchLinkedRequest, '', onError, false);
  useOnRequestSuccess(eGiftFetchLinkedRequest, (preloadedCardData) => {
    if (takeOutcome() && navigation.isFocused())
      navigation.navigate('myAccount', {
        screen: 'myEGift',
        initial: false,
        params: { preloadedCardData },
      });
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
      isAwaited.current = true;
      lookup.load();
    }),
  };
}
