import { CommonActions } from '@react-navigation/native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';

const searchStack = {
  index: 1,
  routes: [{ name: 'productCategories' }, { name: 'productSearch', params: { clearInput: false } }],
};
const tabs = { routes: [{ name: 'search', state: searchStack }] };

export function useProductDetailsNavigation() {
  const navigation = useAppNavigation();
  const openSearchScreen = useStaticCallback(() =>
    navigation.dispatch(
      CommonActions.reset({ index: 0, routes: [{ name: 'bottomTab', state: tabs }] }),
    ),
  );
  return { openSearchScreen };
}
