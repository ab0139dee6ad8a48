/*
 * Renders the help and the terms menu through one shared list that differs only in its style and
 * `testID`. Both exported templates look up their styles by name in the registry and pass their
 * props on to the list, whose rows hand a press to `onItemPress`.
 */
import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';

import type { PageMenuItem, PageMenuProps } from '../model/types';

/**
 * Kept outside the component, so the list gets the same function at every render.
 */
const keyOf = ({ id }: PageMenuItem) => String(id);

function PageMenu({
  onItemPress,
  ...list
}: PageMenuProps & { style: StyleProp<ViewStyle>; testID: string }): ReactNode {
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');

  return (
    <List
      {...list}
      keyExtractor={keyOf}
      renderRow={(item) => (
        <ListItem
          testID="navigation_row"
          item={item}
          title={item.title}
          onPress={onItemPress}
          withNavigationIcon
        />
      )}
    />
  );
}

export const HelpSupportTemplate = memo(function HelpSupportTemplate(
  props: PageMenuProps,
): ReactNode {
  const styles = useTemplateStyles('helpSupportTemplateStylesCreator');
  // `testID` and `style` come after the spread, so nothing in `props` can replace them.
  return <PageMenu {...props} testID="helpSupportList" style={styles.container} />;
});

export const TermsAndConditionsTemplate = memo(function TermsAndConditionsTemplate(
  props: PageMenuProps,
): ReactNode {
  const styles = useTemplateStyles('termsAndConditionsStylesCreator');
  return <PageMenu {...props} testID="termsAndConditionsList" style={styles.container} />;
});
