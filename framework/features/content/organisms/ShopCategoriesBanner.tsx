/*
 * Shows shop categories as a grid of image blocks with an optional title. Payload entries are
 * converted to the shape CategoriesList takes, and a press on one comes back in that same shape,
 * is reported and then passed on as a URL. With no categories left, an empty block replaces the
 * section.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { withFields } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { preset } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';

export type ShopCategoriesBannerProps = BlockProps &
  BannerPayloads['shopByCategory'] & { onLinkPress?: (url: string) => void };

export const ShopCategoriesBanner = memo(function ShopCategoriesBanner(
  props: ShopCategoriesBannerProps,
): ReactNode {
  const { title, testID } = props;
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const CategoriesList = useOrganism('CategoriesList');
  const styles = useOrganismStyles('shopCategoriesBannerStylesCreator');
  const { fontPresets } = useTheme();
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();

  // Renames the fields for the list: imageURL becomes imageUrl and deepLinkUrl becomes url_path.
  // The press handler below reads url_path, so the two places must change together.
  const categories = withFields(props.categories, 'title', 'imageURL', 'deepLinkUrl').map(
    (entry) => ({ title: entry.title, imageUrl: entry.imageURL, url_path: entry.deepLinkUrl }),
  );
  if (categories.length === 0) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  // With neither grid setting, six categories give six rows of one column. The fallbacks differ:
  // || also turns a column count of 0 into 1, whereas ?? replaces only a missing row count and
  // lets 0 through.
  return (
    <View testID={testID} style={[styles.container, props.containerStyle]} onLayout={onLayout}>
      {!!title && (
        <TextSectionTitle
          testID={composeTestID(testID, 'title')}
          title={title}
          containerStyle={styles.title}
        />
      )}
      <CategoriesList
        testID={composeTestID(testID, 'categoriesList')}
        categories={categories}
        numberOfRows={props.numberOfRows ?? categories.length}
        numberOfColumns={props.numberOfColumns || 1}
        itemVariation="image"
        itemType="block"
        textColor={props.textColor}
        customFontPreset={preset(fontPresets, props.presetName)}
        handleCategoryPress={(category) => {
          reportClick({ elementName: category.title });
          // url_path holds the entry's original deepLinkUrl, so the caller gets the link from the
          // payload.
          props.onLinkPress?.(category.url_path);
        }}
      />
    </View>
  );
});
