/*
 * Lists the delivery methods a shopper can pick, with the fee beside the active one and rows for
 * what is chosen under it. DeliverySection turns each method code into an option for the
 * DeliveryOptions organism, and a selection goes back up through setActiveItem, since no state is
 * kept here. ChosenRows is handed the same props in each option and decides by activeItem, not by
 * the code of the option that holds it.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';
import { usePriceString } from '@framework/ui/hooks/usePriceString';

import type { CheckoutPageProps } from './types';

export interface DeliverySectionProps extends Pick<
  CheckoutPageProps,
  | 'deliveryMethods'
  | 'activeItem'
  | 'setActiveItem'
  | 'deliveryAddress'
  | 'shippingMethod'
  | 'currency'
  | 'onPressDeliveryAddress'
  | 'onPressShippingMethod'
  | 'clickAndCollectIconName'
> {
  /**
   * Zero is a real fee and is shown as the free text. The page passes cartTotals.delivery here.
   */
  fee: number;
}

const { homeDelivery, clickAndCollect } = DeliveryMethodsCodes;

/** The address, option or store that is chosen, under the active method. */
function ChosenRows({
  deliveryAddress: address,
  shippingMethod,
  activeItem,
  ...props
}: DeliverySectionProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');
  const { t, isRTL } = useLocale();
  // The address row needs a strict match between this flag and the address. After a switch to
  // click and collect, a home address gives false === true and stays hidden until a store is
  // chosen. With no address, undefined matches neither value.
  const isCollected = activeItem === clickAndCollect;
  // The const assertion keeps 'icon' and 'bold' as literal types instead of widening them to
  // string.
  const row = {
    type: 'icon',
    outlineType: 'bold',
    withNavigationIcon: true,
    numberOfSubTitleLines: 3,
    containerStyle: styles.growingRow,
  } as const;
  // For home delivery the title is only a caption, so it is muted and the value below it stands
  // out. A collection row skips these styles because its title is the store's name.
  const home = {
    titleStyle: styles.paymentMethodsSecondaryTextColor,
    subtitleStyle: styles.chosenValue,
  };

  return (
    <View style={styles.chosenRows}>
      {address?.isClickAndCollect === isCollected && (
        <ListItem
          {...row}
          {...(!isCollected && home)}
          testID="deliveryAddressRow"
          // A row without a title would not show the store's address either.
          title={isCollected ? (address.storeName ?? ' ') : t('mapView.deliveryAddress')}
          subtitle={inLayoutDirection(address.fullAddressString.trim(), isRTL)}
          item={address}
          onPress={props.onPressDeliveryAddress}
        />
      )}
      {shippingMethod && !isCollected && (
        <ListItem
          {...row}
          {...home}
          testID="deliveryOptionRow"
          title={t('secureCheckout.deliveryOption')}
          subtitle={shippingMethod.carrier_title}
          onPress={props.onPressShippingMethod}
        />
      )}
    </View>
  );
}

export const DeliverySection = memo(function DeliverySection(
  props: DeliverySectionProps,
): ReactNode {
  const { activeItem, fee, currency, clickAndCollectIconName = 'Pin' } = props;
  const DeliveryOptions = useOrganism('DeliveryOptions');
  const { t } = useLocale();
  // A hook cannot be called conditionally, so the price is formatted even when the free text
  // replaces it.
  const price = usePriceString({ price: fee, currency });
  const feeText = fee === 0 ? t('secureCheckout.free') : price;

  const home = {
    title: t('secureCheckout.homeDelivery'),
    subTitle: t('secureCheckout.standardOrExpediteDelivery'),
    iconName: 'Home Delivery',
  } as const;
  // Used for each code other than homeDelivery, so a new delivery method would get these texts
  // until it has its own case.
  const collection = {
    title: t('secureCheckout.clickCollect'),
    subTitle: t('secureCheckout.orderCollectFromSoreOfYourChoice'),
    iconName: clickAndCollectIconName,
  };

  // The fee appears only once a shipping method is set, and only on the active option; the others
  // get an empty string.
  return (
    <DeliveryOptions
      title={t('secureCheckout.selectDeliveryMethod')}
      emptyMessage={t('secureCheckout.noDeliveryMethods')}
      activeItem={activeItem}
      onSelectItem={props.setActiveItem}
      isOptionContentVisible
      data={props.deliveryMethods.map((code) => ({
        ...(code === homeDelivery ? home : collection),
        item: code,
        code,
        rightElement: props.shippingMethod && code === activeItem ? feeText : '',
        optionContent: <ChosenRows {...props} />,
      }))}
    />
  );
});
