/*
 * Fills the block under the cart row with an expanded list item around two rows. The first shows
 * one club benefit marked with an active chip, the second counts the benefits and leads on through
 * onPress. The texts come from CLUB_BENEFITS, so nothing in the cart changes them.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { CLUB_BENEFITS } from '../../model/tiers';

/** The gateway lists no offers, so these are the club's standing benefits. */
export function IlvoPromotions({
  testID,
  onPress,
}: {
  testID?: string;
  /**
   * Belongs to the counting row; the benefit row above it gets no handler.
   */
  onPress: () => void;
}): ReactNode {
  const { t } = useLocale();
  const ListItem = useMolecule('ListItem');
  // The same sheet as the cart row's. The checkmark takes its colour from chipText, so that style
  // has to keep a color.
  const styles = useOrganismStyles('ilvoCartStylesCreator');

  // The first benefit is read without a check, so the list needs at least one entry, and its order
  // decides which one is shown. With three entries the second row says 3, the one on display
  // included.
  return (
    <ListItem
      type="expanded"
      testID={composeTestID(testID, 'cartDetailsContainer')}
      contentAlignment="left"
      showTopOffset={false}
      containerStyle={styles.promotions}
    >
      <ListItem
        type="action"
        testID={composeTestID(testID, 'ilvoBenefit')}
        title={t(CLUB_BENEFITS[0].textKey)}
        titleStyle={styles.offerTitle}
        containerStyle={styles.activeOffer}
        chipsProps={{
          testID: composeTestID(testID, 'activeChip'),
          title: t('ilvoPromoOffer.promoChipLabel'),
          size: 'M',
          actionIconName: 'Checkmark',
          actionIconSize: 16,
          actionIconColor: styles.chipText.color,
          wrapperStyle: styles.chip,
          textStyle: styles.chipText,
        }}
      />
      <ListItem
        type="icon"
        testID={composeTestID(testID, 'ilvoPromoOffersListItem')}
        item={{
          title: t('ilvoPromoOffer.promoItemTitle'),
          label: t('ilvoPromoOffer.promoItemLabel', {
            offerCount: CLUB_BENEFITS.length,
            count: CLUB_BENEFITS.length,
          }),
        }}
        outlineType="regular"
        containerStyle={styles.offers}
        withNavigationIcon
        onPress={onPress}
      />
    </ListItem>
  );
}
