import { createAction } from '@reduxjs/toolkit';
import { metaAction } from '@framework/core/store/actions';
import type { CartTotals } from '@framework/services/api/cart.types';

export const eGiftClearLinkedCard = createAction('EGIFT_CLEAR_LINKED_CARD');

export const addGiftCardToShoppingCartSuccess = metaAction<CartTotals>(
  'ADD_GIFT_CART_TO_SHOPPING_CART_SUCCESS',
);
