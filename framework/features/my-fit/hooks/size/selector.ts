/*
 * Lets the shopper pick a band and a cup from the available sizes. The saved size preselects both
 * lists until something is tapped, and a complete pair is joined into one size. The questionnaire
 * uses that pair as the size of the worn bra, while the edit screen saves it as the shopper's own.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';

import {
  selectAvailableBandSizes,
  selectAvailableCupSizes,
  selectAvailableSizesTitle,
  selectMyFitSize,
} from '../../model/selectors';
import { joinBandAndCup, toSizeInput } from '../../model/sizes';
import { useOpenSizeResult, useSaveSize } from './useSaveSize';

/**
 * A tapped index wins over the saved one, and without either the result is undefined. With options
 * 70, 75 and 80 and a saved 75 the index is 1; after a tap on the first option it is 0, which ??
 * keeps because 0 is not nullish. The saved index is worked out on each render, so a size that
 * loads late is still preselected.
 */
function useChoice(options: ProductAttributeItem[], savedValue?: string) {
  const [chosen, choose] = useState<number>();
  const saved = options.findIndex(({ value }) => value === savedValue);
  return [chosen ?? (saved < 0 ? undefined : saved), (index: number) => choose(index)] as const;
}

export function useBraSizeSelectorData() {
  const size = useSelector(selectMyFitSize);
  const availableBandSizes = useSelector(selectAvailableBandSizes);
  const availableCupSizes = useSelector(selectAvailableCupSizes);
  // The band is matched by bandSizeInInch and the cup by cup_size. A saved value that equals no
  // option leaves that list without a selection.
  const [activeBandSizeIndex, selectBandSizeIndex] = useChoice(
    availableBandSizes,
    size?.bandSizeInInch,
  );
  const [activeCupSizeIndex, selectCupSizeIndex] = useChoice(availableCupSizes, size?.cup_size);
  return {
    availableBandSizes,
    availableCupSizes,
    activeBandSizeIndex,
    activeCupSizeIndex,
    selectBandSizeIndex,
    selectCupSizeIndex,
  };
}

export function useEvaluateBraSizeSelect() {
  const sizes = useHook('useBraSizeSelectorData')();
  // Index -1 is never filled in an array, so a missing choice reads as undefined instead of
  // falling back to the first option.
  const band = sizes.availableBandSizes[sizes.activeBandSizeIndex ?? -1];
  const cup = sizes.availableCupSizes[sizes.activeCupSizeIndex ?? -1];
  return {
    ...sizes,
    selectedBraSize: band?.value && cup?.value ? joinBandAndCup(band, cup) : undefined,
  };
}

export type BraSizeChoice = ReturnType<typeof useEvaluateBraSizeSelect>;

export function useEditMySize() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const title = useSelector(selectAvailableSizesTitle);
  const sizes = useEvaluateBraSizeSelect();
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  // onUpdateSize is hoisted, so it can serve as the retry here. A retry therefore goes through the
  // same completeness check and sends the event again.
  const { save, updateLoading, snackBarProps } = useSaveSize({
    onSaved: useOpenSizeResult('findMySize'),
    retry: onUpdateSize,
  });

  // Does nothing until both band and cup are chosen. The event goes out before the save, so it
  // counts attempts, whereas the calculator's edit screen sends it after success.
  function onUpdateSize(): void {
    if (!sizes.selectedBraSize) return;
    sendMyFitClickEvent('e_myfit_saveeditedsize');
    save(toSizeInput(sizes.selectedBraSize));
  }

  return {
    ...sizes,
    title: title && t(title),
    loading: updateLoading,
    snackBarProps,
    onUpdateSize,
    onUseCalculateSize: () => navigation.navigate('editWithSizeCalculator'),
  };
}
