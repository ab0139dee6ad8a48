/*
 * Holds the review screens outside the step-by-step flow: the reviews of one product, the user's
 * own reviews, and the choice of ordered products to review. Each reads its state from a registry
 * hook, gives loading, error and retry to a SuspenseView and passes the data on to its template.
 * The first two also put the number of reviews into the navigation title and use a plain title
 * when there is none.
 */
import { useLayoutEffect, type ReactNode } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function DetailedProductReviewScreen(): ReactNode {
  const { t } = useLocale();
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('DetailedProductReviewTemplate');
  const snackbar = useSnackbar();
  const list = useHook('useDetailedProductReviewData')();
  const report = useHook('useProductReviewReportData')(snackbar);

  // Until the first page arrives, the list that is held may be another product's.
  const count = !list.isLoading && !list.errorTexts && list.reviewData?.totalReviewsCount;
  // A count of 12 adds " (12)" to the translated title. While loading, after an error or with a
  // count of 0 the value is falsy, and the title stands alone.
  useHook('useHeaderNavigationOptions')({
    navigation: useAppNavigation(),
    navigationTitle: t('products.reviews') + (count ? ` (${count})` : ''),
  });

  // The arrow around the retry call keeps whatever SuspenseView passes to its callback from
  // reaching getDetailedProductReviewData as an argument.
  return (
    <SuspenseView
      testID="suspense_detailProductReview"
      loading={list.isLoading}
      error={list.errorTexts}
      onTryAgainPress={() => list.getDetailedProductReviewData()}
    >
      <Template {...list} {...report} snackBarProps={snackbar} />
    </SuspenseView>
  );
}

export function MyReviewsScreen(): ReactNode {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('MyReviewsTemplate');
  const { totalReviews, myReviewsData, ...list } = useHook('useMyReviewsData')();

  const title =
    totalReviews > 0
      ? t('myReviews.myReviewsHeaderTitle', { reviewsCount: totalReviews })
      : t('navigation.myReviews');
  // Running as a layout effect sets the title before the new content is painted. Since title is a
  // string, the effect repeats only when the text or the navigation object changes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <SuspenseView
      testID="suspenseView"
      loading={list.loading}
      error={list.errorTexts}
      onTryAgainPress={list.loadFirstPage}
    >
      <Template {...list} reviewList={myReviewsData} />
    </SuspenseView>
  );
}

export function MyOrdersSubmitReviewsScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('MyOrdersSubmitReviewsTemplate');
  const picker = useHook('useMyOrdersSubmitReviewsData')();

  // With no products the child is false, so neither the heading nor the continue button appears.
  // The explicit comparison matters, as a bare length would pass the number 0 on as a child.
  return (
    <SuspenseView
      testID="suspenseView"
      loading={picker.loading}
      error={picker.errorTexts}
      onTryAgainPress={picker.loadOrderData}
    >
      {picker.products.length > 0 && <Template {...picker} />}
    </SuspenseView>
  );
}
