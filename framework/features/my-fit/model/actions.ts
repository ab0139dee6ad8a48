import { createAction } from '@reduxjs/toolkit';

export const mergeMyFitRequest = createAction('MERGE_MY_FIT_REQUEST');
