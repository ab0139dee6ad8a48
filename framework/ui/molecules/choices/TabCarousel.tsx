/*
 * Shows a horizontally scrolling row of tabs whose selected index belongs to the parent. A press
 * goes out through `onTabIndexChange` and changes nothing here until a new `selectedTabIndex`
 * comes back. All tabs are rendered in the first pass, and their layout reports are gathered in a
 * ref, so the parent can learn when the whole row is measured and then scroll it through
 * `flatListRef`.
 */
import { memo, useRef, type ReactNode, type Ref } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { ScrollListHandle } from '@framework/platform/scroll/types';

import type { TabSingleMobileProps } from '../../atoms/selection/TabSingleMobile';
import { composeTestID } from '../../utils/composeTestID';

export interface TabCarouselProps {
  /** The tabs' titles, or the addresses of their pictures. */
  items: readonly string[];
  /** What a screen reader calls the picture tabs. */
  labels?: readonly string[];
  /**
   * Left out, no tab is selected.
   */
  selectedTabIndex?: number;
  onTabIndexChange?: (index: number) => void;
  type?: TabSingleMobileProps['type'];
  flatListRef?: Ref<ScrollListHandle>;
  /**
   * May run more than once: each layout report that arrives after the row is complete calls it
   * again.
   */
  onTabsReady?: () => void;
  onScrollToIndexFailed?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const TabCarousel = memo(function TabCarousel({
  items,
  labels,
  selectedTabIndex,
  onTabIndexChange,
  type = 'TEXT',
  flatListRef,
  onTabsReady,
  onScrollToIndexFailed,
  style,
  contentContainerStyle,
  tabStyle,
  testID = 'TabCarousel',
}: TabCarouselProps): ReactNode {
  const Divider = useAtom('Divider');
  const TabSingleMobile = useAtom('TabSingleMobile');
  const styles = useMoleculeStyles('tabCarouselStylesCreator');
  // A ref, so that recording a layout draws nothing again, and a set, so that a tab reporting
  // twice counts once.
  const measuredTabs = useRef(new Set<number>());

  function onTabLayout(_event: LayoutChangeEvent, index: number) {
    measuredTabs.current.add(index);
    // With three items, reports from tabs 0, 2 and 0 leave the size at 2 and nothing happens; tab
    // 1 then makes it 3. The comparison is `>=` because the set keeps its indexes if the list
    // becomes shorter.
    if (measuredTabs.current.size >= items.length) onTabsReady?.();
  }

  return (
    <View testID={testID} role="tablist">
      <Divider viewStyle={styles.divider} />
      <ScrollList
        ref={flatListRef}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal={false}
        data={items}
        initialNumToRender={items.length}
        // Several departments may lack a picture.
        keyExtractor={(item, index) => item || String(index)}
        style={style}
        contentContainerStyle={[styles.contentContainer, contentContainerStyle]}
        onScrollToIndexFailed={(failure) => {
          // A failure is passed on only when both figures are non-zero, so one reported while the
          // average length is still 0 stops here.
          if (failure.averageItemLength && failure.highestMeasuredFrameIndex)
            onScrollToIndexFailed?.();
        }}
        renderItem={({ item, index }) => (
          <TabSingleMobile
            testID={composeTestID(testID, 'touchable')}
            data={item}
            accessibilityLabel={labels?.[index]}
            index={index}
            type={type}
            isSelected={index === selectedTabIndex}
            style={tabStyle}
            imageContainerStyle={index === 0 && styles.firstTabStyle}
            onPress={onTabIndexChange}
            onLayout={onTabLayout}
          />
        )}
      />
    </View>
  );
});
