/*
 * Shows the chosen photos in a carousel with a delete icon on its items, or a placeholder while
 * there are none, and a link for adding more. It keeps no state: presses go to the caller, and the
 * card changes once new `items` come in.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface AddPhotoCardProps {
  /**
   * Handed to the carousel as they are. Their order matters, since a deletion is reported by
   * position.
   */
  items: readonly string[];
  /**
   * When false the link is left out altogether, not shown as disabled.
   */
  isAddPhotoActive: boolean;
  onAddPhotoPress: () => void;
  /**
   * The index refers to `items` as last rendered, so the caller's own list has to be in the same
   * order.
   */
  onDeletePhotoPress: (index: number) => void;
  testID?: string;
}

export function AddPhotoCard({ items, testID, ...props }: AddPhotoCardProps): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const Icon = useAtom('Icon');
  const ImageCarousel = useMolecule('ImageCarousel');
  const styles = useOrganismStyles('addPhotoCardStylesCreator');
  // Decides two things together: carousel or placeholder, and the link's wording, `addPhoto` for
  // an empty list and `addMorePhoto` from the first photo on.
  const hasPhotos = items.length > 0;

  return (
    <View testID={testID} style={styles.container}>
      {hasPhotos ? (
        <ImageCarousel
          testID={composeTestID(testID, 'imageCarousel')}
          size="L"
          items={items}
          itemIconName="Trash"
          onItemIconPress={props.onDeletePhotoPress}
          style={styles.carousel}
        />
      ) : (
        <View testID={composeTestID(testID, 'placeholder')} style={styles.placeholder}>
          <Icon testID={composeTestID(testID, 'placeholderIcon')} name="Image" size={44} />
        </View>
      )}
      {props.isAddPhotoActive && (
        <View>
          <Hyperlink
            testID={composeTestID(testID, 'link')}
            size="S"
            text={t(`productReview.submitReview.${hasPhotos ? 'addMorePhoto' : 'addPhoto'}`)}
            onPress={props.onAddPhotoPress}
          />
        </View>
      )}
    </View>
  );
}
