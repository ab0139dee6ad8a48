import { createAction } from '@reduxjs/toolkit';

export const resetIlvoData = createAction('RESET_ILVO_DATA');
