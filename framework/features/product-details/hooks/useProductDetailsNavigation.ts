/*
 * Hands out one callback that opens the product search inside the search navigator with
 * `clearInput` off, so no clearing is asked for.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';

export function useProductDetailsNavigation() {
  const navigation = useAppNavigation();
  const openSearchScreen = useStaticCallback(() =>
    navigation.navigate('search', { screen: 'productSearch', params: { clearInput: false } }),
  );
  return { openSearchScreen };
}
