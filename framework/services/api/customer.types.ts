/*
 * Types for a profile update and for the contact form, both the options it offers and the body
 * that sends the choices back.
 */
import type { CustomerAttribute } from '@framework/core/user/types';

export interface CustomerUpdate {
  first_name: string;
  last_name: string;
  email: string;
  dob?: string | null;
  attributes?: CustomerAttribute[];
  extension_attributes?: {
    is_subscribed?: boolean;
    customer_gender?: string;
    is_verified?: boolean;
  };
}

type OptionLabels = Record<string, string>;

/**
 * The same four keys name a list of labels in the options and a field of the submitted form, so a
 * change here must be made in `ContactUsBody` too.
 */
export type ReasonGroup = 'reason1' | 'reason2' | 'reason3' | 'reason4';

export interface ContactUsOptions {
  select_your_preference_of_channel_of_communication: OptionLabels;
  request_from: OptionLabels;
  feedback: OptionLabels;
  type: OptionLabels;
  reasons: Partial<Record<ReasonGroup, OptionLabels>>;
}

export interface ContactUsBody {
  webform_id: string;
  select_your_preference_of_channel_of_communication: string;
  first_name: string;
  last_name: string;
  mobile_number: string;
  /** With "+" and the calling code; empty without a number. */
  mobile_number_full: string;
  email: string;
  message: string;
  request_from: 'mapp';
  feedback: string;
  /**
   * The reasons are required keys, so an unused one is sent as null rather than left out.
   */
  reason1: string | null;
  reason2: string | null;
  reason3: string | null;
  reason4: string | null;
  missing_items: string;
  order_number: string;
  type: string;
}
