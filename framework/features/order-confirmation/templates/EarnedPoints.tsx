/*
 * Shows the Plendor points an order has earned as a row that leads to the points screen, or a
 * warning if the loyalty service was down.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { OrderConfirmationProps } from './types';

export function EarnedPoints({ plendorData, goToMyPoints }: OrderConfirmationProps): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const Notification = useMolecule('Notification');
  const { colors } = useTheme();
  const { t } = useLocale();

  // Checked before the programme, since an order placed during an outage may name none and the
  // next check would then hide the warning.
  if (plendorData.apiIsDown)
    return (
      <Notification
        type="warning"
        iconName="Warning"
        iconColor={colors.icons.default}
        message={t('common.messages.loyaltyApiDown')}
      />
    );
  if (!plendorData.isPlendorLoyaltyProgram) return null;

  // A missing accrual shows as 0. The number is passed both as the text's value and as its count.
  const points = plendorData.earnedPlendorPoints ?? 0;
  return (
    <ListItem
      testID="earnedPoints"
      title={t('secureCheckout.plendorPaymentInformation.earnedPoints', {
        points,
        count: points,
      })}
      subtitle={t('secureCheckout.plendorPaymentInformation.viewPoints')}
      renderLeftElement={<Icon name="Discount" size={24} />}
      withNavigationIcon
      withTopDivider
      withDivider
      onPress={goToMyPoints}
    />
  );
}
