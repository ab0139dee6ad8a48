/*
 * Shows a member's points balance, with the tier and id above it and a message and a progress bar
 * below. The parts are wrapped in loading placeholders that follow one `refreshing` flag. The
 * balance is used twice: as the large total and as the number to look for and highlight in the
 * ready-made summary message. All values come from the props, and the component keeps no state.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { divideNumberOnRanks } from '@framework/core/utils/numbers';
import { separateIdWithSpaceBySymbols } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface LoyaltyBalanceCardProps {
  pointsTotal: number;
  summaryMessage: string;
  /** In percent, like the `intermediatePoints`. */
  progress: number;
  intermediatePoints: number[];
  /**
   * Without it the id is left out, and with no tier either the whole member line goes.
   */
  identifierNumber?: string;
  /**
   * Only decides whether a tier label appears. Its text is not shown; the label is chosen by
   * `isPlusTierParticipant`.
   */
  currentTier?: string;
  isPlusTierParticipant: boolean;
  /**
   * Removes the marker after the bar; the bar itself stays.
   */
  isVoucherLimitReached: boolean;
  refreshing?: boolean;
  testID?: string;
}

/**
 * Takes all props of the card, so the caller can spread them. Those not needed for the bar itself
 * are gathered in `member`.
 */
function Progress({
  progress,
  intermediatePoints,
  testID,
  ...member
}: LoyaltyBalanceCardProps): ReactNode {
  const Icon = useAtom('Icon');
  const ProgressBar = useAtom('ProgressBar');
  const styles = useOrganismStyles('loyaltyBalanceCardStylesCreator');
  const { progressBarFull, background } = useTheme().colors.elements.loyaltyCard;
  // The mark at the end of the bar: a plain dot for plus tier members, a star in the colour of the
  // filled bar for the others.
  const goal = member.isPlusTierParticipant ? (
    <View style={styles.dot} />
  ) : (
    <Icon testID={composeTestID(testID, 'star')} name="Star" size={18} color={progressBarFull} />
  );

  return (
    <View style={styles.progress}>
      <View style={styles.bar}>
        <ProgressBar
          progress={progress}
          intermediatePoints={intermediatePoints}
          progressColor={progressBarFull}
          backgroundColor={background}
        />
      </View>
      {!member.isVoucherLimitReached && goal}
    </View>
  );
}

/** The whole number only: a balance of 0 is not the last digit of "250". */
function findNumber(text: string, wanted: number): [start: number, end: number][] {
  // Collects whole runs of digits and commas and compares them as numbers. In "You have 1,250
  // points" the run "1,250" becomes 1250 and matches that balance, whereas 250 would not match it.
  // The first match wins. A negative balance finds nothing, as the minus is not part of a run, and
  // groups divided by a space count as separate numbers.
  const found = [...text.matchAll(/\d[\d,]*/g)].find(
    ([digits]) => Number(digits.replaceAll(',', '')) === wanted,
  );
  // The end is exclusive: in that example the run starts at 9 and has 5 characters, giving 9 and
  // 14. With no match the empty list leaves the message without a highlight.
  return found ? [[found.index, found.index + found[0].length]] : [];
}

/**
 * Keeps `props` whole because `Progress` receives all of them, including `testID`, from which it
 * composes the id of the star.
 */
export function LoyaltyBalanceCard(props: LoyaltyBalanceCardProps): ReactNode {
  const { pointsTotal, currentTier, identifierNumber, isPlusTierParticipant, refreshing } = props;
  const { t } = useLocale();
  const SizedLoader = useAtom('SizedLoader');
  const TextWithHighlight = useAtom('TextWithHighlight');
  const styles = useOrganismStyles('loyaltyBalanceCardStylesCreator');

  // The double negation turns an empty string into false; a bare empty string among the children
  // of a `View` is not valid in React Native. The points label gets the raw total as `count` for
  // its plural form, while the number in front of it is formatted.
  return (
    <View testID={props.testID} style={styles.card}>
      {!!(currentTier || identifierNumber) && (
        <View style={styles.member}>
          {!!currentTier && (
            <SizedLoader isLoading={refreshing} width={67} initialHeight={12}>
              <Text
                numberOfLines={1}
                style={[styles.tier, isPlusTierParticipant && styles.plusTier]}
              >
                {t(isPlusTierParticipant ? 'myPoints.plusTier' : 'myPoints.memberTier')}
              </Text>
            </SizedLoader>
          )}
          {!!identifierNumber && (
            <View style={styles.atEnd}>
              <SizedLoader isLoading={refreshing} width={145.5} initialHeight={12}>
                <Text numberOfLines={1} style={styles.memberId}>
                  {separateIdWithSpaceBySymbols(identifierNumber)}
                </Text>
              </SizedLoader>
            </View>
          )}
        </View>
      )}
      <SizedLoader isLoading={refreshing} width={94.5} initialHeight={35}>
        <Text
          style={styles.points}
        >{`${divideNumberOnRanks(pointsTotal)} ${t('myPoints.points', { count: pointsTotal })}`}</Text>
      </SizedLoader>
      <SizedLoader isLoading={refreshing} width="100%" initialHeight={32}>
        <TextWithHighlight
          text={props.summaryMessage}
          highlightMatch={findNumber(props.summaryMessage, pointsTotal)}
          textStyle={styles.summary}
          highlightStyle={styles.highlight}
        />
      </SizedLoader>
      <SizedLoader isLoading={refreshing} width="100%" initialHeight={18}>
        <Progress {...props} />
      </SizedLoader>
    </View>
  );
}
