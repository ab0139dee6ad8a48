import { closeOpenMenus } from '@framework/ui/molecules/sheets/openMenus';

import { followUnlessInputIsLost, within } from '../service/navigate';

/** "View bag" in a message. The menu that it may lie in must not cover the page once she is back. */
export function goToBag(): void {
  closeOpenMenus();
  followUnlessInputIsLost(within('shoppingCartNavigator', 'shoppingCart'));
}
