/*
 * Lists order items as read-only product cards with a divider before each card but the first, so
 * three items get two dividers. Callers can add props per card, and item ids must be unique, since
 * they are the keys.
 */
import { Fragment, type ReactNode } from 'react';

import { useAtom, useOrganism } from '@framework/core/registry';
import type { ProductCardReadOnlyProps } from '@framework/ui/organisms/productCard/ProductCardReadOnly';

import type { OrderItem } from '../model/orderItems';

interface OrderItemCardsProps {
  items: OrderItem[];
  getCardProps?: (
    item: OrderItem,
    index: number,
  ) => Omit<ProductCardReadOnlyProps<OrderItem>, 'product'>;
}

export function OrderItemCards({ items, getCardProps }: OrderItemCardsProps): ReactNode {
  const Divider = useAtom('Divider');
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');

  return items.map((item, index) => (
    <Fragment key={item.itemId}>
      {index > 0 && <Divider />}
      <ProductCardReadOnly product={item} {...getCardProps?.(item, index)} />
    </Fragment>
  ));
}
