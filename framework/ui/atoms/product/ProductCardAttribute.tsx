/*
 * Shows one attribute of a product as a title with a colon and its value beside it. memo skips a
 * re-render while the props stay shallowly equal.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

export interface ProductCardAttributeProps {
  title?: string;
  description?: string | number;
  /**
   * When left out it counts as true; false strikes only the value through, not the title.
   */
  isAvailable?: boolean;
  testID?: string;
}

export const ProductCardAttribute = memo(function ProductCardAttribute({
  title,
  description,
  isAvailable = true,
  testID,
}: ProductCardAttributeProps): ReactNode {
  const styles = useAtomStyles('productCardAttributeStylesCreator');

  return (
    <View testID={testID} style={styles.row}>
      <Text testID={composeTestID(testID, 'title')} style={styles.attributeName}>
        {title}:
      </Text>
      <Text
        testID={composeTestID(testID, 'description')}
        style={[styles.attributeValue, !isAvailable && styles.unavailableAttributeValue]}
      >
        {description}
      </Text>
    </View>
  );
});
