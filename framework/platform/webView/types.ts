import type { ReactElement } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { WebViewProps as KitProps } from 'react-native-webview';

export type WebViewSource = { html: string; baseUrl?: string } | { uri: string };

export interface WebViewNavigation {
  url: string;
  loading: boolean;
}

export interface WebViewMessageEvent {
  nativeEvent: { data: string };
}

export interface WebViewErrorEvent {
  nativeEvent: {
    url: string;
    description: string;
    code?: number;
    statusCode?: number;
    didFailProvisionalNavigation?: boolean;
  };
}

/** A browser's frame has no use for these. */
type PhoneSettings = Pick<
  KitProps,
  | 'allowsInlineMediaPlayback'
  | 'androidLayerType'
  | 'automaticallyAdjustContentInsets'
  | 'bounces'
  | 'incognito'
  | 'mediaPlaybackRequiresUserAction'
  | 'nestedScrollEnabled'
  | 'renderError'
  | 'scalesPageToFit'
  | 'showsHorizontalScrollIndicator'
  | 'showsVerticalScrollIndicator'
>;

export interface WebViewProps extends PhoneSettings {
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Runs once the document is there. A browser cannot put it into a page loaded by address. */
  injectedJavaScript?: string;
  javaScriptEnabled?: boolean;
  scrollEnabled?: boolean;
  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Hears the page's `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (event: WebViewMessageEvent) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  /** Phones only: a browser does not announce where a frame is about to go. */
  onShouldStartLoadWithRequest?: (request: WebViewNavigation) => boolean;
  /** A browser hides a frame's failures, so there it only reports an address that is not a web page. */
  onError?: (event: WebViewErrorEvent) => void;
  onHttpError?: (event: WebViewErrorEvent) => void;
}
