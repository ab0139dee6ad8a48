/*
 * Offers two implementations of one contract for the bar below the search field. The plain one
 * exposes the coupon code and leaves the modal shut; the variant opens the modal when the camera
 * is pressed, then closes it and gives the focus back to the field. Both take the field's ref, so
 * a caller can swap one for the other.
 */
import type { RefObject } from 'react';
import type { TextInputInstance } from 'react-native';
import { useSelector } from 'react-redux';

import { selectAppCoupon } from '@framework/core/app/selectors';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { noop } from '@framework/core/toggles/idle';
import { copyToClipboard } from '@framework/platform/clipboard';
import { isAndroid } from '@framework/platform/os';
import { useModal } from '@framework/ui/hooks/useModal';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

// Android ignores a focus while the modal's window is still closing.
const ANDROID_REFOCUS_DELAY_MS = 500;

export type SearchBarRef = RefObject<TextInputInstance | null>;

export interface SearchBottomBarLogic {
  couponCode: string | null;
  showCouponModal: boolean;
  onClickCamera: () => void;
  closeCouponModal: () => void;
  copyCouponCode: (code: string) => void;
}

/**
 * The ref goes unused here and is accepted to keep the signature equal to the variant's.
 */
export function useProductSearchBottomBarLogic(_searchBarRef: SearchBarRef): SearchBottomBarLogic {
  return {
    couponCode: useSelector(selectAppCoupon),
    showCouponModal: false,
    onClickCamera: noop,
    closeCouponModal: noop,
    copyCouponCode: noop,
  };
}

/** Measures the interest in search by image, and thanks the shopper with the app's coupon. */
export function useProductSearchBottomBarLogic_variantA(
  searchBarRef: SearchBarRef,
): SearchBottomBarLogic {
  const { sendSearchByImageEvent } = useHook('useProductSearchByImageAnalytics')();
  const { opened, openModal, closeModal } = useModal();
  const timeout = useTimeout();

  // The blur comes first, so that the later `focus` acts on a field that has lost it. `refocus`
  // reads the ref when it runs, not when it is scheduled: if the field is gone after the 500 ms
  // wait on Android, nothing happens.
  const closeCouponModal = useStaticCallback(() => {
    const refocus = () => searchBarRef.current?.focus();
    searchBarRef.current?.blur();
    closeModal();
    if (isAndroid) timeout.start(refocus, ANDROID_REFOCUS_DELAY_MS);
    else refocus();
  });

  return {
    couponCode: useSelector(selectAppCoupon),
    showCouponModal: opened,
    closeCouponModal,
    onClickCamera: useStaticCallback(() => {
      sendSearchByImageEvent();
      openModal();
    }),
    copyCouponCode: useStaticCallback((code: string) => {
      // Closing doesn't wait for the clipboard, whose promise is left to run.
      closeCouponModal();
      void copyToClipboard(code);
    }),
  };
}
