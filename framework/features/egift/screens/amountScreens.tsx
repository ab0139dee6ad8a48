/*
 * Lets a shopper enter how much of an eGift card to spend, either as a new redemption or as a
 * change to one already in the cart. In both cases the page hook's result feeds the amount hook,
 * which makes the form, and both reach the same template together with the linking props. A card
 * flagged isNullAmountCard or isExpired gets another template instead, which receives the page's
 * data alone.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function EGiftSpendingAmountScreen(): ReactNode {
  const Template = useTemplate('EGiftAmountTemplate');
  const EmptyTemplate = useTemplate('EGiftAmountEmptyTemplate');
  const page = useHook('useEGiftUpdateSpendingAmountLogic')();
  // The amount hook works on the page's data, so page has to be created first. The field props are
  // spread after page in the template and win where names coincide.
  const { form, ...field } = useHook('useEGiftAmountLogic')(page);
  const linking = useHook('useCheckoutEGiftLinkingLogic')();

  return (
    <FormikProvider value={form}>
      {page.isNullAmountCard ? (
        <EmptyTemplate {...page} />
      ) : (
        <Template {...page} {...field} {...linking} />
      )}
    </FormikProvider>
  );
}

export function EGiftUpdateRedeemedAmountScreen(): ReactNode {
  const Template = useTemplate('EGiftAmountTemplate');
  const ExpiredTemplate = useTemplate('EGiftAmountExpiredTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const page = useHook('useEGiftUpdateRedeemedAmountLogic')();
  const { form, ...field } = useHook('useEGiftAmountLogic')(page);
  const linking = useHook('useCheckoutEGiftLinkingLogic')();

  return (
    <FormikProvider value={form}>
      <SuspenseView
        testID="egift-redeemed-amount-suspense"
        error={page.errorTexts}
        onTryAgainPress={page.clearError}
      >
        {page.card.isExpired ? (
          <ExpiredTemplate {...page} />
        ) : (
          <Template {...page} {...field} {...linking} />
        )}
      </SuspenseView>
    </FormikProvider>
  );
}

/** Spending needs no code of its own, so no step leads here. */
export function EGiftSpendingAmountOtpScreen(): ReactNode {
  return null;
}
