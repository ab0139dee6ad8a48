/*
 * Shows the detailed information of a product, with its loading state, error and retry handled by
 * SuspenseView.
 */
import type { ReactNode } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function ProductDetailInfoScreen(): ReactNode {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const ProductDetailInfoTemplate = useTemplate('ProductDetailInfoTemplate');
  const SuspenseView = useOrganism('SuspenseView');

  // Status and retry are picked out for SuspenseView. The rest is passed on whole, so a field
  // added to the hook reaches the template without a change here.
  const { isLoading, errorTexts, getProductDetailsInfo, ...information } = useHook(
    'useProductDetailInfoData',
  )();
  const webviewStyles = useHook('useProductDetilaInfoCssStyles')();
  useHook('useHeaderNavigationOptions')({
    navigation,
    navigationTitle: t('navigation.productDetailInfo'),
  });

  return (
    <SuspenseView
      testID="suspense_productDetailInfo"
      loading={isLoading}
      error={errorTexts}
      onTryAgainPress={getProductDetailsInfo}
    >
      <ProductDetailInfoTemplate {...information} webviewStyles={webviewStyles} />
    </SuspenseView>
  );
}
