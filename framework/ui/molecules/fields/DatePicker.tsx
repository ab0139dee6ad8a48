/*
 * Lets the user pick a day up to `maximumDate` and hands it over only on confirmation. `Calendar`
 * holds a draft day: the month arrows, the year list and the day grid replace it, while the title,
 * both grids and the confirm button read it. The parent owns `open`, so confirming and cancelling
 * only call back. The bare locale import registers Arabic with dayjs, which otherwise could not
 * format in it.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/ar';
import { useState, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme/useTheme';
import { DayGrid, YearGrid } from './DatePickerGrids';

export interface DatePickerProps {
  open: boolean;
  /**
   * Left out, the calendar starts at `maximumDate`; a later date is pulled back to it.
   */
  date?: Date;
  maximumDate: Date;
  locale: string;
  confirmText: string;
  cancelText: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  testID?: string;
}

function Calendar({ date, maximumDate, locale, ...props }: DatePickerProps): ReactNode {
  const Icon = useAtom('Icon');
  const ButtonsSet = useMolecule('ButtonsSet');
  const styles = useMoleculeStyles('datePickerStylesCreator');
  const { colors } = useTheme();
  const { isRTL } = useLocale();
  const latest = dayjs(maximumDate).locale(locale);
  // Pulls a day beyond the maximum back to it and puts the locale on any other. With a maximum of
  // 15 June, 20 May plus one month would be 20 June and becomes 15 June.
  const within = (day: dayjs.Dayjs) => (day.isAfter(latest) ? latest : day.locale(locale));
  // The function form computes the draft on the first render only, so a new `date` does not
  // overwrite what the user has picked since.
  const [chosen, setChosen] = useState(() => within(dayjs(date ?? maximumDate)));
  const [showsYears, setShowsYears] = useState(false);

  function renderStep(months: 1 | -1) {
    // dayjs shortens to the end of the month: a step back from 31 March 2024 gives 29 February,
    // and a step forward again gives 29 March.
    const target = chosen.add(months, 'month');
    // Compared by month, so the arrow into the last allowed month still works when the target day
    // lies beyond the maximum; `within` then corrects the day.
    const isDisabled = target.isAfter(latest, 'month');
    // The arrow points along the reading direction. Going forward, `months > 0` is true, which
    // differs from `isRTL` in a left-to-right language and gives the right chevron; in a
    // right-to-left one they are equal and it is the left.
    return (
      <Pressable
        role="button"
        aria-label={target.format('MMMM YYYY')}
        disabled={isDisabled}
        style={styles.step}
        onPress={() => setChosen(within(target))}
      >
        <Icon
          name={months > 0 === isRTL ? 'Chevron Left' : 'Chevron Right'}
          color={isDisabled ? colors.icons.disabled : undefined}
        />
      </Pressable>
    );
  }

  function chooseYear(year: number) {
    // The same month may still lie ahead in the latest year, so the result is limited again before
    // the day grid returns.
    setChosen(within(chosen.year(year)));
    setShowsYears(false);
  }

  return (
    <>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-expanded={showsYears}
          style={styles.month}
          onPress={() => setShowsYears(!showsYears)}
        >
          <Text style={styles.title}>{chosen.format('MMMM YYYY')}</Text>
          <Icon name={showsYears ? 'Chevron Up' : 'Chevron Down'} size={16} />
        </Pressable>
        {renderStep(-1)}
        {renderStep(1)}
      </View>
      <View style={styles.body}>
        {showsYears ? (
          <YearGrid chosen={chosen} latest={latest} onChoose={chooseYear} />
        ) : (
          <DayGrid
            chosen={chosen}
            latest={latest}
            onChoose={(day) => setChosen(chosen.date(day))}
          />
        )}
      </View>
      <ButtonsSet
        alignment="horizontal"
        buttons={[
          { type: 'secondary', text: props.cancelText, onPress: props.onCancel },
          { text: props.confirmText, onPress: () => props.onConfirm(chosen.toDate()) },
        ]}
      />
    </>
  );
}

/** A calendar in a modal. It starts from `date` each time it opens. */
export function DatePicker(props: DatePickerProps): ReactNode {
  const Modal = useMolecule('Modal');
  const styles = useMoleculeStyles('datePickerStylesCreator');

  return (
    <Modal
      testID={props.testID}
      visible={props.open}
      hideHeader
      contentContainerStyle={styles.modal}
      onBackdropPress={props.onCancel}
    >
      <Calendar {...props} />
    </Modal>
  );
}
