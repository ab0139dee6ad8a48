/*
 * Lists the shopper's saved cards and lets them delete one or make it the default. Pressing a
 * row's icon stores the card and opens an action sheet. Choosing delete there only asks the caller
 * to open the confirmation modal, and the deletion itself is requested from that modal. The
 * selected card is the state that the sheet and the modal share, while the caller controls the
 * modal's visibility and loading flag.
 */
import { useState, type ReactNode } from 'react';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import type { SavedPaymentCard } from '@framework/core/user/types';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import type { ActionItem } from '@framework/ui/molecules/sheets/ActionSheet';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import { CardSections, useCardRow } from './savedCards';

export interface PaymentMethodsTemplateProps {
  paymentMethods: SavedPaymentCard[];
  isDeleteMethodModalOpen: boolean;
  deleteMethodLoading: boolean;
  /**
   * Asks for confirmation only. The deletion is requested through onDelete.
   */
  onDeleteMethodPress: (card: SavedPaymentCard) => void;
  onDeleteMethodCancel: () => void;
  onDelete: (card: SavedPaymentCard) => void;
  /** Keep it off for as long as the gateway cannot change the default card. */
  isSetCardAsDefaultEnable?: boolean;
  onSetMethodAsDefaultPress: (card: SavedPaymentCard) => void;
  modalCloseIconSize?: number;
}

/**
 * Confirms the deletion of the selected card. The close icon and the cancel button both call
 * onDeleteMethodCancel, and visibility depends on the caller's flag alone, so a press on delete
 * does not hide the modal by itself.
 */
function DeleteCardModal({
  selected,
  ...props
}: PaymentMethodsTemplateProps & { selected?: SavedPaymentCard }): ReactNode {
  const { t } = useLocale();
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('paymentMethodsTemplateStylesCreator');
  // Does nothing as long as no card has been selected.
  const deleteSelected = useStaticCallback(() => selected && props.onDelete(selected));

  return (
    <Modal
      visible={props.isDeleteMethodModalOpen}
      crossSize={props.modalCloseIconSize}
      onClosePress={props.onDeleteMethodCancel}
    >
      <ContentCard
        testID="contentCard"
        title={t('paymentMethods.deletePaymentMethodTitle', { card: selected?.maskedCC })}
        titleStyle={styles.modalTitle}
        description={t('paymentMethods.description')}
        primaryButtonText={t('paymentMethods.deleteCard')}
        primaryButtonLoading={props.deleteMethodLoading}
        onPrimaryButtonPress={deleteSelected}
        secondaryButtonText={t('paymentMethods.cancel')}
        onSecondaryButtonPress={props.onDeleteMethodCancel}
      />
    </Modal>
  );
}

export function PaymentMethodsTemplate(props: PaymentMethodsTemplateProps): ReactNode {
  const { t } = useLocale();
  const ActionSheet = useMolecule('ActionSheet');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('paymentMethodsTemplateStylesCreator');
  const rowOf = useCardRow(styles.textInvalid);
  const menu = useBottomMenu();
  // Undefined until the first icon press. It is kept when the sheet closes, because the modal that
  // opens afterwards still needs the card for its title and for the deletion.
  const [selected, setSelected] = useState<SavedPaymentCard>();
  const selectedRow = selected && rowOf(selected);

  function openActions(card: SavedPaymentCard) {
    setSelected(card);
    menu.open();
  }

  const actions: ActionItem[] = [
    {
      id: 'delete',
      text: t('paymentMethods.deleteCard'),
      icon: 'Trash',
      onPress: () => selected && props.onDeleteMethodPress(selected),
    },
  ];
  // The entry needs both the flag and a selected card. Checking the card here also lets the
  // handler below pass it on without a check of its own.
  if (props.isSetCardAsDefaultEnable && selected) {
    actions.push({
      id: 'setAsDefault',
      text: t('paymentMethods.setCardAsDefault'),
      icon: 'Confirmation',
      onPress: () => props.onSetMethodAsDefaultPress(selected),
    });
  }

  // The place is counted within a section, so the first active card gets
  // savedPaymentMethodsListItem1 and the first expired one expiredPaymentMethodsListItem1. The
  // trash icon of an expired card opens the same action sheet as the menu icon and does not delete
  // directly.
  const renderCard = (card: SavedPaymentCard, place: number) => (
    <ListItem
      key={card.id}
      {...rowOf(card)}
      testID={`${card.isActive ? 'saved' : 'expired'}PaymentMethodsListItem${place}`}
      item={card}
      rightIconName={card.isActive ? 'More Vertical' : 'Trash'}
      onRightIconPress={openActions}
    />
  );

  // The sheet is rendered through the root portal, outside this page's own layout. Its description
  // repeats the title and expiry of the selected row, so the shopper can see which card the
  // actions apply to.
  return (
    <>
      <ScrollView contentContainerStyle={styles.container}>
        <CardSections
          cards={props.paymentMethods}
          headerTestID="CardsBlockHeader"
          renderCard={renderCard}
        />
      </ScrollView>
      <Portal hostName={ROOT_PORTAL_HOST}>
        <ActionSheet
          testID="actionSheet"
          title={t('common.selectAction')}
          description={selectedRow && `${selectedRow.title}${selectedRow.titleLabel}`}
          items={actions}
          menuProps={menu}
          onActionPress={() => menu.close()}
        />
      </Portal>
      <DeleteCardModal {...props} selected={selected} />
    </>
  );
}
