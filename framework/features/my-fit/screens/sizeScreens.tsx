/*
 * Holds the screens for finding, evaluating and editing a size and for showing the result. Each
 * one calls hooks from the registry and spreads their results into a template, so the names a hook
 * returns are the template's props. Screens tied to a content page go through ContentPage, which
 * adds banner analytics and the loading and error states. Steps and requests are left to the
 * hooks.
 */
import type { PropsWithChildren } from 'react';

import {
  evaluateBandScreenSettings,
  findBraSizeScreenSettings,
} from '@framework/core/constants/content';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import type { SuspenseViewProps } from '@framework/ui/organisms/states/SuspenseView';

import { EVALUATE_BRA_VALUES } from '../model/evaluation';

interface ContentPageProps
  extends PropsWithChildren, Pick<SuspenseViewProps, 'loading' | 'error' | 'onTryAgainPress'> {
  pageUrl: string;
  screenName: string;
}

/**
 * `children` is not named but travels inside `suspense`, so the page's content ends up in
 * SuspenseView. The test id follows the spread and cannot be overridden by a caller.
 */
function ContentPage({ pageUrl, screenName, ...suspense }: ContentPageProps) {
  const SuspenseView = useOrganism('SuspenseView');
  return (
    <AnalyticsProvider {...useHook('useBannerAnalytics')({ pageUrl, screenName })}>
      <SuspenseView {...suspense} testID="suspenseView" />
    </AnalyticsProvider>
  );
}

export function BraFitScreen() {
  const Template = useTemplate('BraFitTemplate');
  const { activeBraFitType, setActiveBraFitType, onNextPress } = useHook('useBraFitScreenLogic')();
  useHook('useBraFitNavigationHeader')();
  return (
    <Template
      testID="braFit"
      activeRowType={activeBraFitType}
      onRowPress={setActiveBraFitType}
      onNextPress={onNextPress}
    />
  );
}

/**
 * The header's back button and the template's next button call the same function, so both move one
 * step index.
 */
export function FindMySizeScreen() {
  const Template = useTemplate('FindMySizeTemplate');
  const flow = useHook('useFindMySize')();
  const fittingConditions = useHook('usePrepareFittingProps')();
  useHook('useMyFitSizeStepperNavigationHeader')({
    activeStepperIndex: flow.activeStepperIndex,
    onBackButtonPress: flow.changeStepperIndex,
  });
  // The page's error is left out, because the calculator works without the blocks around it.
  const { isLoading, headerBlock, footerBlocks } = useHook('useFindMySizeDynamicBlockData')();

  // One loading state covers the page's blocks, the saving of the size and its stock check. No
  // error or retry is passed on.
  return (
    <ContentPage
      pageUrl={findBraSizeScreenSettings.url}
      screenName="findsize"
      loading={isLoading || flow.updateLoading || flow.isSizeStockValidationInProgress}
    >
      <Template
        {...flow}
        headerBlock={headerBlock}
        footerBlocks={footerBlocks}
        fittingConditions={fittingConditions}
        onNextPress={flow.changeStepperIndex}
      />
    </ContentPage>
  );
}

/**
 * Serves two screens that differ only in the name given to analytics, so a change here affects
 * both.
 */
function Evaluation({ screenName }: { screenName: string }) {
  const Template = useTemplate('EvaluateMyBraTemplate');
  const flow = useHook('useEvaluateBra')({ evaluateBraValues: EVALUATE_BRA_VALUES });
  const evaluateConditions = useHook('usePrepareEvaluateBraConditionsProps')();
  useHook('useMyFitSizeStepperNavigationHeader')({
    activeStepperIndex: flow.activeStepperIndex,
    onBackButtonPress: flow.changeStepperIndex,
  });
  // Any one of the four is enough to show the loading state, so the evaluation, the saving and the
  // stock check appear as one wait.
  const loading =
    flow.isSizeStockValidationInProgress ||
    flow.isEvaluateBandLoading ||
    flow.saveLoading ||
    flow.updateLoading;

  return (
    <ContentPage
      pageUrl={evaluateBandScreenSettings.url}
      screenName={screenName}
      loading={loading}
      error={flow.evaluateBandErrorTexts}
      onTryAgainPress={flow.onTryAgainPress}
    >
      <Template {...flow} evaluateConditions={evaluateConditions} />
    </ContentPage>
  );
}

/**
 * Shares its page address with the editing variant below; the screen name alone tells them apart
 * in analytics.
 */
export function EvaluateMyBraScreen() {
  return <Evaluation screenName="evalbra" />;
}

export function EditBraSizeWithEvaluatorScreen() {
  return <Evaluation screenName="editeval" />;
}

/**
 * Uses SuspenseView directly, because there is no content page and so no banner analytics to set
 * up. `loading` is split off and does not reach the template.
 */
export function EditWithSizeSelectorScreen() {
  const Template = useTemplate('EditWithSizeSelectorTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { loading, ...props } = useHook('useEditMySize')();

  return (
    <SuspenseView testID="suspenseView" loading={loading}>
      <Template {...props} />
    </SuspenseView>
  );
}

/**
 * Uses the same content page as FindMySizeScreen under another screen name. The sheet's hook comes
 * before the header's, which needs the function that opens the sheet, while the template receives
 * the sheet itself.
 */
export function EditWithSizeCalculatorScreen() {
  const Template = useTemplate('EditWithSizeCalculatorTemplate');
  const { measurementMenu, onMeasurementInfoPress } = useHook('useEditSizeMeasurementSheet')();
  const { isLoading, headerBlock, footerBlocks } = useHook('useFindMySizeDynamicBlockData')();
  const calculator = useHook('useEditSizeCalculator')();
  useHook('useEditSizeNavigationHeader')(onMeasurementInfoPress);

  return (
    <ContentPage pageUrl={findBraSizeScreenSettings.url} screenName="editsize" loading={isLoading}>
      <Template
        {...calculator}
        headerBlock={headerBlock}
        footerBlocks={footerBlocks}
        measurementMenu={measurementMenu}
      />
    </ContentPage>
  );
}

/**
 * Has no SuspenseView, so any waiting state has to come through the template's props. The
 * secondary button is renamed to the prop the template expects and set after the spreads, so it
 * wins over a value of the same name.
 */
export function MyFitSizeResultScreen() {
  const Template = useTemplate('MyFitSizeResultTemplate');
  const { resultStepSecondaryButtonProps, ...size } = useHook('useMyFitSizeResultData')();
  const recommendations = useHook('useMyFitSizeResultRecommendations')();
  useHook('useMyFitSizeResultNavigationHeader')();
  return (
    <Template
      {...size}
      {...recommendations}
      secondaryButtonProps={resultStepSecondaryButtonProps}
    />
  );
}
