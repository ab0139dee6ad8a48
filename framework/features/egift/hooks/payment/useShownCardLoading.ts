import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchCheckoutEGiftCardInfoRequest } from '@framework/features/checkout/model/actions';

import {
  eGiftUpdateRedeemedAmountRequest,
  eGiftUpdateSpendingAmountRequest,
} from '../../model/actions';
import type { EGiftPaymentMethodModel } from '../../model/types';
import { useLinkedCardLookup } from '../useLinkedCardLookup';

/** Loads what the totals do not tell of the payment step's card: its expiry and its link. */
export function useShownCardLoading(card: EGiftPaymentMethodModel | null) {
  const dispatch = useDispatch();
  const lookup = useLinkedCardLookup();
  const info = useRequestLoading(fetchCheckoutEGiftCardInfoRequest);

  const fetchCheckoutEGiftCardInfo = useStaticCallback(() => {
    if (card) dispatch(fetchCheckoutEGiftCardInfoRequest(card.cardNumber));
  });
  // Keyed by the number, so that an answer without an expiry doesn't lead to another request.
  const numberWithoutExpiry = card && !card.expire && card.cardNumber;
  useLayoutEffect(() => {
    if (numberWithoutExpiry) fetchCheckoutEGiftCardInfo();
  }, [numberWithoutExpiry, fetchCheckoutEGiftCardInfo]);

  // Both requests are sent by the amount pages, which cover the payment step.
  function reloadIfLinked({ isCardLinked }: { isCardLinked: boolean }) {
    if (isCardLinked) lookup.load();
  }
  useOnRequestSuccess(eGiftUpdateSpendingAmountRequest, reloadIfLinked);
  useOnRequestSuccess(eGiftUpdateRedeemedAmountRequest, reloadIfLinked);

  return {
    isLoading: lookup.loading || info.loading,
    linkedEGiftCardError: lookup.errorTexts,
    eGiftCardInfoError: useOnRequestError(fetchCheckoutEGiftCardInfoRequest, '').errorTexts,
    fetchCheckoutEGiftCardInfo,
    fetchLinkedEGiftCard: lookup.load,
  };
}
