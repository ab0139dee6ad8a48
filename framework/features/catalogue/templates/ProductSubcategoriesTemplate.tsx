import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';

import type { ShopCategory } from '../model/categories';

export interface ProductSubcategoriesTemplateProps {
  categoriesList: ShopCategory[];
  onCategoryPress: (category: ShopCategory) => void;
  listItemType?: 'category';
  showListBottomDivider?: boolean;
  onLayout?: () => void;
}

export function ProductSubcategoriesTemplate({
  categoriesList,
  onCategoryPress,
  listItemType,
  showListBottomDivider,
  onLayout,
}: ProductSubcategoriesTemplateProps): ReactNode {
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');

  const renderRow = (item: ShopCategory, index: number) => {
    const row = { item, testID: `categoryRow_${index + 1}`, onPress: onCategoryPress };
    return listItemType ? (
      <ListItem {...row} type={listItemType} withHiddenImage withNavigationIcon />
    ) : (
      <ListItem {...row} title={item.title} />
    );
  };

  return (
    <List
      items={categoriesList}
      renderRow={renderRow}
      keyExtractor={({ id }) => id}
      showBottomDivider={showListBottomDivider}
      alwaysBounceVertical={false}
      onLayout={onLayout}
    />
  );
}
