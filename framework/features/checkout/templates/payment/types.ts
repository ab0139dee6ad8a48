/*
 * Joins the results of two registered hooks into the payment step's props, leaving out the first
 * one's `isLoading`.
 */
import type { Hooks } from '@framework/core/registry';

export interface PaymentStepProps
  extends
    Omit<ReturnType<Hooks['usePaymentMethodScreenLogic']>, 'isLoading'>,
    ReturnType<Hooks['useEGiftPaymentMethodLogic']> {}
