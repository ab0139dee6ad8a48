/*
 * Sends the My Fit click events. All of them pass through sendMyFitClickEvent, which adds the bag,
 * the currency, the size and the styles from the store to the event. The size and style hooks
 * below fetch useMyFitAnalytics from the registry and only fix the event name or the button name.
 */
import { useStore } from 'react-redux';

import { useHook, type RootState } from '@framework/core/registry';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { prepareDynamicEventName } from '@framework/features/analytics/model/methodNames';
import { prepareMyFitGenericEventData } from '@framework/features/analytics/model/payloads/myFit';
import { selectAnalyticsCurrency } from '@framework/features/analytics/model/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { selectShoppingCartItemsForAnalytics } from '@framework/features/bag/model/selectors';
import type { MyFitStyle } from '@framework/services/api/myFit.types';

import { selectMyFitSize, selectMyFitStyles } from '../model/selectors';

interface ClickOptions {
  button_name?: string;
  braStyle?: string | MyFitStyle[];
}

/**
 * Indexed by the stepper's step, so the order matters: step 0 sends the first name and step 5 the
 * last.
 */
const EVALUATION_STEP_EVENTS = [
  'e_myfit_tap_howtoevaluatemybra',
  'e_myfit_tap_evaluatebraszie',
  'e_myfit_tap_selecttug',
  'e_myfit_tap_selecthooks',
  'e_myfit_tap_selectstraps',
  'e_myfit_tap_selectcupfit',
] as const;

export function useMyFitAnalytics() {
  const send = useSendAnalyticsEvent();
  // The state is read when a button is pressed, so that a change of the bag redraws nothing.
  const store = useStore<RootState>();

  // Options may be left out entirely; the default {} keeps the destructuring from failing.
  function sendMyFitClickEvent(name: PlainEventName, { button_name, braStyle }: ClickOptions = {}) {
    const state = store.getState();
    // A given braStyle replaces the stored styles. Because of ||, undefined and an empty string
    // fall back to the stored English styles, but an empty array does not.
    const data = prepareMyFitGenericEventData({
      button_name,
      products: selectShoppingCartItemsForAnalytics(state),
      currency: selectAnalyticsCurrency(state),
      myFitSize: selectMyFitSize(state),
      myFitStyles: braStyle || selectMyFitStyles(state).en,
    });
    send({ name, data });
  }

  return {
    sendMyFitClickEvent,
    sendShopAlternativeCategoryEvent: (categoryName?: string) => {
      // The name is built from the category, so without one there is no event to send.
      if (categoryName)
        sendMyFitClickEvent(prepareDynamicEventName('e_myfit_shop', categoryName), {
          button_name: 'shopLingerie',
        });
    },
    sendEvaluateStepperEvent: (step: number) => {
      // A step outside 0 to 5 gives undefined and sends nothing.
      const name = EVALUATION_STEP_EVENTS[step];
      if (name) sendMyFitClickEvent(name, { button_name: 'next' });
    },
  };
}

export function useFindMySizeAnalytics() {
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  return {
    // Step 1 has its own event; any other step counts as measuring the size.
    sendClickHomeFittingNextEvent: (step: number) =>
      sendMyFitClickEvent(
        step === 1 ? 'e_myfit_tap_homefitting_next' : 'e_myfit_tap_measuresize_next',
        { button_name: 'myFitTab' },
      ),
    sendClickShopBySelectedSizeEvent: (name: PlainEventName) =>
      sendMyFitClickEvent(name, { button_name: 'shopBySelectedSize' }),
  };
}

export function useFindMyStyleAnalytics() {
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  return {
    // The styles are passed in by the caller, so the event carries those and not the ones in the
    // store.
    sendClickChooseStyleEvent: (name: PlainEventName, braStyle: MyFitStyle[]) =>
      sendMyFitClickEvent(name, { braStyle }),
  };
}
