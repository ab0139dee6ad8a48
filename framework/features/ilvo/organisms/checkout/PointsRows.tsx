/*
 * Shows a member's points at the checkout: a row with the balance and, where redemption is
 * available, a row that opens it. Once points are redeemed, that second row tells how many and
 * what they are worth, and offers a link to take them back. Both checkout sections render these
 * rows and hand in their own style sheet.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useDigitsAfterDot } from '@framework/ui/hooks/usePriceString';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { transformPriceString } from '@framework/ui/utils/price';

import type { PointsBlock, ShownRedemption } from '../../model/types';
import type { LoyaltySectionStyles } from './sections.styles';

export interface PointsRowsProps extends PointsBlock {
  /**
   * With null the redemption row keeps its plain title and has no remove link.
   */
  redemptionInfo: ShownRedemption | null;
  currency: string;
  removeAppliedIlvoPointsLoading?: boolean;
  handleIlvoLoyaltyPress?: () => void;
  onNavigatePointsRedemptionPress?: () => void;
  onRemoveIlvoPointsPress?: () => void;
  testID?: string;
}

export function PointsRows({
  styles,
  testID,
  redemptionInfo,
  ...props
}: PointsRowsProps & { styles: LoyaltySectionStyles }): ReactNode {
  const { t } = useLocale();
  const digitsAfterDot = useDigitsAfterDot();
  const Hyperlink = useAtom('Hyperlink');
  const ListItem = useMolecule('ListItem');

  // The sign is dropped, so -200 and 200 both read as 200 points.
  const points = Math.abs(redemptionInfo?.redeemed_points ?? 0);
  // These props are laid over the redemption row. Spreading null adds nothing, so without a
  // redemption the row stays as written. The remove handler is called through an arrow function,
  // which keeps the press event from reaching it and lets it be absent.
  const redeeming = redemptionInfo && {
    title: t('secureCheckout.ilvoMemberInformation.redeemingPoints'),
    subtitle: t('secureCheckout.ilvoMemberInformation.redeemConversion', {
      currency: props.currency,
      convertedMoney: transformPriceString({
        price: redemptionInfo.cashback_deducted_value,
        digitsAfterDot,
      }),
      points,
      count: points,
    }),
    listItemTextBottomElement: (
      <View testID={composeTestID(testID, 'bottomElement')} style={styles.remove}>
        <Hyperlink
          testID={composeTestID(testID, 'pointRedemptionRemove')}
          size="S"
          text={t('button.remove')}
          loading={props.removeAppliedIlvoPointsLoading}
          onPress={() => props.onRemoveIlvoPointsPress?.()}
        />
      </View>
    ),
  };

  // The title is empty until the member's balance has arrived.
  if (!props.ilvoPointsTitle) return null;
  // In the redemption row the spread has to follow title, or the plain title would replace the one
  // about redeemed points. The line limit comes after it and so holds in both states.
  return (
    <View style={styles.points}>
      <ListItem
        testID={composeTestID(testID, 'userPoints')}
        title={props.ilvoPointsTitle}
        titleVariant="bold"
        subtitle={props.ilvoPointsSubtitle}
        numberOfSubTitleLines={2}
        containerStyle={styles.balance}
        onPress={props.handleIlvoLoyaltyPress}
      />
      {props.isIlvoRedemptionAvailable && (
        <ListItem
          testID={composeTestID(testID, 'pointRedemption')}
          title={t('secureCheckout.ilvoMemberInformation.ilvoRedemption')}
          titleVariant="bold"
          {...redeeming}
          numberOfSubTitleLines={2}
          withNavigationIcon
          containerStyle={styles.redeem}
          onPress={props.onNavigatePointsRedemptionPress}
        />
      )}
    </View>
  );
}
