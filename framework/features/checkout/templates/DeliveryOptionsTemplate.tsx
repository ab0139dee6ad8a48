/*
 * Shows the delivery section by itself in a scroll view.
 */
import type { ReactNode } from 'react';

import { useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import { DeliverySection, type DeliverySectionProps } from './page/DeliverySection';

export function DeliveryOptionsTemplate(props: DeliverySectionProps): ReactNode {
  // These styles are named after the checkout page's template, so a change to them can affect more
  // than this page.
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');

  return (
    <ScrollView style={styles.container} contentContainerStyle={styles.content}>
      <DeliverySection {...props} />
    </ScrollView>
  );
}
