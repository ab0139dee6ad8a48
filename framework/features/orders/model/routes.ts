import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

export interface OrderDetailsParams {
  /** Despite its name, the order's id. */
  orderNumber?: string;
  /** The number that the customer knows; links carry only this. */
  productCode?: string;
  context?: 'orderConfirmation';
  /** Shown once the order is loaded. */
  snackBarProps?: Pick<SnackbarMessage, 'testID' | 'title' | 'description' | 'type' | 'iconName'>;
}

type ReturnStepParams = Required<Pick<OrderDetailsParams, 'orderNumber'>>;

declare module '@framework/core/navigation/routes' {
  interface Routes {
    myOrders: { activeTabIndex?: number } | undefined;
    orderDetails: OrderDetailsParams;
    returnItems: ReturnStepParams;
    returnItemsSpecifications: ReturnStepParams;
    returnItemsSummary: ReturnStepParams;
    returnItemsConfirmation: ReturnStepParams;
  }
}
