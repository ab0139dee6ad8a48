/*
 * Draws the two call-to-action list screens of sliders. Each takes its data from a hook, splits
 * off the header title for the navigation header, and hands the rest to its template.
 */
import type { ReactNode } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, useTemplate } from '@framework/core/registry';

/**
 * A missing title becomes an empty string.
 */
function useSlideHeader(navigationTitle = '') {
  const { isRTLLanguage, shouldApplyTransform } = useHook('useLanguageSelect')();
  useHook('useHeaderNavigationOptions')({
    navigation: useAppNavigation(),
    navigationTitle,
    isRTLLanguage,
    shouldApplyTransform,
  });
}

export function SliderCtaListScreen(): ReactNode {
  const Template = useTemplate('SliderCtaListTemplate');
  const { headerTitle, ...slide } = useHook('useSliderCtaListData')();
  useSlideHeader(headerTitle);
  return <Template {...slide} />;
}

export function AppSliderCtaListScreen(): ReactNode {
  const Template = useTemplate('AppSliderCtaListTemplate');
  const { headerTitle, onPressCta, ...slide } = useHook('useAppSliderCtaListData')();
  const { handleCtaPressAnalytics } = useHook('useAppSliderCtaListAnalytics')();
  useSlideHeader(headerTitle);

  return (
    <Template
      {...slide}
      onPressCta={({ title, deepLinkUrl }) => {
        // The press is reported by its title before the link is followed, so the report does not
        // wait for navigation.
        handleCtaPressAnalytics(title);
        onPressCta(deepLinkUrl);
      }}
    />
  );
}
