/*
 * Gathers what the cart shows of the programme: points, link status and next tier, with the
 * handlers for joining, linking and offers.
 */
import type { IlvoWidgetModel } from './types';

export interface IlvoCartInfo {
  ilvoPoints: number | string | null;
  ilvoOstrelleLinkStatus: IlvoWidgetModel['ostrelleLink'];
  email: string;
  nextTierPoints: number;
  nextTierName: string;
  isIlvoPointsLoading: boolean;
  isUserAuthorized: boolean;
  isNewIlvoAccount: boolean;
  onPressJoinIlvoSignIn: () => void;
  onPressLinkIlvoAccount: () => void;
  onPressIlvoOffers: () => void;
}
