/*
 * Lays out the bar of a details screen: a background that can be animated, a back button, an
 * optional title and the actions at the end. The fading style touches only the background, which
 * is drawn first and therefore lies under the buttons.
 */
import type { ReactNode, ComponentProps } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface AnimatedHeaderProps {
  /** For the background alone: the buttons and the title stay visible. */
  animatedStyles: ComponentProps<typeof Animated.View>['style'];
  title?: string;
  headerRight: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function AnimatedHeader({
  animatedStyles,
  title,
  headerRight,
  style,
  testID,
}: AnimatedHeaderProps): ReactNode {
  const { t, isRTL } = useLocale();
  const navigation = useAppNavigation();
  const ButtonIcon = useAtom('ButtonIcon');
  const HeaderButton = useAtom('HeaderButton');
  const styles = useOrganismStyles('detailsHeaderStylesCreator');

  // Shared by both kinds of back button, so they behave the same whichever is drawn.
  const back = {
    testID: composeTestID(testID, 'back'),
    accessibilityLabel: t('accessibility.back'),
    onPress: () => navigation.goBack(),
  };

  // Without a screen to return to there is no back button. A title switches it from ButtonIcon to
  // HeaderButton; ButtonIcon gets its arrow chosen here by the text direction.
  return (
    <View testID={testID} style={[styles.bar, style]}>
      <Animated.View style={[styles.background, animatedStyles]} />
      {navigation.canGoBack() &&
        (title ? (
          <HeaderButton {...back} name="Arrow Left" />
        ) : (
          <ButtonIcon {...back} icon={isRTL ? 'Arrow Right' : 'Arrow Left'} />
        ))}
      {!!title && (
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.actions}>{headerRight}</View>
    </View>
  );
}
