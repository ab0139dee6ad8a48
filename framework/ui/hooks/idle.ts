/*
 * Constants with the same shape as the live controllers, so callers can use either without a
 * check. Made once for the module, they keep their identity from render to render.
 */
import { noop } from '@framework/core/toggles/idle';

import type { BottomMenuController } from './useBottomMenu';
import type { SnackbarController } from './useSnackbar';

// What gated-off hooks hand out in place of their controllers.

export const idleSnackbar: SnackbarController = { ref: { current: null }, show: noop, hide: noop };

export const closedBottomMenu: BottomMenuController = {
  ref: { current: null },
  isOpen: false,
  open: noop,
  close: noop,
  onClosePress: noop,
  onOpenStart: noop,
  onOpenEnd: noop,
  onCloseStart: noop,
  onCloseEnd: noop,
  onUnmount: noop,
};
