/*
 * Holds two bottom sheets, one for FAQ pages and one for products offered when a size is out of
 * stock. Both spread a menu controller from their hook into BottomMenu and put the content in
 * SuspenseView, which receives the loading flag, the error and a retry callback. The props are the
 * hooks' return types, so a renamed hook field shows up here as a type error.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';

import { useMyFitDynamicBlockData } from '../../hooks/home/faq';
import { useMyFitRecommendations } from '../../hooks/home/sizeSheets';
import { Blocks } from '../parts/Blocks';
import { Recommendations } from '../parts/Recommendations';

/**
 * Works on two levels, told apart by fitFaqItemContentUrl. Without a URL the sheet shows the top
 * page and offers no way back; with one it shows an item's page, and both the chevron and the
 * menu's step-back handler call onFaqBackHandler.
 */
export function MyFitFaqBottomMenu(props: ReturnType<typeof useMyFitDynamicBlockData>): ReactNode {
  const { errorTexts, isMyFitFaqLoading, contentWrapperStyle } = props;
  const HeaderButton = useAtom('HeaderButton');
  const BottomMenu = useMolecule('BottomMenu');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useTemplateStyles('myFitTemplateStylesCreator');
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();

  // The title uses || so that an empty page name also falls back to the translated default. In the
  // content styles later entries win: a bottom inset of 34 replaces the theme's paddingBottom
  // instead of adding to it, and an inset of 0 keeps the theme value. Keying Blocks by the content
  // URL remounts it when the page changes, so state from one page is not reused on the next. Link
  // presses inside the blocks go to the hook's handler.
  return (
    <BottomMenu
      {...props.fitFaqBottomMenu}
      testID="fitFAQBottomMenu"
      headerTitle={props.configurablePageName || t('myFit.faqMenuTitle')}
      onStepBack={props.fitFaqItemContentUrl ? props.onFaqBackHandler : undefined}
      leftElement={
        !!props.fitFaqItemContentUrl && (
          <HeaderButton
            testID="headerButton"
            name="Chevron Left"
            iconSize={16}
            onPress={props.onFaqBackHandler}
          />
        )
      }
      menuHeaderTitleStyle={styles.faqTitle}
      menuContainerStyle={contentWrapperStyle}
      crossSize={24}
      unsafe_dynamicContentHeightFix
    >
      <ScrollView
        style={contentWrapperStyle}
        contentContainerStyle={[
          styles.faqContent,
          bottom > 0 && { paddingBottom: bottom },
          (isMyFitFaqLoading || !!errorTexts) && styles.faqPlaceholder,
        ]}
      >
        <SuspenseView
          testID="fitFaqSuspense"
          loading={isMyFitFaqLoading}
          error={errorTexts}
          onTryAgainPress={props.onMyFitFaqTryAgainPress}
        >
          <Blocks
            key={props.fitFaqItemContentUrl}
            blocks={props.pageBlocks}
            handleDeeplink={props.onMyFitFaqLinkPress}
          />
        </SuspenseView>
      </ScrollView>
    </BottomMenu>
  );
}

/**
 * Offers other products in a sheet, with its own snackbar for favourites because the products can
 * be marked from here. The hook's onOpenBottomMenu is excluded from the props, as opening the
 * sheet belongs to the screen that owns the hook.
 */
export function MyFitAlternativeRecommendations(
  props: Omit<ReturnType<typeof useMyFitRecommendations>, 'onOpenBottomMenu'>,
): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const BottomMenu = useMolecule('BottomMenu');
  const Snackbar = useMolecule('Snackbar');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useTemplateStyles('myFitTemplateStylesCreator');
  const { t } = useLocale();

  // The children of SuspenseView are built before it decides what to show, so recommendations must
  // be an array even during loading or after an error; undefined would throw at length. The bottom
  // bar appears only when there is at least one product. The snackbar sits outside SuspenseView
  // and so does not depend on the loading state.
  return (
    <BottomMenu
      {...props.fitRecommandationsBottomMenu}
      testID="fitAlternativeRecommendationsBottomMenu"
      headerTitle={t('myFit.outOfStockMenuTitle')}
      crossSize={24}
    >
      <View style={styles.recommendationMenuContainer}>
        <SuspenseView
          testID="fitRecommendationsSuspense"
          loading={props.recommendationsLoading}
          error={props.recommendationsErrorTexts}
          onTryAgainPress={props.onMyFitRecommendationsTryAgainPress}
        >
          <Recommendations
            {...props}
            testID="alternativeRecommendationsCarousel"
            title={t('myFit.outOfStockMenuRecommendationsTitle')}
            products={props.recommendations}
          />
          {props.recommendations.length > 0 && (
            <BottomBar
              testID="alternativeRecommendationsBottomBar"
              containerStyle={styles.recommendationMenuBar}
              safeAreaBottom
              primaryButtonProps={props.recommendtionMenuButtonProps}
            />
          )}
        </SuspenseView>
        <Snackbar {...props.favoritesSnackBarProps} isOnTop />
      </View>
    </BottomMenu>
  );
}
