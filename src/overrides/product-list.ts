/*
 * Puts both the product list's container and its grid on white, so that no other background shows
 * between them.
 */
import { templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

import { white } from './onWhite';

export const productListOverrides: Overrides = {
  customTemplatesStyles: {
    productListTemplateStylesCreator: extendStyles(
      templatesStylesMap.productListTemplateStylesCreator,
      (theme) => ({ container: white(theme), grid: white(theme) }),
    ),
  },
};
