/*
 * Builds the senders for the account pages' Plendor events. Plain events merge the caller's data
 * with the first-time fields, while reward events derive their payload from a benefit and the
 * customer's country. Both kinds go through the one reporter, which hands over the state.
 */
import { useMemo } from 'react';

import type { RootState } from '@framework/core/registry';
import { selectCountryThreeLetterAbbreviation } from '@framework/core/user/selectors';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import {
  getPdrExternalPartnerEventName,
  prepareMyBenefitsMenuEventData,
  preparePdrExternalPartnerGenericData,
} from '@framework/features/analytics/model/payloads/plendor';

import type { Benefit } from '../../model/benefits';
import { bagOf, firstTimeOf, useReport } from './eventData';

const rewardOf = (state: RootState, benefit: Benefit) =>
  preparePdrExternalPartnerGenericData(benefit, selectCountryThreeLetterAbbreviation(state));

export function useMyAccountPlendorAnalytics() {
  const report = useReport();

  // The returned object keeps its identity until report changes, so callers can list the senders
  // as effect dependencies.
  return useMemo(() => {
    // The first-time fields are spread last, so they win over a field of the same name in data.
    const sendBenefitEvent = (name: PlainEventName, data: object) =>
      report(name, (state) => ({ ...data, ...firstTimeOf(state) }));
    const sendRewardEvent = (name: PlainEventName, benefit: Benefit) =>
      report(name, (state) => rewardOf(state, benefit));

    return {
      sendBenefitEvent,
      sendBenefitTypeEvent: sendRewardEvent,
      sendCollaborationExpandEvent: sendRewardEvent,
      sendMyAccountMenuClickEvent: (name: PlainEventName, button_name: string) =>
        sendBenefitEvent(name, { button_name }),
      sendMyBenefitsMenuClickEvent: () =>
        report('e_pdr_myaccount_mybenefits', (state) =>
          prepareMyBenefitsMenuEventData({ ...bagOf(state), button_name: 'mybenefits' }),
        ),
      sendPdrExternalPartnerOfferEvents: (benefit: Benefit) => {
        // A tag that yields no event name sends nothing. Otherwise coupon_code is set after the
        // reward data and replaces any value there.
        const name = getPdrExternalPartnerEventName(benefit.tag);
        if (name)
          report(name, (state) => ({ ...rewardOf(state, benefit), coupon_code: benefit.code }));
      },
    };
  }, [report]);
}
