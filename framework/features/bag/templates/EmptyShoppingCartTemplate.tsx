/*
 * Shows the empty bag as a card with icon and text, followed by recommendations in the same scroll
 * view. The recommendation flags decide the card's layout: when enabled, they reduce the top
 * padding, select the other icon size and, by default, drop the buttons. The observer's scroll
 * props go to the scroll view, which lets it follow the scrolling.
 */
import type { ReactNode } from 'react';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';

import { RECOMMENDATION_FLAGS } from '../model/recommendations';
import type { ShoppingCartRecommendationsProps } from '../organisms/ShoppingCartRecommendations';

export interface EmptyShoppingCartTemplateProps extends ShoppingCartRecommendationsProps {
  onPressContinueShopping: () => void;
  onPressViewMyFavourites: () => void;
  /** Without it the recommendations take the place of the buttons. */
  alwaysShowsButtons?: boolean;
  customIcon?: IconName;
  iconSize?: number;
  /** The icon's size above recommendations. */
  iconSizeWithFeature?: number;
  isContentWithBorder?: boolean;
}

/**
 * `iconSizeWithFeature` takes its default from `iconSize`, which must therefore stand before it.
 * Passing only an `iconSize` of 32 gives 32 with and without recommendations.
 */
export function EmptyShoppingCartTemplate({
  customIcon = 'Bag',
  iconSize = 40,
  iconSizeWithFeature = iconSize,
  ...props
}: EmptyShoppingCartTemplateProps): ReactNode {
  const { t } = useLocale();
  const ContentCard = useOrganism('ContentCard');
  const ShoppingCartRecommendations = useOrganism('ShoppingCartRecommendations');
  const styles = useTemplateStyles('emptyShoppingCartStylesCreator');
  const recommends = useIsFeatureEnabled(RECOMMENDATION_FLAGS);

  // Becomes `false` when recommendations are on and `alwaysShowsButtons` is not set. Spreading
  // `false` adds no props, so the card then gets neither texts nor handlers for its buttons.
  const buttons = (props.alwaysShowsButtons || !recommends) && {
    primaryButtonText: t('flow_summary.continue_shopping'),
    onPrimaryButtonPress: props.onPressContinueShopping,
    secondaryButtonText: t('flow_summary.view_my_favourites'),
    onSecondaryButtonPress: props.onPressViewMyFavourites,
  };

  // In the style array a later entry overrides an earlier one and `false` is ignored, so the
  // smaller top padding applies only with recommendations.
  return (
    <AppearObserverProvider>
      {(scrollProps) => (
        <ScrollView {...scrollProps} alwaysBounceVertical={false}>
          <ContentCard
            {...buttons}
            testID="empty_cart"
            icon={customIcon}
            iconSize={recommends ? iconSizeWithFeature : iconSize}
            title={t('flow_summary.title')}
            description={t('flow_summary.description')}
            isContentWithBorder={props.isContentWithBorder}
            containerStyle={[styles.card, recommends && styles.cardAboveRecommendations]}
          />
          <ShoppingCartRecommendations {...props} />
        </ScrollView>
      )}
    </AppearObserverProvider>
  );
}
