/*
 * Shows where a product can be delivered, which shipping methods exist and whether it can be
 * collected from a store. The location block depends on the sign-in state and on a known address,
 * while the option lists below it appear in either case. Both kinds of option share one row
 * component, so unavailable entries look the same throughout.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { TextSectionTitleProps } from '@framework/ui/molecules/text/TextSectionTitle';

import type { DeliveryInformation } from '../hooks/delivery';

/**
 * Keeps the registered style name in one place for the components that share it.
 */
const useStyles = () => useTemplateStyles('productDetailsDeliveryInformationStylesCreator');

/**
 * Props are spread after the defaults, so a caller can replace the alignment; passing
 * containerStyle would replace the standard padding as a whole.
 */
function SectionTitle(props: TextSectionTitleProps): ReactNode {
  const Divider = useAtom('Divider');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useStyles();

  return (
    <>
      <TextSectionTitle alignment="start" containerStyle={styles.sectionTitle} {...props} />
      <Divider />
    </>
  );
}

/**
 * A missing isAvailable counts as unavailable: undefined and false both add the label, and only a
 * truthy value removes it.
 */
function OptionRow({
  isAvailable,
  ...row
}: {
  title: string;
  subtitle?: string;
  isAvailable?: boolean;
  testID: string;
}): ReactNode {
  const { t } = useLocale();
  const ListItem = useMolecule('ListItem');
  const styles = useStyles();

  return (
    <ListItem
      {...row}
      titleVariant="bold"
      titleLabel={isAvailable ? undefined : t('products.notAvailable')}
      titleLabelStyle={styles.notAvailable}
      withDivider
    />
  );
}

/**
 * Covers the four combinations of sign-in state and address. The page's handlers are passed
 * through unchanged, so navigation is left to the caller.
 */
function DeliveryLocation(props: DeliveryInformation): ReactNode {
  const { isAddressExist, isUserAuthorized } = props;
  const { t, isRTL } = useLocale();
  const Button = useAtom('Button');
  const ListItem = useMolecule('ListItem');
  const styles = useStyles();

  // The prompt needs both conditions. A signed-out user with a known address goes on to the
  // address row instead, where the row and link are disabled and the navigation icon is hidden.
  if (!isUserAuthorized && !isAddressExist) {
    return (
      <View style={styles.signIn}>
        <Text style={styles.signInText}>{t('products.signInDescription')}</Text>
        <Button testID="deliverySignIn" text={t('products.signIn')} onPress={props.onSigninPress} />
      </View>
    );
  }
  // With an address, the header offers to add another and the row shows the current one. Without
  // one, the header has no link and the row itself is titled with the add-address text. The
  // address passes through inLayoutDirection with the current RTL setting, unlike the translated
  // text.
  return (
    <>
      <SectionTitle
        testID="deliveryLocation"
        title={t('products.chooseDelivertLocation')}
        subtitle={t('products.chooseDelivertLocationDescription')}
        linkText={isAddressExist ? t('products.addAddress') : undefined}
        linkDisabled={!isUserAuthorized}
        onLinkPress={props.onAddAddressPress}
      />
      <ListItem
        testID="deliveryAddressRow"
        title={
          isAddressExist
            ? inLayoutDirection(props.delivertShippingAddressString, isRTL)
            : t('products.addAddress')
        }
        numberOfTitleLines={1}
        titleStyle={styles.address}
        withNavigationIcon={isUserAuthorized}
        disabled={!isUserAuthorized}
        onPress={props.onAddressRowPress}
        withDivider
      />
    </>
  );
}

/**
 * The bottom safe-area inset is added as content padding, so the last row can be scrolled clear of
 * the system area. With no shipping methods the section title remains without rows. Method codes
 * serve as React keys and must therefore be unique within the list. The store link is offered only
 * if collection is available.
 */
export function ProductDetailsDeliveryInformationTemplate(props: DeliveryInformation): ReactNode {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();

  return (
    <ScrollView testID="deliveryInformation" contentContainerStyle={{ paddingBottom: bottom }}>
      <DeliveryLocation {...props} />
      <SectionTitle testID="deliveryOptions" title={t('products.deliveryOptions')} />
      {props.deliveryShippingMethods?.map((method) => (
        <OptionRow
          key={method.method_code}
          testID={`deliveryMethod-${method.method_code}`}
          title={method.carrier_title ?? ''}
          subtitle={method.method_title}
          isAvailable={method.available}
        />
      ))}
      <SectionTitle
        testID="clickAndCollectTitle"
        title={t('products.clickAndCollect')}
        linkText={props.isClickAndCollectAvailable ? t('products.findCollectionStore') : undefined}
        onLinkPress={props.onFindStorePress}
      />
      <OptionRow
        testID="collectYourOrder"
        title={t('products.collectYourOrder')}
        isAvailable={props.isClickAndCollectAvailable}
      />
    </ScrollView>
  );
}
