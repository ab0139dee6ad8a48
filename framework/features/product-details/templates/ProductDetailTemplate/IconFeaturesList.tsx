/*
 * Lists icon features, or shows one block of a fixed height while they load. `memo` skips a render
 * as long as `data` is the same array, so a caller should not build it anew each time. Rows are
 * keyed by icon name, or by index without one, so names must not repeat within a list.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import type { IconFeatureListItemProps } from '@framework/ui/molecules/text/IconFeatureListItem';

const LOADER_HEIGHT = 216;

interface IconFeaturesListProps {
  data: readonly IconFeatureListItemProps[];
  loading: boolean;
}

export const IconFeaturesList = memo(function IconFeaturesList({
  data,
  loading,
}: IconFeaturesListProps): ReactNode {
  const RectangleLoader = useAtom('RectangleLoader');
  const IconFeatureListItem = useMolecule('IconFeatureListItem');
  const styles = useTemplateStyles('productDetailStylesCreator');

  return (
    <View testID="deliveryFeatures" style={styles.featureListContainer}>
      {loading ? (
        <RectangleLoader testID="deliveryFeatures_loader" width="100%" height={LOADER_HEIGHT} />
      ) : (
        data.map((entry, index) => (
          <IconFeatureListItem key={entry.icon.name ?? index} {...entry} />
        ))
      )}
    </View>
  );
});
