/*
 * Runs the last step of the review flow: it takes a nickname, gathers the answers of all steps
 * into one payload and submits it. The typed nickname is mirrored to the store, while the payload
 * is read from the store at the moment of sending. Success moves on through goOn. A failure either
 * keeps the shopper here to choose another nickname or opens the failure screen, which receives
 * the payload for another try.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { fetchFingerPrintRequest } from '@framework/core/app/actions';
import { selectFingerPrint } from '@framework/core/app/selectors';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { selectUserDetails } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { updateProductReviewNickName } from '../../model/actions';
import { formatDateWithMonthWithYear } from '../../model/dates';
import {
  selectPreparedSubmitReviewConfig,
  selectSubmitReviewStepsData,
  selectSubmittedPhotos,
} from '../../model/selectors';
import type { SubmitProductReviewPayload } from '../../model/types';
import { useLeaveOnceReviewed, useReviewFlow } from './useReviewFlow';
import { useStepForm } from './useStepForm';
import { isNicknameTaken, useSubmission } from './useSubmission';
import { useValidationSchema } from './useValidationSchema';

function preparePayload(
  state: RootState,
  productId: string,
  userNickname: string,
): SubmitProductReviewPayload {
  const { productRating, reviewSummary, secondaryRating, questionnaire } =
    selectSubmitReviewStepsData(state);
  // Every field is a string: a rating of 4 becomes '4', and a missing one becomes ''. In
  // dynamicOptions a later spread wins on an equal key, so photos override questionnaire answers,
  // and those override secondary ratings.
  return {
    rating: String(productRating ?? ''),
    title: reviewSummary.summary,
    reviewText: reviewSummary.body,
    userNickname,
    userEmail: selectUserDetails(state).email ?? '',
    dynamicOptions: JSON.stringify({
      ...secondaryRating,
      ...questionnaire,
      ...selectSubmittedPhotos(state),
    }),
    productId,
    fp: selectFingerPrint(state) ?? '',
    agreedToTermsAndConditions: 'true',
    userDate: formatDateWithMonthWithYear(new Date()),
  };
}

export function useReviewFinalizationData() {
  const { t } = useLocale();
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const { params, productCode, productImageUrl, goOn } = useReviewFlow();
  const { user } = useSelector(selectPreparedSubmitReviewConfig);
  const validationSchema = useValidationSchema({ nickName: user.nickname });
  const snackBarProps = useSnackbar();
  // Holds the payload last sent, for onFailure to read. It is a ref because nothing drawn depends
  // on it.
  const sent = useRef<SubmitProductReviewPayload>(null);
  const [takenNickname, setTakenNickname] = useState('');

  const fingerPrint = useSelector(selectFingerPrint);
  useLayoutEffect(() => {
    // Requested only while the store has none. If it has not arrived by the time of sending, the
    // payload carries an empty string.
    if (!fingerPrint) store.dispatch(fetchFingerPrintRequest());
  }, [fingerPrint, store]);

  const { submit, isLoading, isSender } = useSubmission({
    onSuccess: goOn,
    onFailure(error, message, isTold) {
      const requestPayload = sent.current;
      if (!requestPayload) return;
      const isTaken = isNicknameTaken(error);
      // Remembered before the isTold check, so the next button stays disabled for this same
      // nickname even if the message was shown elsewhere.
      if (isTaken) setTakenNickname(requestPayload.userNickname);
      if (isTold) return;
      // The flow's params go along because useReviewFlow reads them from the route on the failure
      // screen too.
      if (!isTaken)
        return navigation.navigate('reviewSubmissionFailure', {
          ...params,
          message,
          requestPayload,
        });

      snackBarProps.show(
        failure(t('productReview.submitReview.duplicateNicknameErrorTitle'), {
          description: t('productReview.submitReview.duplicateNicknameErrorDescription'),
        }),
      );
    },
  });

  // With isSender this step does not close itself over its own review; goOn decides where that one
  // leads.
  useLeaveOnceReviewed(isSender);

  const form = useStepForm({
    initialValues: { nickName: useSelector(selectSubmitReviewStepsData).nickName },
    validationSchema,
    onSubmit({ nickName }) {
      // Stored before submitting, so that a failure finds the payload it belongs to.
      sent.current = preparePayload(store.getState(), productCode, nickName);
      submit(sent.current);
    },
  });
  const { nickName } = form.values;
  // Keeps the nickname for a return to this step, where initialValues reads it from the store.
  useEffect(() => {
    store.dispatch(updateProductReviewNickName(nickName));
  }, [store, nickName]);

  return {
    form,
    productImageUrl,
    snackBarProps,
    isLoading,
    isNextButtonDisabled: !nickName.trim() || !form.isValid || nickName === takenNickname,
    onNextButtonPress: useStaticCallback(() => void form.submitForm()),
  };
}
