/*
 * Holds two steps around the sending of a request: one adds the stored access token, the other
 * switches the app to maintenance mode when the failed answer asks for it, then rethrows.
 */
import { setMaintenanceMode } from '@framework/core/app/actions';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { injectSecureUserStorageService } from '../../inject';
import { answerOf } from '../http/failures';
import type { GatewayRequest } from './request';

export function enableMaintainanceModeInterceptor(failure: unknown): never {
  if (answerOf(failure)?.body.error_code === 'ONGOING_MAINTENANCE') {
    dangerouslyGetStoreInstance()?.dispatch(setMaintenanceMode(true));
  }
  throw failure;
}

export function addAuthorizationHeaderInterceptor(request: GatewayRequest): GatewayRequest {
  const { accessToken } = injectSecureUserStorageService();
  if (request.skipAuthorization || !accessToken) return request;
  // Copies the request, and the token replaces an `Authorization` header that the caller set.
  return { ...request, headers: { ...request.headers, Authorization: `Bearer ${accessToken}` } };
}
