import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { InstalmentOffers } from '@framework/features/payments/shared/InstalmentOffers';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface ShoppingCartBottomBarProps {
  /** The subtotal. */
  price: number;
  discount: number;
  voucherDiscount: number;
  finalPrice: number;
  currency: string;
  promoCode: { code: string } | null;
  isIncludeOfVat: boolean;
  isPriceLoading: boolean;
  checkoutButtonLoading: boolean;
  onCheckoutPress: () => void;
  promoCodeSnackbarProps: SnackbarController;
  testID?: string;
}

export const ShoppingCartBottomBar = memo(function ShoppingCartBottomBar({
  testID = 'shoppingCartBottomBar',
  ...props
}: ShoppingCartBottomBarProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const TotalLine = useMolecule('TotalLine');
  const SummaryCard = useOrganism('SummaryCard');
  const styles = useOrganismStyles('shoppingCartBottomBarStyleCreator');
  const showsInstalments = useIsFeatureEnabled(['cartWidgetCarousel']);

  const note = t(
    props.isIncludeOfVat ? 'shopping_cart.total_explain' : 'shopping_cart.exclude_delivery',
  );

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
      {showsInstalments && (
        <InstalmentOffers
          testID={composeTestID(testID, 'widgetCarousel')}
          amount={props.finalPrice}
          style={styles.instalments}
        />
      )}
    </View>
  );

  return (
    <View testID={testID} style={styles.container}>
      <Divider />
      {Boolean(props.promoCode || props.discount || props.voucherDiscount) && (
        <SummaryCard
          testID={composeTestID(testID, 'summaryCard')}
          loading={props.isPriceLoading}
          currency={props.currency}
          subTotalPrice={props.price}
          discount={props.discount}
          voucherDiscount={props.voucherDiscount}
        />
      )}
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
