/*
 * Carries the handlers for product-list and banner analytics down the React tree, so that lists
 * and cards can report without knowing who listens. Providers can be nested: each reads the value
 * around it, replaces the handlers it was given and passes the merged value on. Without any
 * provider, the handlers do nothing and the metadata is empty.
 */
import { createContext, type PropsWithChildren, type ReactNode, useContext, useMemo } from 'react';

import { noop } from '@framework/core/toggles/idle';
import type { DyProductAttributes, PlpProduct } from '@framework/features/catalogue/model/types';

import type { BannerClickData, DyBannerMetadata, ListEntry, ListInfo } from '../model/types';

export type ProductListInfo = ListInfo & DyProductAttributes & { isDyProduct?: boolean };

export interface AnalyticsContextValue {
  onProductPress: (product: PlpProduct, list?: ProductListInfo) => void;
  onVisibleProductsChange: (
    entries: ListEntry<PlpProduct>[],
    shouldSkipQueue: boolean,
    list: ListInfo,
    chunkSize?: number,
  ) => void;
  onProductsInViewportChange: (entries: ListEntry<PlpProduct>[], list: ListInfo) => void;
  onProductListReset: (listIndex: number) => void;
  onProductListAppear: (listIndex: number) => void;
  onProductListDisappear: (listIndex: number) => void;
  onBannerSwipe: (originType?: string, header?: string) => void;
  onBannerButtonClick: (click: BannerClickData) => void;
  metadata: { dyBannerMetadata?: DyBannerMetadata };
}

/**
 * The outermost provider falls back on these values too, so a handler added to the interface needs
 * a noop here.
 */
const AnalyticsContext = createContext<AnalyticsContextValue>({
  onProductPress: noop,
  onVisibleProductsChange: noop,
  onProductsInViewportChange: noop,
  onProductListReset: noop,
  onProductListAppear: noop,
  onProductListDisappear: noop,
  onBannerSwipe: noop,
  onBannerButtonClick: noop,
  metadata: {},
});

export function useAnalyticsContext(): AnalyticsContextValue {
  return useContext(AnalyticsContext);
}

/** What a provider is not given comes from the one around it. */
export function AnalyticsProvider(
  props: PropsWithChildren<Partial<AnalyticsContextValue>>,
): ReactNode {
  // This reads the provider further up, because the value rendered below reaches only the
  // children.
  const outer = useAnalyticsContext();
  const {
    onProductPress = outer.onProductPress,
    onVisibleProductsChange = outer.onVisibleProductsChange,
    onProductsInViewportChange = outer.onProductsInViewportChange,
    onProductListReset = outer.onProductListReset,
    onProductListAppear = outer.onProductListAppear,
    onProductListDisappear = outer.onProductListDisappear,
    onBannerSwipe = outer.onBannerSwipe,
    onBannerButtonClick = outer.onBannerButtonClick,
    metadata,
  } = props;

  // The value keeps its identity until a handler or the metadata changes, as a new object would
  // render every consumer again. Metadata is merged key by key: without a dyBannerMetadata key
  // here the outer one stays, and with one the inner one wins. An object literal passed as
  // metadata is new on each render and undoes the memo.
  const value = useMemo(
    () => ({
      onProductPress,
      onVisibleProductsChange,
      onProductsInViewportChange,
      onProductListReset,
      onProductListAppear,
      onProductListDisappear,
      onBannerSwipe,
      onBannerButtonClick,
      metadata: { ...outer.metadata, ...metadata },
    }),
    [
      onProductPress,
      onVisibleProductsChange,
      onProductsInViewportChange,
      onProductListReset,
      onProductListAppear,
      onProductListDisappear,
      onBannerSwipe,
      onBannerButtonClick,
      outer.metadata,
      metadata,
    ],
  );

  return <AnalyticsContext value={value}>{props.children}</AnalyticsContext>;
}
