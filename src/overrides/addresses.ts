import { organismsStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

import { onWhite, white } from './onWhite';

/** The address form stands on white, like the rest of its sheet. */
export const addressesOverrides: Overrides = {
  customOrganismStyles: {
    addressFormStyleCreator: extendStyles(organismsStylesMap.addressFormStyleCreator, onWhite),
    mapDeliveryBottomSheetStyleCreator: extendStyles(
      organismsStylesMap.mapDeliveryBottomSheetStyleCreator,
      (theme) => ({ content: white(theme) }),
    ),
  },
};
