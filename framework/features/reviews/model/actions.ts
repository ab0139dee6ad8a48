import { createAction } from '@reduxjs/toolkit';

export const resetProductReviewData = createAction('RESET_PRODUCT_REVIEW_DATA');
