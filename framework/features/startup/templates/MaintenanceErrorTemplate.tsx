/*
 * Shows the brand logo with a translated heading and two lines of text. It has no button, so the
 * user cannot leave it from here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

export function MaintenanceErrorTemplate({ iconSize = 100 }: { iconSize?: number }): ReactNode {
  const BrandLogo = useAtom('BrandLogo');
  const styles = useTemplateStyles('maintenanceErrorStyleCreator');
  const { t } = useLocale();

  // The logo sits inside the content block although it is out of the flow, because its offset is
  // measured from that block; moved to the container, it would start above the screen's top edge.
  return (
    <View style={styles.container}>
      <View style={styles.content}>
        <View style={styles.logo}>
          <BrandLogo type="primary" iconSize={iconSize} />
        </View>
        <View style={styles.titleContainer}>
          <Text role="heading" style={styles.title}>
            {t('maintenanceErrorPage.title')}
          </Text>
        </View>
        <View style={styles.contentContainer}>
          <Text style={styles.text}>{t('maintenanceErrorPage.line1')}</Text>
          <Text style={styles.text}>{t('maintenanceErrorPage.line2')}</Text>
        </View>
      </View>
    </View>
  );
}
