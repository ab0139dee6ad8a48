/*
 * Provides the two bodies of the loyalty card. One invites a person to link or connect an account;
 * the other shows the points, their converted value and the way to the next tier. IlvoCard picks
 * one and passes both the same props, and each reads the part it needs.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles, type Organisms } from '@framework/core/registry';
import { divideNumberOnRanks } from '@framework/core/utils/numbers';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { findTier, getLocatedTierInfo } from '../../model/tiers';

/**
 * Derived from the registry's type for IlvoCard, so the bodies follow its props without importing
 * from the module that imports them.
 */
type BodyProps = Parameters<Organisms['IlvoCard']>[0];

/**
 * Each entry is both a translation key and the React key of its line, so entries must be unique.
 * Their order is the order on the card.
 */
const BENEFITS = ['myIlvo.earnPoints', 'myIlvo.redeemPoints', 'myIlvo.rewardsAndBenefits'];

export function IlvoCardInvitation({ isEmailMatch, ilvoEmail, testID }: BodyProps): ReactNode {
  const { t } = useLocale();
  const styles = useOrganismStyles('ilvoCardStylesCreator');

  // The email is filled into the translated sentence, and the Bold component gives it its style
  // and test ID.
  if (isEmailMatch) {
    return (
      <Text style={styles.text}>
        <Trans
          i18nKey="myIlvo.linkAccount"
          values={{ email: ilvoEmail }}
          components={{
            Bold: <Text testID={composeTestID(testID, 'ilvoEmail')} style={styles.bold} />,
          }}
        />
      </Text>
    );
  }
  // The dot is a separate View beside the text, so that a benefit running over several lines stays
  // aligned to the right of its dot in a left-to-right layout.
  return (
    <View style={styles.body}>
      <Text style={styles.text}>{t('myIlvo.connectAccount')}</Text>
      <Text style={[styles.bold, styles.benefitsTitle]}>{t('myIlvo.lovedBrands')}</Text>
      {BENEFITS.map((key) => (
        <View key={key} style={styles.benefitLine}>
          <View style={styles.dot} />
          <Text style={[styles.text, styles.benefit]}>{t(key)}</Text>
        </View>
      ))}
    </View>
  );
}

export function IlvoCardPoints({
  points,
  convertedCardPoints,
  tierCode,
  pointsToNextTier,
  testID,
}: BodyProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const styles = useOrganismStyles('ilvoCardStylesCreator');
  const { colors } = useTheme();
  // Undefined when the code is absent, is not found, or belongs to a tier without a next one; the
  // arrow and the text after it are then left out.
  const nextTier = findTier(tierCode)?.next;

  // The points line has no condition, so a balance of 0 is shown as well. The count for the
  // translation is the plain value, while the visible number is passed through
  // divideNumberOnRanks. The spaces around the words are inside template strings, because JSX
  // drops whitespace that contains a line break. pointsToNextTier is a string, so "0" still counts
  // as present and only an empty or absent one hides the next tier.
  return (
    <View style={styles.body}>
      <Text style={styles.pointsWord}>
        <Text testID={composeTestID(testID, 'pointsValue')} style={styles.points}>
          {divideNumberOnRanks(points)}
        </Text>
        {` ${t('secureCheckout.pointsRedemption.points', { count: points })}`}
      </Text>
      {!!convertedCardPoints && (
        <Text testID={composeTestID(testID, 'redemptionValue')} style={styles.text}>
          {`${t('secureCheckout.pointsRedemption.value')} = ${convertedCardPoints}`}
        </Text>
      )}
      {!!tierCode && (
        <View style={styles.line}>
          <Text testID={composeTestID(testID, 'tierInfo')} style={styles.bold}>
            {getLocatedTierInfo(t, tierCode)}
          </Text>
          {nextTier && !!pointsToNextTier && (
            <>
              <Icon name="Arrow" size={8} color={colors.icons.defaultOpt1} />
              <Text style={[styles.text, styles.benefit]}>
                <Text testID={composeTestID(testID, 'ilvoStarPoints')} style={styles.bold}>
                  {divideNumberOnRanks(pointsToNextTier)}
                </Text>
                {` ${t('myIlvo.pointsTo', { count: pointsToNextTier })} `}
                <Text testID={composeTestID(testID, 'nextTier')} style={styles.bold}>
                  {getLocatedTierInfo(t, nextTier)}
                </Text>
              </Text>
            </>
          )}
        </View>
      )}
    </View>
  );
}
