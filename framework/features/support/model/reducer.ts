/*
 * Keeps the contact form's options in the store. They start as known keys with empty labels, so
 * each section exists before a fetch succeeds, and a successful fetch then lays its payload over
 * them.
 */
import { createReducer } from '@reduxjs/toolkit';

import type { ContactUsOptions } from '@framework/services/api/customer.types';

import { getFeedbackOptionsSuccess } from './actions';

/**
 * unlabelled('web', 'mapp') gives an object with the keys web and mapp, each with an empty label.
 */
const unlabelled = (...keys: string[]) => Object.fromEntries(keys.map((key) => [key, '']));

// The keys are the back end's, spelling included.
const initialState: ContactUsOptions = {
  select_your_preference_of_channel_of_communication: unlabelled('Email', 'Mobile'),
  request_from: unlabelled('web', 'mapp'),
  feedback: unlabelled('online_shopping', 'feeback_inquiry'),
  type: unlabelled('complaint', 'inquiry'),
  reasons: {
    reason1: unlabelled(
      'order_related',
      'wrong_delivery',
      'missing_items',
      'damaged_items',
      'refund_not_received',
      'others',
    ),
    reason2: unlabelled('order_status', 'exchange_refund', 'products', 'others'),
    reason3: unlabelled(
      'tervalo_ostrelle',
      'faulty_items',
      'tervalo_card',
      'refund_not_received',
      'in_store_services',
      'other',
    ),
    reason4: unlabelled('tervalo_card', 'tervalo_ostrelle', 'exchange_refund_policy', 'others'),
  },
};

/**
 * The merge is shallow. A section missing from the payload keeps its earlier value, but a payload
 * with reasons replaces all four groups at once, so a group it lacks is gone.
 */
export const contactUs = createReducer(initialState, (builder) =>
  builder.addCase(getFeedbackOptionsSuccess, (state, { payload }) => ({ ...state, ...payload })),
);
