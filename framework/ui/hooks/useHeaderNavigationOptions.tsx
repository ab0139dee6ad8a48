/*
 * Builds the stack header's options from a screen's props and sets them in a layout effect, before
 * the screen is painted. Two render functions supply the buttons, one for the start and one for
 * the end, and `shouldApplyTransform` decides which side each goes to. A change of theme, title or
 * component sets the options again.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isValidElement, useLayoutEffect, type ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAtom } from '@framework/core/registry';

import { useTheme } from '../theme/useTheme';
import { getNavigationHeaderButtonsOptions } from '../utils/getNavigationHeaderButtonsOptions';

export interface HeaderNavigationOptions {
  navigation: { setOptions(options: NativeStackNavigationOptions): void; goBack(): void };
  navigationTitle?: string;
  backgroundColor?: string;
  isRTLLanguage?: boolean;
  /** Mirrors the header against the running layout, while a new language awaits its restart. */
  shouldApplyTransform?: boolean;
  onBackButtonPress?: () => void;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
}

/** The standard stack header: a centred title, and a back button where the screen can go back. */
export function useHeaderNavigationOptions({
  navigation,
  navigationTitle,
  backgroundColor,
  isRTLLanguage,
  shouldApplyTransform,
  onBackButtonPress,
  leftComponent,
  rightComponent,
}: HeaderNavigationOptions): void {
  const HeaderButton = useAtom('HeaderButton');
  const { background } = useTheme().colors;
  // A given handler replaces going back altogether, so it has to navigate itself if the screen
  // should close.
  const goBack = useStaticCallback(() =>
    onBackButtonPress ? onBackButtonPress() : navigation.goBack(),
  );

  useLayoutEffect(() => {
    const renderStart = ({ canGoBack }: { canGoBack?: boolean }) => {
      // A component of the caller's own comes before the back button, and shows even where there
      // is nothing to go back to. Anything that is not an element, such as a string, is ignored.
      if (isValidElement(leftComponent)) return leftComponent;
      if (!canGoBack) return null;
      return (
        <HeaderButton
          testID="headerButton"
          name="Arrow Left"
          shouldApplyTransform={shouldApplyTransform}
          onPress={goBack}
        />
      );
    };
    const renderEnd = () => (isValidElement(rightComponent) ? rightComponent : null);

    // The native back button is hidden because `renderStart` draws one; with both, the header
    // would show two. When mirrored, the two functions swap places, so the back button moves to
    // the opposite side.
    navigation.setOptions({
      title: navigationTitle,
      headerTitleAlign: 'center',
      headerShadowVisible: false,
      headerBackVisible: false,
      headerStyle: { backgroundColor: backgroundColor ?? background.option1 },
      ...(shouldApplyTransform
        ? getNavigationHeaderButtonsOptions(renderEnd, renderStart)
        : getNavigationHeaderButtonsOptions(renderStart, renderEnd)),
    });
  }, [
    HeaderButton,
    navigation,
    navigationTitle,
    backgroundColor,
    background,
    isRTLLanguage,
    shouldApplyTransform,
    goBack,
    leftComponent,
    rightComponent,
  ]);
}
