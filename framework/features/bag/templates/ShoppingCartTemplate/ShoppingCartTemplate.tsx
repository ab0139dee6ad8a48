/*
 * Lays out the bag screen: the out-of-stock dialog, the lines or the empty view, the totals bar
 * and the sheets. One test, whether the bag has lines, switches between the filled and the empty
 * form of all these parts. The same props object is passed down to each part, so the parts work
 * together through the state and handlers in it and not directly.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplate, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { CartTotal } from '../../model/types';
import { Lines } from './Lines';
import { Sheets } from './Sheets';
import type { ShoppingCartTemplateProps } from './types';

/**
 * Five seconds, after which the main snackbar hides and `onHide` runs.
 */
const UNDO_WINDOW_MS = 5000;

/**
 * Both the close control and the second button only close the dialog. The first button goes on to
 * checkout and shows a loader while the sold-out lines are being deleted.
 */
function OutOfStockDialog(props: ShoppingCartTemplateProps): ReactNode {
  const { t } = useLocale();
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');

  return (
    <Modal visible={props.isModalOpened} onClosePress={props.closeModal}>
      <ContentCard
        testID="contentCard"
        title={t('shopping_cart.outOfStockModalTitle')}
        description={t('shopping_cart.outOfStockModalText')}
        primaryButtonText={t('shopping_cart.outOfStockModalGoToCheckout')}
        primaryButtonLoading={props.deleteOutOfStockItemsLoading}
        onPrimaryButtonPress={props.onGoToCheckoutPress}
        secondaryButtonText={t('shopping_cart.outOfStockModalBackToCart')}
        onSecondaryButtonPress={props.closeModal}
      />
    </Modal>
  );
}

/**
 * Covers the bar while a promo code or benefits are being removed, as the amounts beneath are
 * about to change. Removing a line or checking stock does not cover it: those states go to the
 * price and the checkout button.
 */
function Totals({ price, ...props }: ShoppingCartTemplateProps & CartTotal): ReactNode {
  const ShoppingCartBottomBar = useOrganism('ShoppingCartBottomBar');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useTemplateStyles('shoppingCartStylesCreator');

  return (
    <SuspenseView
      testID="shopping-cart-bottom-bar"
      cover
      semiTransparentBackground
      loaderSize="normal"
      loading={props.removePromoCodeLoading || props.removeBenefitsLoading}
    >
      <View style={styles.bottomBarWrapper}>
        <ShoppingCartBottomBar
          testID="shoppingCartBottomBar"
          price={price.amount}
          discount={price.discount}
          voucherDiscount={price.voucherDiscount}
          finalPrice={price.finalAmount}
          currency={price.currency}
          promoCode={props.promoCode}
          isIncludeOfVat={props.isIncludeOfVat}
          isPriceLoading={props.removeItemLoading}
          checkoutButtonLoading={props.getCartStockInformationLoading}
          onCheckoutPress={props.onCheckoutPress}
          promoCodeSnackbarProps={props.promoCodeSnackBarProps}
        />
      </View>
    </SuspenseView>
  );
}

export function ShoppingCartTemplate(props: ShoppingCartTemplateProps): ReactNode {
  const Snackbar = useMolecule('Snackbar');
  const EmptyShoppingCartTemplate = useTemplate('EmptyShoppingCartTemplate');
  const styles = useTemplateStyles('shoppingCartStylesCreator');

  const bag = props.shoppingCartTransformedData;
  // A bag that is null and one with no items are treated alike. As a constant, this check also
  // tells TypeScript that `bag` is not null where `bag.total` is spread below.
  const hasLines = bag !== null && bag.items.length > 0;

  // `snackBarProps` is spread last, so a message can bring its own timeout or hide handler in
  // place of the defaults. The late snackbar has its own props and can show at the same time as
  // the first.
  return (
    <>
      <OutOfStockDialog {...props} />
      <View style={styles.listWrapper}>
        {hasLines ? <Lines {...props} /> : <EmptyShoppingCartTemplate {...props} />}
        <Snackbar
          testID="snackbar"
          timeoutMs={UNDO_WINDOW_MS}
          onHide={props.onHideCallBack}
          {...props.snackBarProps}
        />
        <Snackbar testID="lateSnackbar" isOnTop {...props.lateSnackBarProps} />
      </View>
      {hasLines && <Totals {...props} {...bag.total} />}
      {/* A sheet from which the shopper has left the bag must not cover it when she is back. */}
      {!props.isAway && <Sheets {...props} hasLines={hasLines} />}
    </>
  );
}
