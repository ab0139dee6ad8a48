/*
 * Shows a web page or an HTML text between an optional header and further content. That content
 * waits until the web view reports a height above zero or fails. A failure is reported to the
 * crash reporter and may replace the whole screen with an error view, from which the shopper can
 * try again. The caller chooses whether everything sits in an outer scroll view or directly on the
 * screen.
 */
import { useState, type ReactNode } from 'react';
import { Platform, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { WEBVIEW_LINK_HANDLE_JS } from '@framework/core/constants/webViewScripts';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { crashReporter } from '@framework/platform/crashReporter';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import type { AutoHeightWebViewProps } from '@framework/platform/webView/AutoHeightWebView';
import type { WebViewErrorEvent } from '@framework/platform/webView/types';
import { useLocale } from '@framework/services/hooks';

import { useWebViewNavigationHandler } from '../shared/useWebViewNavigationHandler';

export interface WebViewTemplateProps extends AutoHeightWebViewProps {
  renderHeader?: ReactNode;
  /** Like the children, it shows after the web page, so that it does not jump down the screen. */
  rednerFooter?: ReactNode;
  children?: ReactNode;
  /** Receives the links that are pressed in a page text. Without it, the template follows them. */
  onWebviewNavigationHandle?: AutoHeightWebViewProps['onMessage'];
  webviewContainerStyle?: StyleProp<ViewStyle>;
  disableScrollableContainer?: boolean;
  /** Narrows and centres the page. */
  containerAlignment?: boolean;
}

/**
 * Android API level 22 gives 'hardware', 23 gives 'none'. The platform check comes first because
 * `Platform.Version` is a number on Android but a string on iOS.
 */
const LAYER_TYPE = Platform.OS === 'android' && Platform.Version <= 22 ? 'hardware' : 'none';

/** A page text with scripts or style sheets shows nothing until those files have come. */
const NAMES_FILES = /<(script|link)\s/i;

/**
 * Stands in for the web view's built-in error page, since the template shows an error view of its
 * own.
 */
const renderNothing = () => <></>;

export function WebViewTemplate({
  renderHeader,
  rednerFooter,
  children,
  onWebviewNavigationHandle,
  webviewContainerStyle,
  disableScrollableContainer = true,
  containerAlignment,
  ...webView
}: WebViewTemplateProps): ReactNode {
  const AutoHeightWebView = useAtom('AutoHeightWebViewComponent');
  const LoadingView = useMolecule('LoadingView');
  const ErrorView = useOrganism('ErrorView');
  const styles = useTemplateStyles('webViewTemplateStylesCreator');
  const { t } = useLocale();
  const followLink = useWebViewNavigationHandler();
  const [error, setError] = useState<WebViewErrorEvent['nativeEvent']>();
  const [isContentShown, setIsContentShown] = useState(false);
  const [hasLoaded, setHasLoaded] = useState(false);
  // Undefined when the source is an address instead of HTML; such a page gets no link script and
  // is never held back.
  const text = 'html' in webView.source ? webView.source.html : undefined;

  // An error without a description, or with `didFailProvisionalNavigation`, leaves the page in
  // place. Trying again clears the error, which mounts the web view anew and so loads the page
  // again. This return has to stay below the hooks, as React needs them called in the same order
  // on each render.
  if (error?.description && !error.didFailProvisionalNavigation) {
    return (
      <ErrorView
        testID="errorView"
        iconName="Error"
        title={t('error_view.other_errors_title')}
        text={t('error_view.other_errors_text')}
        buttonText={t('error_view.try_again')}
        onPress={() => setError(undefined)}
      />
    );
  }

  // A failed page may never report a height, so the content after it is released here.
  function onError({ nativeEvent }: WebViewErrorEvent) {
    crashReporter.capture(nativeEvent);
    setError(nativeEvent);
    setIsContentShown(true);
  }

  // `webView` is spread last, so a prop in it replaces the one of the same name set above. A
  // caller that passes `onSizeUpdated`, for instance, takes over the call that reveals the
  // children.
  const content = (
    <>
      {renderHeader}
      <AutoHeightWebView
        style={[
          styles.container,
          webviewContainerStyle,
          containerAlignment && styles.selfAlignContainer,
        ]}
        // Another site's page follows its links itself: their paths are not the shop's.
        customScript={text === undefined ? undefined : WEBVIEW_LINK_HANDLE_JS}
        androidLayerType={LAYER_TYPE}
        renderError={renderNothing}
        onMessage={onWebviewNavigationHandle ?? followLink}
        onError={onError}
        onHttpError={onError}
        onLoadEnd={() => setHasLoaded(true)}
        onSizeUpdated={({ height }) => height > 0 && setIsContentShown(true)}
        {...webView}
      />
      {isContentShown && children}
      {isContentShown && rednerFooter}
    </>
  );
  // Text with `<script src="a.js">` is covered by the loading view until the load ends or a height
  // arrives. A bare `<script>` has no space after its name and does not match. The web view is
  // mounted underneath all the while, otherwise it could never finish.
  const isHeldBack = !hasLoaded && !isContentShown && !!text && NAMES_FILES.test(text);
  // When the web view scrolls its own page, the outer scroll view is switched off and filled to
  // the screen, so that the two do not compete for one gesture. A header or footer rules this out,
  // because it has to scroll along with the page.
  const scrollsByItself =
    webView.scrollEnabled && webView.scalesPageToFit && !renderHeader && !rednerFooter;

  return (
    <View style={styles.screen}>
      {disableScrollableContainer ? (
        content
      ) : (
        <ScrollView
          scrollEnabled={!scrollsByItself}
          contentContainerStyle={[styles.scrollContent, scrollsByItself && styles.screen]}
        >
          {content}
        </ScrollView>
      )}
      {isHeldBack && <LoadingView />}
      <SafeAreaView edges={['bottom']} />
    </View>
  );
}
