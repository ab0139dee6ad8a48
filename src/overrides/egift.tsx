/*
 * Gives the gift card pages a white container and the card details their own icon for the empty
 * state. Both parts build on the late tables.
 */
import { templateMap, templatesStylesMap as styles } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

import { onWhite } from './onWhite';

export const eGiftOverrides: Overrides = {
  customTemplateMap: {
    // The icon's name and size follow the spread, so they replace whatever the caller passes.
    LinkedEGiftCardDetailsTemplate: (props) => (
      <templateMap.LinkedEGiftCardDetailsTemplate
        {...props}
        emptyIconName="ZUR Gift"
        emptyIconSize={144}
      />
    ),
  },
  customTemplatesStyles: {
    eGiftAddTemplateStylesCreator: extendStyles(styles.eGiftAddTemplateStylesCreator, onWhite),
    linkedEGiftCardDetailsTemplateStylesCreator: extendStyles(
      styles.linkedEGiftCardDetailsTemplateStylesCreator,
      onWhite,
    ),
  },
};
