/*
 * Reports what the customer does with the birthday benefit on the homepage; three senders share
 * one payload builder and differ only in the ending of the event name.
 */
import type { RootState } from '@framework/core/registry';

import { selectBirthdayBenefit } from '../../model/selectors';
import { firstTimeOf, useReport } from './eventData';

function describeBirthdayBenefit(state: RootState) {
  const { benefit } = selectBirthdayBenefit(state);
  // With no benefit, code becomes '' and the other benefit fields stay undefined. An empty English
  // description falls through to the general one, since || skips empty strings.
  return {
    type: benefit?.type,
    code: benefit?.code ?? '',
    expiry_date: benefit?.expireDate,
    description: benefit?.description_en || benefit?.description,
    ...firstTimeOf(state),
  };
}

export function useBirthdayBenefitPdrAnalytics() {
  const report = useReport();
  const sender = (action: 'addtobag' | 'uselater' | 'viewbag') => () =>
    report(`e_pdr_homepage_${action}`, describeBirthdayBenefit);

  return {
    sendBirthdayVoucherAddToBagEvent: sender('addtobag'),
    sendBirthdayVoucherUseLaterEvent: sender('uselater'),
    sendBirthdayVoucherViewBagEvent: sender('viewbag'),
  };
}
