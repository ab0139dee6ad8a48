/*
 * Joins the data for the list of orders to its template, behind a view that handles loading,
 * errors and another try. Three registry hooks supply the orders, the review data and the action
 * for starting to shop. A user without orders gets the empty state in place of the tabs, and both
 * lead to shopping through the same handler.
 */
import type { ReactNode } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { EmptyIconProps } from '@framework/ui/organisms/states/EmptyProcessTemplate';

export function MyOrdersScreen({
  emptyIconName = 'My Orders',
  emptyIconSize = 93,
}: EmptyIconProps): ReactNode {
  const { t } = useLocale();
  const SuspenseView = useOrganism('SuspenseView');
  const EmptyProcessTemplate = useTemplate('EmptyProcessTemplate');
  const MyOrdersTemplate = useTemplate('MyOrdersTemplate');
  const styles = useTemplateStyles('myOrdersTemplateStylesCreator');
  const params = useRouteParams('myOrders');
  // What isn't picked out here goes to the template as props. The review data is spread after it,
  // so it wins where both have the same key.
  const { isEmpty, loading, errorTexts, loadOrders, ...list } = useHook('useMyOrdersScreenData')();
  const reviews = useHook('useMyOrdersProductReviewsData')();
  const { onStartShoppingPress } = useHook('useMyOrdersScreenEmpty')();

  return (
    <SuspenseView
      testID="suspense_countrySelection"
      loading={loading}
      error={errorTexts}
      onTryAgainPress={loadOrders}
    >
      {isEmpty ? (
        <EmptyProcessTemplate
          iconName={emptyIconName}
          iconSize={emptyIconSize}
          titleValue={t('myOrders.emptyTitle')}
          textValue={t('myOrders.emptyDescription')}
          buttonText={t('myOrders.startShopping')}
          onButtonPress={onStartShoppingPress}
          containerStyle={styles.contentCardContainer}
        />
      ) : (
        <MyOrdersTemplate
          testID="myOrdersTemplate"
          {...list}
          {...reviews}
          initialActiveTabIndex={params?.activeTabIndex}
          onStartShoppingPress={onStartShoppingPress}
        />
      )}
    </SuspenseView>
  );
}
