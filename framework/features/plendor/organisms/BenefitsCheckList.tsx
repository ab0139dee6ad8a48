/*
 * Shows benefits as a list of radio or check rows and reports each change of the selection to its
 * owner. The selection is not kept here: a press computes a new array, `onSelect` hands it up, and
 * the rows change once it returns as `preSelected`. Only the number of visible rows is local
 * state, and it grows page by page.
 */
import { useState, type ReactNode } from 'react';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useExpiryText } from '../hooks/useExpiryText';
import type { Benefit } from '../model/benefits';

interface BenefitsCheckListProps {
  data: Benefit[];
  /** The selection, oldest choice first. The owner holds it. */
  preSelected: Benefit[];
  /**
   * Changes the look of the rows only. For a single choice the owner also has to pass a
   * `maxSelected` of 1.
   */
  radio: boolean;
  /** Beyond this many, the oldest choices drop out. */
  maxSelected?: number;
  onSelect: (selection: Benefit[]) => void;
  testID?: string;
}

interface RowProps {
  benefit: Benefit;
  type: 'radio' | 'check';
  active: boolean;
  onPress: (benefit: Benefit) => void;
  testID: string;
}

const ROWS_PER_PAGE = 5;

/**
 * A component of its own because `useExpiryText` is a hook and needs a fixed place for each
 * benefit, which a render callback does not give. The remaining props are passed on unchanged to
 * the list item.
 */
function Row({ benefit, ...props }: RowProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('benefitsCheckListStylesCreator');
  return (
    <ListItem
      {...props}
      item={benefit}
      title={benefit.description}
      subtitle={useExpiryText(benefit)}
      titleStyle={styles.title}
      withDivider
    />
  );
}

export function BenefitsCheckList({
  data,
  preSelected,
  radio,
  maxSelected = 0,
  onSelect,
  testID,
}: BenefitsCheckListProps): ReactNode {
  // Grows by a page each time the end is reached: 5, 10, 15. Going past the length of `data` does
  // no harm, as `slice` stops at the end.
  const [shownCount, setShownCount] = useState(ROWS_PER_PAGE);
  // Compares codes rather than references, so a selection still matches after the benefits have
  // been loaded anew.
  const isSelected = (benefit: Benefit) => preSelected.some(({ code }) => code === benefit.code);

  // A second press removes the benefit; a first press appends it and keeps the newest choices.
  // With a limit of 2 and A, B selected, pressing C gives A, B, C and then B, C. The default limit
  // of 0 keeps everything, because `slice(-0)` is the same as `slice(0)`.
  const toggle = (benefit: Benefit) =>
    onSelect(
      isSelected(benefit)
        ? preSelected.filter(({ code }) => code !== benefit.code)
        : [...preSelected, benefit].slice(-maxSelected),
    );

  return (
    <ScrollList
      testID={testID}
      scrollEnabled={false}
      keyboardShouldPersistTaps="handled"
      data={data.slice(0, shownCount)}
      keyExtractor={({ code }) => code}
      onEndReachedThreshold={0.1}
      onEndReached={() => setShownCount(shownCount + ROWS_PER_PAGE)}
      renderItem={({ item, index }) => (
        <Row
          testID={composeTestID(testID, `listItem${index}`)}
          benefit={item}
          type={radio ? 'radio' : 'check'}
          active={isSelected(item)}
          onPress={toggle}
        />
      )}
    />
  );
}
