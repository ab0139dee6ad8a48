/*
 * Builds the effects that hand analytics events to Firebase, the notifications service and the Dy
 * saga. Each function only returns a call effect, so nothing is sent until a saga runs it.
 */
import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import {
  injectFirebaseAnalyticsService,
  injectNotificationsService,
} from '@framework/services/inject';

import type { EcommerceEventName, EventOf } from '../model/events';
import { prepareEcommerceEventDataForFirebase } from '../model/payloads/firebase';
import type { DyCartLine } from '../model/types';

/**
 * The service is looked up when the effect runs, and missing data is logged as an empty object.
 */
export const logToFirebase = (name: string, data?: object) =>
  call(() => injectFirebaseAnalyticsService().logEvent(name, { ...data }));

export const trackInExponea = (name: string, data: object) =>
  call(() => injectNotificationsService().trackEvent(name, { ...data }));

export const logEcommerceEvent = ({ name, data }: EventOf<EcommerceEventName>) =>
  logToFirebase(name, prepareEcommerceEventDataForFirebase(data));

export const syncDyCart = (currency: string | undefined, cart: DyCartLine[]) =>
  call(injectSagas().sendDyEventSaga, 'Sync Cart', { dyType: 'sync-cart-v1', currency, cart });
