/*
 * Gathers the organisms' style creators under the names that components pass to useOrganismStyles,
 * such as avatarStylesCreator, so renaming a key means changing the lookups too.
 */
import { avatarStylesCreator } from './avatar/Avatar.styles';
import { contentCardStylesCreator } from './contentCard/ContentCard.styles';
import { productCardReadOnlyStylesCreator } from './productCard/ProductCardReadOnly.styles';
import { checkListStylesCreator } from './sections/ListItems.styles';
import { errorViewStylesCreator } from './states/ErrorView.styles';
import { tableStylesCreator } from './table/Table.styles';

export const organismStyles = {
  avatarStylesCreator,
  checkListStylesCreator,
  contentCardStylesCreator,
  errorViewStylesCreator,
  productCardReadOnlyStylesCreator,
  tableStylesCreator,
};
