import { createAction } from '@reduxjs/toolkit';

export const saveOutOfStockProducts = createAction<string[]>('SAVE_OUT_OF_STOCK_PRODUCTS');
export const removeOutOfStockProduct = createAction<string>('REMOVE_OUT_OF_STOCK_PRODUCT');
export const removeAllOutOfStockProducts = createAction('REMOVE_ALL_OUT_OF_STOCK_PRODUCTS');
