/*
 * Keeps a paging list in step with the index that the parent holds. Scrolling reports the page
 * through `onChange`, and a changed index scrolls the list unless the list itself has just arrived
 * there. While a page is zoomed, paging is off, so that a drag moves the picture instead of the
 * list.
 */
import { useRef, useState, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useMolecule } from '@framework/core/registry';
import { getPageIndex } from '@framework/platform/scroll/offsets';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { ScrollEvent, ScrollListHandle } from '@framework/platform/scroll/types';
import { useLocale } from '@framework/services/hooks';

import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { ZoomablePage } from './ZoomablePage';

export interface ImageZoomViewerProps {
  items: readonly string[];
  height: number;
  /** The page to open at. The viewer follows when it changes. */
  index?: number;
  onChange?: (index: number) => void;
  resizeMode?: 'cover' | 'contain';
  testID?: string;
}

/** Pages through pictures as wide as the window, each of which can be zoomed. */
export function ImageZoomViewer({
  items,
  height,
  index = 0,
  onChange,
  resizeMode = 'contain',
  testID,
}: ImageZoomViewerProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const { colors } = useTheme();
  const { isRTL } = useLocale();
  const { width } = useWindowDimensions();
  const list = useRef<ScrollListHandle>(null);
  // Page last reached by scrolling, undefined before the first scroll event. It is a ref because
  // changing it need not render anything.
  const shownPage = useRef<number>(undefined);
  // Undefined means that no page is zoomed. Page 0 is a valid value, so test against undefined and
  // not for truthiness.
  const [zoomedPage, setZoomedPage] = useState<number>();

  // Page 2 in a window 390 wide sits at offset 780. This also runs when the content size changes,
  // which is how the list reaches its opening page once there is content to scroll, and how it
  // realigns after the width changes.
  const showPage = () => list.current?.scrollToOffset({ offset: index * width, animated: false });
  // When a swipe reaches page 2, the parent passes 2 back as `index`. The ref already holds 2, so
  // nothing happens; without the test the list would jump to the page boundary in the middle of
  // the swipe.
  useUpdateEffect(() => {
    if (index !== shownPage.current) showPage();
  }, [index]);

  // The ref must be set before `onChange`, so that the effect that follows from the new index
  // finds the page already recorded.
  function onScroll(event: ScrollEvent) {
    const page = getPageIndex(event, isRTL);
    shownPage.current = page;
    if (page !== index) onChange?.(page);
  }

  // The first render asks for all pages, so that an opening page far down the list exists when it
  // is scrolled to.
  return (
    <ScrollList
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEnabled={zoomedPage === undefined}
      style={{ flexGrow: 0, backgroundColor: colors.background.option1 }}
      data={items}
      initialNumToRender={items.length}
      onContentSizeChange={showPage}
      onScroll={onScroll}
      renderItem={({ item, index: page }) => (
        <ZoomablePage
          width={width}
          height={height}
          isZoomed={page === zoomedPage}
          onZoomChange={(isZoomed) => setZoomedPage(isZoomed ? page : undefined)}
        >
          <ImageContainer
            source={{ uri: item }}
            resizeMode={resizeMode}
            testID={composeTestID(testID, `slide${page + 1}Image`)}
          />
        </ZoomablePage>
      )}
    />
  );
}
