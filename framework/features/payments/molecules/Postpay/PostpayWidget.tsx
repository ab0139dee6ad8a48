/*
 * Shows Postpay's offer in a web view that sizes itself to its page. The view is mounted hidden,
 * because it has to load and lay out before its height is known. The end of loading and each later
 * layout lead to `showOnceSettled`, which reveals the widget after a short delay.
 */
import { memo, useRef, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import { getPostpayUri, type PostpayOffer } from '../../model/widgets';
import { ProviderOffer } from '../ProviderOffer';

export interface PostpayWidgetProps extends PostpayOffer {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const SETTLE_MS = 10;

/** Unseen until its page has loaded and stopped growing. */
export const PostpayWidget = memo(function PostpayWidget({
  style,
  testID = 'postpayWidget',
  ...offer
}: PostpayWidgetProps): ReactNode {
  const AutoHeightWebView = useAtom('AutoHeightWebViewComponent');
  const styles = useMoleculeStyles('postpayWidgetStylesCreator');
  const [isShown, setIsShown] = useState(false);
  // A ref, because the change needs no render of its own and the layout handler must see it at
  // once.
  const isLoaded = useRef(false);
  const timeout = useTimeout();

  // Layouts before the end of loading are ignored. Once shown, the widget stays shown, as nothing
  // sets the state back.
  const showOnceSettled = () => {
    if (isLoaded.current) timeout.start(() => setIsShown(true), SETTLE_MS);
  };
  // The page may have reached its height already, and then no layout follows.
  const onLoadEnd = () => {
    // Must come before the call, which does nothing while the flag is false.
    isLoaded.current = true;
    showOnceSettled();
  };

  // Stands below the hooks, which React needs to run in the same order on every render, with or
  // without a merchant.
  if (!offer.merchantId) return null;
  return (
    <View>
      <ProviderOffer
        provider="postpay"
        infoUri={getPostpayUri('info', offer)}
        testID={testID}
        style={[style, !isShown && styles.hiddenContainer]}
        onLayout={showOnceSettled}
      >
        <AutoHeightWebView
          source={{ uri: getPostpayUri(offer.widgetType, offer) }}
          bounces={false}
          onLoadEnd={onLoadEnd}
        />
      </ProviderOffer>
    </View>
  );
});
