/*
 * Connects the language picker to its template. The selected code feeds the hook for labels, so
 * title, button and header change as soon as another language is picked, before saving.
 */
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, useTemplate } from '@framework/core/registry';

export function LanguageSettingsScreen() {
  const Template = useTemplate('LanguageSettingsTemplate');
  const navigation = useAppNavigation();
  const picker = useHook('useLanguageSelect')();
  const { isRTLLanguage, shouldApplyTransform } = picker;
  // What remains in labels is the title, the button's text and its test ID.
  const { navigationTitle, saveLanguage, ...labels } = useHook('useLanguageSettingsLogic')(
    picker.selectedLanguageCode,
  );
  useHook('useHeaderNavigationOptions')({
    navigation,
    navigationTitle,
    shouldApplyTransform,
    isRTLLanguage,
  });

  return (
    <Template
      {...labels}
      items={picker.languages}
      onSelectItem={picker.onSelectLanguage}
      onSavePress={saveLanguage}
      isButtonDisabled={!picker.isLanguageChanged}
      applyRTL={shouldApplyTransform}
    />
  );
}
