import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { selectSearchCategoriesItemsTintColor } from '@framework/core/user/selectors';

import { selectDepartmentMenu, selectSelectedRootCategory } from '../model/selectors';
import { useCategoriesLoading } from './useCategoriesLoading';
import { useDepartmentPage } from './useDepartmentPage';
import { useDepartmentTabs } from './useDepartmentTabs';

function selectTintColor(state: RootState) {
  const department = selectSelectedRootCategory(state)?.tagManagerAttributes.category;
  const colours = selectSearchCategoriesItemsTintColor(state) || {};
  return department && colours[department.toLowerCase()];
}

export function useProductCategoriesData() {
  const navigation = useAppNavigation();
  const { onProductCategoryPress } = useHook('useProductCategoriesPress')();

  return {
    ...useCategoriesLoading(),
    ...useDepartmentPage(),
    ...useDepartmentTabs(onProductCategoryPress),
    categoriesListForSelectedDepartment: useSelector(selectDepartmentMenu),
    categoryItemsTintColor: useSelector(selectTintColor),
    imageVariation: 'default' as const,
    handleCategoryPress: onProductCategoryPress,
    handleSearchBarPress: useStaticCallback(() =>
      navigation.navigate('productSearch', { clearInput: true }),
    ),
  };
}
