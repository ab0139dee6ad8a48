import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { sizeGuideScreenSettings } from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, type RootState } from '@framework/core/registry';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import {
  selectConfigurablePageDataBlocks,
  selectConfigurablePages,
} from '@framework/features/content/model/selectors';
import { useLocale } from '@framework/services/hooks';

import { MeasureUnitsType } from '../model/measureUnits';

const { url } = sizeGuideScreenSettings;
const NO_BLOCKS: ConfigurablePageBlock[] = [];

const tablesOf = (blocks: ConfigurablePageBlock[], selectorName: string) =>
  blocks.filter((block) => block.type === 'dyBlock' && block.data.selectorName === selectorName);

/** Every screen shares the one page, so it is asked for again when another screen has taken it. */
function useSizeGuidePage(product: ProductDetailsModel | null) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const pageName = useHook('useCategoryNameFromDetailsData')(product);
  const page = useSelector((state: RootState) => selectConfigurablePages(state)[url]);
  const blocks = useSelector((state: RootState) => selectConfigurablePageDataBlocks(state, url));

  const isLoading = Boolean(page?.isStructureLoading || page?.isDataLoading);
  const isOwn = page?.requestedPageName === pageName;
  const askedFor = useRef<ProductDetailsModel>(null);

  useEffect(() => {
    if (!isFocused && !isOwn) askedFor.current = null;
    // A request is dropped while the page's data load, so it waits for them.
    if (!product || !isFocused || isLoading || askedFor.current === product) return;
    askedFor.current = product;
    dispatch(fetchConfigurablePageStructureRequest({ ...sizeGuideScreenSettings, pageName }));
  }, [dispatch, product, pageName, isFocused, isLoading, isOwn]);

  // Until a structure arrives, the blocks are still those of the page's last load.
  const isCurrent = isOwn && !page?.isStructureLoading && !page?.structureError;
  return { blocks: isCurrent ? blocks : NO_BLOCKS, isLoading };
}

export function useProductSizeGuide() {
  const { t } = useLocale();
  const [currentProductSize, setProduct] = useState<ProductDetailsModel | null>(null);
  const [sizeGuideProduct, setSizeGuideProduct] = useState<ProductDetailsModel | null>(null);
  const [unitIndex, setUnitIndex] = useState(0);
  const { blocks, isLoading } = useSizeGuidePage(currentProductSize);

  const centimetreTables = useMemo(() => tablesOf(blocks, 'SIZE_GUIDE_TABLE'), [blocks]);
  const inchTables = useMemo(() => tablesOf(blocks, 'SIZE_GUIDE_TABLE_INCHES'), [blocks]);

  return {
    isCategorySizeGuide: blocks.length > 0,
    isSizeGuideLoading: isLoading,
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
