/*
 * Joins the stepper, the data and the header of the style finder and shows them through one
 * template. The data hook needs the stepper's state, so the stepper runs first.
 */
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function FindMyStyleScreen() {
  const Template = useTemplate('FindMyStyleTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const styleId = useRouteParams('findMyStyle')?.styleId;
  // Compared with undefined so that an id of 0 would count as editing too.
  const isEditMode = styleId !== undefined;
  const stepper = useHook('useFindMyStyleStepper')();
  const finder = useHook('useFindMyStyleData')({ ...stepper, styleId });
  useHook('useFindMyStyleNavigationHeader')({ ...stepper, isEditMode });

  return (
    <SuspenseView
      testID="suspenseView"
      loading={finder.isLoading}
      error={finder.errorTexts}
      onTryAgainPress={finder.onTryAgainPress}
    >
      <Template {...stepper} {...finder} isEditMode={isEditMode} />
    </SuspenseView>
  );
}
