/*
 * Draws an eGift card with one of two faces: the brand logo alone, or the number, balance and
 * expiry date beside a smaller logo. `EGiftCard` chooses by `variant` and passes its props on to
 * the detailed face. It takes that face from the registry and not from the constant above, so
 * whatever is registered under the name gets drawn. Both faces share one set of styles.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { BrandLogoProps } from '@framework/ui/atoms/BrandLogo';
import { Text } from '@framework/ui/atoms/Text';
import { usePriceString } from '@framework/ui/hooks/usePriceString';

import { groupCardNumber } from '../model/cards';

/**
 * The union makes the compiler ask for the card's data unless `variant` is 'logo'. The optional
 * `undefined` member is what lets a check on `variant` narrow the props.
 */
type CardFace = { variant: 'logo' } | ({ variant?: undefined } & EGiftCardWithDetailsProps);
type LogoChoice = { iconType?: BrandLogoProps['type'] };

export interface EGiftCardWithDetailsProps extends LogoChoice {
  cardNumber: string;
  amount: number | string;
  currency: string;
  /**
   * If missing or empty, the label and date are left out. Their block stays in the row, and the
   * balance keeps to the end through its automatic start margin.
   */
  expire?: string;
  /**
   * Counts for the detailed face only; the logo face has a fixed size of 80.
   */
  brandIconSize?: number;
}

export const EGiftCardWithDetails = memo(function EGiftCardWithDetails({
  cardNumber,
  amount,
  currency,
  expire,
  iconType = 'secondary',
  brandIconSize = 50,
}: EGiftCardWithDetailsProps): ReactNode {
  const BrandLogo = useAtom('BrandLogo');
  const styles = useOrganismStyles('eGiftCardStylesCreator');
  const { t, isRTL } = useLocale();
  const balance = usePriceString({ price: amount, currency });

  return (
    <View testID="eGiftCard" style={styles.card}>
      <View style={styles.row}>
        <View style={styles.block}>
          <Text style={isRTL ? styles.titleRTL : styles.title}>{t('eGift.eGiftCard')}</Text>
          <Text style={styles.number}>{groupCardNumber(cardNumber)}</Text>
        </View>
        <BrandLogo type={iconType} iconSize={brandIconSize} color={styles.title.color} />
      </View>
      <View style={[styles.row, styles.bottomRow]}>
        <View style={styles.block}>
          {!!expire && (
            <>
              <Text style={styles.label}>{t('eGift.expiresOn')}</Text>
              <Text style={styles.number}>{expire}</Text>
            </>
          )}
        </View>
        <View style={[styles.block, styles.endBlock]}>
          <Text style={styles.label}>{t('eGift.availableAmount')}</Text>
          <Text style={styles.amount}>{balance}</Text>
        </View>
      </View>
    </View>
  );
});

export const EGiftCard = memo(function EGiftCard(props: CardFace & LogoChoice): ReactNode {
  const BrandLogo = useAtom('BrandLogo');
  const EGiftCardWithDetails = useOrganism('EGiftCardWithDetails');
  const styles = useOrganismStyles('eGiftCardStylesCreator');
  // This return must stay below the hooks, since React needs them called in the same order on each
  // render, even when the detailed face leaves their results unused.
  if (props.variant !== 'logo') return <EGiftCardWithDetails {...props} />;

  return (
    <View style={[styles.card, styles.logoFace]}>
      <BrandLogo type={props.iconType ?? 'secondary'} iconSize={80} color={styles.title.color} />
    </View>
  );
});
