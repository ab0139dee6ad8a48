/*
 * Joins the discount logic of the bag to its template. One hook supplies the form, the loading
 * flags and the handlers, and the form is put into Formik's context for the fields below.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export function ShoppingCartDiscountPdrScreen(): ReactNode {
  const { t } = useLocale();
  const Template = useTemplate('ShoppingCartDiscountPdrTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const logic = useHook('useShoppingCartBenefitsLogic')();

  useHook('useHeaderNavigationOptions')({
    navigation: logic.navigation,
    navigationTitle: t('navigation.shoppingCartDiscount'),
    onBackButtonPress: logic.navigateToShoppingCart,
  });

  // benefitsLoading holds back the whole screen, while discountLoading only reaches the template.
  // The spread comes first, so the props named after it win.
  return (
    <FormikProvider value={logic.form}>
      <SuspenseView testID="shopping_cart_discount_suspense" loading={logic.benefitsLoading}>
        <Template
          {...logic}
          isLoading={logic.discountLoading}
          infoString={logic.benefitInfoString}
          onAddPress={logic.addDiscount}
          onApplyPress={logic.onApplyBenefits}
        />
      </SuspenseView>
    </FormikProvider>
  );
}
