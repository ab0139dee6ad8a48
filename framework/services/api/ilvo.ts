/*
 * Builds the loyalty endpoints on the client it is given and keeps no state of its own. Values
 * from the caller that belong in a path are passed as segments of a list, so that they get
 * encoded. Many calls add `aRecordWith`, which makes an answer of the wrong shape fail before it
 * reaches the caller.
 */
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { LoyaltyPaymentMethodCode } from '@framework/core/constants/payment';

import type { GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import type {
  IlvoCardInfo,
  IlvoCartPoints,
  IlvoEnrolment,
  IlvoLink,
  IlvoMember,
  IlvoNextTier,
  IlvoWidgetInfo,
  MemberSearch,
  PhonePrefix,
  PointsPayment,
  PointsQuote,
  PointsRatio,
  PointsRedemption,
} from './ilvo.types';
import { Paths } from './Paths';
import type { PlendorQuote } from './plendor.types';

/**
 * Also the start of sibling routes such as `-widget-info`, so it must not end in a slash.
 */
const ILVO = `${Paths.loyalty}/ilvo`;

export function ilvoEndpoints(http: GatewayClient) {
  // Without field names, `aRecordWith()` accepts any object and refuses only null, text and other
  // plain values.
  const quotePoints = ({ ostrelleIdentifier, currencyCode, products, programCode }: PointsQuote) =>
    http.post<{ ostrelle_points: number } & PlendorQuote>(
      [Paths.memberPoint, ostrelleIdentifier, 'sales'],
      {
        sales: { currency_code: currencyCode, products },
        program_code: programCode,
      },
      aRecordWith(),
    );

  // A resolved promise does not prove success: a refusal can come in the answer's `error` and
  // `message`, which callers have to check.
  const redeem = (identifierNo: string, redeemPoints: object) =>
    http.post<PointsRedemption>([ILVO, identifierNo, 'redeem-points'], { redeemPoints });

  return {
    // As a read, this POST gets the 30-second limit instead of 90, is not counted as a write, and
    // may be sent again when a write overtakes it.
    getIlvoPointsInfo: (inputPoints: number, currencyCode: string) =>
      http.post<{ money_amount: number }>(
        Paths.ilvoPointInfo,
        { calculateMoney: { inputPoints, currencyCode } },
        { isRead: true },
      ),

    getIlvoCardInfo: () => http.get<IlvoCardInfo>(`${ILVO}/card-info`, aRecordWith()),

    getIlvoWidgetInfo: () => http.get<IlvoWidgetInfo>(`${ILVO}-widget-info`, aRecordWith()),

    // Has no shape check, so an empty answer gets through to the caller.
    getIlvoNextTierInfo: () => http.get<IlvoNextTier>(`${ILVO}/next-tier`),

    getRedemptionRatio: () =>
      http.get<PointsRatio>(`${Paths.loyalty}/cashback/ratio`, {
        ...aRecordWith('items'),
        params: { program_code: LoyaltyPrograms.Ilvo },
      }),

    // Encoding turns "a/b" into "a%2Fb", which stays one segment. An empty search text fails with
    // status 400 before anything is sent.
    getOstrelleInfo: ({ searchType, searchText }: MemberSearch) =>
      http.get<IlvoMember>([Paths.ostrelleSearch, searchType, searchText], aRecordWith()),

    getIlvoCustomerByOstrelleNumber: (cardNumber: string) =>
      http.get<IlvoMember>([Paths.ostrelleSearch, 'ostrelleNumber', cardNumber], aRecordWith()),

    getOstrelleCartPoints: (identifier: string) =>
      http.get<IlvoCartPoints>([Paths.ostrelleCartPoints, identifier], aRecordWith()),

    getOstrellePoints: quotePoints,
    getLoyaltyProgramInfo: quotePoints,

    applyIlvoPoints: ({
      identifierNo,
      convertedMoneyValue,
      redeemPoints,
      currency,
    }: PointsPayment) =>
      redeem(identifierNo, {
        action: 'set points',
        converted_money_value: convertedMoneyValue,
        currencyCode: currency,
        redeem_points: redeemPoints,
        payment_method: LoyaltyPaymentMethodCode.Ilvo,
      }),

    // Uses the same route as setting points and differs by its action, so it needs no amount.
    removeAppliedIlvoPoints: ({ identifierNo }: { identifierNo: string }) =>
      redeem(identifierNo, { action: 'remove points' }),

    joinIlvo: (enrolment: IlvoEnrolment) =>
      http.post<IlvoMember>(`${ILVO}-quick-enrollment`, enrolment),

    // The two parts are joined as they are, with no slash put between them.
    ilvoStatusUpdate: (link: IlvoLink) =>
      http.post(`${Paths.loyalty}${Paths.ilvoStatusUpdate}`, link),

    getCountryList: () =>
      http.get<{ items: PhonePrefix[] }>(Paths.countryList, aRecordWith('items')),

    setLoyaltyProgramCard: ({
      ostrelleIdentifier,
      programCode,
    }: {
      ostrelleIdentifier: string;
      programCode: LoyaltyPrograms;
    }) =>
      http.post(`${Paths.loyalty}/set-loyalty-card`, {
        identifier_number: ostrelleIdentifier,
        program_code: programCode,
      }),

    unsetLoyaltyProgramCard: ({ programCode }: { programCode: LoyaltyPrograms }) =>
      http.post(`${Paths.loyalty}/unset-loyalty-card`, { program_code: programCode }),
  };
}
