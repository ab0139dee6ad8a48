/*
 * Types the props of the discount screen and its sections. Picking them from `DiscountsLogic`
 * keeps their types in step with that logic, while the four in the body are declared here.
 */
import type { DiscountsLogic } from '../../hooks/discounts/useShoppingCartBenefitsLogic';

export interface DiscountTemplateProps extends Pick<
  DiscountsLogic,
  | 'tabNames'
  | 'preSelected'
  | 'onSelect'
  | 'selectedTab'
  | 'benefitsTabIndex'
  | 'setBenefitsTabIndex'
  | 'isLoyaltyParticipant'
  | 'isLoyaltyDowntime'
  | 'isAddBtnDisabled'
  | 'isApplyBtnDisabled'
  | 'onRemoveDiscountCart'
  | 'showCloseBtn'
  | 'shouldShowBenefitInfo'
  | 'isEGiftCardInProductCart'
  | 'snackbarProps'
> {
  isLoading: boolean;
  infoString: string;
  onAddPress: () => void;
  onApplyPress: () => void;
}
