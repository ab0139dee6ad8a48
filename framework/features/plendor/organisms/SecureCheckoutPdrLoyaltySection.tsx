/*
 * Renders one checkout row with two faces, chosen by the loyalty programme in use. With another
 * programme, or none, the row offers to switch and hands the press to its caller. With Plendor it
 * shows the points of the quote, the caller's benefits text and a tooltip that closes when its own
 * text is pressed. The quote, the programme and the press handler all come in as props.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { PlendorQuote } from '@framework/services/api/plendor.types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useTooltip } from '@framework/ui/hooks/useTooltip';

interface SecureCheckoutPdrLoyaltySectionProps {
  pdrLoyaltyInfo: PlendorQuote | null;
  currentLoyaltyProgram: LoyaltyPrograms | null;
  handlePdrLoyaltyPress: () => void;
  appliedBenefits: string;
}

export function SecureCheckoutPdrLoyaltySection({
  pdrLoyaltyInfo,
  currentLoyaltyProgram,
  handlePdrLoyaltyPress,
  appliedBenefits,
}: SecureCheckoutPdrLoyaltySectionProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const TextWithHighlight = useAtom('TextWithHighlight');
  const Tooltip = useAtom('Tooltip');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('secureCheckoutPdrLoyaltySectionStylesCreator');
  const { ref, hide } = useTooltip();
  // Spread into both variants, so the test ID, the divider and the logo stay the same when the
  // programme changes.
  const row = {
    testID: 'pdrLoyaltySection',
    withDivider: true,
    renderLeftElement: <Icon name="Logo Primary" size={24} />,
  };

  // A null programme lands here too, since null differs from Plendor. The hooks all run above this
  // early return, which keeps their order equal between renders.
  if (currentLoyaltyProgram !== LoyaltyPrograms.Plendor) {
    return (
      <ListItem
        {...row}
        withNavigationIcon
        titleVariant="bold"
        title={t('secureCheckout.switchToPdr')}
        subtitle={t('secureCheckout.switchToPdrDescription')}
        onPress={handlePdrLoyaltyPress}
      />
    );
  }

  // Without a quote, or with a quote that has no points, the row says 0 instead of failing.
  const points = pdrLoyaltyInfo?.pdr_points ?? 0;
  // Made once and used twice, in the sentence and as the text to highlight, so that the
  // highlighted words match the sentence exactly.
  const pointsLabel = t('plendorInformation.points', { points, count: points });
  const explanation = (
    <Pressable role="button" onPress={hide}>
      <Text style={styles.tooltip}>{t('secureCheckout.tooltipPlendorPoints')}</Text>
    </Pressable>
  );

  return (
    <ListItem
      {...row}
      title={
        <TextWithHighlight
          text={t('plendorInformation.youAreEarning', { pointsLabel })}
          textToHighlight={pointsLabel}
          textStyle={styles.title}
          highlightStyle={styles.points}
        />
      }
      subtitle={appliedBenefits}
      renderRightElement={
        <View style={styles.explanation}>
          <Tooltip ref={ref} popover={explanation}>
            <Icon name="Information" size={20} />
          </Tooltip>
        </View>
      }
    />
  );
}
