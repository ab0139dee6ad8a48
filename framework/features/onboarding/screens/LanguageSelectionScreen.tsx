/*
 * Shows the language step in the shared selection template, with a snackbar as its sibling.
 */
import { useHook, useMolecule, useTemplate } from '@framework/core/registry';
import { usePreviewTexts } from '@framework/features/localisation/shared/usePreviewTexts';

export function LanguageSelectionScreen() {
  const Template = useTemplate('InitAppSelectionTemplate');
  const Snackbar = useMolecule('Snackbar');
  const step = useHook('useLanguageSelectionLogic')();
  // Title and button text are looked up for the selected language code, not through useLocale as
  // on the country screen, so they follow the selection.
  const preview = usePreviewTexts(step.selectedLanguageCode);

  return (
    <>
      <Template
        items={step.languages}
        onSelectItem={step.onSelectLanguage}
        onNextPress={step.onNextPress}
        title={preview('language_selection.header')}
        buttonTitle={preview('language_selection.next')}
        buttonTestID="next"
        isButtonDisabled={false}
        isLoading={step.isSaving}
        applyRTL={step.shouldApplyTransform}
        logoTestID="languageSelectionLogo"
      />
      <Snackbar {...step.snackbarProps} testID="languageSelection_snackbar" />
    </>
  );
}
