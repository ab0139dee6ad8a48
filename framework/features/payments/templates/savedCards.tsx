/*
 * Holds what the card lists have in common: the content of a card's row and the split into active
 * and expired sections. CardSections decides the order and the headings, and the caller's
 * renderCard builds each row, usually by spreading the result of useCardRow.
 */
import { Fragment, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useAtom, useMolecule } from '@framework/core/registry';
import type { SavedPaymentCard } from '@framework/core/user/types';
import { useLocale } from '@framework/services/hooks';
import type { TextSectionTitleProps } from '@framework/ui/molecules/text/TextSectionTitle';
import { inCardOrder, WHOLE_DIGITS } from '@framework/ui/utils/cardNumbers';

import { getCardIcon } from '../model/cardBrand';

// The Arabic expiry needs the room on a narrow screen.
const LOGO_SIZE = IS_NARROW_SCREEN ? 36 : 45;

/** What the row of a saved card shows, wherever cards are listed. */
export function useCardRow(invalidStyle: TextStyle) {
  const { t, isRTL } = useLocale();
  const Icon = useAtom('Icon');

  // An active card has a bold title and is labelled as default if it is the default card. An
  // expired one gets a regular title and the expired label in the invalid style, even if it is
  // marked as default. The label starts with a space because it follows the title directly.
  return ({ maskedCC, expirationDate, isActive, isDefault, type }: SavedPaymentCard) =>
    ({
      ...WHOLE_DIGITS,
      title: inCardOrder(`**** ${maskedCC}`, isRTL),
      titleVariant: isActive ? 'bold' : 'regular',
      titleLabel: expirationDate && ` ${t('common.expirationDateShort', { date: expirationDate })}`,
      subtitle: isActive ? isDefault && t('common.default') : t('paymentMethods.expiredCardLabel'),
      subtitleStyle: !isActive && invalidStyle,
      renderRightElement: (
        <Icon name={getCardIcon(type)} size={LOGO_SIZE} accessibilityLabel={type} />
      ),
      withDivider: true,
    }) as const;
}

interface CardSectionsProps {
  cards: SavedPaymentCard[];
  /** Goes on the heading of the active cards. */
  link?: Pick<TextSectionTitleProps, 'linkText' | 'onLinkPress'>;
  /**
   * The section name is put in front, so 'CardsHeader' becomes savedCardsHeader and
   * expiredCardsHeader.
   */
  headerTestID: string;
  renderCard: (card: SavedPaymentCard, place: number) => ReactNode;
}

/**
 * Active cards come first, and each section keeps the order of the input. For active A, expired B
 * and active C, A and C get places 1 and 2, and B gets place 1 in its own section.
 */
export function CardSections({
  cards,
  link,
  headerTestID,
  renderCard,
}: CardSectionsProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const TextSectionTitle = useMolecule('TextSectionTitle');

  // The saved heading appears even without active cards, which keeps its link reachable, while an
  // empty expired section is left out.
  return (['saved', 'expired'] as const).map((section) => {
    const isActive = section === 'saved';
    const listed = cards.filter((card) => card.isActive === isActive);
    if (!isActive && listed.length === 0) return null;
    return (
      <Fragment key={section}>
        <TextSectionTitle
          {...(isActive && link)}
          testID={`${section}${headerTestID}`}
          alignment="start"
          title={t(`paymentMethods.${section}Cards`)}
        />
        <Divider color="option1" />
        {listed.map((card, index) => renderCard(card, index + 1))}
      </Fragment>
    );
  });
}
