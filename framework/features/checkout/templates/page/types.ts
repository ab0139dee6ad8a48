/*
 * Describes everything the checkout page takes, mostly derived from the return types of the hooks
 * that supply it. The hooks are imported only for their types and are not called here.
 */
import type { Hooks } from '@framework/core/registry';
import type { PointsBlock, ShownRedemption } from '@framework/features/ilvo/model/types';
import type { IconName } from '@framework/ui/theme/iconNames';

import { useLoyaltyProgramInfo } from '../../hooks/loyalty/useLoyaltyProgramInfo';
import {
  useDeliveryOptionsData,
  useSecureCheckoutDeliveryMethodData,
} from '../../hooks/page/delivery';
import { useBillingAddressData, useContactInformation } from '../../hooks/page/rows';
import { useAggregatedInformation } from '../../hooks/page/useAggregatedInformation';
import { usePaymentMethodData } from '../../hooks/page/usePaymentMethodData';

/**
 * A field added to one of these hooks becomes a page prop by itself, and a field removed there
 * breaks its readers at compile time. Two hooks may share a field name only if its types are
 * identical.
 */
export interface CheckoutPageProps
  extends
    ReturnType<typeof useSecureCheckoutDeliveryMethodData>,
    ReturnType<typeof useDeliveryOptionsData>,
    ReturnType<typeof useBillingAddressData>,
    ReturnType<typeof useContactInformation>,
    ReturnType<typeof usePaymentMethodData>,
    ReturnType<typeof useLoyaltyProgramInfo>,
    Pick<
      ReturnType<typeof useAggregatedInformation>,
      'cartTotals' | 'giftCardTotals' | 'ilvoCardTotals' | 'vatInfo' | 'loadingSwitchLoayalty'
    > {
  membership: ReturnType<Hooks['useMembershipModalData']>;
  ilvoEnrolment: ReturnType<Hooks['useSecureCheckoutEnrollIlvoLoyaltyInfo']>;
  ilvoPointsBlockData: PointsBlock;
  /**
   * May be null; LoyaltySection hands it on unchanged.
   */
  redemptionInfo: ShownRedemption | null;
  /**
   * When left out, DeliverySection uses the 'Pin' icon.
   */
  clickAndCollectIconName?: IconName;
}
