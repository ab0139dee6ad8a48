/*
 * Holds the two loyalty dialogs of the checkout page: one confirms a change of loyalty program,
 * the other shows membership content. Both are rendered all the time and open through flags in the
 * props, so nothing here remembers whether a dialog is open.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';

import type { CheckoutPageProps } from './types';

export function LoyaltyModals({ membership, ...props }: CheckoutPageProps): ReactNode {
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');
  const MembershipModalContent = useOrganism('MembershipModalContent');
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');

  // In the first dialog the close button, the backdrop and the secondary button all cancel; only
  // the primary button switches the program. The handlers stand after the spread content, so
  // loyaltyModalContent cannot replace them.
  return (
    <>
      <Modal
        testID="changeLoyaltyModal"
        contentContainerStyle={styles.wideModal}
        visible={props.isChangeLoyaltyModalOpened}
        onClosePress={props.closeChangeLoyaltyModal}
        onBackdropPress={props.closeChangeLoyaltyModal}
        onModalHide={props.onChangeLoyaltyModalHide}
      >
        <ContentCard
          {...props.loyaltyModalContent}
          size="S"
          titleStyle={styles.modalTitle}
          onPrimaryButtonPress={props.switchToSelectedLoyalty}
          onSecondaryButtonPress={props.closeChangeLoyaltyModal}
        />
      </Modal>
      <Modal
        testID="newMemberModal"
        visible={membership.showMemberModal}
        onClosePress={membership.onJoinUsPress}
        onBackdropPress={membership.onJoinUsPress}
      >
        <MembershipModalContent {...membership} />
      </Modal>
    </>
  );
}
