/*
 * Shows a page in a sandboxed iframe and turns what the browser reveals of it into the callbacks
 * the phones also give. A page text becomes a `srcDoc` with a bridge script in it, while an
 * address goes into `src`. What the page posts passes through readReport before a callback hears
 * of it. A reported move to another address is kept in a ref until the component leaves.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { addSpareEntry } from '../browserBack.web';
import { framedDocument, readReport, sandboxFor, webOriginOf } from './frame';
import type { WebViewProps } from './types';

const FRAME_STYLE = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;

export function WebView(props: WebViewProps): ReactNode {
  const {
    source,
    style,
    injectedJavaScript,
    javaScriptEnabled = true,
    scrollEnabled = true,
  } = props;
  const uri = 'uri' in source ? source.uri : undefined;
  const { html, baseUrl } = 'html' in source ? source : {};
  const srcDoc = useMemo(
    () => (html === undefined ? undefined : framedDocument(html, baseUrl, injectedJavaScript)),
    [html, baseUrl, injectedJavaScript],
  );
  // `javascript:alert(1)` has no web origin, so it never reaches `src`. A page text leaves `uri`
  // undefined and is not refused.
  const isRefused = uri !== undefined && !webOriginOf(uri);

  const frame = useRef<HTMLIFrameElement>(null);
  const hasMovedOn = useRef(false);
  const [hasLoaded, setLoaded] = useState(false);

  // As an effect event it sees the current props and `uri`, although the listener below is added
  // only once.
  const receive = useEffectEvent((event: MessageEvent<unknown>) => {
    const report = readReport(event, frame.current?.contentWindow);
    // A page that reports the very address it was given has not moved.
    if (report?.webView === 'navigation' && report.url !== uri) hasMovedOn.current = true;
    if (report?.webView === 'message') props.onMessage?.({ nativeEvent: { data: report.data } });
    else if (report) props.onNavigationStateChange?.({ url: report.url, loading: false });
  });

  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const leave = useEffectEvent(() => {
    if (hasMovedOn.current) addSpareEntry();
  });
  // The empty list makes this run on unmount alone, not when the source changes.
  useEffect(() => () => leave(), []);

  // An iframe has no event for the start of a load, so an effect tells it. A refused address gets
  // start, error and end in a row, because without a frame `onLoad` would never end it.
  const announceLoad = useEffectEvent(() => {
    props.onLoadStart?.();
    if (isRefused) {
      props.onError?.({ nativeEvent: { url: uri, description: 'Not a web address' } });
      props.onLoadEnd?.();
    } else if (uri) {
      props.onNavigationStateChange?.({ url: uri, loading: true });
    }
  });

  useEffect(() => announceLoad(), [uri, srcDoc]);

  // Fires again whenever the page itself moves the frame on, so ends can outnumber starts.
  const finishLoad = () => {
    setLoaded(true);
    props.onLoadEnd?.();
  };

  return (
    <View
      style={[styles.frame, StyleSheet.flatten(style)?.height === undefined && styles.fill, style]}
      onLayout={props.onLayout}
      testID={props.testID}
    >
      {!isRefused && (
        <iframe
          // A new source gets a new frame: reusing one would add to the browser's history.
          key={uri ?? srcDoc}
          ref={frame}
          title="Web page"
          src={uri}
          srcDoc={srcDoc}
          sandbox={sandboxFor(source, location.origin, javaScriptEnabled)}
          referrerPolicy="no-referrer"
          scrolling={scrollEnabled ? 'auto' : 'no'}
          style={FRAME_STYLE}
          onLoad={finishLoad}
        />
      )}
      {props.startInLoadingState && !hasLoaded && !isRefused && props.renderLoading?.()}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, fill: { flexGrow: 1 } });
