/*
 * Builds the header's buttons and the fade of its background, and hands both to AnimatedHeader,
 * which does the layout. The scroll offset arrives as a shared value, so the opacity follows it
 * without a React render. The buttons depend on buttonsMode: either a search button alone, or
 * share and favourites.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import {
  HIT_SLOP_12,
  PDP_CAROUSEL_HEIGHT,
  STATUS_BAR_HEIGHT,
} from '@framework/core/constants/layout';
import { useAtom } from '@framework/core/registry';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { AnimatedHeader } from './AnimatedHeader';
import { BAR_HEIGHT } from './DetailsHeader.styles';

/**
 * The offset at which a carousel starting at the top of the content has only the bar and the
 * status bar left to cover. A carousel of 600 and a status bar of 44 would give 600 - 52 - 44 =
 * 504.
 */
const FADE_START = PDP_CAROUSEL_HEIGHT - BAR_HEIGHT - STATUS_BAR_HEIGHT;
const FADE_END = FADE_START + 30;

export interface DetailsHeaderProps {
  buttonsMode?: 'productActions' | 'search';
  title?: string;
  withFavorites?: boolean;
  isAddedToFavorites?: boolean;
  favouritesIconActiveColor?: string;
  onAddToFavorites?: () => void;
  onShare?: () => void;
  isShareButtonDisabled?: boolean;
  onSearchPress?: () => void;
  scrollY?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Floats over the pictures, and gains a background as they scroll away under it. */
export function DetailsHeader({
  buttonsMode = 'productActions',
  withFavorites = true,
  scrollY,
  title,
  style,
  testID,
  ...props
}: DetailsHeaderProps): ReactNode {
  const ButtonIcon = useAtom('ButtonIcon');
  const HeaderButton = useAtom('HeaderButton');
  const { icons } = useTheme().colors;
  // Clamping holds the opacity at 0 before the start and at 1 after the end; 15 points into the 30
  // it is 0.5. Without scrollY the offset counts as 0 and the background never fades in by
  // scrolling.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY?.get() ?? 0, [FADE_START, FADE_END], [0, 1], 'clamp'),
  }));

  // The share button needs a handler to appear, while favourites show unless withFavorites is
  // turned off.
  const buttons =
    buttonsMode === 'search' ? (
      <HeaderButton
        testID={composeTestID(testID, 'search')}
        name="Search"
        shouldIconBeTransformedForRTL={false}
        onPress={props.onSearchPress}
      />
    ) : (
      <>
        {props.onShare && (
          <ButtonIcon
            testID={composeTestID(testID, 'share')}
            icon="Share 2"
            hitSlop={HIT_SLOP_12}
            disabled={props.isShareButtonDisabled}
            onPress={props.onShare}
          />
        )}
        {withFavorites && (
          <ButtonIcon
            testID={composeTestID(testID, 'favourite')}
            icon="Favourites"
            activeIcon="Favourites Filled"
            active={props.isAddedToFavorites}
            iconActiveColor={props.favouritesIconActiveColor}
            iconInactiveColor={icons.default}
            onPress={props.onAddToFavorites}
          />
        )}
      </>
    );

  return (
    <AnimatedHeader
      testID={testID}
      title={title}
      style={style}
      animatedStyles={fade}
      headerRight={buttons}
    />
  );
}
