/*
 * Shows a member's points: the balance card, a table of points by source, a row that leads to how
 * points are collected, and the history. Everything arrives through props, and the type leaves out
 * the loading, error and load members of `MyPoints`, so the caller has to deal with those. The
 * heading of the history is dropped when there are no rows, though the list itself is still
 * rendered.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { divideNumberOnRanks } from '@framework/core/utils/numbers';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { MyPoints } from '../hooks/useMyPoints';

/**
 * Sets the order of the table's rows. Each entry is both a key of `pointsDetailsDats` and the end
 * of a translation key, such as `myPoints.purchase`, so a rename touches both.
 */
const SOURCES = ['purchase', 'ratingReview', 'profileComplete'] as const;

/**
 * A component at module level, so that it can call the styles hook and keep one identity between
 * renders; a function created inline would remount the separators.
 */
function RowGap(): ReactNode {
  return <View style={useTemplateStyles('myPointsStylesCreator').gap} />;
}

export function MyPointsTemplate(
  props: Omit<MyPoints, 'fetchLoading' | 'fetchError' | 'loadMyPoints'>,
): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const DataPointsCard = useMolecule('DataPointsCard');
  const ListItem = useMolecule('ListItem');
  const LoyaltyBalanceCard = useOrganism('LoyaltyBalanceCard');
  const Table = useOrganism('Table');
  const styles = useTemplateStyles('myPointsStylesCreator');

  // `pointsHistoryListProps` is spread before `data`, `renderItem` and the styles, so these win
  // over it, but after `testID`, which it can replace. Rows are keyed by position, so an insertion
  // at the top shifts the keys below.
  return (
    <View style={styles.fill}>
      <LoyaltyBalanceCard
        testID="balanceCard"
        pointsTotal={props.pointsTotalValue}
        summaryMessage={props.summaryMessage}
        progress={props.progressPercents}
        intermediatePoints={props.intermediatePointsPercents}
        isPlusTierParticipant={props.isPlusTierParticipant}
        isVoucherLimitReached={props.isVoucherLimitReached}
      />
      <Table
        testID="pointsBySource"
        containerStyle={styles.table}
        columnStyles={[styles.sourceColumn, styles.pointsColumn]}
        columnTextStyles={[styles.source, styles.points]}
        rowsData={SOURCES.map((source) => {
          // Used twice: formatted for display, and raw as the `count` of the translated word.
          const count = props.pointsDetailsDats[source];
          return [
            { text: t(`myPoints.${source}`) },
            { text: `${divideNumberOnRanks(count)} ${t('myPoints.points', { count })}` },
          ];
        })}
      />
      <ListItem
        withTopDivider
        withDivider
        withNavigationIcon
        title={t('myPoints.howAreMyPointsCollected')}
        renderLeftElement={<Icon name="Information" />}
        onPress={props.onPressHowAreMyPointsCollected}
      />
      {props.pointsHistoryData.length > 0 && (
        <Text role="heading" style={styles.historyTitle}>
          {t('myPoints.pointsHistory')}
        </Text>
      )}
      <ScrollList
        testID="pointsHistory"
        {...props.pointsHistoryListProps}
        style={styles.fill}
        contentContainerStyle={styles.history}
        data={props.pointsHistoryData}
        keyExtractor={(_, index) => `point-history-item-${index}`}
        ItemSeparatorComponent={RowGap}
        renderItem={({ item }) => <DataPointsCard testID="pointsHistoryRow" item={item} />}
      />
    </View>
  );
}
