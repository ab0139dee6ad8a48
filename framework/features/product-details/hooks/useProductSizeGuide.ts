/*
 * Supplies the size guide with tables for the current product and with the switch between units.
 * The product gives a category name, that name selects a shared content page, and the page's
 * blocks are split by selector name into centimetre and inch tables. Both sets come from the same
 * page, so changing the unit only swaps them and loads nothing.
 */
import { useCallback, useMemo, useState } from 'react';

import { sizeGuideScreenSettings } from '@framework/core/constants/content';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { useSharedPage } from '@framework/features/content/shared/useSharedPage';
import { useLocale } from '@framework/services/hooks';

import { MeasureUnitsType } from '../model/measureUnits';

/**
 * Blocks of another type or with another selector name are left out, so a page can have blocks and
 * still give no tables.
 */
const tablesOf = (blocks: ConfigurablePageBlock[], selectorName: string) =>
  blocks.filter((block) => block.type === 'dyBlock' && block.data.selectorName === selectorName);

export function useProductSizeGuide() {
  const { t } = useLocale();
  const [currentProductSize, setProduct] = useState<ProductDetailsModel | null>(null);
  // Separate from the current product, which decides the page: this one is set by
  // `showCategorySizeGuide` and cleared by `onRemoveSizeGuideProduct`, so clearing it leaves the
  // loaded tables in place.
  const [sizeGuideProduct, setSizeGuideProduct] = useState<ProductDetailsModel | null>(null);
  // Index 0 means centimetres and any other index inches. The labels follow the order of
  // `MeasureUnitsType`, so its first member has to remain the centimetre one.
  const [unitIndex, setUnitIndex] = useState(0);
  const pageName = useHook('useCategoryNameFromDetailsData')(currentProductSize);
  const { blocks, isLoading } = useSharedPage(
    sizeGuideScreenSettings,
    pageName,
    currentProductSize,
  );

  const centimetreTables = useMemo(() => tablesOf(blocks, 'SIZE_GUIDE_TABLE'), [blocks]);
  const inchTables = useMemo(() => tablesOf(blocks, 'SIZE_GUIDE_TABLE_INCHES'), [blocks]);

  return {
    isCategorySizeGuide: blocks.length > 0,
    isSizeGuideLoading: useBriefly(isLoading),
    pageBlocks: unitIndex === 0 ? centimetreTables : inchTables,
    currentProductSize,
    setCurrentProductSize: useCallback(
      (product: ProductDetailsModel | null) => setProduct(product),
      [],
    ),
    sizeGuideProduct,
    showCategorySizeGuide: useStaticCallback((product?: ProductDetailsModel | null) =>
      setSizeGuideProduct(product ?? currentProductSize),
    ),
    onRemoveSizeGuideProduct: useCallback(() => setSizeGuideProduct(null), []),
    measureUnits: Object.values(MeasureUnitsType).map((unit) => t(`findMySize.calculator.${unit}`)),
    showMeasurementSwitcher: inchTables.length > 0,
    currentMeasurementSwitcherIndex: unitIndex,
    onMeasureUnitsIndexChange: useCallback((index: number) => setUnitIndex(index), []),
  };
}
