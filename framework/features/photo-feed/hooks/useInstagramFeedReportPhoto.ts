/*
 * Holds the form with which a user reports a photo, made of an email address and a reason.
 * Submitting validates both and sends them with the photo id from the route. Success moves on to a
 * confirmation screen, and failure shows a snackbar.
 */
import type { FormikContextType } from 'formik';
import { object, string } from 'yup';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { EMAIL_VALIDATE_REGEX } from '@framework/ui/forms/patterns';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar, type SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { reportInstagramFeedMediaRequest } from '../model/actions';

const initialValues = { email: '', reason: '' };

/**
 * Both fields are trimmed before the checks, so spaces alone count as missing. Leaving the empty
 * string out of the pattern check means that an empty email gets only the "required" message, not
 * the "invalid" one as well. The messages are translation keys.
 */
const validationSchema = object({
  email: string()
    .trim()
    .matches(EMAIL_VALIDATE_REGEX, { message: 'validation.invalidEmail', excludeEmptyString: true })
    .required('validation.emptyEmail'),
  reason: string().trim().required('validation.reasonToRemovePhotoNeeded'),
});

export interface ReportForm {
  /** Absent while reporting is switched off. */
  formik?: FormikContextType<typeof initialValues>;
  onReportPress: () => void;
  isReportSending: boolean;
  /**
   * True while either field is blank. A malformed address leaves the button enabled, so that a
   * press can bring up its validation message.
   */
  isReportButtonDisabled: boolean;
  errorSnackBarProps: SnackbarController;
}

export function useInstagramFeedReportPhoto(): ReportForm {
  const navigation = useAppNavigation();
  const { mediaId } = useRouteParams('instagramFeedReportPhoto');
  const { t } = useLocale();
  const errorSnackBarProps = useSnackbar();

  const report = useOwnRequest(reportInstagramFeedMediaRequest, {
    onSettled: tellIfAway(t('instagramFeedReportPhoto.successText')),
    // Replacing takes the form off the stack, so going back from the confirmation does not return
    // to it.
    onSuccess: () => navigation.replace('instagramFeedReportPhotoSuccess'),
    onError({ text }, _id, isTold) {
      // A failure that has already been told is not shown a second time.
      if (!isTold) errorSnackBarProps.show(failure(text));
    },
  });
  const formik = useForm({
    initialValues,
    validationSchema,
    onSubmit: (values) => report.send({ mediaId, ...values }),
  });

  return {
    formik,
    errorSnackBarProps,
    onReportPress: useStaticCallback(() => void formik.submitForm()),
    isReportSending: report.loading,
    isReportButtonDisabled: Object.values(formik.values).some((value) => !value.trim()),
  };
}
