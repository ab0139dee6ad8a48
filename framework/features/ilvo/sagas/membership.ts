/*
 * Runs the requests behind Ilvo membership: looking up members, cards and tiers, joining, and
 * linking a card. Most sagas give settle a call together with a success and a failure action.
 * Linking takes several steps, so updateIlvoStatusSaga catches errors itself, and it reuses
 * fetchOstrelleInfoSaga to renew the stored record.
 */
import { call, put, select } from 'typed-redux-saga';

import { hasStatus, isRefusal } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { isSameEmail } from '@framework/core/utils/text';
import type { IlvoEnrolment, IlvoMember, MemberSearch } from '@framework/services/api/ilvo.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { linkIlvoCard } from '../shared/linkIlvoCard';
import { refreshMembership } from '../shared/refreshMembership';
import { settle } from './settle';

/**
 * Sets the pattern for the plain fetches below. The network service is looked up when the saga
 * runs, not when the module loads.
 */
export function* fetchCountryListSaga(): Saga {
  yield* settle(
    call(injectNetworkService().getCountryList),
    actions.fetchCountryListSuccess,
    actions.fetchCountryListFailure,
  );
}

/** A customer may have linked another card than the one on her e-mail. A refusal means that she has not. */
function* findLinkedCard(): Saga<string | undefined> {
  // A guest has no linked card to ask about, so no request is sent and the search goes by the
  // e-mail given.
  if (!(yield* select(selectIsUserAuthorized))) return undefined;
  try {
    return (yield* call(injectNetworkService().getIlvoCardInfo)).ostrelle_identifier_number;
  } catch (error) {
    if (isRefusal(error)) return undefined;
    // Other errors must not count as having no linked card, or the e-mail search could bring up a
    // different card from the linked one.
    throw error;
  }
}

/**
 * A linked card takes precedence: once its number is known, the search passed in is not used at
 * all.
 */
function* findOwnCard(search: MemberSearch): Saga<IlvoMember> {
  const searchText = yield* findLinkedCard();
  return yield* call(
    injectNetworkService().getOstrelleInfo,
    searchText ? { searchType: 'ostrelleNumber' as const, searchText } : search,
  );
}

/**
 * The toggle is split off from the payload, so only the search itself is sent. It also settles
 * caching: when a code is awaited, the member found is marked as not to be cached.
 */
export function* fetchOstrelleInfoSaga({
  payload: { checkIlvoLinkOTPFeatureToggle: awaitsCode, ...search },
}: ReturnType<typeof actions.fetchOstrelleInfoRequest>): Saga {
  // By an e-mail without a code to follow, the app looks up the shopper's own card.
  const isForOwnCard = !awaitsCode && search.searchType === 'email';
  // A search by phone or by card number goes straight to the network, without asking for a linked
  // card first.
  yield* settle(
    isForOwnCard ? findOwnCard(search) : call(injectNetworkService().getOstrelleInfo, search),
    (member) =>
      actions.fetchOstrelleInfoSuccess({ ...member, shouldCacheOSTRELLEInfo: !awaitsCode }),
    actions.fetchOstrelleInfoFailure,
  );
}

export function* fetchIlvoCardInfoSaga(): Saga {
  yield* settle(
    call(injectNetworkService().getIlvoCardInfo),
    actions.fetchIlvoCardInfoSuccess,
    actions.fetchIlvoCardInfoFailure,
  );
}

export function* fetchIlvoWidgetInfoSaga(): Saga {
  yield* settle(
    call(injectNetworkService().getIlvoWidgetInfo),
    actions.fetchIlvoWidgetInfoSuccess,
    actions.fetchIlvoWidgetInfoFailure,
  );
}

export function* fetchIlvoNextTierInfoSaga(): Saga {
  yield* settle(
    call(injectNetworkService().getIlvoNextTierInfo),
    actions.fetchIlvoNextTierInfoSuccess,
    actions.fetchIlvoNextTierInfoFailure,
  );
}

export function* fetchIlvoCustomerByOstrelleIdentifierSaga({
  payload,
}: ReturnType<typeof actions.fetchIlvoCustomerByOstrelleIdentifierRequest>): Saga {
  yield* settle(
    call(injectNetworkService().getIlvoCustomerByOstrelleNumber, payload),
    actions.fetchIlvoCustomerByOstrelleIdentifierSuccess,
    actions.fetchIlvoCustomerByOstrelleIdentifierFailure,
  );
}

/**
 * Finds out whether an enrolment has already produced a member; undefined means that it has not.
 */
function* findNewMember({ customer }: IlvoEnrolment): Saga<IlvoMember | undefined> {
  try {
    // The search leaves out the first character of the mobile number, so '+123' is looked up as
    // '123'.
    const member = yield* call(injectNetworkService().getOstrelleInfo, {
      searchType: 'phone' as const,
      searchText: customer.mobile.slice(1),
    });
    // The number alone does not prove it is her: a member found under another e-mail is not taken
    // for the new one.
    return isSameEmail(member.email, customer.email) ? member : undefined;
  } catch (error) {
    // A 404 is a clear answer that no such member exists. Other errors leave the question open, so
    // they are thrown on.
    if (hasStatus(error, 404)) return undefined;
    throw error;
  }
}

/**
 * The key given to sendOnce contains the whole payload, so the same form gives the same key and
 * any changed field a new one. The new member is marked for caching, as no code is awaited here.
 */
export function* joinIlvoSaga({ payload }: ReturnType<typeof actions.joinIlvoRequest>): Saga {
  yield* settle(
    sendOnce(
      `ilvo ${JSON.stringify(payload)}`,
      () => injectNetworkService().joinIlvo(payload),
      () => findNewMember(payload),
    ),
    (member) => actions.joinIlvoSuccess({ ...member, shouldCacheOSTRELLEInfo: true }),
    actions.joinIlvoFailure,
  );
}

export function* updateIlvoStatusSaga({
  payload: { ostrelleIdentifierId, phoneNumber, otp },
}: ReturnType<typeof actions.updateIlvoLinkingStatusRequest>): Saga {
  try {
    // Linking comes first, since reading the membership earlier would return the old standing. If
    // it fails, the reads are skipped and the failure action follows.
    yield* linkIlvoCard(ostrelleIdentifierId, phoneNumber, otp);
    yield* awaitBriefly(function* readStanding(): Saga {
      // The lookup saga is called rather than triggered by dispatching its request, because put
      // would not wait for it to finish. Searching by card number without the toggle skips the
      // e-mail path and marks the record for caching.
      yield* refreshMembership();
      // The stored record, which the checkout goes by, still says that the card awaits linking.
      yield* call(
        injectSagas().fetchOstrelleInfoSaga,
        actions.fetchOstrelleInfoRequest({
          searchType: 'ostrelleNumber',
          searchText: ostrelleIdentifierId,
        }),
      );
    });
    // Comes after the reads, so that whoever waits for success does not go on before they have
    // been tried.
    yield* put(actions.updateIlvoLinkingStatusSuccess());
  } catch (error) {
    yield* put(actions.updateIlvoLinkingStatusFailure(error));
  }
}
