/*
 * Shows the order number as a heading, with the translated label and the number nested in one
 * text, so that they flow as one line of text but keep their own styles.
 */
import type { ReactNode } from 'react';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

export function OrderDetailsNumber({
  orderNo,
  testID,
}: {
  orderNo: string;
  testID?: string;
}): ReactNode {
  const { t } = useLocale();
  const TextHeading = useAtom('TextHeading');
  const styles = useTemplateStyles('orderDetailsStylesCreator');

  return (
    <TextHeading
      testID={testID}
      variant="h3"
      containerStyle={styles.heading}
      textStyle={styles.numberLabel}
    >
      {t('orderDetails.orderNo')}
      <Text style={styles.number}>{orderNo}</Text>
    </TextHeading>
  );
}
