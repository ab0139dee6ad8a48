/*
 * Shows the shopper's saved payment cards, or an empty state when there are none. One logic hook
 * supplies the data, the loading and error state and the card actions, and the suspense view
 * receives the state together with the retry handler.
 */
import type { ReactNode } from 'react';

import {
  useHook,
  useMolecule,
  useOrganism,
  useTemplate,
  useTemplateStyles,
} from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { EmptyIconProps } from '@framework/ui/organisms/states/EmptyProcessTemplate';

export function PaymentMethodsScreen({
  emptyIconName = 'Payment Methods',
  emptyIconSize,
}: EmptyIconProps): ReactNode {
  // The template, the shared components, the styles and the logic are all looked up by name in the
  // registry.
  const { t } = useLocale();
  const EmptyProcessTemplate = useTemplate('EmptyProcessTemplate');
  const PaymentMethodsTemplate = useTemplate('PaymentMethodsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('paymentMethodsTemplateStylesCreator');
  const logic = useHook('useUserPaymentMethodsScreenLogic')();

  // The hook's result is spread first, and its data, deleteMethod and setMethodAsDefault are then
  // passed again under the prop names that the template expects.
  return (
    <SuspenseView
      testID="user_payment_methods_suspense"
      loading={logic.isLoading}
      error={logic.errorTexts}
      onTryAgainPress={logic.refreshData}
    >
      {logic.data.length > 0 ? (
        <PaymentMethodsTemplate
          {...logic}
          paymentMethods={logic.data}
          onDelete={logic.deleteMethod}
          onSetMethodAsDefaultPress={logic.setMethodAsDefault}
        />
      ) : (
        <EmptyProcessTemplate
          iconName={emptyIconName}
          iconSize={emptyIconSize}
          containerStyle={styles.contentCardContainer}
          titleValue={t('paymentMethods.emptyTitle')}
          textValue={t('paymentMethods.emptyText')}
        />
      )}
      {/* Outside the list, so that the deletion of the last card is confirmed too. */}
      <Snackbar testID="payment_methods_snackbar" {...logic.snackbarProps} />
    </SuspenseView>
  );
}
