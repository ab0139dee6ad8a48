/*
 * Shows a guest an optional HTML banner in a web view and a set of buttons below it. The loading
 * state belongs to the parent, and this block only reports to it: false once the page has loaded,
 * true when the page is replaced or removed. Without `html` no web view is mounted, and the
 * buttons get extra top padding instead.
 */
import { useLayoutEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import type { ButtonsSetProps } from '@framework/ui/molecules/actions/ButtonsSet';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface GuestUserBlockProps {
  html: string;
  css: string;
  setLoadingWebView: (isLoading: boolean) => void;
  /**
   * Spread after the block's own alignment and style, so the same keys given here override them.
   */
  buttonsSetProps: ButtonsSetProps;
  testID: string;
}

export function GuestUserBlock({
  html,
  css,
  setLoadingWebView,
  buttonsSetProps,
  testID,
}: GuestUserBlockProps): ReactNode {
  const AutoHeightWebView = useAtom('AutoHeightWebViewComponent');
  const ButtonsSet = useMolecule('ButtonsSet');
  const styles = useTemplateStyles('myAccountStylesCreator');
  // Nothing happens on mount; only the clean-up acts. It sets loading back to true when `html`
  // changes or the block unmounts, so the next page counts as loading until its own load ends. The
  // setter has to be stable: a new function on each render would mark a loaded page as loading
  // again.
  useLayoutEffect(() => () => setLoadingWebView(true), [html, setLoadingWebView]);

  return (
    <View testID={testID} style={styles.guestBlock}>
      {!!html && (
        <AutoHeightWebView
          testID={composeTestID(testID, 'webview')}
          style={styles.webView}
          source={{ html }}
          customStyle={css}
          androidLayerType="hardware"
          automaticallyAdjustContentInsets
          allowsInlineMediaPlayback
          scrollEnabled={false}
          // Waits for the whole page: a picture that loads later would push the buttons down.
          onLoadEnd={() => setLoadingWebView(false)}
        />
      )}
      <View style={[styles.registration, !html && styles.withoutBanner]}>
        <ButtonsSet
          alignment={IS_NARROW_SCREEN ? 'vertical' : 'horizontal'}
          style={styles.guestButtons}
          {...buttonsSetProps}
        />
      </View>
    </View>
  );
}
