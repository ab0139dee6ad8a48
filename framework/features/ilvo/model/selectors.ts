import type { RootState } from '@framework/core/registry';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';

export const selectOstrelleInfo = ({ ilvo }: RootState) => ilvo.ostrelleInfo;
export const selectOstrellePoints = ({ ilvo }: RootState) => ilvo.ostrellePoints;
export const selectRedeemedInfo = ({ ilvo }: RootState) => ilvo.redemptionInfo;
export const selectOstrelleCashbackRedemptionRatio = ({ ilvo }: RootState) =>
  ilvo.ostrelleCashbackRedemptionRatio;
export const selectIlvoCartPoints = ({ secureCheckout }: RootState) => secureCheckout.ilvo.points;
export const selectIlvoCartPointsBalance = (state: RootState) =>
  selectIlvoCartPoints(state).ilvo_points;
export const selectIlvoOstrelleIdentifier = (state: RootState) =>
  selectOstrelleInfo(state)?.ostrelle_identifier_number;

export function selectIsNewIlvoAccount(state: RootState) {
  const info = selectOstrelleInfo(state);
  return (
    !!info?.ostrelle_identifier_number &&
    [info.ostrelle_link, info.ostrelle_points, info.tier_code].some((value) => value === null)
  );
}

/** 0 until the ratio of the market's currency is known. */
export function selectIlvoPointsPerCurrencyUnit(state: RootState) {
  const currency = selectUserCurrencyEn(state);
  return toFiniteNumber(
    selectOstrelleCashbackRedemptionRatio(state)?.items.find(({ code }) => code === currency)
      ?.value,
  );
}
