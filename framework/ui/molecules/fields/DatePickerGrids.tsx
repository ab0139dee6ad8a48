/*
 * Draws the two faces of the calendar, the days of one month and a list of years, from the same
 * three props. Neither grid keeps state: a pressed cell reports its plain number, and the parent
 * works out the new date from it. Both use `Cell`, which takes its width from `kind`.
 */
import type { Dayjs } from 'dayjs';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import { Text } from '../../atoms/Text';

interface GridProps {
  chosen: Dayjs;
  latest: Dayjs;
  /**
   * Gets the day of the month counted from 1, or the full year, depending on the grid.
   */
  onChoose: (value: number) => void;
}

interface CellProps extends Pick<GridProps, 'onChoose'> {
  /**
   * Doubles as a key into the picker's styles, so each kind needs a style of the same name there.
   */
  kind: 'day' | 'year';
  value: number;
  isChosen: boolean;
  disabled?: boolean;
}

/**
 * Includes the latest year itself: from 2024 the list runs down to 1925.
 */
const YEARS_ON_OFFER = 100;

const upTo = (length: number) => Array.from({ length }, (_, index) => index);

function Cell({ kind, value, isChosen, disabled, onChoose }: CellProps): ReactNode {
  const styles = useMoleculeStyles('datePickerStylesCreator');
  return (
    <Pressable
      role="button"
      aria-selected={isChosen}
      disabled={disabled}
      style={[styles.cell, styles[kind], isChosen && styles.chosen]}
      onPress={() => onChoose(value)}
    >
      <Text style={[styles.value, disabled && styles.disabled]}>{value}</Text>
    </Pressable>
  );
}

export function DayGrid({ chosen, latest, onChoose }: GridProps): ReactNode {
  const styles = useMoleculeStyles('datePickerStylesCreator');
  const first = chosen.startOf('month');
  // The locale carried by `chosen` decides which day opens the week, and this date may fall in the
  // previous month. If weeks start on Sunday and the 1st is a Wednesday, it lies three days
  // earlier, so three gaps come before the first cell.
  const weekStart = first.startOf('week');

  // Cells are compared with `latest` by whole days, so the latest day itself can be chosen
  // whatever its time. The `name` and `gap` prefixes keep the keys of the three lists apart.
  return (
    <View style={styles.grid}>
      {upTo(7).map((day) => (
        <View key={`name${day}`} style={[styles.cell, styles.day]}>
          <Text style={styles.weekday}>{weekStart.add(day, 'day').format('dd')}</Text>
        </View>
      ))}
      {upTo(first.diff(weekStart, 'day')).map((day) => (
        <View key={`gap${day}`} style={styles.day} />
      ))}
      {upTo(chosen.daysInMonth()).map((index) => (
        <Cell
          key={index}
          kind="day"
          value={index + 1}
          isChosen={index + 1 === chosen.date()}
          disabled={first.add(index, 'day').isAfter(latest, 'day')}
          onChoose={onChoose}
        />
      ))}
    </View>
  );
}

export function YearGrid({ chosen, latest, onChoose }: GridProps): ReactNode {
  const styles = useMoleculeStyles('datePickerStylesCreator');
  // Newest first. As the list begins at the latest year, no cell has to be disabled; a day that
  // would still pass `latest` within that year is left to the parent.
  const years = upTo(YEARS_ON_OFFER).map((age) => latest.year() - age);

  return (
    <ScrollView contentContainerStyle={styles.grid}>
      {years.map((year) => (
        <Cell
          key={year}
          kind="year"
          value={year}
          isChosen={year === chosen.year()}
          onChoose={onChoose}
        />
      ))}
    </ScrollView>
  );
}
