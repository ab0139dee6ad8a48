/*
 * Lists the shipping methods with their prices and saves the selected one. Each method is turned
 * into a generic option for the list, the selection goes back through setActiveItem, and the
 * button at the bottom saves it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { usePriceFormatter } from '@framework/ui/hooks/usePriceString';
import type { IconName } from '@framework/ui/theme/iconNames';

import { useShippingMethodData } from '../hooks/steps/useShippingMethodData';

/**
 * Leaves out the load state and the fetch function, which the screen gives to its suspense view.
 */
interface ShippingMethodTemplateProps extends Omit<
  ReturnType<typeof useShippingMethodData>,
  'isLoading' | 'error' | 'fetchShippingMethods'
> {
  /**
   * One icon for all the options; 'Home Delivery' is used when it is not given.
   */
  iconName?: IconName;
}

export function ShippingMethodTemplate({
  iconName = 'Home Delivery',
  ...props
}: ShippingMethodTemplateProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const DeliveryOptions = useOrganism('DeliveryOptions');
  const styles = useTemplateStyles('shippingMethodStyleCreator');
  const { t } = useLocale();
  const format = usePriceFormatter();

  // Keeps the whole method as item beside its display texts. The code is the method_code, the same
  // value that activeItem is passed as below. The price shown includes tax, in the one currency of
  // the props.
  const options = props.data.map((method) => ({
    item: method,
    code: method.method_code,
    title: method.carrier_title,
    subTitle: method.method_title,
    iconName,
    rightElement: format({ price: method.price_incl_tax, currency: props.currency }),
  }));

  // Save stays disabled until a method is active. With an empty list the options component gets
  // the text for no shipping methods.
  return (
    <View style={styles.container}>
      <View style={styles.content}>
        <ScrollView>
          <DeliveryOptions
            testID="shippingMethods"
            title={t('secureCheckout.selectShippingMethod')}
            data={options}
            activeItem={props.activeItem?.method_code}
            emptyMessage={t('secureCheckout.noShippingMethods')}
            onSelectItem={props.setActiveItem}
          />
        </ScrollView>
        <Snackbar testID="address_book_snackbar" {...props.snackbarProps} />
      </View>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'bottomBarButton',
          text: t('button.save'),
          disabled: !props.activeItem,
          loading: props.saveShippingDataLoading,
          onPress: props.onSaveShippingMethod,
        }}
      />
    </View>
  );
}
