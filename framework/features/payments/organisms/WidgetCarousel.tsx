/*
 * Shows its children as pages of equal height that scroll vertically, with dots beside them when
 * there is more than one. The scroll position is the source of truth: onScroll turns the offset
 * into an index, and that index drives both the dots and the timer. The timer does not set the
 * index; it scrolls the view, and the resulting scroll events do the rest.
 */
import { Children, isValidElement, memo, useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type ScrollViewInstance, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface WidgetCarouselProps {
  children?: ReactNode;
  /**
   * Sets the height of the container, the scroll view and the pages alike. They must match,
   * because paging and the index are both reckoned in this height.
   */
  widgetHeight?: number;
  /** Without it only the shopper turns the pages. */
  autoScrollDelay?: number;
  containerStyles?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const WidgetCarousel = memo(function WidgetCarousel({
  children,
  widgetHeight: height = 96,
  autoScrollDelay,
  containerStyles,
  contentStyle,
  testID,
}: WidgetCarouselProps): ReactNode {
  const PageControl = useAtom('PageControl');
  const styles = useOrganismStyles('widgetCarouselStylesCreator');
  const pager = useRef<ScrollViewInstance>(null);
  // The nearest page by rounding: at height 96 an offset of 150 gives 1.56 and so page 2, counted
  // from 0.
  const [scrolledIndex, setScrolledIndex] = useState(0);

  // toArray drops null, undefined and booleans and gives the elements keys, which the pages below
  // reuse; the filter then drops plain text. A conditional child that is absent thus leaves no
  // blank page.
  const pages = Children.toArray(children).filter(isValidElement);
  const count = pages.length;
  // Pages can disappear while a later one is showing: with index 2 and one page left, this gives
  // 0. With no pages it is -1, which is not used, since the effect and the render both stop early.
  const activeIndex = Math.min(scrolledIndex, count - 1);

  useEffect(() => {
    // A delay of 0 counts as none, and a single page has nowhere to turn.
    if (!autoScrollDelay || count < 2) return;
    // Wraps round to the start: with three pages of 96, page 1 leads to 192 and page 2 leads back
    // to 0.
    const y = ((activeIndex + 1) % count) * height;
    // The target is fixed for one run of the effect. When the active page changes, the timer is
    // cleared and a new one starts, so a page turned by hand also stays for a full delay.
    const timer = setInterval(
      () => pager.current?.scrollTo({ y, animated: true }),
      autoScrollDelay,
    );
    return () => clearInterval(timer);
  }, [activeIndex, autoScrollDelay, count, height]);

  // Stands after the hooks, because they must run on each render even when there is nothing to
  // show.
  if (count === 0) return null;
  return (
    <View testID={testID} style={[styles.container, { height }, containerStyles]}>
      <ScrollView
        ref={pager}
        style={[{ height }, contentStyle]}
        pagingEnabled
        nestedScrollEnabled
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setScrolledIndex(Math.round(nativeEvent.contentOffset.y / height))
        }
      >
        {pages.map((page) => (
          <View key={page.key} style={[styles.page, { height }]}>
            {page}
          </View>
        ))}
      </ScrollView>
      {count > 1 && (
        <PageControl
          testID={composeTestID(testID, 'pageControl')}
          variant="vertical"
          smallIndents
          items={pages}
          activeDotIndex={activeIndex}
        />
      )}
    </View>
  );
});
