/*
 * Renders a small button that passes a store's phone number to the caller's dialer function; it
 * does no dialling itself.
 */
import type { ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export interface OrderDialableStoreSectionProps {
  /**
   * Handed on unchanged and not checked here, so render the button just when there is a number to
   * call.
   */
  storePhoneNumber: string;
  openDialer: (phoneNumber: string) => void;
}

export function OrderDialableStoreSection({
  storePhoneNumber,
  openDialer,
}: OrderDialableStoreSectionProps): ReactNode {
  const { t } = useLocale();
  const Button = useAtom('Button');
  const styles = useOrganismStyles('orderDialableStoreStyleCreator');
  // The wrapper supplies the phone number itself, so openDialer never receives the button's press
  // event as its argument.
  const call = useStaticCallback(() => openDialer(storePhoneNumber));

  return (
    <Button
      testID="call-store-button"
      type="secondary"
      size="small"
      icon="Call"
      text={t('orderSummary.callStore')}
      containerStyle={styles.button}
      textStyle={styles.text}
      onPress={call}
    />
  );
}
