/*
 * Confirms that a report was sent, with an icon, a heading and a text above a button for going on
 * shopping. It keeps no state and has one way out, the handler it is given.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

export function InstagramFeedReportPhotoSuccessTemplate({
  onContinueShoppingPress,
}: {
  /**
   * The screen gets this from its header hook and passes it on through a spread, so the names must
   * agree.
   */
  onContinueShoppingPress: () => void;
}): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const TextHeading = useAtom('TextHeading');
  const BottomBar = useMolecule('BottomBar');
  const styles = useTemplateStyles('instagramFeedReportPhotoSuccessTemplateStylesCreator');

  // The bar is a sibling of the content rather than its child, so the message is centred in the
  // space the bar leaves.
  return (
    <>
      <View style={styles.content}>
        <Icon name="Checkmark" size={40} />
        <TextHeading
          testID="title"
          variant="h3"
          text={t('instagramFeedReportPhoto.successTitle')}
          containerStyle={styles.title}
        />
        <Text testID="description" style={styles.description}>
          {t('instagramFeedReportPhoto.successText')}
        </Text>
      </View>
      <BottomBar
        primaryButtonProps={{
          testID: 'continueShoppingButton',
          text: t('instagramFeedReportPhoto.continueShopping'),
          onPress: onContinueShoppingPress,
        }}
      />
    </>
  );
}
