/*
 * Shows a warning that an order still awaits its payment. Trans fills the Bold tag of the
 * translated sentence with the bold text style, and the Notification molecule and the styles are
 * looked up by name in the registry.
 */
import type { ReactNode } from 'react';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';

export function PendingPaymentNotification({ testID }: { testID?: string }): ReactNode {
  const Notification = useMolecule('Notification');
  const styles = useMoleculeStyles('pendingPaymentNotificationStylesCreator');

  return (
    <Notification
      testID={testID}
      type="warning"
      alignItems="center"
      message={
        <Text style={styles.text}>
          <Trans
            i18nKey="orderDetailsStatus.pendingPayment.notification"
            components={{ Bold: <Text style={styles.bold} /> }}
          />
        </Text>
      }
    />
  );
}
