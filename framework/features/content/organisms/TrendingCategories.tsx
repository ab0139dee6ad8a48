/*
 * Shows trending categories in a carousel. The list is cut to its limit, reduced to complete and
 * active entries, and mapped to the carousel's item fields. A press is reported under the section
 * title and then passed on as a link. If nothing remains, an empty block takes the place of the
 * carousel.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { isActive, takeFirst, withFields } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { EmptyBlock } from '../molecules/EmptyBlock';

export interface TrendingCategoriesProps extends BlockProps {
  title?: string;
  variant?: string;
  items?: BannerPayloads['trendingCategoriesRoundels']['categories'];
  /** Inactive and incomplete entries count towards it. */
  maxItemsToRender?: number | string;
  containerStyle?: StyleProp<ViewStyle>;
  onCategoryPress?: (url: string) => void;
}

export const TrendingCategories = memo(function TrendingCategories(
  props: TrendingCategoriesProps,
): ReactNode {
  const { title, testID } = props;
  const CarouselCategory = useMolecule('CarouselCategory');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();

  // The cut comes before the filter, so a dropped entry is not replaced by a later one: with a
  // limit of 3 and an inactive second entry, two items are shown even if a fourth is active.
  // Swapping the steps would change which categories appear.
  const items = withFields(
    takeFirst(props.items, props.maxItemsToRender),
    'categoryName',
    'imgUrl',
    'deepLinkUrl',
  )
    .filter(isActive)
    .map(({ categoryName, subcategoryName, imgUrl, deepLinkUrl }) => ({
      title: categoryName,
      subtitle: subcategoryName,
      imgUrl,
      deepLinkUrl,
    }));
  // Kept below the hooks so that their order holds when the list turns empty or fills up between
  // renders.
  if (items.length === 0) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  return (
    <View testID={testID} style={props.containerStyle} onLayout={onLayout}>
      <CarouselCategory
        testID={composeTestID(testID, 'carouselCategory')}
        variant={props.variant}
        title={title}
        items={items}
        isCenterAlignment
        onCategoryPress={(item) => {
          // Reporting does not depend on the link or on a handler being present.
          reportClick({ header: title, elementName: item.title });
          if (item.deepLinkUrl) props.onCategoryPress?.(item.deepLinkUrl);
        }}
      />
    </View>
  );
});
