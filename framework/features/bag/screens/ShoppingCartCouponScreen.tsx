/*
 * Connects the coupon form to its template: the logic hook supplies the form, its submit handler
 * and the loading state, and the provider lets the template's input find the form by context. The
 * header's back button leads to the bag through the same hook.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function ShoppingCartCouponScreen(): ReactNode {
  const { t } = useLocale();
  const Template = useTemplate('ShoppingCartCouponTemplate');
  const logic = useHook('useShoppingCartCouponLogic')();

  useHook('useHeaderNavigationOptions')({
    navigation: logic.navigation,
    navigationTitle: t('navigation.shoppingCartCoupon'),
    onBackButtonPress: logic.navigateToShoppingCart,
  });

  return (
    <FormikProvider value={logic.form}>
      <Template
        isLoading={logic.loading}
        applyButtonDisabled={logic.applyButtonDisabled}
        onApplyPress={logic.handleSubmit}
      />
    </FormikProvider>
  );
}
