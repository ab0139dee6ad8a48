/*
 * Puts the My Fit page together from hooks and keeps no state itself. The editing and deletion
 * hooks run before the data hook, which takes their press handlers and builds them into what the
 * template shows. Both deletions and the template share one snackbar.
 */
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function MyFitScreen() {
  const Template = useTemplate('MyFitTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const snackbar = useSnackbar();
  // `onIKnowMySizePress` goes to the data hook alone; the rest of the sheet's props go to the
  // template.
  const { onIKnowMySizePress, ...sizeSheet } = useHook('useMyFitSelectSize')();
  const edit = useHook('useEditSizeNavigation')();
  const sizeDeletion = useHook('useMyFitSizeDeletion')(snackbar);
  const styleDeletion = useHook('useMyFitStyleDeletion')(snackbar);
  const { isLoading, errorTexts, loadData, ...fit } = useHook('useMyFitData')(
    onIKnowMySizePress,
    edit.onEditMySizePress,
    sizeDeletion.openDeleteSizeModalPress,
    styleDeletion.openDeleteStyleModalPress,
  );
  const editSizeOptions = useHook('usePrepareEditSizeOptions')(
    edit.onEditMySizeOptionPress,
    edit.onEvaluateMyBraOptionPress,
  );
  // `myFitFaqProps` is read outside SuspenseView, here and for analytics, so the data hook must
  // supply it even while loading.
  useHook('useMyFitNavigationHeader')(fit.myFitFaqProps.onMyFitFAQPress);

  return (
    <AnalyticsProvider {...fit.myFitFaqProps.bannerAnalyticsHandlers}>
      <SuspenseView
        testID="suspenseView"
        loading={isLoading}
        error={errorTexts}
        onTryAgainPress={loadData}
      >
        <Template
          {...fit}
          {...sizeSheet}
          {...sizeDeletion}
          {...styleDeletion}
          snackBarProps={snackbar}
          editSizeOptions={editSizeOptions}
          editSizeSelectorBottomMenu={edit.editSizeSelectorBottomMenu}
        />
      </SuspenseView>
    </AnalyticsProvider>
  );
}
