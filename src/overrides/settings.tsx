/*
 * Gives the language and country settings their own button titles and a white container. Each
 * wrapper looks up its title and passes it to the base template with the other props.
 */
import { templateMap, templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { useLocale } from '@framework/services/hooks';

import { onWhite } from './onWhite';

export const settingsOverrides: Overrides = {
  customTemplateMap: {
    // The title is looked up during render because useLocale is a hook; a constant at module level
    // could not use it.
    LanguageSettingsTemplate: function LanguageSettingsTemplate(props) {
      const { t } = useLocale();
      return (
        <templateMap.LanguageSettingsTemplate
          {...props}
          buttonTitle={t('language_selection.save_changes')}
        />
      );
    },
    // Uses its own translation key, so its title can differ from that of the language page.
    CountrySettingsTemplate: function CountrySettingsTemplate(props) {
      const { t } = useLocale();
      return (
        <templateMap.CountrySettingsTemplate
          {...props}
          buttonTitle={t('country_selection.save_changes')}
        />
      );
    },
  },
  customTemplatesStyles: {
    languageSettingsStylesCreator: extendStyles(
      templatesStylesMap.languageSettingsStylesCreator,
      onWhite,
    ),
    countrySettingsStylesCreator: extendStyles(
      templatesStylesMap.countrySettingsStylesCreator,
      onWhite,
    ),
  },
};
