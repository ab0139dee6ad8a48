/*
 * Shows Ilvo's row in the cart: a loader while the points load, then either a detailed row with a
 * subtitle and perhaps a link, or a plain row with a title alone. The link status decides which,
 * through getDetail, where null stands for the plain row. Signed-in, fully enrolled members may
 * also get the promotions block, and the row then gives up its divider.
 */
import { memo, type ReactNode } from 'react';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';

import type { IlvoCartInfo } from '../../model/cart';
import { LinkStatus } from '../../model/membership';
import { IlvoPromotions } from './IlvoPromotions';

export interface IlvoCartProps extends IlvoCartInfo {
  isFullyEnrolledIlvoUser?: boolean;
  testID?: string;
}

interface Detail {
  titleKey?: string;
  subtitle: ReactNode;
  link?: { text: string; onPress: () => void };
}

/**
 * Used both by the list item and by the Text nested in the e-mail match, so that the two cut off
 * at the same line.
 */
const DETAIL_LINES = IS_NARROW_SCREEN ? 4 : 2;

export const IlvoCart = memo(function IlvoCart(props: IlvoCartProps): ReactNode {
  const { testID, ilvoPoints, isUserAuthorized, ilvoOstrelleLinkStatus: link } = props;
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const RectangleLoader = useAtom('RectangleLoader');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('ilvoCartStylesCreator');

  // Stands after the hooks, because React needs the same hooks to run on each render, loading or
  // not.
  if (props.isIlvoPointsLoading) return <RectangleLoader width="100%" height={56} />;

  // Without points, be it 0 or no value, the given key is ignored for a general text, so that
  // nobody reads of earning 0 points. With 40, the key is used and 40 goes in twice, to be shown
  // and to choose the plural.
  const earning = (key: string) =>
    t(ilvoPoints ? key : 'ilvoCart.earnSomePoints', { ilvoPoints, count: ilvoPoints });
  const earnKey = isUserAuthorized ? 'ilvoCart.earnPoints' : 'ilvoCart.youAreEarningPoints';
  const isLinkedCustomer = isUserAuthorized && link === LinkStatus.FullyEnrolled;
  // Only null counts as unknown. An undefined status ends in the default branch of the switch.
  const isUnknown = link === null;

  function getDetail(): Detail | null {
    const invitation = {
      subtitle: t('ilvoCart.getStartedWithIlvo'),
      link: { text: t('ilvoCart.joinIlvoAndSignin'), onPress: props.onPressJoinIlvoSignIn },
    };
    switch (link) {
      case LinkStatus.NotEnrolled:
        return invitation;
      case LinkStatus.EmailMatch:
        // A guest cannot link a card yet, so she gets the plain row.
        if (!isUserAuthorized) return null;
        return {
          subtitle: (
            <Text numberOfLines={DETAIL_LINES} style={styles.subtitle}>
              <Trans
                i18nKey="ilvoCart.looksLike"
                values={{ email: props.email }}
                components={{ Bold: <Text style={styles.email} /> }}
              />
            </Text>
          ),
          link: { text: t('ilvoCart.linkIlvoAccount'), onPress: props.onPressLinkIlvoAccount },
        };
      case LinkStatus.FullyEnrolled: {
        const { nextTierName, nextTierPoints: remainingPoints } = props;
        // The top tier has no next one.
        if (!isUserAuthorized || !nextTierName) return null;
        return {
          subtitle: t('ilvoCart.youAreJustPointsAway', {
            remainingPoints,
            nextTierName,
            count: remainingPoints,
          }),
        };
      }
      case LinkStatus.PartiallyEnrolled:
      case null:
        return null;
      // Takes the statuses without a case of their own. The invitation then brings its own title
      // key, which wins over earnKey; a new account gets the plain row instead.
      default:
        return props.isNewIlvoAccount
          ? null
          : { ...invitation, titleKey: 'ilvoCart.earnPointsDefault' };
    }
  }

  const detail = getDetail();
  // Both conditions are needed: the flag alone does not open the block to a guest.
  const hasPromotions = isLinkedCustomer && props.isFullyEnrolledIlvoUser;

  return (
    <>
      {detail ? (
        <ListItem
          type="details"
          testID={testID}
          leftIconName="Ilvo Logo"
          title={earning(detail.titleKey ?? earnKey)}
          titleStyle={styles.detailsTitle}
          subtitle={detail.subtitle}
          subtitleStyle={styles.subtitle}
          numberOfSubTitleLines={DETAIL_LINES}
          attributes={detail.link && [{ type: 'hyperlink', ...detail.link }]}
          containerStyle={styles.row}
          withDivider={!hasPromotions}
        />
      ) : (
        <ListItem
          testID={testID}
          renderLeftElement={<Icon name="Ilvo Logo" size={24} />}
          title={earning(isLinkedCustomer || isUnknown ? earnKey : 'ilvoCart.youAreEarningPoints')}
          titleStyle={styles.textStyle}
          containerStyle={styles.row}
          withDivider={!hasPromotions}
        />
      )}
      {hasPromotions && <IlvoPromotions testID={testID} onPress={props.onPressIlvoOffers} />}
    </>
  );
});
