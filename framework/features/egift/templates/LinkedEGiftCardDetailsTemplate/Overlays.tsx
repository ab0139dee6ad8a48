/*
 * Holds what can appear over the linked card page: the unlink confirmation, the top-up sheet and
 * the menu of card actions. The dialog is driven by unlinkModalProps, while the sheet and the menu
 * go through a portal to the root host. A press in the menu only calls the caller's handler;
 * opening the dialog or another page is decided there.
 */
import type { ReactNode } from 'react';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useMolecule, useOrganism } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Portal } from '@framework/ui/molecules/sheets/Portal';
import type { IconName } from '@framework/ui/theme/iconNames';

import type { LinkedEGiftCard } from '../../model/types';
import { TopUpSheet } from '../../organisms/TopUpSheet';
import type { LinkedEGiftCardDetailsTemplateProps } from './types';

export function Overlays({
  card,
  topUp,
  unlinkModalProps: unlink,
  ...props
}: LinkedEGiftCardDetailsTemplateProps & { card: LinkedEGiftCard }): ReactNode {
  const ActionSheet = useMolecule('ActionSheet');
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');
  const { t } = useLocale();
  // The id does double duty, since it is also the end of the translation key: 'moreInformation' is
  // shown as the text of eGift.moreInformation. Renaming an id therefore needs a matching
  // translation.
  const action = (id: string, icon: IconName, onPress: () => void) => ({
    id,
    icon,
    onPress,
    text: t(`eGift.${id}`),
  });

  // Closing the dialog and pressing its cancel button run the same handler, so both leave in the
  // same way, and the confirm button shows its loading state while unlinking is in progress. The
  // top-up sheet is mounted only when topUp is set, whereas the action sheet is mounted throughout
  // and gets its state from menuProps.
  return (
    <>
      <Modal visible={unlink.isVisible} onClosePress={unlink.onClosePress}>
        <ContentCard
          testID="contentCard"
          title={t('eGift.unlinkModal.title')}
          description={t('eGift.unlinkModal.description')}
          primaryButtonText={t('eGift.unlinkModal.confirmButtonTitle')}
          primaryButtonLoading={unlink.isUnlinkingInProgress}
          secondaryButtonText={t('eGift.unlinkModal.cancelButtonTitle')}
          onPrimaryButtonPress={unlink.onUnlinkPress}
          onSecondaryButtonPress={unlink.onClosePress}
        />
      </Modal>
      <Portal hostName={ROOT_PORTAL_HOST}>
        {topUp && <TopUpSheet card={card} topUp={topUp} />}
        <ActionSheet
          testID="actionSheet"
          title={t('common.selectAction')}
          menuProps={props.menuProps}
          items={[
            action('unlinkEGiftCard', 'Trash', props.onUnlinkCardActionPress),
            action('checkBalanceAnotherCard', 'Credit Card', props.onCheckBalanceActionPress),
            action('moreInformation', 'Information', props.onMoreInformationActionPress),
          ]}
        />
      </Portal>
    </>
  );
}
