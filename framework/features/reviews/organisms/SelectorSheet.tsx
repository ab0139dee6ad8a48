import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREEN_HEIGHT } from '@framework/core/constants/layout';
import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { Text } from '@framework/ui/atoms/Text';
import type { BottomMenuProps } from '@framework/ui/molecules/sheets/BottomMenu';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ReviewOption } from '../model/types';

interface SelectorSheetProps {
  data: readonly ReviewOption[];
  selectedItem?: ReviewOption;
  onItemPress: (item: ReviewOption) => void;
  headerTitle: string;
  bottomMenuProps: BottomMenuProps;
  testID?: string;
}

export function SelectorSheet({
  data,
  selectedItem,
  testID,
  ...props
}: SelectorSheetProps): ReactNode {
  const BottomMenu = useMolecule('BottomMenu');
  const styles = useOrganismStyles('selectorSheetStyleCreator');
  const { bottom } = useSafeAreaInsets();
  const selectedIndex = data.findIndex(({ id }) => id === selectedItem?.id);

  return (
    <BottomMenu
      testID={testID}
      headerTitle={props.headerTitle}
      maxHeight={0.8 * SCREEN_HEIGHT}
      unsafe_dynamicContentHeightFix
      {...props.bottomMenuProps}
    >
      <ScrollView testID={composeTestID(testID, 'list')} style={{ marginBottom: bottom }}>
        {data.map((item, index) => (
          <Pressable
            key={item.id}
            testID={composeTestID(testID, 'item')}
            role="button"
            aria-selected={index === selectedIndex}
            onPress={() => props.onItemPress(item)}
            style={[
              styles.row,
              index === selectedIndex && styles.selectedRow,
              index > 0 && index === selectedIndex + 1 && styles.rowAfterSelected,
            ]}
          >
            <Text style={styles.text}>{item.value}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </BottomMenu>
  );
}
