/*
 * Draws the splash screen: a full-size picture, a dimming layer over it, and on that the brand
 * logo with an optional second icon. Atoms, styles and picture are looked up through the registry
 * and the theme, and the props adjust only the logo and the icon.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useAtom, useTemplateStyles, type Atoms } from '@framework/core/registry';
import { useTheme } from '@framework/ui/theme/useTheme';

/**
 * Taken from the registered atoms, so these props follow any change to theirs.
 */
type LogoProps = ComponentProps<Atoms['BrandLogo']>;
type IconProps = ComponentProps<Atoms['Icon']>;

/**
 * All are optional, since AndroidSplashScreen passes none. Without secondaryIcon the other three
 * secondary props have no effect.
 */
interface AndroidSplashTemplateProps {
  type?: LogoProps['type'];
  brandLogoSizes?: LogoProps['sizes'];
  secondaryIcon?: IconProps['name'];
  secondaryIconStyle?: IconProps['style'];
  secondaryIconColor?: string;
  secondaryIconSize?: number;
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const SECONDARY_ICON_SIZES = { width: 200, height: 40 };

export function AndroidSplashTemplate({
  type = 'primary',
  brandLogoSizes,
  secondaryIcon,
  secondaryIconStyle,
  secondaryIconColor,
  secondaryIconSize,
}: AndroidSplashTemplateProps): ReactNode {
  const BrandLogo = useAtom('BrandLogo');
  const Icon = useAtom('Icon');
  const Image = useAtom('Image');
  const styles = useTemplateStyles('androidSplashStylesCreator');
  const { colors, getImage } = useTheme();

  // The picture comes first so that the layer is painted over it. The iconSize style is not
  // applied as a style: its width, 158, is passed to the logo as a number.
  return (
    <SafeAreaView style={styles.container}>
      <Image
        testID="androidSplashBackgroundImage"
        source={getImage('AndroidSplashScreen')}
        style={styles.image}
      />
      <View testID="androidSplashBackground" style={styles.logoContainerBackground}>
        <BrandLogo
          testID="androidSplashBrandLogo"
          type={type}
          color={colors.background.option1}
          iconSize={styles.iconSize.width}
          sizes={brandLogoSizes}
        />
        {secondaryIcon && (
          <Icon
            testID="androidSplashBrandLogoSecondary"
            name={secondaryIcon}
            size={secondaryIconSize}
            sizes={SECONDARY_ICON_SIZES}
            style={secondaryIconStyle}
            color={secondaryIconColor}
          />
        )}
      </View>
    </SafeAreaView>
  );
}
