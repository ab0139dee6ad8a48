/*
 * Shows an information icon that opens a short explanation of the CVV. The text and its close
 * button form the popover, which is handed to the tooltip as a prop.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useTooltip } from '@framework/ui/hooks/useTooltip';
import { CloseButton } from '@framework/ui/molecules/sheets/CloseButton';

export function CvvTooltip(): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const Tooltip = useAtom('Tooltip');
  const styles = useMoleculeStyles('creditCardStylesCreator');
  // The two belong together: `ref` connects the tooltip to the hook, and `hide` lets the button
  // inside the popover close it.
  const { ref, hide } = useTooltip();

  const popover = (
    <View style={styles.tooltip}>
      <Text style={styles.tooltipText}>{t('creditCard.tooltip')}</Text>
      <CloseButton
        size={10}
        color={styles.tooltipText.color}
        onPress={hide}
        testID="cvvTooltipClose"
        iconTestID="cvvTooltipCloseIcon"
      />
    </View>
  );

  return (
    <Tooltip ref={ref} testID="cvvTooltip" popover={popover}>
      <Icon name="Information" size={20} />
    </Tooltip>
  );
}
