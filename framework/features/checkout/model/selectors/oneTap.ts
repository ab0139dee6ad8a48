/*
 * Turns on the one-tap checkout and one-tap delivery separately, each by its own feature toggle,
 * and only for signed-in shoppers, never for guests.
 */
import { selectFeatureToggles } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';

export const selectIsOneTapCheckout = (state: RootState) =>
  selectIsUserAuthorized(state) && !!selectFeatureToggles(state)?.isFeatureOneTapCheckoutEnabled;

export const selectIsOneTapDelivery = (state: RootState) =>
  selectIsUserAuthorized(state) && !!selectFeatureToggles(state)?.isFeatureOneTapDeliveryEnabled;
