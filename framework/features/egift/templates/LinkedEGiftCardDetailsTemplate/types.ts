/*
 * Puts together the props of the linked card page from the results of several registered hooks, so
 * they follow those hooks when their return types change.
 */
import type { Hooks } from '@framework/core/registry';
import type { IconName } from '@framework/ui/theme/iconNames';

import type { LinkedCardControllers } from '../../hooks/linked/useLinkedEGiftCardDetailsLogic';
import type { LinkedEGiftCard } from '../../model/types';

export interface LinkedEGiftCardDetailsTemplateProps
  extends
    LinkedCardControllers,
    ReturnType<Hooks['useEmptyEGiftCardLogic']>,
    Omit<
      ReturnType<Hooks['useLinkedEGiftCardDetailsLogic']>,
      'linkedEGiftCard' | 'loading' | 'errorTexts' | 'onTryAgainPress'
    > {
  /**
   * Null means that no card is linked and selects the empty state.
   */
  card: LinkedEGiftCard | null;
  /**
   * The handler that starts unlinking is taken out here and declared separately below, because the
   * action menu calls it and the dialog does not.
   */
  unlinkModalProps: Omit<ReturnType<Hooks['useEGiftCardUnlinkLogic']>, 'onUnlinkCardActionPress'>;
  onUnlinkCardActionPress: () => void;
  emptyIconName?: IconName;
  emptyIconSize?: number;
  isEmptyContentWithBorder?: boolean;
}
