/*
 * Draws a titled group of switches from plain data. Each switch shows the value it is given and
 * reports a change through its entry's `onValueChanged`, so the parent owns the values. There are
 * two waiting states: `isLoading` goes to the loader around the rows, while `isUpdatingValue` adds
 * a semi-transparent loading view beside rows that stay in place.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule } from '@framework/core/registry';

import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';

export interface SwitchEntry {
  /**
   * Used as the React key, so it has to be unique within `switchData`.
   */
  id: string | number;
  title: string;
  value: boolean;
  onValueChanged: (value: boolean) => void;
  switchTestID: string;
  disabled?: boolean;
}

export interface SwitchSectionProps {
  title?: string;
  switchData: readonly SwitchEntry[];
  isLoading?: boolean;
  isUpdatingValue?: boolean;
  testID?: string;
}

/**
 * Used to work out the loader's height before the rows exist. It has to match the real height of a
 * row, or the section jumps when loading ends.
 */
const ROW_HEIGHT = 56;

export const SwitchSection = memo(function SwitchSection({
  title,
  switchData,
  isLoading = false,
  isUpdatingValue,
  testID,
}: SwitchSectionProps): ReactNode {
  const SizedLoader = useAtom('SizedLoader');
  const ListItem = useMolecule('ListItem');
  const LoadingView = useMolecule('LoadingView');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const { colors } = useTheme();
  const rows = switchData.length;
  // Each row has a divider above it and the last row has one below as well, which makes one more
  // than the rows. Three rows give 4 dividers and an initial height of 56 * 3 + 4 = 172, counting
  // 1 for each divider. A change to the divider props below has to be carried over here.
  const dividers = rows + 1;

  return (
    <View testID={testID}>
      {!!title && <TextSectionTitle title={title} testID={composeTestID(testID, 'sectionTitle')} />}
      <View>
        <SizedLoader
          initialHeight={ROW_HEIGHT * rows + dividers}
          width="100%"
          isLoading={isLoading}
          backgroundColor={colors.background.option1}
        >
          {switchData.map((entry, index) => (
            <ListItem
              key={entry.id}
              type="switcher"
              testID={composeTestID(testID, entry.switchTestID)}
              title={entry.title}
              item={entry.value}
              onPress={entry.onValueChanged}
              disabled={entry.disabled}
              withTopDivider
              withDivider={index === rows - 1}
            />
          ))}
        </SizedLoader>
        {isUpdatingValue && (
          <LoadingView semiTransparentBackground loaderSize={rows > 1 ? 'normal' : 'small'} />
        )}
      </View>
    </View>
  );
});
