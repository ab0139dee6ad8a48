/*
 * Lays out the cart's discount screen: a warning when a gift card is in the cart, a scrolling area
 * with the code field and the member benefits, and a bottom bar that applies the choice. The props
 * go whole to both sections, and this component reads those for the warning, snackbar and bar. It
 * decides nothing about discounts itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import { Text } from '@framework/ui/atoms/Text';

import { DiscountCodeField, MemberBenefits } from './sections';
import type { DiscountTemplateProps } from './types';

/** Binds to the field `coupon` of the enclosing form. */
export function ShoppingCartDiscountPdrTemplate(props: DiscountTemplateProps): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const Notification = useMolecule('Notification');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('shoppingCartDiscountTemplateStylesCreator');

  // Is `false` when there is no benefit info. React draws nothing for that, so the bar's callback
  // can return it as it is.
  const summary = props.shouldShowBenefitInfo && (
    <Text style={styles.summary}>
      <Text style={styles.summaryLabel}>{t('shopping_cart.benefits')}</Text> {props.infoString}
    </Text>
  );

  // The snackbar is a sibling of the scroll view, not a child, so it does not move with the
  // content. The warning and the bar likewise stay in place.
  return (
    <View style={styles.fill}>
      {props.isEGiftCardInProductCart && (
        <Notification
          type="negative"
          iconName="Warning"
          alignItems="center"
          message={t('shopping_cart.messages.eGiftInCart')}
        />
      )}
      <View style={styles.fill}>
        <KeyboardScrollView>
          <Text style={styles.intro}>{t('shopping_cart_pdr.addDiscountHeader')}</Text>
          <DiscountCodeField {...props} />
          <MemberBenefits {...props} />
        </KeyboardScrollView>
        <Snackbar testID="promo-code-snack-bar" {...props.snackbarProps} />
      </View>
      <BottomBar
        renderAdditionalTopContent={() => summary}
        primaryButtonProps={{
          testID: 'bottomBarButton',
          text: t('button.apply'),
          loading: props.isLoading,
          disabled: props.isApplyBtnDisabled,
          onPress: props.onApplyPress,
        }}
      />
    </View>
  );
}
