/*
 * Supplies the membership id, plain and spaced for reading, and the benefit whose details are in
 * the store, each with an onDonePress that goes back one screen. Both exported hooks take that
 * handler from the same private hook, so leaving works alike in both.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { separateIdWithSpaceBySymbols } from '@framework/core/utils/text';

import { selectBenefitDetails, selectPlendorDetails } from '../model/selectors';

function useGoBack() {
  const navigation = useAppNavigation();
  return useStaticCallback(() => navigation.goBack());
}

export function useMembershipId() {
  const memberId = useSelector(selectPlendorDetails).identifierNumber;
  return {
    memberId,
    preparedMemberIdentifier: separateIdWithSpaceBySymbols(memberId),
    onDonePress: useGoBack(),
  };
}

export function useBenefitQRCodes() {
  return { benefitDetails: useSelector(selectBenefitDetails), onDonePress: useGoBack() };
}
