/*
 * Puts the gift card editor into the bag's form context, so that its fields and the amounts on
 * offer follow the same form.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useOrganism } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { ShoppingCartTemplateProps } from './types';

export function GiftCardSheet({ form, ...props }: ShoppingCartTemplateProps): ReactNode {
  const GiftCardBottomSelector = useOrganism('GiftCardBottomSelector');
  const { t } = useLocale();
  // Comes after the hooks, which must run in the same order on every render whether or not there
  // is a form.
  if (!form) return null;

  // The amounts belong to the card style chosen in the form; an index without a style gives
  // `undefined`.
  return (
    <FormikProvider value={form}>
      <GiftCardBottomSelector
        testID="giftCardBottomSelector"
        menuProps={props.cardMenu}
        stylesData={props.cardMenuStyles}
        amountData={props.cardMenuStyles[form.values.styleIndex]?.amount}
        dataIsLoading={props.isCardDataLoading}
        loading={props.isUpdateCardLoading}
        error={props.cardDataError}
        buttonTitle={t('shopping_cart.updateInBag')}
        onTryAgainPress={props.loadCardData}
        onBlurCustomGiftCardValue={props.onBlurCustomGiftCardValue}
      />
    </FormikProvider>
  );
}
