/*
 * Draws the loyalty card: a background image, a logo row and a body chosen by isEnrolled. The
 * frame decides the background and whether the card number and holder's name appear, then passes
 * its props to either the invitation or the points body. Both bodies accept the same props, which
 * is why one JSX element can serve for either.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { separateIdWithSpaceBySymbols } from '@framework/core/utils/text';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { findTier } from '../../model/tiers';
import { IlvoCardInvitation, IlvoCardPoints } from './bodies';

export interface IlvoCardProps {
  points: number;
  ostrelleIdentifier: string;
  /**
   * Shown only when tierCode names a tier that has a next one.
   */
  pointsToNextTier?: string;
  convertedCardPoints?: string;
  ostrelleFirstName?: string;
  ostrelleLastName?: string;
  ilvoEmail?: string;
  tierCode?: string | null;
  /** True: the member's card. False: an invitation. Absent: her points alone. */
  isEnrolled?: boolean;
  /**
   * Read only by the invitation, where it chooses between linking a known account and connecting a
   * new one.
   */
  isEmailMatch?: boolean;
  testID?: string;
}

export function IlvoCard({ testID = 'IlvoCard', ...props }: IlvoCardProps): ReactNode {
  const { isEnrolled, ostrelleFirstName: firstName, ostrelleLastName: lastName } = props;
  const Icon = useAtom('Icon');
  const Image = useAtom('Image');
  const styles = useOrganismStyles('ilvoCardStylesCreator');
  const { colors, getImage } = useTheme();
  // The comparison with false is strict, because an absent isEnrolled means the points view and
  // must not turn into an invitation.
  const isInvitation = isEnrolled === false;
  // An invitation keeps its own background whatever the tierCode. Otherwise the tier decides, and
  // a code for which no tier is found gets the default image.
  const background = isInvitation
    ? 'IlvoCardBackgroundInfo'
    : (findTier(props.tierCode)?.background ?? 'IlvoCardBackground');
  const Body = isInvitation ? IlvoCardInvitation : IlvoCardPoints;

  // The image comes first so that everything else is drawn over it. The watermark, number and name
  // need isEnrolled to be true, so a card with it absent shows just the logo and points. The name
  // appears only when both its parts are filled, and so never shows half of it. testID was taken
  // out of props above and has to be passed to the body again.
  return (
    <View testID={testID} style={styles.card}>
      <Image source={getImage(background)} flipRTL style={StyleSheet.absoluteFill} />
      {isEnrolled && (
        <Icon
          name="Ilvo Logo Transparent"
          size={150}
          color={colors.icons.defaultOpt1}
          style={styles.watermark}
        />
      )}
      <View style={styles.topRow}>
        <Icon
          name="Ilvo Logo White"
          color={colors.icons.defaultOpt1}
          sizes={{ width: 84, height: 32 }}
        />
        {isEnrolled && (
          <View testID={composeTestID(testID, 'cardNumberContainer')} style={styles.holder}>
            <Text testID={composeTestID(testID, 'cardNumber')} style={styles.cardNumber}>
              {separateIdWithSpaceBySymbols(props.ostrelleIdentifier)}
            </Text>
            {!!firstName && !!lastName && (
              <Text
                testID={composeTestID(testID, 'ostrelleName')}
                numberOfLines={1}
                style={styles.bold}
              >{`${firstName} ${lastName}`}</Text>
            )}
          </View>
        )}
      </View>
      <Body {...props} testID={testID} />
    </View>
  );
}
