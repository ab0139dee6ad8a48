import type { Hooks } from '@framework/core/registry';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import type { ShoppingCartTransformedData } from '../../model/types';
import type { ShoppingCartAnalytics } from '../analytics/useShoppingCartAnalytics';

/** What the parts of the bag screen's logic share. */
export interface BagContext {
  bag: ShoppingCartTransformedData | null;
  analytics: ShoppingCartAnalytics;
  plendorAnalytics: ReturnType<Hooks['useShoppingCartPlendorAnalytics']>;
  /** Shows a message on the main snackbar. */
  show: SnackbarController['show'];
  /** Hides that message, and ends the "Undo" that it may offer. */
  hide: SnackbarController['hide'];
  /** Shows an outcome without taking away what the main snackbar offers, such as the "Undo" of a removal. */
  showLate: SnackbarController['show'];
  showError: (error: { text: string; description?: string; originalError?: unknown }) => void;
}
