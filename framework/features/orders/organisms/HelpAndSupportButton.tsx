/*
 * Renders a list row through which the user asks for help with an order. ListItem does the layout,
 * the locale supplies the texts, and a press goes straight to the caller's handler, so what opens
 * is decided outside.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface HelpAndSupportButtonProps {
  onHelpAndSupportPress: () => void;
  /**
   * Takes the place of the translated title; undefined or an empty string falls back to the
   * translation, as the choice is made with ||.
   */
  title?: string;
  testID?: string;
}

export function HelpAndSupportButton({
  onHelpAndSupportPress,
  title,
  testID,
}: HelpAndSupportButtonProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('helpAndSupportButtonStylesCreator');

  return (
    <View testID={testID} style={styles.container}>
      <ListItem
        testID={composeTestID(testID, 'helpAndSupportListItem')}
        title={title || t('orderDetails.help')}
        subtitle={t('orderDetails.helpSubtitle')}
        numberOfSubTitleLines={2}
        renderLeftElement={<Icon name="Chat" size={24} />}
        withNavigationIcon
        withTopDivider
        withDivider
        onPress={onHelpAndSupportPress}
      />
    </View>
  );
}
