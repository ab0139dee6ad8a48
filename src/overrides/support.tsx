import { templateMap, templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { useTheme } from '@framework/ui/theme/useTheme';

import { onWhite } from './onWhite';

export const supportOverrides: Overrides = {
  customTemplateMap: {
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
    contactUsStylesCreator: extendStyles(templatesStylesMap.contactUsStylesCreator, (theme) => ({
      ...onWhite(theme),
      dropDownContainerStyle: {
        borderRadius: 4,
        backgroundColor: theme.getColors().elements.lists.default,
      },
    })),
  },
};
