/*
 * Handles a change of loyalty programme on the order, with a modal as the gate when Plendor info
 * exists. A request stores the offered programme and opens the modal, whose buttons close it; an
 * accepted switch is carried out later, in the hide handler. The offered state picks both the
 * modal's texts and the final action, while a ref carries the acceptance from the button to that
 * handler.
 */
import { useMemo, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';

import { setCurrentLoggedInLoyaltyProgram } from '../../model/actions';
import { selectCurrentLoyaltyProgram } from '../../model/selectors/loyalty';
import type { LoyaltySources } from './useLoyaltySources';

const { Plendor, Ilvo } = LoyaltyPrograms;

/** Asks a Plendor member before her order changes programmes. */
export function useProgramSwitch({ isPlendorInfoExist }: LoyaltySources) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const analytics = useHook('useSecureCheckoutPlendorAnalytics')();
  const modal = useModal();
  const current = useSelector(selectCurrentLoyaltyProgram);
  const [offered, setOffered] = useState<LoyaltyPrograms>(Ilvo);
  // A ref is enough, as nothing is drawn from it and the hide handler needs the value the press
  // has just set.
  const isAccepted = useRef(false);

  const signInWithIlvo = () =>
    navigation.navigate('signInWithIlvo', { navigateBackOnSuccess: true });

  const setCurrentLoyaltyProgram = useStaticCallback((program: LoyaltyPrograms) => {
    setOffered(program);
    if (isPlendorInfoExist) modal.openModal();
  });

  const loyaltyModalContent = useMemo(() => {
    // With Ilvo on offer the title key is secureCheckout.ilvoLoyaltyModal.title; with Plendor it
    // is secureCheckout.pdrLoyaltyModal.title.
    const group = `secureCheckout.${offered === Ilvo ? 'ilvo' : 'pdr'}LoyaltyModal`;
    return {
      title: t(`${group}.title`),
      description: t(`${group}.description`),
      primaryButtonText: t(`${group}.primaryButtonText`),
      secondaryButtonText: t(`${group}.secondaryButtonText`),
    };
  }, [offered, t]);

  return {
    currentLoyaltyProgram: current,
    loyaltyModalContent,
    setCurrentLoyaltyProgram,
    isChangeLoyaltyModalOpened: modal.opened,
    closeChangeLoyaltyModal: useStaticCallback(() => {
      modal.closeModal();
      analytics.sendKeepPdrEvent();
    }),
    switchToSelectedLoyalty: useStaticCallback(() => {
      isAccepted.current = true;
      modal.closeModal();
    }),
    /** The switch waits for this, as no screen can open under a closing modal. */
    onChangeLoyaltyModalHide: useStaticCallback(() => {
      if (!isAccepted.current) return;
      // Cleared before acting, so that closing the modal without acceptance next time does not
      // repeat this switch.
      isAccepted.current = false;
      // Plendor is set in the store at once, whereas Ilvo first takes the shopper to a sign-in
      // screen.
      if (offered === Plendor) {
        dispatch(setCurrentLoggedInLoyaltyProgram(Plendor));
      } else {
        analytics.sendSwitсhIlvoEvent();
        signInWithIlvo();
      }
    }),
    handleIlvoLoyaltyPress: useStaticCallback(() => {
      if (current === Ilvo) return;
      if (isPlendorInfoExist) setCurrentLoyaltyProgram(Ilvo);
      else signInWithIlvo();
    }),
  };
}
