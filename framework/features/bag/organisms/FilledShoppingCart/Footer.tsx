/*
 * Draws what follows the lines of the grouped bag: the promo code section, the amounts and
 * instalments on short screens, the Ilvo block and the recommendations, in that order. The first
 * three depend on their data being there, while the recommendations are rendered regardless. It
 * keeps no state and passes presses straight to the handlers in its props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { IS_SHORT_SCREEN } from '@framework/core/constants/layout';
import { useOrganism, useOrganismStyles } from '@framework/core/registry';
import { BelowTheFold } from '@framework/ui/atoms/BelowTheFold';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ShoppingCartAmounts, ShoppingCartInstalments } from '../ShoppingCartAmounts';
import type { FilledShoppingCartProps } from './types';

/**
 * A promoCode left undefined becomes null here, so the amounts get either an object or null.
 */
export function Footer({
  testID,
  total,
  promoCode = null,
  ...props
}: FilledShoppingCartProps): ReactNode {
  // The organisms are looked up before any condition, although some may not be drawn, because hook
  // calls must not depend on the data.
  const IlvoCart = useOrganism('IlvoCart');
  const ShoppingCartPromoCode = useOrganism('ShoppingCartPromoCode');
  const ShoppingCartRecommendations = useOrganism('ShoppingCartRecommendations');
  const styles = useOrganismStyles('filledShoppingCartStylesCreator');

  // The spread of total carries no price, so its amount is passed under that name, while the
  // instalments are worked out from finalAmount, which excludes delivery and the payment
  // surcharge. A read-only bag still gets the promo code section, with isPromoCodeHidden set. The
  // favourites handler changes its name on the way to the recommendations.
  return (
    <>
      {props.promoCodeSectionData && (
        <ShoppingCartPromoCode
          {...props.promoCodeSectionData}
          testID={composeTestID(testID, 'shoppingCartPromoCode')}
          isPromoCodeHidden={props.isReadOnly}
          isPriceLoading={props.isPriceLoading}
          hasExclusiveCoupon={props.hasExclusiveCoupon}
          onAddPromoCodePress={props.onAddPromoCodePress}
          onRemovePromoCodePress={props.onRemovePromoCodePress}
        />
      )}
      {IS_SHORT_SCREEN && total && (
        <>
          <ShoppingCartAmounts
            {...total}
            testID={testID}
            price={total.amount}
            promoCode={promoCode}
            isPriceLoading={props.isPriceLoading}
          />
          <ShoppingCartInstalments
            testID={testID}
            total={total.finalAmount}
            isPriceLoading={props.isPriceLoading}
          />
        </>
      )}
      {props.ilvoCartInfo && (
        <QuietBoundary subject={props.ilvoCartInfo}>
          <IlvoCart
            {...props.ilvoCartInfo}
            testID={composeTestID(testID, 'ilvoCart')}
            isFullyEnrolledIlvoUser={props.isFullyEnrolledIlvoUser}
          />
        </QuietBoundary>
      )}
      <View style={styles.recommendationsContainer}>
        <BelowTheFold>
          <ShoppingCartRecommendations
            recommendations={props.recommendations}
            favoriteProductsCodes={props.favoriteProductsCodes}
            onRecommendationProductPress={props.onRecommendationProductPress}
            toggleProductInFavorites={props.toggleRecommendationProductInFavorites}
            onAddToBagPress={props.onAddToBagPress}
            getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
          />
        </BelowTheFold>
      </View>
    </>
  );
}
