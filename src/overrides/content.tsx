/*
 * Wraps the configurable page in a safe area and centres the tabs of the home carousel. The
 * wrapper takes its style from the registry, and the page itself is still rendered by the base
 * template.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsStylesMap, templateMap } from '@framework/assembly/tables';
import { useTemplateStyles } from '@framework/core/registry';

/**
 * The carousel's style function ignores the theme, as centring needs nothing from it.
 */
export const contentOverrides: Overrides = {
  customTemplateMap: {
    // Only the top edge is inset, so the page may still run under the bottom of the screen. The
    // container style sits on the outer view so that its background also fills the inset strip.
    ConfigurablePageTemplate: function ConfigurablePageTemplate(props) {
      const styles = useTemplateStyles('configurablePageTemplateStylesCreator');
      return (
        <SafeAreaView edges={['top']} style={styles.container}>
          <templateMap.ConfigurablePageTemplate {...props} />
        </SafeAreaView>
      );
    },
  },
  customOrganismStyles: {
    homeTabCarouselStylesCreator: extendStyles(
      organismsStylesMap.homeTabCarouselStylesCreator,
      () => ({ contentContainerStyle: { justifyContent: 'center' } }),
    ),
  },
};
