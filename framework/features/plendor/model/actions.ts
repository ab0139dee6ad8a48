import { requestActions } from '@framework/core/store/actions';
import type { PlendorInfo } from '@framework/services/api/plendor.types';

export const [fetchPlendorInfoRequest, fetchPlendorInfoSuccess, fetchPlendorInfoFailure] =
  requestActions<void, PlendorInfo>('FETCH_PLENDOR_INFO');
