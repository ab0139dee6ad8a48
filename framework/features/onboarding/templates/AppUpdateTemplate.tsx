/*
 * Shows the app update prompt as a content card, with translated texts and handlers from the
 * caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';

export interface AppUpdateTemplateProps {
  /**
   * When true, both the text and the handler of the secondary button are withheld from the card,
   * so updating now is the one action passed. onPressUpdateLater is still required by the type but
   * goes unused then.
   */
  isMandatory: boolean;
  onPressUpdateNow: () => void;
  onPressUpdateLater: () => void;
  iconName?: IconName;
  isContentWithBorder?: boolean;
}

export function AppUpdateTemplate({
  isMandatory,
  onPressUpdateNow,
  onPressUpdateLater,
  iconName = 'Download',
  isContentWithBorder,
}: AppUpdateTemplateProps): ReactNode {
  // The styles and the card come from the registry under these keys, so both must be registered
  // before this renders.
  const styles = useTemplateStyles('appUpdateStylesCreator');
  const ContentCard = useOrganism('ContentCard');
  const { t } = useLocale();

  return (
    <View style={styles.screen}>
      <ContentCard
        testID="app_update"
        icon={iconName}
        iconSize={64}
        title={t('appUpdate.title')}
        description={t('appUpdate.description')}
        primaryButtonText={t('appUpdate.updateNow')}
        onPrimaryButtonPress={onPressUpdateNow}
        {...(!isMandatory && {
          secondaryButtonText: t('appUpdate.updateLater'),
          onSecondaryButtonPress: onPressUpdateLater,
        })}
        isContentWithBorder={isContentWithBorder}
        containerStyle={styles.container}
      />
    </View>
  );
}
