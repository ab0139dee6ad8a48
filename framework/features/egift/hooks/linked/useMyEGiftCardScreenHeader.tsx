import { useLayoutEffect, type ReactNode } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectIsGiftCardLinked } from '@framework/features/checkout/model/selectors/eGift';
import { useLocale } from '@framework/services/hooks';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import { getNavigationHeaderButtonsOptions } from '@framework/ui/utils/getNavigationHeaderButtonsOptions';

import { eGiftFetchLinkedRequest } from '../../model/actions';
import { isLinkedEGiftNotFoundError } from '../../model/cards';
import { EGIFT_LANDING } from '../../model/routes';

export function useMyEGiftCardScreenHeader({ open }: BottomMenuController): void {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const hasCard = useSelector(selectIsGiftCardLinked);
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
  useUpdateEffect(() => {
    if (!hasCard) showInfo();
  }, [hasCard]);
  useOnRequestError(
    eGiftFetchLinkedRequest,
    '',
    (error) => isLinkedEGiftNotFoundError(error) && showInfo(),
    false,
  );
}
