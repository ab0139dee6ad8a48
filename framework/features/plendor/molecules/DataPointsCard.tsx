/*
 * Renders one entry of a points history, with its channel and date in the stretching column and
 * the formatted points beside them. `accessible` groups the texts into one element for screen
 * readers, and `memo` skips a render while the parent passes the same `item` reference.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { divideNumberOnRanks } from '@framework/core/utils/numbers';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { PointsHistoryRow } from '../model/member';

export const DataPointsCard = memo(function DataPointsCard({
  item,
  testID,
}: {
  /**
   * Its `points` may be null or undefined; the card then formats 0.
   */
  item: PointsHistoryRow;
  testID?: string;
}): ReactNode {
  const { t } = useLocale();
  const styles = useMoleculeStyles('dataPointsCardStylesCreator');

  return (
    <View testID={testID} accessible style={styles.card}>
      <View style={styles.source}>
        <Text style={styles.title}>{item.channel}</Text>
        <Text style={styles.note}>{item.date}</Text>
      </View>
      <View style={styles.amount}>
        <Text style={styles.points}>{divideNumberOnRanks(item.points ?? 0)}</Text>
        <Text style={[styles.note, styles.centred]}>{t('myPoints.pointsEarned')}</Text>
      </View>
    </View>
  );
});
