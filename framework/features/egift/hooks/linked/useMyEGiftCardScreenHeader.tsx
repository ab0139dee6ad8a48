import { useLayoutEffect, type ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useLocale } from '@framework/services/hooks';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import { getNavigationHeaderButtonsOptions } from '@framework/ui/utils/getNavigationHeaderButtonsOptions';

import { eGiftFetchLinkedRequest, eGiftUnlinkCardRequest } from '../../model/actions';
import { isLinkedEGiftNotFoundError } from '../../model/cards';
import { EGIFT_LANDING } from '../../model/routes';

export function useMyEGiftCardScreenHeader({ open }: BottomMenuController): void {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const preloadedCard = useRouteParams('myEGift')?.preloadedCardData;

  const show = useStaticCallback((button: ReactNode) =>
    navigation.setOptions(getNavigationHeaderButtonsOptions(undefined, () => button)),
  );
  const showActions = useStaticCallback(() =>
    show(<HeaderButton testID="headerButton" text={t('common.actions')} onPress={open} />),
  );
  const showInfo = () =>
    show(
      <HeaderButton
        testID="headerInfoButton"
        text={t('common.info')}
        onPress={() => navigation.navigate('eGiftCategory', EGIFT_LANDING)}
      />,
    );

  useLayoutEffect(() => {
    if (preloadedCard) showActions();
  }, [preloadedCard, showActions]);
  useOnRequestSuccess(eGiftFetchLinkedRequest, showActions);
  useOnRequestSuccess(eGiftUnlinkCardRequest, showInfo);
  useOnRequestError(
    eGiftFetchLinkedRequest,
    '',
    (error) => isLinkedEGiftNotFoundError(error) && showInfo(),
    false,
  );
}
