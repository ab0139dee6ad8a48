/*
 * Derives the props of the confirmation templates from the order data hook's result, so the two
 * cannot drift apart.
 */
import type { IconName } from '@framework/ui/theme/iconNames';

import { useOrderConfirmationData } from '../hooks/useOrderConfirmationData';

/**
 * The omitted members concern loading, errors, snackbars and list analytics, which these templates
 * do not receive.
 */
export interface OrderConfirmationProps extends Omit<
  ReturnType<typeof useOrderConfirmationData>,
  | 'loading'
  | 'errorTexts'
  | 'onTryAgainPress'
  | 'productListAnalyticsHandlers'
  | 'cartSnackBarProps'
  | 'favoritesSnackBarProps'
> {
  confirmationIcon?: IconName;
  confirmationIconSize?: number;
  confirmationIconColor?: string;
}
