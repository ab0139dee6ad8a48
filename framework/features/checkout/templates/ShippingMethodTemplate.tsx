import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';
import { joinPrice } from '@framework/ui/utils/price';

import { useShippingMethodData } from '../hooks/steps/useShippingMethodData';

interface ShippingMethodTemplateProps extends Omit<
  ReturnType<typeof useShippingMethodData>,
  'isLoading' | 'error' | 'fetchShippingMethods'
> {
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
  const { t, isRTL } = useLocale();

  const options = props.data.map((method) => ({
    item: method,
    code: method.method_code,
    title: method.carrier_title,
    subTitle: method.method_title,
    iconName,
    rightElement: joinPrice(String(method.price_incl_tax), props.currency ?? '', isRTL),
  }));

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
