import { type ComponentRef, useContext, useEffect, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useHook } from '@framework/core/registry';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { ViewabilityPair, ViewToken } from '@framework/platform/scroll/types';

import { AppearObserverContext } from './AppearObserverProvider';

/** A card, or a whole list, counts as seen from this share of it. */
const SEEN_PERCENT = 50;
const MIN_VIEW_TIME_MS = 250;
const FIXED_MIN_VIEW_TIME_MS = 1000;

interface ViewabilityOptions {
  /** 0 for a screen's main list, the block's index on a content page, 100 inside a sheet. */
  listIndex?: number;
  listTitle?: string;
  items?: readonly PlpProduct[];
  /** The count starts afresh when this changes. */
  resetKey?: unknown;
  resetListOnItemsChange?: boolean;
  /** A list that is not observed counts as on screen all the time. */
  observerIsEnabled?: boolean;
  fixMinimumViewTime?: boolean;
}

type Tokens = { viewableItems: ViewToken<PlpProduct>[] };

const toEntries = ({ viewableItems }: Tokens) =>
  viewableItems.flatMap(({ item, index }) => (index == null ? [] : [{ item, index }]));

function useOnScreen(isObserved: boolean, onChange: (isOnScreen: boolean) => void) {
  const observer = useContext(AppearObserverContext);
  const ref = useRef<ComponentRef<typeof View>>(null);
  const isOnScreen = useRef(!isObserved || !observer);

  const check = useStaticCallback(() => {
    if (!isObserved || !observer) return;
    ref.current?.measureInWindow((_x, top, _width, height) => {
      const screenHeight = Dimensions.get('window').height;
      const shown = Math.min(top + height, screenHeight) - Math.max(top, 0);
      // A covered screen has no size in the browser, which says nothing of where the list is.
      if (height === 0) return;
      const isShown = shown >= (Math.min(height, screenHeight) * SEEN_PERCENT) / 100;
      if (isShown !== isOnScreen.current) onChange((isOnScreen.current = isShown));
    });
  });

  useEffect(() => {
    observer?.listeners.add(check);
    return () => void observer?.listeners.delete(check);
  }, [observer, check]);

  return { isOnScreen, refProps: { ref, onLayout: check, collapsable: false } };
}

/**
 * Reports a list's impressions to the analytics context. The pairs go on the list and `refProps`
 * on the view around it.
 */
export function useProductListViewabilityLogic({
  listIndex = 0,
  listTitle = '',
  items,
  resetKey,
  resetListOnItemsChange,
  observerIsEnabled = true,
  fixMinimumViewTime,
}: ViewabilityOptions = {}) {
  const analytics = useHook('useAnalyticsContext')();
  const list = { index: listIndex, title: listTitle };

  const { isOnScreen, refProps } = useOnScreen(observerIsEnabled, (isShown) =>
    (isShown ? analytics.onProductListAppear : analytics.onProductListDisappear)(listIndex),
  );

  const onSeen = useStaticCallback((tokens: Tokens) => {
    const entries = toEntries(tokens);
    // A reset marks the list as hidden, and the list doesn't hear of a reset by its screen.
    if (isOnScreen.current) analytics.onProductListAppear(listIndex);
    const isAtEnd = !!items && entries.at(-1)?.index === items.length - 1;
    analytics.onVisibleProductsChange(entries, isAtEnd, list);
  });
  const onInViewport = useStaticCallback((tokens: Tokens) =>
    analytics.onProductsInViewportChange(toEntries(tokens), list),
  );

  const itemsKey = resetListOnItemsChange ? items?.map(({ id }) => id).join() : undefined;
  useUpdateEffect(() => analytics.onProductListReset(listIndex), [resetKey, itemsKey]);

  const [viewabilityConfigCallbackPairs] = useState((): ViewabilityPair<PlpProduct>[] => [
    {
      viewabilityConfig: {
        itemVisiblePercentThreshold: SEEN_PERCENT,
        minimumViewTime: fixMinimumViewTime ? FIXED_MIN_VIEW_TIME_MS : MIN_VIEW_TIME_MS,
      },
      onViewableItemsChanged: onSeen,
    },
    { viewabilityConfig: { itemVisiblePercentThreshold: 1 }, onViewableItemsChanged: onInViewport },
  ]);

  return { viewabilityConfigCallbackPairs, refProps };
}
