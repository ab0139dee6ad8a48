/*
 * Shows orders under tabs, one list at a time, sorted with the newest first. The chosen tab is
 * local state; it selects the orders, the texts for an empty list and the card's icon. The
 * remaining props are passed through to each row untouched.
 */
import { useMemo, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import { sortNewestFirst, type OrderListItem } from '../../model/orderList';
import { MyOrdersRow, type OrderRowHandlers } from './MyOrdersRow';

/**
 * Counted from 0, so the returns must stay fourth in tabsItems and tabNames.
 */
const RETURNS_TAB = 3;

export interface MyOrdersTemplateProps extends OrderRowHandlers {
  /**
   * Must run in the same order as tabsItems, as one index serves both.
   */
  tabNames: string[];
  tabsItems: OrderListItem[][];
  /**
   * Read at the first render only; a later change doesn't move the tab.
   */
  initialActiveTabIndex?: number;
  onStartShoppingPress: () => void;
  isEmptyContentWithBorder?: boolean;
  testID?: string;
}

/**
 * Kept outside the template so that its identity is stable and the dividers aren't mounted anew on
 * each render.
 */
function MyOrdersListDivider(): ReactNode {
  return <View style={useTemplateStyles('myOrdersTemplateStylesCreator').divider} />;
}

export function MyOrdersTemplate({
  tabNames,
  tabsItems,
  initialActiveTabIndex = 0,
  onStartShoppingPress,
  isEmptyContentWithBorder,
  testID,
  ...handlers
}: MyOrdersTemplateProps): ReactNode {
  const { t } = useLocale();
  const List = useMolecule('List');
  const TabCarousel = useMolecule('TabCarousel');
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('myOrdersTemplateStylesCreator');

  // Keeps the choice even when it is out of range: 3 with three tabs shows tab 0, and shows tab 3
  // again once a fourth is back.
  const [chosenTab, setChosenTab] = useState(initialActiveTabIndex);
  // The returns tab can be switched off while it is chosen.
  const tab = chosenTab < tabsItems.length ? chosenTab : 0;
  // The fallback covers the case of no tabs at all, where even index 0 finds nothing.
  const orders = useMemo(() => sortNewestFirst(tabsItems[tab] ?? []), [tabsItems, tab]);

  // The key gives each tab a fresh list, so no scroll position carries over. Each index needs its
  // own empty texts in the translations.
  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.tabs}>
        <TabCarousel items={tabNames} selectedTabIndex={tab} onTabIndexChange={setChosenTab} />
      </View>
      <List
        key={tab}
        testID={composeTestID(testID, 'list')}
        items={orders}
        keyExtractor={idKeyExtractor}
        renderRow={(order) => (
          <MyOrdersRow
            {...handlers}
            order={order}
            testID={composeTestID(testID, `order${order.id}`)}
          />
        )}
        DividerComponent={MyOrdersListDivider}
        showTopDivider={false}
        showBottomDivider={false}
        listEmptyComponent={
          <ContentCard
            testID={composeTestID(testID, 'emptyOrders')}
            icon={tab === RETURNS_TAB ? 'Returns' : 'Orders'}
            iconSize={100}
            title={t(`myOrders.emptyTitles.${tab}`)}
            description={t(`myOrders.emptyDescriptions.${tab}`)}
            primaryButtonText={tab === RETURNS_TAB ? undefined : t('myOrders.startShopping')}
            onPrimaryButtonPress={onStartShoppingPress}
            isContentWithBorder={isEmptyContentWithBorder}
            containerStyle={styles.contentCardContainer}
          />
        }
      />
    </View>
  );
}
