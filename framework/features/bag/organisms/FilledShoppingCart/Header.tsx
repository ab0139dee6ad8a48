/*
 * Picks what stands above the lines of the grouped bag. The checks run from most to least pressing
 * and each returns at once, so no two results show together.
 */
import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ShoppingCartShippingMethodsHeader } from '../ShoppingCartShippingMethodsHeader';
import type { FilledShoppingCartProps } from './types';

/** The one notice above the lines: the most pressing. */
export function Header({ itemsGroups, testID, ...props }: FilledShoppingCartProps): ReactNode {
  const { t } = useLocale();
  const Notification = useMolecule('Notification');

  // Comes first, so while this notice shows, the one about lines out of stock is held back, along
  // with its action.
  if (props.isQuantityChangeMSGVisible) {
    return (
      <Notification
        testID={composeTestID(testID, 'updateItemsQuantityNotification')}
        type="warning"
        iconName="Warning"
        alignItems="center"
        message={t('shopping_cart.updateItemsQuantity')}
      />
    );
  }

  // Missing groups end up here too, since the optional chain gives undefined. Free gifts do not
  // count, so a bag with only gifts and lines in stock shows the delivery header.
  if (!itemsGroups?.outOufStockItems.length) {
    return (
      <QuietBoundary subject={props.shippingMethods}>
        <ShoppingCartShippingMethodsHeader
          testID={composeTestID(testID, 'shippingMethodsHeader')}
          shippingMethods={props.shippingMethods}
          freeDeliveryData={props.freeDeliveryData}
          plendorDetailsData={props.plendorDetailsData}
        />
      </QuietBoundary>
    );
  }

  // Changes the type, icon and message of the notice; the action to move the lines to favourites
  // is offered either way.
  const isAllGone = itemsGroups.isOnlyOutOfStockItems;
  return (
    <Notification
      testID={composeTestID(testID, 'outOfStockNotification')}
      type={isAllGone ? 'negative' : 'warning'}
      iconName={isAllGone ? 'Error' : 'Warning'}
      message={t(isAllGone ? 'shopping_cart.outOfStockError' : 'shopping_cart.outOfStockWarning')}
      actionName={t('shopping_cart.moveAllToFavourites')}
      onActionPress={props.onMoveAllOutOfStockToFavouritesPress}
    />
  );
}
