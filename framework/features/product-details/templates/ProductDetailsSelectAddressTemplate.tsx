/*
 * Lets the user pick a delivery address from a radio list and confirm it with a button below.
 * Pressing a row only reports the address through onItemPress, and the active mark follows
 * selectedItemId from the props. Confirming is a separate step through onSelectPress.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';

import type { AddressChoice } from '../hooks/useProductDetailsSelectAddress';

/**
 * Selection is controlled by the caller, so a press has no visible effect until selectedItemId
 * changes.
 */
export function ProductDetailsSelectAddressTemplate(props: AddressChoice): ReactNode {
  const { t, isRTL } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const ListItem = useMolecule('ListItem');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('productDetailsSelectAddressStylesCreator');

  // The first row alone draws a top divider, since the others already have the bottom divider of
  // the row before them. Test IDs count from one, so index 0 becomes address1. An undefined
  // address book gives an empty list with the button still shown.
  return (
    <>
      <View style={styles.list}>
        <ScrollView testID="addressBook" role="radiogroup">
          {props.addressBookData?.map((address, index) => (
            <ListItem
              key={address.id}
              testID={`address${index + 1}`}
              type="radio"
              title={inLayoutDirection(address.fullAddressString, isRTL)}
              numberOfTitleLines={2}
              subtitle={address.default_shipping ? t('homeDelivery.defaultAddressLabel') : ''}
              active={address.id === props.selectedItemId}
              containerStyle={styles.row}
              withTopDivider={index === 0}
              withDivider
              onPress={() => props.onItemPress(address)}
            />
          ))}
        </ScrollView>
        <Snackbar testID="selectAddressSnackbar" {...props.snackBarProps} />
      </View>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'selectAddressButton',
          text: t('products.select'),
          disabled: props.isSelectDisabled,
          loading: props.isSelectLoading,
          onPress: props.onSelectPress,
        }}
      />
    </>
  );
}
