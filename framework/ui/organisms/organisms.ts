/*
 * Lists the organisms under the names by which the registry offers them; module.ts derives the
 * lookup types from this object, so an entry added here is typed without further work.
 */
import { Avatar } from './avatar/Avatar';
import { ContentCard } from './contentCard/ContentCard';
import { ProductCardReadOnly } from './productCard/ProductCardReadOnly';
import { CollapsibleView } from './sections/CollapsibleView';
import { ListItems } from './sections/ListItems';
import { SwitchSection } from './sections/SwitchSection';
import { ErrorView } from './states/ErrorView';
import { SuspenseView } from './states/SuspenseView';
import { Table } from './table/Table';

export const organisms = {
  Avatar,
  CollapsibleView,
  ContentCard,
  ErrorView,
  ListItems,
  ProductCardReadOnly,
  SuspenseView,
  SwitchSection,
  Table,
};
