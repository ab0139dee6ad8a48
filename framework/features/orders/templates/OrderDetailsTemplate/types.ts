import type { OrderDetails } from '../../hooks/useOrderDetails';
import type { useReadyForCollectionInfo } from '../../hooks/useReadyForCollectionInfo';

export type OrderDetailsTemplateProps = OrderDetails &
  ReturnType<typeof useReadyForCollectionInfo> & {
    /** What the Ilvo points spent on the order were worth. */
    convertedRedeemPoints?: number;
    testID?: string;
  };
