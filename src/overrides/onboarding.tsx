/*
 * Adapts the first screens a shopper meets. The two templates are wrapped to fix icon and image
 * sizes, and their style creators are extended with fonts, margins and a white background.
 */
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { templateMap, templatesStylesMap } from '@framework/assembly/tables';

import { white } from './onWhite';

/**
 * The wrapped sizes and the style margins act on the same screens, so check both when changing
 * either.
 */
export const onboardingOverrides: Overrides = {
  customTemplateMap: {
    // Passed after the spread, so this size wins over the caller's.
    InitAppSelectionTemplate: (props) => (
      <templateMap.InitAppSelectionTemplate {...props} iconSize={164} />
    ),
    // The negative margin has the same magnitude as the logo's default height, 52, and so pulls by
    // exactly one logo height. The status bar is switched off explicitly rather than left to the
    // base's default.
    PermissionsRequestTemplate: (props) => (
      <templateMap.PermissionsRequestTemplate
        {...props}
        withStatusBar={false}
        sampleImageHeight={246}
        logoIconDefaultWidth={169}
        logoIconDefaultHeight={52}
        logoIconMargin={-52}
      />
    ),
  },
  customTemplatesStyles: {
    initAppSelectionStylesCreator: extendStyles(
      templatesStylesMap.initAppSelectionStylesCreator,
      (theme) => ({
        container: white(theme),
        title: theme.getFontPresets().section,
      }),
    ),
    permissionsRequestStylesCreator: extendStyles(
      templatesStylesMap.permissionsRequestStylesCreator,
      (theme) => ({
        content: { marginTop: -27 },
        privacyPolicyWrapper: { marginTop: theme.getSpacing().x12 },
        contentTitle: theme.getFontPresets().h5,
      }),
    ),
  },
};
