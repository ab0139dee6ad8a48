/*
 * Lays out the page for buying a gift card: picture, price, selector for design and amount,
 * personalisation row and checkout bar. The chosen design is not a prop; the styleIndex of the
 * Formik form picks it from cardDetails, and it then supplies both the picture and the amounts
 * offered by the selector. The rest comes from the result of the useGiftCardDetailsData hook,
 * which is also handed whole to the price and footer parts.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  useAtom,
  useMolecule,
  useOrganism,
  useTemplateStyles,
  type Hooks,
} from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import { Text } from '@framework/ui/atoms/Text';
import { usePriceString } from '@framework/ui/hooks/usePriceString';

import type { EGiftCardStyle, GiftCardVariantValues } from '../model/types';

/**
 * The amount form, the loading flag, the error texts and the fetch function are left out of the
 * hook's result, so this template has no part in loading or error states; it expects details that
 * are ready to draw.
 */
export type GiftCardDetailsTemplateProps = Omit<
  ReturnType<Hooks['useGiftCardDetailsData']>,
  'amountForm' | 'loading' | 'errorTexts' | 'fetchGiftCardData'
>;

/**
 * Siblings are painted in order, so the band has to come before the picture to lie behind it. The
 * empty view is as high as the top inset and pushes the picture below the status bar, in addition
 * to the padding the stage keeps for the header. Without a style the image gets no address or
 * label, but the stage keeps its height because the picture's size is set in the styles.
 */
function GiftCardDetailsCard({ style }: { style?: EGiftCardStyle }): ReactNode {
  const Image = useAtom('Image');
  const styles = useTemplateStyles('giftCardDetailsStylesCreator');
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.stage}>
      <View style={styles.band} />
      <View style={{ height: top }} />
      <Image
        source={{ uri: style?.value }}
        accessibilityLabel={style?.attribute_name}
        style={styles.picture}
      />
    </View>
  );
}

/**
 * The price is formatted by a hook, which cannot be called conditionally. The check for a currency
 * therefore sits in the parent, which mounts this component only once cardCurrency is set.
 */
function GiftCardDetailsDescription({
  cardCurrency,
  totalAmount,
}: GiftCardDetailsTemplateProps): ReactNode {
  const styles = useTemplateStyles('giftCardDetailsStylesCreator');
  const { t } = useLocale();
  const price = usePriceString({ price: totalAmount, currency: cardCurrency });
  return (
    <View style={styles.description}>
      <Text role="heading" style={styles.title}>
        {t('eGiftCard.title')}
      </Text>
      <Text style={styles.price}>{price}</Text>
    </View>
  );
}

/**
 * The props of the secondary button are passed on as they come, while the primary one is put
 * together here from the checkout flags and handler.
 */
function GiftCardDetailsFooter(props: GiftCardDetailsTemplateProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const { t } = useLocale();
  return (
    <BottomBar
      safeAreaBottom
      secondaryItemVariant={{ type: 'button', props: props.secondaryButtonProps }}
      primaryButtonProps={{
        testID: 'checkoutbottomBarButton',
        text: t('common.checkout'),
        disabled: props.isCheckoutDisabled,
        loading: props.isCheckoutLoading,
        onPress: props.onCheckout,
      }}
    />
  );
}

export function GiftCardDetailsTemplate(props: GiftCardDetailsTemplateProps): ReactNode {
  const { cardDetails, personalisationTitle } = props;
  const ListItem = useMolecule('ListItem');
  const Snackbar = useMolecule('Snackbar');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const DetailsHeader = useOrganism('DetailsHeader');
  const GiftCardVariantsSelector = useOrganism('GiftCardVariantsSelector');
  const styles = useTemplateStyles('giftCardDetailsStylesCreator');
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  // An index of 1 selects the second design together with its own amounts. When cardDetails has no
  // entry at the index the result is undefined, which the picture and the selector's amountData
  // allow for.
  const style = cardDetails[useFormikContext<GiftCardVariantValues>().values.styleIndex];
  // The prompt to select an option replaces only a null or undefined description; an empty string
  // would be kept.
  const description = props.personalisationDescription ?? t('eGiftCard.selectOption');

  // While there is no personalisation title, the description takes the place of the row's title
  // and no description is shown below it; once there is one, the description moves to the
  // subtitle. The header is offset by the top inset because it floats over the page. The snackbar
  // sits beside the scroll view, not in it, so it does not scroll away, and "handled" lets a tap
  // reach a button while the keyboard is open.
  return (
    <View style={styles.container}>
      <DetailsHeader withFavorites={false} style={{ top }} onShare={props.onShare} />
      <View style={styles.page}>
        <KeyboardScrollView keyboardShouldPersistTaps="handled">
          <GiftCardDetailsCard style={style} />
          {!!props.cardCurrency && <GiftCardDetailsDescription {...props} />}
          <GiftCardVariantsSelector
            autoFocus
            stylesData={cardDetails}
            amountData={style?.amount}
            onBlur={props.onBlurCustomGiftCardValue}
          />
          <TextSectionTitle
            testID="cardPersonalizationHeader"
            title={t('eGiftCard.cardPersonalization')}
          />
          <ListItem
            testID="giftCardDetailsListItem"
            withNavigationIcon
            title={personalisationTitle ?? description}
            subtitle={personalisationTitle && description}
            onPress={props.onPersonalisationPress}
          />
        </KeyboardScrollView>
        <Snackbar testID="snack-bar" {...props.snackbarProps} />
      </View>
      <GiftCardDetailsFooter {...props} />
    </View>
  );
}
