/*
 * Renders the bar under the cart, from top to bottom: the amounts behind the total, the promo code
 * snackbar, the total with its instalment offers, and the checkout button. The component keeps no
 * state; amounts, loading flags and the snackbar's controller all come in as props. The total is
 * handed to BottomBar as a render function, which places it inside the bar along with the button.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { IS_SHORT_SCREEN } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import {
  ShoppingCartAmounts,
  ShoppingCartInstalments,
  type ShoppingCartAmountsProps,
} from './ShoppingCartAmounts';

interface ShoppingCartBottomBarProps extends ShoppingCartAmountsProps {
  /**
   * The amount to pay, shown in the total line and used as the basis for the instalments, while
   * the inherited price is the subtotal.
   */
  finalPrice: number;
  isIncludeOfVat: boolean;
  /**
   * Separate from isPriceLoading: this one affects the button, the other the amounts.
   */
  checkoutButtonLoading: boolean;
  onCheckoutPress: () => void;
  /**
   * Spread over the Snackbar after its testID, so a testID in here would take precedence.
   */
  promoCodeSnackbarProps: SnackbarController;
}

/** On a short screen, the amounts behind the total end the list instead, to leave the lines more room. */
export const ShoppingCartBottomBar = memo(function ShoppingCartBottomBar({
  testID = 'shoppingCartBottomBar',
  ...props
}: ShoppingCartBottomBarProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const TotalLine = useMolecule('TotalLine');
  const styles = useOrganismStyles('shoppingCartBottomBarStyleCreator');

  // The flag chooses between two translation keys, and the total line puts the translated note in
  // parentheses.
  const note = t(
    props.isIncludeOfVat ? 'shopping_cart.total_explain' : 'shopping_cart.exclude_delivery',
  );

  // The total line appears on all screens, the instalments just on those that are not short. While
  // the price loads, both are told so, and the instalments keep their space.
  const renderTotal = () => (
    <View style={styles.total}>
      <TotalLine
        type="primary"
        typePrice="primary"
        title={t('shopping_cart.total')}
        totalText={`(${note})`}
        price={props.finalPrice}
        currency={props.currency}
        isLoading={props.isPriceLoading}
      />
      {!IS_SHORT_SCREEN && (
        <ShoppingCartInstalments
          testID={testID}
          total={props.finalPrice}
          isPriceLoading={props.isPriceLoading}
          style={styles.instalments}
        />
      )}
    </View>
  );

  return (
    <View testID={testID} style={styles.container}>
      <Divider />
      {!IS_SHORT_SCREEN && <ShoppingCartAmounts {...props} testID={testID} />}
      {/* The snackbar rises from the edge of its parent, and so leaves the total in sight. */}
      <View style={styles.snackbarAnchor}>
        <Snackbar
          testID={composeTestID(testID, 'promoCodeSnackbar')}
          {...props.promoCodeSnackbarProps}
        />
      </View>
      <BottomBar
        testID={composeTestID(testID, 'bottomBar')}
        containerStyle={styles.bottomBar}
        renderAdditionalTopContent={renderTotal}
        primaryButtonProps={{
          testID: composeTestID(testID, 'bottomBarButton'),
          text: t('common.checkout'),
          loading: props.checkoutButtonLoading,
          onPress: props.onCheckoutPress,
        }}
      />
    </View>
  );
});
