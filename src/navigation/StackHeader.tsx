import { Header } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';

const HEADER_HEIGHT = 56;

export function StackHeader({ route, options, back }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { colors, fontPresets, spacing } = useTheme();
  const {
    title,
    headerTitle,
    headerLeft,
    headerRight,
    headerStyle,
    headerTitleStyle,
    headerTransparent,
    headerBackground,
  } = options;

  const sideProps = { canGoBack: !!back, label: '', tintColor: '' };
  const text = decodeHTMLEntities(
    typeof headerTitle === 'string' ? headerTitle : title || route.name,
  );
  // This route's text button needs the room.
  const maxWidth = width * (route.name === 'productsSpecificFilter' ? 0.5 : 0.7);

  const renderTitle = () => (
    <Text
      role="heading"
      numberOfLines={1}
      style={[
        fontPresets.h3,
        { color: colors.text.primary, textAlign: 'center' },
        headerTitleStyle,
      ]}
    >
      {text}
    </Text>
  );

  return (
    <Header
      title={text}
      headerTitle={typeof headerTitle === 'function' ? headerTitle : renderTitle}
      headerTitleAlign={options.headerTitleAlign ?? 'center'}
      headerTitleContainerStyle={{ maxWidth, marginHorizontal: 0 }}
      headerLeft={() => headerLeft?.(sideProps)}
      headerRight={() => headerRight?.(sideProps)}
      headerLeftContainerStyle={{ paddingStart: spacing.x4 }}
      headerRightContainerStyle={{ paddingEnd: spacing.x4 }}
      headerShadowVisible={false}
      headerStatusBarHeight={top}
      headerStyle={[{ height: HEADER_HEIGHT + top }, headerStyle]}
      headerTransparent={headerTransparent}
      headerBackground={headerBackground}
    />
  );
}
