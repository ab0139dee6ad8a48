/*
 * Draws a row of category chips above a grid of photos. The template keeps no state: the photos,
 * the chips and the handlers all come from the data hook. A press on a chip goes to
 * onCategoryPress, and a press on a photo hands the whole item to onImagePress.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { useInstagramFeedCategoriesMediaScreenData } from '../hooks/categories';
import { getPhotoLabel } from '../model/photos';

export function InstagramFeedCategoriesMediaTemplate({
  data,
  categories,
  listProps,
  onCategoryPress,
  onImagePress,
}: ReturnType<typeof useInstagramFeedCategoriesMediaScreenData>): ReactNode {
  const ListItemsCounter = useAtom('ListItemsCounter');
  const FiltersList = useMolecule('FiltersList');
  const Grid = useMolecule('Grid');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useTemplateStyles('instagramFeedCategoriesMediaStylesCreator');

  // Used as the grid's header when there are no photos. The grid stays mounted either way, so
  // whatever listProps sets up on it still applies to an empty category.
  const noPhotos = (
    <View style={styles.counter}>
      <ListItemsCounter count={0} />
    </View>
  );

  // The chips are a sibling of the grid, so they stay in place while the photos scroll. listProps
  // is spread first, so the props written after it, such as data and keyExtractor, win over
  // entries of the same name.
  return (
    <View testID="instagramFeedCategoriesMediaPage" style={styles.page}>
      <View testID="instagramFeedCategoriesListContainer" style={styles.chips}>
        <FiltersList
          options={categories}
          onOptionPress={onCategoryPress}
          contentContainerStyle={styles.chipsRow}
        />
      </View>
      <Grid
        {...listProps}
        testID="instagramFeedCategoriesMediaList"
        data={data}
        keyExtractor={idKeyExtractor}
        contentContainerStyle={styles.grid}
        ListHeaderComponent={data.length === 0 ? noPhotos : undefined}
        renderItem={({ item, index }) => (
          <Pressable
            role="button"
            aria-label={getPhotoLabel(item)}
            onPress={() => onImagePress(item)}
          >
            <ImageContainer
              testID={`instagramFeedCategoriesMedia_${index}`}
              source={{ uri: item.imageUri }}
              style={styles.tile}
            />
          </Pressable>
        )}
      />
    </View>
  );
}
