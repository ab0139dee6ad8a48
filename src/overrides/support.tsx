/*
 * Adapts the contact page: the wrapper sets a success icon in the theme's positive colour, and the
 * style creator whitens the page and shapes the drop-down so that field and list read as one
 * piece.
 */
import { templateMap, templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { useTheme } from '@framework/ui/theme/useTheme';

import { onWhite } from './onWhite';

export const supportOverrides: Overrides = {
  customTemplateMap: {
    // The icon's three props follow the spread and override the caller's.
    ContactUsTemplate: function ContactUsTemplate(props) {
      const { icons } = useTheme().colors;
      return (
        <templateMap.ContactUsTemplate
          {...props}
          iconName="ZUR Success"
          iconSize={64}
          iconColor={icons.positive}
        />
      );
    },
  },
  customTemplatesStyles: {
    contactUsStylesCreator: extendStyles(templatesStylesMap.contactUsStylesCreator, (theme) => {
      const { dropdown, lists } = theme.getColors().elements;
      // Closed, the field has a radius of 4 at all corners. Open, its two bottom corners drop to 0
      // and the list carries them instead, with no top border or margin between the two. The radii
      // must therefore change together.
      return {
        ...onWhite(theme),
        page: { marginBottom: theme.getSpacing().x4 },
        dropDownStyle: { borderRadius: 4, backgroundColor: dropdown.hover },
        openDropDownStyle: { borderBottomStartRadius: 0, borderBottomEndRadius: 0 },
        // The list hangs from its field.
        dropDownContainerStyle: {
          backgroundColor: lists.default,
          marginTop: 0,
          borderTopWidth: 0,
          borderBottomStartRadius: 4,
          borderBottomEndRadius: 4,
        },
      };
    }),
  },
};
