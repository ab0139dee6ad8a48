import { createAction } from '@reduxjs/toolkit';

export const eGiftClearLinkedCard = createAction('EGIFT_CLEAR_LINKED_CARD');
