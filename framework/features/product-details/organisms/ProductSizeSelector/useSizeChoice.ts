/*
 * Turns a flat list of size options into a choice of one or two levels, and turns the pressed
 * parts back into an index of that flat list. The caller owns the chosen index: a layout effect
 * copies it into local state, and a press updates that state and reports the new index through the
 * callback.
 */
import { useLayoutEffect, useMemo, useState } from 'react';

import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';

import { getAdditionalSizeList, getMainSizeList, isTwoLevelSet } from '../../model/sizeChoice';

export interface SizeChoiceOptions {
  optionSet: ProductAttributeItem[];
  sizeItemIndex?: number | null;
  /** Gets no index while a two-level choice is incomplete. */
  onChange?: (index?: number) => void;
  selectedSizeSystemLabel?: string;
}

export function useSizeChoice(options: SizeChoiceOptions) {
  const { optionSet, sizeItemIndex, onChange, selectedSizeSystemLabel } = options;
  const [primaryIndex, setPrimaryIndex] = useState<number>();
  const [secondaryIndex, setSecondaryIndex] = useState<number>();

  const isTwoLevel = isTwoLevelSet(optionSet);
  const mainSizeList = useMemo(
    () => getMainSizeList(optionSet, selectedSizeSystemLabel),
    [optionSet, selectedSizeSystemLabel],
  );
  const primary = primaryIndex === undefined ? undefined : mainSizeList[primaryIndex];
  const additionalSizeList = useMemo(
    () => (isTwoLevel ? getAdditionalSizeList(optionSet, primary?.value) : null),
    [isTwoLevel, optionSet, primary?.value],
  );
  // How many options belong to one main size. With 12 options and 3 main sizes it is 4, so option
  // 7 splits into main size 1 and additional size 3, and 1 * 4 + 3 leads back to 7. This needs
  // options grouped by main size, in rows of equal length.
  const rowLength = isTwoLevel ? optionSet.length / mainSizeList.length : 1;

  useLayoutEffect(() => {
    // Without an index a two-level set still opens its first row, so that there are additional
    // sizes to choose from, while a one-level set shows nothing chosen.
    if (typeof sizeItemIndex !== 'number') return setPrimaryIndex(isTwoLevel ? 0 : undefined);
    setPrimaryIndex(Math.floor(sizeItemIndex / rowLength));
    if (isTwoLevel) setSecondaryIndex(sizeItemIndex % rowLength);
  }, [sizeItemIndex, isTwoLevel, rowLength, optionSet.length]);

  function onPrimaryPress(index: number) {
    setPrimaryIndex(index);
    if (isTwoLevel && secondaryIndex === undefined) return onChange?.();
    // The old place in the row may be sold out or absent under the new main size, so the choice
    // restarts at the row's first option.
    if (isTwoLevel) setSecondaryIndex(0);
    onChange?.(index * rowLength);
  }

  function onSecondaryPress(index: number) {
    setSecondaryIndex(index);
    onChange?.(primaryIndex === undefined ? undefined : primaryIndex * rowLength + index);
  }

  const secondary = secondaryIndex === undefined ? undefined : additionalSizeList?.[secondaryIndex];

  return {
    mainSizeList,
    additionalSizeList,
    primaryIndex,
    secondaryIndex,
    onPrimaryPress,
    onSecondaryPress,
    isComplete: primaryIndex !== undefined && (!isTwoLevel || secondaryIndex !== undefined),
    isOutOfStock: Boolean((isTwoLevel ? secondary : primary)?.disabled),
  };
}
