/*
 * Explains tracking, offers and notifications below a branded picture, with a privacy link and a
 * continue button. The template hands its props to Hero, which scales picture and logo to the
 * window, and uses Point for the two rows of icon and text. It requests no permission itself;
 * presses go to openPrivacyPolicy and onNextPress.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import type { BrandLogoProps } from '@framework/ui/atoms/BrandLogo';
import { Text } from '@framework/ui/atoms/Text';
import type { IconName } from '@framework/ui/theme/iconNames';
import { useTheme } from '@framework/ui/theme/useTheme';

/**
 * The window width at which the hero's sizes apply unchanged.
 */
const DESIGN_WIDTH = 375;

/** Sizes are those on a screen of the design width, and scale with the window. */
interface HeroProps {
  sampleImageHeight?: number;
  logoIconDefaultWidth?: number;
  logoIconDefaultHeight?: number;
  /** How far the logo's lower edge lies above the picture's centre. */
  logoIconMargin?: number;
  logoImage?: BrandLogoProps['type'];
}

/**
 * The hero's sizes can be set through the template too; those left out take the defaults in Hero.
 */
export interface PermissionsRequestTemplateProps extends HeroProps {
  enableTrackingTitle: string;
  allowTrackingText: string;
  allowPersonalisedOffersText: string;
  allowNotificationText: string;
  privacyPolicyButtonTitle: string;
  openPrivacyPolicy: () => void;
  buttonTitle: string;
  buttonTestID: string;
  onNextPress: () => void;
  /** Continue has been pressed, and the next screen is on its way. */
  isLoading?: boolean;
  testID: string;
  /**
   * Set to false, it drops the spacer as high as the top inset, and the picture starts at the very
   * top.
   */
  withStatusBar?: boolean;
}

function Hero({
  sampleImageHeight = 306,
  logoIconDefaultWidth = 90,
  logoIconDefaultHeight = 59,
  logoIconMargin = 18,
  logoImage = 'primary',
}: HeroProps) {
  const styles = useTemplateStyles('permissionsRequestStylesCreator');
  const Image = useAtom('Image');
  const BrandLogo = useAtom('BrandLogo');
  const { getImage } = useTheme();
  // Taken from the hook and not from a constant, so the hero follows a rotated or resized window.
  // A width of 750 gives 2, and the default picture becomes 612 high.
  const scale = useWindowDimensions().width / DESIGN_WIDTH;
  // Half the picture's height is its centre, and the margin lifts the logo above it. With the
  // defaults at scale 1 the lower edge lies at 306 / 2 + 18 = 171 from the bottom, and the logo
  // box reaches up to 230 of 306.
  const logoBox = {
    height: logoIconDefaultHeight * scale,
    bottom: (sampleImageHeight / 2 + logoIconMargin) * scale,
  };

  return (
    <View style={[styles.hero, { height: sampleImageHeight * scale }]}>
      <Image
        source={getImage('PermissionsRequestBackground')}
        resizeMode="cover"
        style={styles.image}
      />
      <View style={[styles.logo, logoBox]}>
        <BrandLogo type={logoImage} iconSize={logoIconDefaultWidth * scale} />
      </View>
    </View>
  );
}

/**
 * One reason for granting permission, as an icon over its text, sharing the text style of the
 * introduction.
 */
function Point({ icon, text }: { icon: IconName; text: string }) {
  const styles = useTemplateStyles('permissionsRequestStylesCreator');
  const Icon = useAtom('Icon');
  const { spacing } = useTheme();

  return (
    <View style={styles.point}>
      <Icon name={icon} size={spacing.x9} />
      <Text style={styles.contentText}>{text}</Text>
    </View>
  );
}

/**
 * withStatusBar is taken out for the template itself. The other props are spread into Hero whole,
 * and it reads only its size and logo props from them.
 */
export function PermissionsRequestTemplate({
  withStatusBar = true,
  ...props
}: PermissionsRequestTemplateProps): ReactNode {
  const styles = useTemplateStyles('permissionsRequestStylesCreator');
  const BottomOffsetView = useAtom('BottomOffsetView');
  const Button = useAtom('Button');
  const Divider = useAtom('Divider');
  const Hyperlink = useAtom('Hyperlink');
  const { top } = useSafeAreaInsets();

  // The status bar spacer lies inside the scroll view and moves away with the content. The divider
  // and button lie outside it, so continuing stays possible without scrolling, however long the
  // translated texts are.
  return (
    <View style={styles.container}>
      <ScrollView testID={props.testID}>
        {withStatusBar && <View style={{ height: top }} />}
        <Hero {...props} />
        <View style={styles.content}>
          <Text role="heading" style={styles.contentTitle}>
            {props.enableTrackingTitle}
          </Text>
          <Text style={styles.contentText}>{props.allowTrackingText}</Text>
          <Point icon="Rating" text={props.allowPersonalisedOffersText} />
          <Point icon="Notifications" text={props.allowNotificationText} />
        </View>
        <View style={styles.privacyPolicyWrapper}>
          <Hyperlink
            size="S"
            text={props.privacyPolicyButtonTitle}
            onPress={props.openPrivacyPolicy}
          />
        </View>
      </ScrollView>
      <Divider color="option2" />
      <BottomOffsetView style={styles.footer}>
        <Button
          testID={props.buttonTestID}
          text={props.buttonTitle}
          loading={props.isLoading}
          onPress={props.onNextPress}
        />
      </BottomOffsetView>
    </View>
  );
}
