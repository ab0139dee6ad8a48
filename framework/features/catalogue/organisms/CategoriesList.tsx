/*
 * Lays categories out in rows of equal columns and draws each through the registered
 * CategoryMenuNested. The number of rows follows from the number of categories, up to a limit, and
 * each row takes its own slice of the list. The look and the press handler are handed on as they
 * come.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useOrganism, useOrganismStyles } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CategoryMenuItem, CategoryMenuNestedProps } from './CategoryMenuNested';

export interface CategoriesListProps<Item> {
  categories: readonly Item[];
  numberOfColumns: number;
  /** Categories beyond these rows are left out. */
  numberOfRows: number;
  handleCategoryPress: (category: Item) => void;
  itemVariation?: CategoryMenuNestedProps<Item>['variation'];
  itemType?: CategoryMenuNestedProps<Item>['categoryListItemType'];
  textColor?: string;
  customFontPreset?: TextStyle;
  styles?: { cardTitle?: StyleProp<TextStyle> };
  testID?: string;
}

export function CategoriesList<Item extends CategoryMenuItem>(
  props: CategoriesListProps<Item>,
): ReactNode {
  const { categories, numberOfColumns, numberOfRows } = props;
  const CategoryMenuNested = useOrganism('CategoryMenuNested');
  const styles = useOrganismStyles('categoriesListStylesCreator');
  const isTiled = numberOfColumns > 1;
  // Seven categories in 3 columns need ceil(7 / 3) = 3 rows; with numberOfRows at 2, the first six
  // are shown. An empty list gives no rows.
  const rowCount = Math.min(numberOfRows, Math.ceil(categories.length / numberOfColumns));

  // With three rows, the last slice is 6 to 9 and holds one item. No filler cells are added, so
  // flex: 1 stretches it over the full width.
  return Array.from({ length: rowCount }, (_, row) => (
    <View key={row} testID={composeTestID(props.testID, 'columnContainer')} style={styles.row}>
      {categories.slice(row * numberOfColumns, (row + 1) * numberOfColumns).map((item, column) => (
        <View key={column} style={styles.item}>
          <CategoryMenuNested
            testID={`CategoryMenuItem${column}`}
            item={item}
            variation={props.itemVariation}
            categoryListItemType={props.itemType}
            categoryTitleTintColor={props.textColor}
            customFontPreset={props.customFontPreset}
            containerStyle={isTiled && styles.tile}
            titleStyle={[isTiled && styles.tileTitle, props.styles?.cardTitle]}
            onPress={props.handleCategoryPress}
          />
        </View>
      ))}
    </View>
  ));
}
