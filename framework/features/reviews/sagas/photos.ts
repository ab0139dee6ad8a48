/*
 * Lets the customer pick a photo for a review and uploads the chosen ones. Picking checks the
 * permission, opens the picker and validates the photo before reporting it. Uploading sends the
 * photos side by side and reports the records of those still wanted. A photo deleted meanwhile is
 * filtered out at the end, whereas closing the flow or skipping the photo step abandons the whole
 * batch.
 */
import type { Action } from '@reduxjs/toolkit';
import { actionChannel, call, flush, put, select } from 'typed-redux-saga';

import { selectParamsForListOfReviewsRequest } from '@framework/core/app/selectors';
import { PRODUCT_REVIEWS_IMAGE_UPLOAD_MAX_SIZE_BYTES } from '@framework/core/constants/reviews';
import {
  createImagePickerErrorPreset,
  createImagePickerErrorSizeLimitPreset,
  RequestError,
} from '@framework/core/errors/RequestError';
import { abandonRequest } from '@framework/core/requests/actions';
import { abandonOn } from '@framework/core/sagas/abandonOn';
import type { Saga } from '@framework/core/sagas/types';
import type { PickedPhoto } from '@framework/platform/imagePicker';
import { isAndroid } from '@framework/platform/os';
import { imagePickerService, ImagePickerType } from '@framework/services/device/imagePickerService';
import { injectNetworkService } from '@framework/services/inject';
import { validateImage } from '@framework/ui/utils/validateImage';

import * as actions from '../model/actions';
import { prepareReviewPhotoToUpload } from '../model/form';

async function pickPhoto(source: ImagePickerType) {
  const photo = await imagePickerService.open(source);
  const { isImageValid, isImageSizeValid } = validateImage(
    photo,
    PRODUCT_REVIEWS_IMAGE_UPLOAD_MAX_SIZE_BYTES,
  );
  // A missing photo is rejected before the size is judged, so it gets the general error and not
  // the one about size.
  if (!photo || !isImageValid)
    throw new RequestError(createImagePickerErrorPreset('pickPhoto', 'The image is not valid'));
  if (!isImageSizeValid)
    throw new RequestError(
      createImagePickerErrorSizeLimitPreset('pickPhoto', 'The image is too large'),
    );
  return photo;
}

export function* pickUpReviewPhotosSaga(
  request: ReturnType<typeof actions.pickUpReviewPhotosRequest>,
): Saga {
  const { checkPermissionAndroid, checkPermissionIOS } = imagePickerService;
  try {
    // A refused permission is not an error: the request is abandoned, with neither a success nor a
    // failure action.
    if (yield* call(isAndroid ? checkPermissionAndroid : checkPermissionIOS, request.payload))
      yield* put(actions.pickUpReviewPhotosSuccess(yield* call(pickPhoto, request.payload)));
    else yield* put(abandonRequest(request));
  } catch (error) {
    yield* put(actions.pickUpReviewPhotosFailure(error));
  }
}

const dropsThePhotos = (action: Action) =>
  actions.resetSubmitReviewStepsData.match(action) ||
  (actions.resetSubmitReviewStepDataByName.match(action) && action.payload === 'uploadedPhotos');

/** A photo that is deleted, skipped or left behind while it uploads must not be published. */
export function* uploadReviewPhotosSaga(
  request: ReturnType<typeof actions.uploadReviewPhotosRequest>,
): Saga {
  const { locale } = yield* select(selectParamsForListOfReviewsRequest);
  // Opened before the uploads start, so that withdrawals made during them are buffered. Listening
  // only afterwards would miss them.
  const withdrawals = yield* actionChannel(actions.withdrawPickedPhoto.match);

  async function upload(photo: PickedPhoto) {
    const imageFormData = await prepareReviewPhotoToUpload(photo);
    return {
      photo,
      record: await injectNetworkService().uploadReviewPhotos({ imageFormData, locale }),
    };
  }

  yield* abandonOn(dropsThePhotos, request, function* () {
    try {
      // Promise.all rejects as soon as one upload fails, so the batch then fails as a whole and no
      // record is reported.
      const uploads = yield* call(() => Promise.all(request.payload.photos.map(upload)));
      const withdrawn = (yield* flush(withdrawals)).map(({ payload }) => payload);
      // Photos are compared by object identity. With two uploads and the first withdrawn, only the
      // second record is kept.
      const kept = uploads.filter(({ photo }) => !withdrawn.includes(photo));
      yield* put(actions.uploadReviewPhotosSuccess(kept.map(({ record }) => record)));
    } catch (error) {
      yield* put(actions.uploadReviewPhotosFailure(error));
    }
  });
  // Ends the subscription, which would otherwise go on buffering withdrawals after this upload.
  withdrawals.close();
}
