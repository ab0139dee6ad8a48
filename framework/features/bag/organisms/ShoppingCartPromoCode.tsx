/*
 * Shows the promo code row of the cart in one of two forms: an invitation to add a code, or the
 * applied benefit with a link to remove it. Both forms share the same press action. A notice about
 * an exclusive coupon can stand above either of them. The component holds no state and follows its
 * props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface PromoCodeSectionData {
  /** The title while nothing is applied. */
  discountTitle: string;
  /** The applied code, or a summary of the applied benefits. */
  promoBenefitInfo?: string;
  promoCodeValue: string;
  /**
   * Selects the filled form, unless isPromoCodeHidden is set.
   */
  isPromoCodeFilled: boolean;
}

export interface ShoppingCartPromoCodeProps extends PromoCodeSectionData {
  onAddPromoCodePress?: () => void;
  onRemovePromoCodePress?: () => void;
  /**
   * Cancels isPromoCodeFilled, but not promoBenefitInfo: a benefit text still brings up the filled
   * form.
   */
  isPromoCodeHidden?: boolean;
  /**
   * Has an effect in the filled form alone, where a loader stands in for the row.
   */
  isPriceLoading?: boolean;
  hasExclusiveCoupon?: boolean;
  testID?: string;
}

export function ShoppingCartPromoCode(props: ShoppingCartPromoCodeProps): ReactNode {
  // The default makes a missing text equal to an empty one, so the check below can compare with
  // ''.
  const { promoBenefitInfo = '', testID } = props;
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const SizedLoader = useAtom('SizedLoader');
  const ListItem = useMolecule('ListItem');
  const Notification = useMolecule('Notification');
  const styles = useOrganismStyles('filledShoppingCartStylesCreator');

  // Filled and hidden with no benefit text gives false, and the row invites to add a code. The
  // same flags with a text such as 'Summer offer' give true.
  const isFilled = (props.isPromoCodeFilled && !props.isPromoCodeHidden) || promoBenefitInfo !== '';
  // Shared by both forms, so that they keep the same testID and press action when one replaces the
  // other.
  const row = {
    testID: composeTestID(testID, 'promoCodeListItem'),
    withNavigationIcon: true,
    withDivider: false,
    // The wrapper drops the arguments of the press and tolerates a missing handler.
    onPress: () => props.onAddPromoCodePress?.(),
  };

  return (
    <View testID={testID}>
      <Divider />
      {props.hasExclusiveCoupon && (
        <Notification
          testID={composeTestID(testID, 'exclusiveCoupon')}
          type="informational"
          iconName="Information"
          alignItems="center"
          message={t('shopping_cart.exclusiveCoupon')}
        />
      )}
      {isFilled ? (
        <SizedLoader width="100%" initialHeight={104} isLoading={props.isPriceLoading}>
          <ListItem
            {...row}
            type="details"
            title={promoBenefitInfo}
            subtitle={props.promoCodeValue}
            attributes={[
              {
                type: 'hyperlink',
                text: t('button.remove'),
                onPress: props.onRemovePromoCodePress,
              },
            ]}
            containerStyle={styles.promoCodeDetails}
            titleStyle={styles.promoCodeTitle}
            subtitleStyle={styles.promoCodeSubtitle}
          />
        </SizedLoader>
      ) : (
        <ListItem {...row} title={props.discountTitle} containerStyle={styles.promoCode} />
      )}
      <Divider />
    </View>
  );
}
