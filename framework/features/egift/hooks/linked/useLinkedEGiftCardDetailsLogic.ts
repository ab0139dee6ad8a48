/*
 * Supplies the page of the customer's linked gift card. A card found before arrival comes with the
 * route and spares the lookup; otherwise the lookup starts before the page is first painted. The
 * card shown is read from the store in both cases, and the route's params decide just about the
 * lookup and the greeting. The top-up is prepared for the card's number, and its menu opens from
 * here.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { selectLinkedEGiftCard } from '@framework/features/checkout/model/selectors/eGift';
import { useLocale } from '@framework/services/hooks';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

import { cardEntryFor, EGIFT_LANDING } from '../../model/routes';
import type { LinkedEGiftCard } from '../../model/types';
import type { TopUp } from '../purchase/useGiftCartTopUp';
import { useLinkedCardLookup } from '../useLinkedCardLookup';

/**
 * Passed in rather than made by the hook, since useEGiftCardUnlinkLogic takes the same two
 * controllers.
 */
export interface LinkedCardControllers {
  menuProps: BottomMenuController;
  snackBarProps: SnackbarController;
}

interface LinkedCardDetails {
  linkedEGiftCard: LinkedEGiftCard | null;
  currency: string;
  loading: boolean;
  errorTexts: ErrorTexts | null;
  /** Absent while linking is switched off. */
  topUp?: TopUp;
  onTryAgainPress: () => void;
  onTopUpPress: () => void;
  onCheckBalanceActionPress: () => void;
  onMoreInformationActionPress: () => void;
}

export function useLinkedEGiftCardDetailsLogic({
  menuProps,
  snackBarProps: { show },
}: LinkedCardControllers): LinkedCardDetails {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const { preloadedCardData, isCardJustAdded } = useRouteParams('myEGift') ?? {};
  const { sendEGiftTopUpEvent } = useHook('useLinkedEGiftCardDetailsAnalytics')();
  // Not the route's copy: the page outlives a visit to the checkout, which may spend or unlink it.
  const linkedEGiftCard = useSelector(selectLinkedEGiftCard);
  // Without a card this gets undefined, as a hook can't be skipped.
  const topUp = useHook('useGiftCartTopUp')(linkedEGiftCard?.cardNumber);
  const { load, ...lookup } = useLinkedCardLookup();
  const isAwaited = useBriefly(lookup.loading);

  // Fixed at the first render: unlinking sets preloadedCardData to null, which must not start a
  // lookup.
  const [needsLookup] = useState(!preloadedCardData);
  useLayoutEffect(() => {
    if (needsLookup) load();
  }, [needsLookup, load]);

  const greet = useStaticCallback(() =>
    show(confirmation(t('eGift.linkSuccessMessage'), { testID: 'linkCardSnackbar' })),
  );
  // The params can change while the page is open, so the greeting needs both a card and the flag,
  // which unlinking sets to false.
  useEffect(() => {
    if (preloadedCardData && isCardJustAdded) greet();
  }, [preloadedCardData, isCardJustAdded, greet]);

  // The lookup is spread first because loading and errorTexts below replace its own: with a card
  // in the store, a failed lookup leaves errorTexts null; without one, its error is passed on.
  return {
    ...lookup,
    loading: linkedEGiftCard ? isAwaited : lookup.loading,
    // The checkout's payment step looks the card up too, and its failure must not hide this page.
    errorTexts: linkedEGiftCard ? null : lookup.errorTexts,
    linkedEGiftCard,
    topUp,
    currency: useSelector(selectUserCurrency),
    onTryAgainPress: load,
    onTopUpPress: useStaticCallback(() => {
      sendEGiftTopUpEvent();
      topUp.cardMenu.open();
    }),
    // The menu is closed before leaving, or it could still be open when she comes back.
    onCheckBalanceActionPress() {
      menuProps.close();
      navigation.navigate('eGift', cardEntryFor('eGiftBalance'));
    },
    onMoreInformationActionPress() {
      menuProps.close();
      navigation.navigate('eGiftCategory', EGIFT_LANDING);
    },
  };
}
