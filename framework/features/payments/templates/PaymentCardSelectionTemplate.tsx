/*
 * Lists the saved cards as radio rows under a row for adding a new card, with a save button fixed
 * below. A press on a card only reports it through onCardPress. The selection itself lives with
 * the caller and comes back as selectedCard, and onSavePress carries no card.
 */
import type { ReactNode } from 'react';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import type { SavedPaymentCard } from '@framework/core/user/types';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';

import { CardSections, useCardRow } from './savedCards';

export interface PaymentCardSelectionTemplateProps {
  cardsList: SavedPaymentCard[];
  /**
   * While this is undefined, no row is marked, since no card id equals undefined.
   */
  selectedCard?: SavedPaymentCard;
  isSaveButtonDisabled: boolean;
  onCardPress: (card: SavedPaymentCard) => void;
  onAddCreditCardPress: () => void;
  onManagePaymentMethodsPress: () => void;
  onSavePress: () => void;
}

export function PaymentCardSelectionTemplate(props: PaymentCardSelectionTemplateProps): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('paymentCardSelectionTemplateStylesCreator');
  const rowOf = useCardRow(styles.textInvalid);

  // The shared row content is spread first, and the radio settings follow. An expired card remains
  // visible in its section but is disabled, so it cannot be picked.
  const renderCard = (card: SavedPaymentCard) => (
    <ListItem
      key={card.id}
      {...rowOf(card)}
      type="radio"
      testID="paymentCardSelectionRadioListItem"
      item={card}
      active={card.id === props.selectedCard?.id}
      disabled={!card.isActive}
      onPress={props.onCardPress}
    />
  );

  // The bottom bar sits outside the scroll view and stays in view however long the list is. The
  // manage link goes to CardSections, which puts it on the heading of the active cards.
  return (
    <>
      <ScrollView contentContainerStyle={styles.container}>
        <ListItem
          type="icon"
          testID="paymentCardSelectionListItem"
          title={t('secureCheckout.addCreditCard')}
          onPress={props.onAddCreditCardPress}
          withNavigationIcon
          withTopDivider
          withDivider
        />
        <CardSections
          cards={props.cardsList}
          link={{
            linkText: t('paymentMethods.manage'),
            onLinkPress: props.onManagePaymentMethodsPress,
          }}
          headerTestID="CardsHeader"
          renderCard={renderCard}
        />
      </ScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'bottomBarButton',
          text: t('secureCheckout.save'),
          disabled: props.isSaveButtonDisabled,
          onPress: props.onSavePress,
        }}
      />
    </>
  );
}
