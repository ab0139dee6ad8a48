/*
 * Prepares the free gift's texts, image and page content, and controls its bottom sheet. One state
 * name picks a preset of sheet properties; presses change the name, and the sheet reports back
 * when it has gone.
 */
import { useMemo, useState } from 'react';

import { useHook } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useBottomSheet } from '@framework/ui/hooks/useBottomSheet';

import { selectProductDetailsFreeGiftPromotionsData } from '../model/selectors';

const DETAILS_HEIGHTS = ['37%', '80%'];
const ZOOM_HEIGHTS = ['80%'];

/**
 * An initial index of -1 keeps the sheet closed and 0 opens it at its first height. Zooming leaves
 * only the 80% height.
 */
const SHEET_STATES = {
  closed: { initialIndex: -1, snapPoints: DETAILS_HEIGHTS, imageZoomView: false },
  open: { initialIndex: 0, snapPoints: DETAILS_HEIGHTS, imageZoomView: false },
  zoomed: { initialIndex: 0, snapPoints: ZOOM_HEIGHTS, imageZoomView: true },
};

export function useFreeGift() {
  const { t } = useLocale();
  const freeGiftData = useHook('useProductDetailsSelector')(
    selectProductDetailsFreeGiftPromotionsData,
  );
  const { html, css } = useHook('useSimplePageData')({ pageUrl: freeGiftData?.ruleWeburl });
  const { bottomSheetRef, close } = useBottomSheet();
  const [state, setState] = useState<keyof typeof SHEET_STATES>('closed');

  const controls = useMemo(
    () => ({
      onPress: () => setState('open'),
      onOpenImageZoomView: () => setState('zoomed'),
      // Back leaves the zoomed image for the details and does not close the sheet.
      onBackButtonPress: () => setState('open'),
      // Only asks the sheet to close; the state follows when the sheet reports index -1. Other
      // indexes are moves between heights and leave the state alone.
      onCloseBottomSheet: () => close(),
      onBottomSheetDismissed: (index: number) => {
        if (index === -1) setState('closed');
      },
    }),
    [close],
  );

  return {
    freeGiftData,
    imageUrl: freeGiftData?.productImage ?? '',
    primaryText: freeGiftData?.productName ?? '',
    secondaryText: t('freeGift.freeGiftStaticLabel'),
    html,
    css,
    bottomSheetRef,
    ...SHEET_STATES[state],
    ...controls,
  };
}
