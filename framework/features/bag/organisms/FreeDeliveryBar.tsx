/*
 * Shows how far the bag is from free delivery: a sentence with the missing sum, then a progress
 * bar with the threshold beside it. All figures arrive ready in data, and this component only
 * formats them and picks the sentence.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { useDigitsAfterDot, usePriceString } from '@framework/ui/hooks/usePriceString';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { transformPriceString } from '@framework/ui/utils/price';

import type { FreeDeliveryData } from '../model/types';

interface FreeDeliveryBarProps {
  data: FreeDeliveryData;
  testID?: string;
}

export function FreeDeliveryBar({ data, testID }: FreeDeliveryBarProps): ReactNode {
  const { progress, currency, remainedSum, eligibilityThreshold } = data;
  const threshold = usePriceString({ price: eligibilityThreshold, currency });
  // The digits come from a hook called inside the argument, so this call must stay unconditional.
  // The currency is not passed here, because the translation receives it as a value of its own.
  const missing = transformPriceString({
    price: remainedSum,
    digitsAfterDot: useDigitsAfterDot(),
  });
  const ProgressBar = useAtom('ProgressBar');
  const styles = useOrganismStyles('freeDeliveryBarStylesCreator');
  const { loyaltyCard } = useTheme().colors.elements;

  // The title for reached free delivery needs a progress of exactly 100, so at 99.5 the missing
  // sum is still named. Both titles get the same values, and Bold is the tag in the translation
  // that takes the accent style.
  return (
    <View testID={testID} style={styles.container}>
      <Text style={styles.title}>
        <Trans
          i18nKey={
            progress === 100
              ? 'shopping_cart.freeDeliveryCompleteTitle'
              : 'shopping_cart.freeDeliveryTitle'
          }
          values={{ value: missing, currency }}
          components={{ Bold: <Text style={styles.boldTitle} /> }}
        />
      </Text>
      <View style={styles.progressRow}>
        <View style={styles.progress}>
          <ProgressBar
            testID={composeTestID(testID, 'progressBar')}
            progress={progress}
            progressHeight={3}
            progressColor={loyaltyCard.progressBarFull}
          />
        </View>
        <Text testID={composeTestID(testID, 'thresholdValue')} style={styles.threshold}>
          {threshold}
        </Text>
      </View>
    </View>
  );
}
