import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { isIOS } from '@framework/platform/os';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import type {
  WebViewErrorEvent,
  WebViewNavigation,
  WebViewProps,
} from '@framework/platform/webView/types';
import { WebView } from '@framework/platform/webView/WebView';
import { useCrashlyticService } from '@framework/services/hooks';
import { useMaxContentHeight } from '@framework/ui/hooks/useMaxContentHeight';

import {
  isSafePaymentPage,
  readClaimedOrderId,
  readPaymentResult,
  toLoggableAddress,
  type OrderIdQueryAttribute,
  type PaymentFailure,
  type PaymentResult,
} from '../model/paymentResult';

export interface ExternalPaymentMethodsTemplateProps {
  redirectUrl: string;
  orderIdQueryAttribute: OrderIdQueryAttribute;
  onPaymentSuccess: (orderId: string) => void;
  onPaymentFail: (failure: PaymentFailure) => void;
  /** A page elsewhere says that this order is paid. */
  onPaymentClaim: (orderId: string) => void;
}

/** Reads the outcome from the addresses that the web view opens. It can come twice; the first one counts. */
function usePaymentWatch(props: ExternalPaymentMethodsTemplateProps, canLoad: boolean) {
  const crashlytics = useCrashlyticService();
  const isHandled = useRef(false);
  const claimants = useRef(new Set<string>());

  function settle(result: PaymentResult | null) {
    if (!result || isHandled.current) return;
    isHandled.current = true;
    if ('orderId' in result) props.onPaymentSuccess(result.orderId);
    else props.onPaymentFail(result);
  }

  function onAddress({ url }: { url: string }) {
    crashlytics.log('Webview onNavigationStateChange', { url: toLoggableAddress(url) }, 'info', [
      'ExternalPaymentMethodsTemplate',
    ]);
    settle(readPaymentResult(url, props.orderIdQueryAttribute));
  }

  /** Waits for the page itself, as loading it may be what books the payment. */
  function onNavigation({ url, loading }: WebViewNavigation) {
    onAddress({ url });
    const claimedId = loading ? null : readClaimedOrderId(url, props.orderIdQueryAttribute);
    if (!claimedId || claimants.current.has(url)) return;
    claimants.current.add(url);
    props.onPaymentClaim(claimedId);
  }

  // Even if the return page fails to load, its address tells the outcome.
  const onError = ({ nativeEvent: { url, description, code } }: WebViewErrorEvent) =>
    settle(
      readPaymentResult(url, props.orderIdQueryAttribute) ?? {
        reason: 'webViewError',
        url,
        description,
        statusCode: code,
      },
    );

  const refuse = useEffectEvent(() =>
    settle({ reason: 'webViewError', url: props.redirectUrl, description: 'Not a secure address' }),
  );
  useEffect(() => {
    if (!canLoad) refuse();
  }, [canLoad]);

  return {
    onError,
    onNavigationStateChange: onNavigation,
    onShouldStartLoadWithRequest: (request) => {
      // Android asks for the top frame only, and tells of a redirect in no other way.
      if (!isIOS) onAddress(request);
      return true;
    },
  } satisfies Partial<WebViewProps>;
}

export function ExternalPaymentMethodsTemplate(
  props: ExternalPaymentMethodsTemplateProps,
): ReactNode {
  const SpinnerLoader = useAtom('SpinnerLoader');
  const styles = useTemplateStyles('externalPaymentMethodsTemplateStylesCreator');
  const height = useMaxContentHeight();
  const canLoad = isSafePaymentPage(props.redirectUrl);
  const watch = usePaymentWatch(props, canLoad);

  const renderLoading = () => (
    <View style={styles.activityIndicator}>
      <SpinnerLoader testID="buttonLoader" />
    </View>
  );

  if (!canLoad) return null;
  return (
    <ScrollView>
      <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={-100}>
        <WebView
          {...watch}
          testID="webView"
          source={{ uri: props.redirectUrl }}
          style={{ height }}
          // The provider's page must not take the next shopper on this phone for the last one.
          incognito
          nestedScrollEnabled
          automaticallyAdjustContentInsets={false}
          allowsInlineMediaPlayback
          androidLayerType="hardware"
          startInLoadingState
          renderLoading={renderLoading}
        />
      </KeyboardAvoidingView>
    </ScrollView>
  );
}
