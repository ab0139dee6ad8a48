/*
 * Connects the steps of the review submission flow to their data hooks and templates, which are
 * looked up by name in the registry. A screen sets the header for its step, calls the data hook
 * and spreads the result into the template as props. The first step and the failure step put a
 * SuspenseView around the template, so loading is handled outside it. The two steps with a Formik
 * form publish it through context instead of passing it as a prop.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function ReviewGeneralRatingScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('ReviewGeneralRatingTemplate');
  // The whole result goes to the template, but loading, error and getSubmitReviewConfig are also
  // read here, so a retry runs the hook's own config loading again.
  const step = useHook('useReviewGeneralRatingData')();
  useHook('useSubmitReviewScreensHeader')('reviewGeneralRating');

  return (
    <SuspenseView
      testID="suspenseView"
      loading={step.loading}
      error={step.error}
      onTryAgainPress={step.getSubmitReviewConfig}
    >
      <Template {...step} />
    </SuspenseView>
  );
}

export function ReviewSecondaryRatingScreen(): ReactNode {
  const Template = useTemplate('ReviewSecondaryRatingTemplate');
  useHook('useSubmitReviewScreensHeader')('secondaryRating');
  // The hook is called inside the JSX, yet on each render and under no condition, so the order of
  // hooks stays fixed.
  return <Template {...useHook('useReviewSecondaryRatingData')()} />;
}

export function ReviewQuestionnaireScreen(): ReactNode {
  const Template = useTemplate('ReviewQuestionnaireTemplate');
  useHook('useSubmitReviewScreensHeader')('questionnaire');
  return <Template {...useHook('useReviewQuestionnaireData')()} />;
}

export function WritingReviewSummaryScreen(): ReactNode {
  const Template = useTemplate('WritingReviewSummaryTemplate');
  // The template's props leave the form out: its fields find it by name through FormikProvider and
  // would have no form without that wrapper.
  const { form, ...step } = useHook('useWritingReviewSummaryData')();
  useHook('useSubmitReviewScreensHeader')('writingReviewSummary');

  return (
    <FormikProvider value={form}>
      <Template {...step} />
    </FormikProvider>
  );
}

export function ReviewPhotoAdditionScreen(): ReactNode {
  const Template = useTemplate('ReviewPhotoAdditionTemplate');
  useHook('useSubmitReviewScreensHeader')('photoAddition');
  return <Template {...useHook('useReviewPhotoAdditionData')()} />;
}

export function ReviewFinalizationScreen(): ReactNode {
  const Template = useTemplate('ReviewFinalizationTemplate');
  // isLoading is split off and handed on as isSubmitReviewPending, which the template turns into a
  // loading submit button.
  const { form, isLoading, ...step } = useHook('useReviewFinalizationData')();
  useHook('useSubmitReviewScreensHeader')('reviewSubmission');

  return (
    <FormikProvider value={form}>
      <Template {...step} isSubmitReviewPending={isLoading} />
    </FormikProvider>
  );
}

export function ReviewSubmissionFailureScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('ReviewSubmissionFailureTemplate');
  // The same controller goes to the data hook and to the template, so what the hook reports can
  // appear in the snackbar the template renders.
  const snackbar = useSnackbar();
  const step = useHook('useReviewSubmissionFailureData')(snackbar);
  useHook('useReviewSubmissionScreenHeader')();

  return (
    <SuspenseView testID="suspenseView" loading={step.isLoading}>
      <Template {...step} snackBarProps={snackbar} />
    </SuspenseView>
  );
}

export function ReviewListSubmissionSuccessScreen(): ReactNode {
  const Template = useTemplate('ReviewListSubmissionSuccessTemplate');
  // The data has to be read before the header is set, because the header needs currentProductIndex
  // from it.
  const step = useHook('useReviewListSubmissionSuccessData')();
  useHook('useReviewSubmissionScreenHeader')({ currentProductIndex: step.currentProductIndex });
  return <Template {...step} />;
}
