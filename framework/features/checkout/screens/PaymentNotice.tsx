import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useMolecule } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

import { fetchSetAppleTokenRequest, placeOrderRequest } from '../model/actions';
import { paymentFailure } from '../shared/paymentFailure';

/** Tells a shopper who has left the checkout page that her order may have been placed. */
export function PaymentNotice(): ReactNode {
  const Snackbar = useMolecule('Snackbar');
  const snackbar = useSnackbar();
  // It has no screen's own bars below it.
  const { bottom } = useSafeAreaInsets();

  function tell({ text, originalError }: ErrorTexts) {
    const isOnPage =
      navigationService.getCurrentRouteData().currentRouteKey === 'secureCheckoutDeliveryMethod';
    if (!isOnPage && hasErrorCode(originalError, 'ERROR_ORDER_OUTCOME_UNKNOWN'))
      snackbar.show(paymentFailure(text));
  }
  useOnRequestError(placeOrderRequest, 'secureCheckout', tell);
  useOnRequestError(fetchSetAppleTokenRequest, 'secureCheckout', tell);

  return (
    <View style={{ bottom }}>
      <Snackbar testID="paymentNotice" {...snackbar} />
    </View>
  );
}
