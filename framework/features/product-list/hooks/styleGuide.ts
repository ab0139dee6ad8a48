/*
 * Runs the strip of style chips above a product list: what it offers, what a press on a chip does,
 * and when it folds. One shared value between 0 and 1 drives the fold, and scrolling, a new first
 * page and the toggle all move it through animate. A choice made by hand is kept in a ref,
 * outranks opening at the top, and is written to the store when the screen unmounts. The next
 * mount of the same list starts from that stored choice.
 */
import { useEffect, useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import type { CategoryAnalyticsMetadata } from '@framework/features/catalogue/model/categories';
import type { ScrollEvent } from '@framework/platform/scroll/types';

import { selectIsProductStyleGuideExpanded, selectStyleGuideData } from '../model/selectors';
import type { StyleGuideControls, StyleGuideStyles, StyleOption } from '../model/types';
import { useListActions, useListId, useListProducts, useListScope } from './listState';

const FOLD_MS = 300;
const FOLD_OFFSET = 72;
const CHIPS_HEIGHT = 85;

export function useStyleGuideAnimation({
  isOpen,
  breakpointHeight = CHIPS_HEIGHT,
}: {
  isOpen: boolean;
  breakpointHeight?: number;
}) {
  const openness = useSharedValue(Number(isOpen));
  // The direction last asked for, kept apart from openness, which passes through the values in
  // between while the animation runs.
  const target = useRef(isOpen);

  // Height and opacity move together: at an openness of 0.5 the default 85 gives a height of 42.5
  // at half opacity. The two text styles cross-fade, as their opacities add up to 1.
  const styles: StyleGuideStyles = {
    animatedStyles: useAnimatedStyle(() => ({
      opacity: openness.get(),
      height: openness.get() * breakpointHeight,
    })),
    animatedStylesHideText: useAnimatedStyle(() => ({ opacity: openness.get() })),
    animatedStylesShowText: useAnimatedStyle(() => ({ opacity: 1 - openness.get() })),
  };

  return {
    ...styles,
    // True only when fully folded. A strip caught halfway counts as open, so a press then folds
    // it.
    isFolded: () => openness.get() === 0,
    animate: (open: boolean) => {
      // Restarting the animation at every scroll event would slow it down.
      if (open === target.current) return;
      target.current = open;
      openness.set(withTiming(Number(open), { duration: FOLD_MS }));
    },
  };
}

export function useProductListStyleGuideData(
  categoryId: string,
  analyticsMetadata?: CategoryAnalyticsMetadata,
) {
  const dispatch = useDispatch();
  const scope = useListScope();
  const listId = useListId();
  const { setProductStyle, fetchProductsRequest } = useListActions();
  const { sendFilterAnalytics } = useHook('useProductListAnalytics')();

  return {
    styleGuideData: useSelector((state: RootState) =>
      selectStyleGuideData(state, { listId, categoryId }),
    ),
    onStylePress: useStaticCallback((style: StyleOption) => {
      // Pressing the selected style again clears it. The style is stored before the products are
      // requested, so the request starts from the new one.
      dispatch(setProductStyle({ style: style.selected ? null : style }));
      dispatch(fetchProductsRequest(scope));
      sendFilterAnalytics(
        analyticsMetadata?.categoryName ?? '',
        style.analyticsMetadata.categoryName ?? '',
      );
    }),
  };
}

export function useStyleGuide(): StyleGuideControls & { onScroll: (event: ScrollEvent) => void } {
  const store = useStore<RootState>();
  const listId = useListId();
  const { setProductStyleGuideState } = useListActions();
  const { categoryId, isStyleGuideHidden, analyticsMetadata } = useRouteParams('productList');
  const { styleGuideData, onStylePress } = useHook('useProductListStyleGuideData')(
    categoryId,
    analyticsMetadata,
  );
  // Read once, without subscribing, as it only sets the starting position. Undefined means that no
  // choice is stored, and the strip then starts open.
  const [storedChoice] = useState(() =>
    selectIsProductStyleGuideExpanded(store.getState(), listId),
  );
  const handChoice = useRef(storedChoice);
  const { animate, isFolded, ...styles } = useHook('useStyleGuideAnimation')({
    isOpen: storedChoice ?? true,
  });

  useEffect(
    () => () => {
      // The ref is read at cleanup time to get the latest choice. If it is still undefined,
      // nothing is written, so the list keeps having no stored choice.
      const isStyleGuideExpanded = handChoice.current;
      if (isStyleGuideExpanded === undefined) return;
      store.dispatch(setProductStyleGuideState({ isStyleGuideExpanded }));
    },
    [store, setProductStyleGuideState],
  );

  const openAtTop = () => {
    // Only an explicit false keeps the strip folded here; undefined and true both open it.
    if (handChoice.current !== false) animate(true);
  };
  // A new first page puts the list back to its top, without a scroll event.
  const { isInitialLoading, isLoaded } = useListProducts();
  useUpdateEffect(() => {
    if (isInitialLoading) openAtTop();
  }, [isInitialLoading]);

  return {
    ...styles,
    // Its pictures would hold the first products up, and nothing of it shows before they do.
    styleGuideData: isLoaded && !isStyleGuideHidden ? styleGuideData : null,
    onStylePress,
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      // The list takes the room of the folded chips. A short one would then end near its top, and open them again.
      const foldedEnd = contentSize.height - layoutMeasurement.height - CHIPS_HEIGHT;
      // With a content height of 900 and a viewport of 780, foldedEnd is 900 - 780 - 85 = 35, not
      // above 72, so the strip stays as it is. At a content height of 1000 it is 135, and the
      // strip folds.
      if (contentOffset.y < FOLD_OFFSET) openAtTop();
      else if (foldedEnd > FOLD_OFFSET) animate(false);
    },
    onPress: useStaticCallback(() => {
      animate(isFolded());
      handChoice.current = handChoice.current === false;
    }),
  };
}
