/*
 * Checks that every override has a counterpart registered in the same script, once for the early
 * tables and once for the late ones.
 */
import type { ViewTables } from '@framework/assembly/gatherViews';
import { mergeOverrides, type Overrides } from '@framework/assembly/overrides';
import { viewTables } from '@framework/assembly/tables';

import * as late from '../lateViews';
import * as early from './all';

/**
 * Flattens the tables to their entry names: { a: { X, Y }, b: { Z } } gives X, Y, Z.
 */
const namesIn = (tables: ViewTables | Overrides) =>
  Object.values<object>({ ...tables }).flatMap((table) => Object.keys(table));

// The types know every name, but not which of the two scripts holds it.
it.each([
  ['first', mergeOverrides(Object.values(early)), viewTables],
  ['late', late.overrides, late.tables],
])('overrides in the %s script only what that script registers', (_, overrides, tables) => {
  const registered = new Set(namesIn(tables));
  // Comparing the strays with an empty list makes a failure print the offending names.
  expect(namesIn(overrides).filter((name) => !registered.has(name))).toEqual([]);
});
