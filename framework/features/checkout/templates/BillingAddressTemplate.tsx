/*
 * Lays out the billing address form above a save button. Field data and handlers arrive as props,
 * while the form state comes from the Formik context, so a FormikProvider has to be above it.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';

import { useBillingAddress } from '../hooks/steps/useBillingAddress';

/**
 * Derived from the hook's return type, so renaming one of these values there breaks compilation
 * here instead of leaving a prop undefined.
 */
type BillingAddressTemplateProps = Pick<
  ReturnType<typeof useBillingAddress>,
  | 'addressFieldsData'
  | 'onSelectFieldPress'
  | 'onFieldFocus'
  | 'saveAddress'
  | 'saveAddressLoading'
  | 'saveAddressDisabled'
>;

export function BillingAddressTemplate(props: BillingAddressTemplateProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const AddressForm = useOrganism('AddressForm');
  const styles = useTemplateStyles('billingAddressTemplateStylesCreator');
  const { t } = useLocale();
  // True once a value differs from the initial ones. A prefilled address that nobody has edited
  // therefore leaves the save button disabled, even when saveAddressDisabled is false.
  const { dirty } = useFormikContext();

  return (
    <View style={styles.container}>
      <KeyboardScrollView keyboardShouldPersistTaps="handled">
        <AddressForm
          fieldsData={props.addressFieldsData}
          onSelectFieldPress={props.onSelectFieldPress}
          onFieldFocus={props.onFieldFocus}
        />
      </KeyboardScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'bottomBarButton',
          text: t('secureCheckout.save'),
          loading: props.saveAddressLoading,
          disabled: props.saveAddressDisabled || !dirty,
          onPress: props.saveAddress,
        }}
      />
    </View>
  );
}
