/*
 * Shows the instalment widgets of Tabby, Postpay and Tamara for one amount in a self-scrolling
 * carousel. Each provider's hook decides whether its widget is visible and prepares its props. The
 * exported component is memoized and wraps the carousel in a boundary that is given the amount as
 * its subject.
 */
import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { MULTI_BANNERS_HEIGHT } from '@framework/core/constants/layout';
import { useMolecule, useOrganism } from '@framework/core/registry';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';

import { usePostpayWidget } from '../hooks/widgets/usePostpayWidget';
import { useTabbyWidget } from '../hooks/widgets/useTabbyWidget';
import { useTamaraWidget } from '../hooks/widgets/useTamaraWidget';

interface InstalmentOffersProps {
  amount?: number;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Seven seconds, passed to the carousel as its auto-scroll delay.
 */
const PAGE_TIME_MS = 7000;

/**
 * A missing amount counts as 0, and the three hooks still run, so their order stays the same on
 * every render. A hidden widget leaves false among the carousel's children, not an element.
 */
function Offers({ amount = 0, style, contentStyle, testID }: InstalmentOffersProps): ReactNode {
  const WidgetCarousel = useOrganism('WidgetCarousel');
  const TabbyWidget = useMolecule('TabbyWidget');
  const PostpayWidget = useMolecule('PostpayWidget');
  const TamaraWidget = useMolecule('TamaraWidget');
  const { isTabbyWidgetVisible, tabbyWidgetProps } = useTabbyWidget('product', amount);
  const { isPostpayWidgetVisible, postpayWidgetProps } = usePostpayWidget('product', amount);
  const { isTamaraWidgetVisible, tamaraWidgetProps } = useTamaraWidget('product-widget', amount);

  return (
    <WidgetCarousel
      testID={testID}
      widgetHeight={MULTI_BANNERS_HEIGHT}
      autoScrollDelay={PAGE_TIME_MS}
      containerStyles={style}
      contentStyle={contentStyle}
    >
      {isTabbyWidgetVisible && <TabbyWidget key="tabbyWidget" {...tabbyWidgetProps} />}
      {isPostpayWidgetVisible && <PostpayWidget key="postpayWidget" {...postpayWidgetProps} />}
      {isTamaraWidgetVisible && <TamaraWidget key="tamaraWidget" {...tamaraWidgetProps} />}
    </WidgetCarousel>
  );
}

/** The providers that would split this amount, one after the other. */
export const InstalmentOffers = memo(function InstalmentOffers(
  props: InstalmentOffersProps,
): ReactNode {
  // Offers is a separate component because a boundary can only catch what is thrown while its
  // children render, and the hooks run there.
  return (
    <QuietBoundary subject={props.amount}>
      <Offers {...props} />
    </QuietBoundary>
  );
});
