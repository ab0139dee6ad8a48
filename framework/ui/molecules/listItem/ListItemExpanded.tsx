/*
 * Stacks its children with an even gap, each in a view of its own. The styles run from general to
 * specific, so the offset switches, the custom gap and finally `containerStyle` override the base.
 */
import { Children, memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';

export interface ListItemExpandedProps {
  /**
   * The value becomes part of a style name, `left` giving `leftAlignment`, so a new value needs a
   * style of that form.
   */
  contentAlignment?: 'center' | 'left' | 'right';
  showTopOffset?: boolean;
  showBottomOffset?: boolean;
  /**
   * Compared with `undefined`, so 0 is a valid value and removes the gap.
   */
  itemOffset?: number;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

export const ListItemExpanded = memo(function ListItemExpanded({
  contentAlignment = 'center',
  showTopOffset = true,
  showBottomOffset = true,
  itemOffset,
  containerStyle,
  children,
  testID,
}: ListItemExpandedProps): ReactNode {
  const styles = useMoleculeStyles('listItemExpandedCreator');

  // Falsy children get no wrapper, which would otherwise add an empty gap. A fragment counts as
  // one child, so its contents share a single wrapper.
  return (
    <View
      testID={testID}
      style={[
        styles.container,
        styles[`${contentAlignment}Alignment`],
        !showTopOffset && styles.noTopOffset,
        !showBottomOffset && styles.noBottomOffset,
        itemOffset !== undefined && { rowGap: itemOffset },
        containerStyle,
      ]}
    >
      {Children.map(children, (child) => !!child && <View>{child}</View>)}
    </View>
  );
});
