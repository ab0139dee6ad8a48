/*
 * Renders two checkout sections of the same build: a programme row and, when redemption is
 * enabled, PointsRows beneath it. The first section's row changes between an invitation and the
 * chosen state, while the second's shows the title it is given. Both pass their whole props on to
 * PointsRows, which is why their prop types extend its own.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { PointsRows, type PointsRowsProps } from './PointsRows';

export interface SecureCheckoutIlvoLoyaltySectionProps extends PointsRowsProps {
  ilvoLoyaltyTitle: ReactNode;
  /**
   * With null, as with another programme, the row shows the invitation.
   */
  currentLoyaltyProgram: LoyaltyPrograms | null;
  isAuthorized?: boolean;
}

/** Where the shopper chooses between the brand's programme and Ilvo. */
export const SecureCheckoutIlvoLoyaltySection = memo(function SecureCheckoutIlvoLoyaltySection(
  props: SecureCheckoutIlvoLoyaltySectionProps,
): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('secureCheckoutIlvoLoyaltySectionStyleCreator');
  // Decides the whole look of the row. Chosen, it has a regular title, no subtitle and no arrow;
  // otherwise a bold invitation, a description and an arrow. The press handler is the same in both
  // states.
  const isChosen = props.currentLoyaltyProgram === LoyaltyPrograms.Ilvo;
  // A missing isAuthorized counts as a guest, who is asked to sign in.
  const invitation = t(
    props.isAuthorized ? 'secureCheckout.switchToIlvo' : 'secureCheckout.signinToIlvo',
  );

  // Two flags act in turn: isIlvoRedemptionEnabled lets the points block in, and
  // isIlvoRedemptionAvailable, read inside PointsRows, adds its redemption row. The programme row
  // and the balance row share handleIlvoLoyaltyPress.
  return (
    <View testID={props.testID} style={styles.container}>
      <ListItem
        testID={composeTestID(props.testID, 'loyaltyProgram')}
        renderLeftElement={<Icon name="Ilvo Logo" size={24} />}
        title={isChosen ? props.ilvoLoyaltyTitle : invitation}
        titleVariant={isChosen ? 'regular' : 'bold'}
        subtitle={isChosen ? '' : t('secureCheckout.switchToIlvoDescription')}
        numberOfSubTitleLines={2}
        withNavigationIcon={!isChosen}
        containerStyle={styles.programme}
        onPress={props.handleIlvoLoyaltyPress}
      />
      {props.isIlvoRedemptionEnabled && <PointsRows {...props} styles={styles} />}
    </View>
  );
});

export interface SecureCheckoutEnrollIlvoLoyaltySectionProps extends PointsRowsProps {
  ilvoLoyaltyTitle: ReactNode;
  tierInfo?: string;
  /**
   * Controls the arrow alone; the press handler is passed on either way.
   */
  isIlvoEnrollNavigationVisible?: boolean;
  handleIlvoEnrollPress?: () => void;
}

/** Where Ilvo is the only programme on offer, and the shopper is a member. */
export const SecureCheckoutEnrollIlvoLoyaltySection = memo(
  function SecureCheckoutEnrollIlvoLoyaltySection(
    props: SecureCheckoutEnrollIlvoLoyaltySectionProps,
  ): ReactNode {
    const Icon = useAtom('Icon');
    const ListItem = useMolecule('ListItem');
    const styles = useOrganismStyles('secureCheckoutEnrollIlvoLoyaltySectionStyleCreator');

    // The programme row has a handler of its own here, while the balance row below still uses
    // handleIlvoLoyaltyPress. The tier text depends on redemption being enabled, just as the
    // points block does.
    return (
      <View testID={props.testID} style={styles.container}>
        <ListItem
          testID={composeTestID(props.testID, 'ayLoyaltyProgram')}
          renderLeftElement={<Icon name="Ilvo Logo" size={24} />}
          title={props.ilvoLoyaltyTitle}
          titleStyle={styles.regularTitle}
          subtitle={props.isIlvoRedemptionEnabled && props.tierInfo}
          withNavigationIcon={props.isIlvoEnrollNavigationVisible}
          containerStyle={styles.programme}
          onPress={props.handleIlvoEnrollPress}
        />
        {props.isIlvoRedemptionEnabled && <PointsRows {...props} styles={styles} />}
      </View>
    );
  },
);
