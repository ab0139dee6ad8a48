/*
 * Adds hashed user and device identifiers to events before they are logged to Firebase. Both
 * handlers fetch the identity anew through the saga registry for each event; the ecommerce one
 * then passes the merged data through the Firebase preparation, while the general one logs it as
 * it is.
 */
import { call, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectUserDetails } from '@framework/core/user/selectors';
import { getSHA256 } from '@framework/core/utils/cipher';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { isAndroid } from '@framework/platform/os';
import { injectAdjustService } from '@framework/services/inject';

import type { EcommerceEventName, EventOf, NamedEvent } from '../model/events';
import { prepareEcommerceEventDataForFirebase } from '../model/payloads/firebase';
import { logToFirebase } from './sinks';

type HashedIdentity = Partial<
  Record<'hem' | 'hpn' | 'ip_address' | 'mobile_ad_id' | 'idfa', string>
> & {
  /** Seconds since the epoch. */
  ts?: number;
};

/** Empty when any part cannot be had: the event is worth sending without it. */
export function* getUserHashedInfoSaga(): Saga<HashedIdentity> {
  try {
    const { email, telephone } = yield* select(selectUserDetails);
    const { gps_adid = '', idfa = '' } = yield* call(() =>
      injectAdjustService().getAdjustPlatformIdentifierKeys(),
    );
    const ipAddress = yield* call(() => deviceInfo.getIpAddress());
    // A missing email or phone gives empty text in place of a hash. Only an exception, such as a
    // failed identifier or address lookup, empties the whole identity.
    return {
      hem: email ? getSHA256(email) : '',
      hpn: telephone ? getSHA256(telephone) : '',
      ip_address: getSHA256(ipAddress),
      ts: Math.floor(Date.now() / 1000),
      ...(isAndroid ? { mobile_ad_id: getSHA256(gps_adid) } : { idfa: getSHA256(idfa) }),
    };
  } catch {
    return {};
  }
}

export function* commonSnapEventHandlerSaga({ name, data }: EventOf<EcommerceEventName>): Saga {
  const identity = yield* call(injectSagas().getUserHashedInfoSaga);
  // The identity comes last in the spread and overrides event fields of the same name.
  yield* logToFirebase(name, prepareEcommerceEventDataForFirebase({ ...data, ...identity }));
}

export function* commonSnapGeneralEventHandlerSaga({ name, data }: NamedEvent): Saga {
  const identity = yield* call(injectSagas().getUserHashedInfoSaga);
  yield* logToFirebase(name, { ...data, ...identity });
}
