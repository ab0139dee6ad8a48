import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsStylesMap } from '@framework/assembly/tables';

/** The address form stands on white, like the rest of its sheet. */
export const addressesOverrides: Overrides = {
  customOrganismStyles: {
    addressFormStyleCreator: extendStyles(organismsStylesMap.addressFormStyleCreator, (theme) => ({
      container: { backgroundColor: theme.getColors().background.option1 },
    })),
    mapDeliveryBottomSheetStyleCreator: extendStyles(
      organismsStylesMap.mapDeliveryBottomSheetStyleCreator,
      (theme) => ({ content: { backgroundColor: theme.getColors().background.option1 } }),
    ),
  },
};
