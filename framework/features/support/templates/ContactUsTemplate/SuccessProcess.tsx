/*
 * Shows the confirmation after a sent form: an icon and a text card in the middle, and a bar with
 * one button below. What the button does is up to the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';

/**
 * ContactUsTemplateProps extends this type and the template passes its props on, so icon settings
 * given to the template arrive here.
 */
export interface SuccessIcon {
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
}

/**
 * The defaults apply when a prop is undefined. iconColor has none, so an omitted colour reaches
 * Icon as undefined.
 */
export function SuccessProcess({
  iconName = 'Checkmark',
  iconSize = 32,
  iconColor,
  onButtonPress,
}: SuccessIcon & { onButtonPress: () => void }): ReactNode {
  const Icon = useAtom('Icon');
  const BottomBar = useMolecule('BottomBar');
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('contactUsStylesCreator');
  const { t } = useLocale();

  // The fragment adds no view of its own, so the flex of the success style and the bar share the
  // space of the parent directly.
  return (
    <>
      <View style={styles.success}>
        <Icon
          testID="SuccessProcess_Checkmark_Icon"
          name={iconName}
          size={iconSize}
          color={iconColor}
          style={styles.successIcon}
        />
        <ContentCard
          testID="contentCard"
          title={t('contactUs.successTitle')}
          titleStyle={styles.successTitle}
          description={t('contactUs.successDescription')}
        />
      </View>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'SuccessProcess_Button_ContactUs_GoHome',
          text: t('contactUs.successButton'),
          onPress: onButtonPress,
        }}
      />
    </>
  );
}
