/*
 * Shows what was spent and how many points that earned, then offers up to two ways onward. The
 * price goes through the shared price formatter before it enters the translated sentence. The link
 * to the membership page and the register button each depend on their own callback, so the caller
 * controls them by passing or omitting it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useDigitsAfterDot } from '@framework/ui/hooks/usePriceString';
import { transformPriceString } from '@framework/ui/utils/price';

interface PlendorCompleteRegistrationProps {
  currency: string;
  price: number;
  earnedPoints: number;
  /**
   * Without it the whole sentence about the benefits disappears, not just the link inside it.
   */
  goToAboutMembership?: () => void;
  onPressCompleteRegistration?: () => void;
  testID?: string;
}

export function PlendorCompleteRegistration({
  currency,
  price,
  earnedPoints,
  goToAboutMembership,
  onPressCompleteRegistration,
  testID,
}: PlendorCompleteRegistrationProps): ReactNode {
  const { t } = useLocale();
  const Button = useAtom('Button');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useMoleculeStyles('plendorCompleteRegistrationStylesCreator');
  // The hook sits in an argument, yet it still runs on each render, so keep this line above any
  // early return.
  const spent = transformPriceString({ price, digitsAfterDot: useDigitsAfterDot() });

  // The points go in twice: `points` for the text and `count` for the plural form. The link calls
  // `goToAboutMembership` through an arrow function so that no press argument reaches it.
  return (
    <View testID={testID} style={styles.card}>
      <Text style={styles.heading}>{t('flow_summary.complete_registration')}</Text>
      <Text style={styles.text}>
        {t('flow_summary.spent_and_earned', { currency, price: spent })}
      </Text>
      <Text style={styles.heading}>
        {t('flow_summary.membership_points', { points: earnedPoints, count: earnedPoints })}
      </Text>
      {goToAboutMembership && (
        <Text style={styles.text}>
          {t('flow_summary.claim_points_and_gain')}{' '}
          <Hyperlink
            embeddedInText
            size="S"
            text={t('flow_summary.all_the_benefits')}
            onPress={() => goToAboutMembership()}
          />{' '}
          {t('flow_summary.of_free_membership')}
        </Text>
      )}
      {onPressCompleteRegistration && (
        <Button
          text={t('flow_summary.register')}
          containerStyle={styles.button}
          onPress={onPressCompleteRegistration}
        />
      )}
    </View>
  );
}
