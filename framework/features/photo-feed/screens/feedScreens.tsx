/*
 * Connects the photo feed's screens to their parts. Each screen looks up its template and hooks in
 * the registry by name, and spreads what a hook returns into the template as props. The two
 * category screens put SuspenseView in between and hand it the loading flag, the error and the
 * retry handler. The other screens draw their template without that step.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';

export function InstagramFeedCategoryScreen(): ReactNode {
  const Template = useTemplate('InstagramFeedCategoryTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // Called for its effect alone, since nothing here reads a result.
  useHook('useInstagramFeedCategoryHeader')();
  const logic = useHook('useInstagramFeedCategoryData')();

  return (
    <SuspenseView
      testID="instagramFeed_category"
      loading={logic.isLoading}
      error={logic.errorTexts}
      onTryAgainPress={logic.getInstagramFeedCategory}
    >
      <Template {...logic} />
    </SuspenseView>
  );
}

export function InstagramFeedCategoriesMediaScreen(): ReactNode {
  const Template = useTemplate('InstagramFeedCategoriesMediaTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  useHook('useInstagramFeedCategoriesMediaScreenHeader')();
  const logic = useHook('useInstagramFeedCategoriesMediaScreenData')();

  return (
    <SuspenseView
      testID="suspense_instagramFeedCategoriesMedia"
      loading={logic.isInitialLoading}
      error={logic.error}
      onTryAgainPress={logic.onTryAgainPress}
    >
      <Template {...logic} />
    </SuspenseView>
  );
}

export function InstagramFeedExploringStyleScreen(): ReactNode {
  const Template = useTemplate('InstagramFeedExploringStyleTemplate');
  useHook('useInstagramFeedExploringStyleHeader')();
  useHook('useInstagramFeedExploringStyleReview')();
  const logic = useHook('useInstagramFeedExploringStyleLogic')();

  // The product row inside the template calls useAnalyticsContext, so the provider has to sit
  // above the whole template.
  return (
    <AnalyticsProvider {...logic.productListAnalyticsHandlers}>
      <Template {...logic} />
    </AnalyticsProvider>
  );
}

export function InstagramFeedReportPhotoScreen(): ReactNode {
  const Template = useTemplate('InstagramFeedReportPhotoTemplate');
  useHook('useInstagramFeedReportPhotoHeader')();
  const { formik, ...form } = useHook('useInstagramFeedReportPhoto')();
  // The hooks all run before this return, which keeps their order the same from render to render.
  // The default that the toggles give this hook has no formik, and then the screen draws nothing.
  if (!formik) return null;

  return (
    <FormikProvider value={formik}>
      <Template {...form} />
    </FormikProvider>
  );
}

export function InstagramFeedReportPhotoSuccessScreen(): ReactNode {
  const Template = useTemplate('InstagramFeedReportPhotoSuccessTemplate');
  // Here the header hook also supplies the template's props, namely the handler of the continue
  // button.
  return <Template {...useHook('useInstagramFeedReportPhotoSuccessHeader')()} />;
}
