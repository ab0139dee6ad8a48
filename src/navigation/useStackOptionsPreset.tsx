/*
 * Gives each screen of a stack its default title, content style, header and back arrow, in the
 * current language and theme, for the route's own options to override.
 */
import type {
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';

import { useLocale } from '@framework/services/hooks';
import { useTheme, type ThemeValues } from '@framework/ui/theme/useTheme';

import { NavigationButton } from './NavigationButton';
import type { RouteProps } from './routes/types';
import { StackHeader } from './StackHeader';

/**
 * Draws the line under the header that `noTopLine` removes by setting its width to 0.
 */
export const getContentStyle = (colors: ThemeValues['colors']) => ({
  backgroundColor: colors.background.option1,
  borderTopWidth: 1,
  borderTopColor: colors.elements.divider.option1,
});

const renderHeader = (props: NativeStackHeaderProps) => <StackHeader {...props} />;

export function useStackOptionsPreset() {
  const { t } = useLocale();
  const { colors } = useTheme();

  return ({ route, navigation }: RouteProps): NativeStackNavigationOptions => ({
    // A screen without a title of its own sets one as it mounts.
    title: t(`navigation.${route.name}`, { defaultValue: '' }),
    contentStyle: getContentStyle(colors),
    header: renderHeader,
    // No arrow appears where there is nothing to go back to; `backButton` replaces this to show
    // one regardless.
    headerLeft: ({ canGoBack }) =>
      canGoBack ? <NavigationButton name="Arrow Left" onPress={() => navigation.goBack()} /> : null,
  });
}
