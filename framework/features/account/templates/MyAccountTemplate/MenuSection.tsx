/*
 * Renders one section of the account menu as a column of rows. Each row hands its item and the
 * shared press handler to `ListItem`, and its look follows from the item and the loyalty downtime
 * flag.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { MyAccountMenuItem } from '../../model/menu';

interface MenuSectionProps {
  /**
   * The ids serve as React keys, so they have to be unique within a section.
   */
  rows: MyAccountMenuItem[];
  isLoyaltyDowntime: boolean;
  onItemPress: (item: MyAccountMenuItem) => void;
  style: StyleProp<ViewStyle>;
}

export function MenuSection({
  rows,
  isLoyaltyDowntime,
  onItemPress,
  style,
}: MenuSectionProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const Chips = useAtom('Chips');
  const Icon = useAtom('Icon');
  const styles = useTemplateStyles('myAccountStylesCreator');
  const { t } = useLocale();
  const { colors } = useTheme();

  function renderRow(item: MyAccountMenuItem) {
    // Both conditions are needed: during downtime a loyalty row is disabled, greyed and marked
    // with a chip, while the other rows work as before. An offline row also loses its navigation
    // icon, since it leads nowhere for now. The `signOut` row has none even when online.
    const isOffline = isLoyaltyDowntime && item.isLoyaltyRoute;
    return (
      <ListItem
        key={item.id}
        testID="navigation_row"
        item={item}
        title={item.title}
        onPress={onItemPress}
        disabled={isOffline}
        withDisabledStyles={isOffline}
        withNavigationIcon={!isOffline && item.route !== 'signOut'}
        withTopDivider
        renderLeftElement={
          <Icon
            name={item.iconName}
            size={24}
            color={isOffline ? colors.text.disabled : undefined}
            style={styles.rowIcon}
          />
        }
        renderRightElement={
          isOffline && (
            <View style={styles.downtimeContainer}>
              <Chips type="informational-warning" title={t('error_view.temporarily_offline')} />
            </View>
          )
        }
      />
    );
  }

  return <View style={style}>{rows.map(renderRow)}</View>;
}
