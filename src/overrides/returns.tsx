/*
 * Shows the success icon at size 64 on the confirmation of a return, leaving the rest to the base
 * template.
 */
import { templateMap } from '@framework/assembly/lateTables';
import type { Overrides } from '@framework/assembly/overrides';

export const returnsOverrides: Overrides = {
  customTemplateMap: {
    ReturnItemsConfirmationTemplate: (props) => (
      <templateMap.ReturnItemsConfirmationTemplate
        {...props}
        iconName="ZUR Success"
        iconSize={64}
      />
    ),
  },
};
