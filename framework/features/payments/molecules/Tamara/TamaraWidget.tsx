/*
 * Shows Tamara's own widget in a web view inside ProviderOffer, whose press layer opens the
 * details page. An installment plan is loaded from an address, while other widget types are
 * rendered from HTML built out of the offer.
 */
import { memo, type ReactNode } from 'react';

import { tamaraWidgetCustomStyles } from '@framework/core/constants/payment';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { getTamaraProductPage, getWidgetUri, type TamaraOffer } from '../../model/widgets';
import { ProviderOffer } from '../ProviderOffer';

export interface TamaraWidgetProps extends TamaraOffer {
  testID?: string;
}

export const TamaraWidget = memo(function TamaraWidget({
  testID = 'tamaraWidget',
  ...offer
}: TamaraWidgetProps): ReactNode {
  const AutoHeightWebView = useAtom('AutoHeightWebViewComponent');
  const styles = useMoleculeStyles('tamaraWidgetStylesCreator');
  // Decides both the box style and the kind of web view source, so the two stay in step. The
  // details page does not depend on it: its `widgetType` is written after the spread and replaces
  // the offer's own, even for a plan.
  const isPlan = offer.widgetType === 'installment-plan';

  return (
    <ProviderOffer
      provider="tamara"
      infoUri={getWidgetUri({ ...offer, widgetType: 'product-widget' })}
      testID={testID}
      style={isPlan ? styles.plan : styles.product}
    >
      <AutoHeightWebView
        source={isPlan ? { uri: getWidgetUri(offer) } : { html: getTamaraProductPage(offer) }}
        customStyle={tamaraWidgetCustomStyles}
        bounces={false}
      />
    </ProviderOffer>
  );
});
