/*
 * Draws a translated text label that can be pressed and leaves the action itself to the `onPress`
 * it is given.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface ReportPhotoButtonProps {
  onPress: () => void;
  testID?: string;
}

export function InstagramFeedReportPhotoButton({
  onPress,
  testID,
}: ReportPhotoButtonProps): ReactNode {
  const { t } = useLocale();
  const styles = useMoleculeStyles('instagramFeedReportPhotoButtonStylesCreator');

  // The touch area is only as large as the text, so `hitSlop` extends it by 12 on each side
  // without changing the layout.
  return (
    <Pressable testID={testID} role="button" hitSlop={12} onPress={onPress}>
      <Text testID={composeTestID(testID, 'text')} style={styles.text}>
        {t('instagramFeed.exploringStyle.reportPhoto')}
      </Text>
    </Pressable>
  );
}
