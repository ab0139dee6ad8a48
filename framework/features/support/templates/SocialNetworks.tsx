/*
 * Draws the footer of the about page: a heading, a row of social icons and two text links. The
 * buttons arrive ready with their handlers, so this code decides just which of them to show and
 * how a press is passed on.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { BUTTON_ACTIVE_OPACITY } from '@framework/core/constants/layout';
import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { pressOnce } from '@framework/platform/doublePress';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { SocialButton } from '../model/types';

export interface SocialNetworksProps {
  socialButtons: SocialButton[];
  /**
   * AboutTemplate passes this on by spreading its remaining props, so the name has to stay spelled
   * the same wherever it is supplied.
   */
  onPrivacyPilicyPress: () => void;
  onTermsAndConditionsPress: () => void;
}

/**
 * The icon has no text, so the network's name serves as the label for screen readers. The press
 * goes through pressOnce, unlike those of the two text links below, which hand over their handlers
 * directly.
 */
function SocialIcon({ testID, network, icon, onPress }: SocialButton): ReactNode {
  const Icon = useAtom('Icon');
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="link"
      aria-label={network}
      activeOpacity={BUTTON_ACTIVE_OPACITY}
      onPress={() => pressOnce(onPress)}
    >
      <Icon testID={composeTestID(testID, 'icon')} name={icon} size={40} />
    </TouchableOpacity>
  );
}

export function SocialNetworks({
  socialButtons,
  onPrivacyPilicyPress,
  onTermsAndConditionsPress,
}: SocialNetworksProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const styles = useTemplateStyles('aboutTemplateStylesCreator');
  const { t } = useLocale();

  // A button without an icon yields undefined, which React draws as nothing, so that network is
  // left out of the row. The testID doubles as the React key and has to differ between buttons.
  return (
    <View style={styles.footer}>
      <Text role="heading" style={styles.title}>
        {t('about.followUs')}
      </Text>
      <View testID="socials" style={styles.socials}>
        {socialButtons.map(
          (button) => button.icon && <SocialIcon key={button.testID} {...button} />,
        )}
      </View>
      <Hyperlink size="S" text={t('about.privacy_policy')} onPress={onPrivacyPilicyPress} />
      <Hyperlink size="S" text={t('about.termsConditions')} onPress={onTermsAndConditionsPress} />
    </View>
  );
}
