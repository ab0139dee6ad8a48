/*
 * Draws the stack's header with the title centred between two groups of buttons. Each end measures
 * itself on layout, and the new width leads to another render in which the title's greatest width
 * is worked out from what is left.
 */
import { Header } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { BarTitle } from '@framework/ui/atoms/texts/BarTitle';
import { useTheme } from '@framework/ui/theme/useTheme';

/**
 * The height without the status bar, whose inset is added below: an inset of 44 gives 100.
 */
const HEADER_HEIGHT = 56;

/** One end of the header, and the width that its buttons take. */
function useHeaderEnd(buttons: () => ReactNode) {
  // Zero until the first layout, so the title may at first get more room than it keeps.
  const [width, setWidth] = useState(0);
  return {
    width,
    render: () => (
      <View
        style={styles.buttons}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {buttons()}
      </View>
    ),
  };
}

export function StackHeader({ route, options, back }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { spacing } = useTheme();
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
  const start = useHeaderEnd(() => headerLeft?.(sideProps));
  const end = useHeaderEnd(() => headerRight?.(sideProps));
  // A string in `headerTitle` wins over `title`, and with neither the text is empty. Entities are
  // decoded, so `A &amp; B` reads "A & B".
  const text = decodeHTMLEntities(typeof headerTitle === 'string' ? headerTitle : (title ?? ''));
  // A centred title gives the wider end its room on both sides.
  const room = width - 2 * (spacing.x4 + Math.max(start.width, end.width) + spacing.x1);
  // Were the width 400, the ends 40 and 90, x4 16 and x1 4, the room would be 400 - 2 * 110 = 180.
  // That is below the cap of 280, so the title gets 180.
  const maxWidth = Math.min(room, width * (route.name === 'productsSpecificFilter' ? 0.5 : 0.7));

  // The route's own title style comes last and so can override the centring.
  const renderTitle = () => (
    <BarTitle text={text} style={[{ textAlign: 'center' }, headerTitleStyle]} />
  );

  return (
    <Header
      title={text}
      headerTitle={typeof headerTitle === 'function' ? headerTitle : renderTitle}
      headerTitleAlign={options.headerTitleAlign ?? 'center'}
      headerTitleContainerStyle={{ maxWidth, marginHorizontal: 0 }}
      headerLeft={start.render}
      headerRight={end.render}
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

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center' } });
