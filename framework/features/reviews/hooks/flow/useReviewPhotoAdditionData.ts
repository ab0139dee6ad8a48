/*
 * Collects the state and handlers for the step that adds photos to a review, at most two. Photos
 * sit in the store as two lists, those just picked and those already uploaded, and the step shows
 * them joined, picked ones first. Choosing a source closes the menu and runs the picker, whose
 * result is added to the picked list. Next uploads that list and moves on when the upload
 * succeeds, or moves on at once if nothing is waiting there.
 */
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { RequestError } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { ImagePickerType } from '@framework/services/device/imagePickerService';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  addPickedPhoto,
  deletePhotoUploadedForSubmit,
  pickUpReviewPhotosRequest,
  resetSubmitReviewStepDataByName,
  uploadReviewPhotosRequest,
  withdrawPickedPhoto,
} from '../../model/actions';
import {
  selectSubmitReviewStepsData,
  selectUploadedPhotosDataForSubmit,
} from '../../model/selectors';
import { useReviewStep } from './useReviewFlow';

const MAX_PHOTOS = 2;

export function useReviewPhotoAdditionData() {
  const dispatch = useDispatch();
  const { productImageUrl, goToNextStep, skip } = useReviewStep('photoAddition');
  const snackbarProps = useSnackbar();
  const menuProps = useBottomMenu();
  const { pickedPhotos: picked } = useSelector(selectSubmitReviewStepsData);
  const uploaded = useSelector(selectUploadedPhotosDataForSubmit);
  // The order matters: onDeletePhotoPress reads a position in this list as an index into picked
  // first, then into uploaded. Anything past the second photo is cut from view, not from the
  // store.
  const photosUrls = useMemo(
    () => [...picked.map(({ uri }) => uri), ...uploaded].slice(0, MAX_PHOTOS),
    [picked, uploaded],
  );

  const showError = ({ text }: ErrorTexts) => snackbarProps.show(failure(text));

  const pick = useOwnRequest(pickUpReviewPhotosRequest, {
    errorGroup: 'productReview',
    onSuccess: (photo) => void dispatch(addPickedPhoto(photo)),
    onError(texts) {
      const error = texts.originalError;
      // Backing out of the picker is a choice, not a failure, so it shows no message.
      if (error instanceof RequestError && error.error_code !== 'ERROR_IMAGE_PICKER_CANCELED')
        showError(texts);
    },
  });

  const upload = useOwnRequest(uploadReviewPhotosRequest, {
    errorGroup: 'productReview',
    onSuccess: goToNextStep,
    onError: showError,
  });

  return {
    productImageUrl,
    photosUrls,
    snackbarProps,
    menuProps,
    isPhotosUploading: upload.loading,
    // A photo added during an upload would be left out of it.
    isAddPhotoActive: photosUrls.length < MAX_PHOTOS && !upload.loading,
    onAddPhotoPress: menuProps.open,
    onActionPress: useStaticCallback((source: ImagePickerType) => {
      menuProps.close();
      pick.send(source);
    }),
    onDeletePhotoPress: useStaticCallback((position: number) => {
      // With one picked and one uploaded photo, position 1 finds nothing in picked and deletes
      // uploaded index 1 - 1 = 0.
      const photo = picked[position];
      dispatch(
        photo ? withdrawPickedPhoto(photo) : deletePhotoUploadedForSubmit(position - picked.length),
      );
    }),
    onNextButtonPress: useStaticCallback(() =>
      picked.length > 0 ? upload.send({ photos: picked }) : goToNextStep(),
    ),
    onSkipButtonPress: useStaticCallback(() => {
      dispatch(resetSubmitReviewStepDataByName('pickedPhotos'));
      skip('uploadedPhotos');
    }),
  };
}
