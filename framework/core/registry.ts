import type { Reducer } from '@reduxjs/toolkit';

import { container } from './container';

// Each `module.ts` adds its own entries to these, so a look-up by name has its entry's exact type
// while core imports no feature.
export interface RootState {}
export interface Sagas {}
export interface Services {}
export interface Hooks {}
export interface Atoms {}
export interface Molecules {}
export interface Organisms {}
export interface Templates {}
export interface AtomStyles {}
export interface MoleculeStyles {}
export interface OrganismStyles {}
export interface TemplateStyles {}
export interface StaticRenderStyles {}

/** Lets an interface extend `typeof someTable`, which the syntax forbids when written directly. */
export type Entries<Table> = Table;

export type StateOf<Reducers> = {
  [Name in keyof Reducers]: Reducers[Name] extends Reducer<infer State> ? State : never;
};

const ui = () => container.get('UIProvider');

export const useHook = <Name extends keyof Hooks>(name: Name): Hooks[Name] =>
  container.get('LogicProvider').getHooks()[name];

export const useAtom = <Name extends keyof Atoms>(name: Name): Atoms[Name] => ui().getAtoms()[name];

export const useMolecule = <Name extends keyof Molecules>(name: Name): Molecules[Name] =>
  ui().getMolecules()[name];

export const useOrganism = <Name extends keyof Organisms>(name: Name): Organisms[Name] =>
  ui().getOrganisms()[name];

export const useTemplate = <Name extends keyof Templates>(name: Name): Templates[Name] =>
  ui().getTemplates()[name];

type StyleCreator = (theme: Services['ThemeProvider']) => object;
type Sheet<Creator> = Creator extends (theme: never) => infer Styles ? Styles : never;

const sheetsByTheme = new WeakMap<object, Map<unknown, object>>();

/** A sheet is built once per theme and shared by every component that asks for it. */
function getSheet<Creator>(creator: Creator): Sheet<Creator> {
  const theme = container.get('ThemeProvider');
  let sheets = sheetsByTheme.get(theme);
  if (!sheets) sheetsByTheme.set(theme, (sheets = new Map()));
  if (!sheets.has(creator)) sheets.set(creator, (creator as StyleCreator)(theme));
  return sheets.get(creator) as Sheet<Creator>;
}

export const useAtomStyles = <Name extends keyof AtomStyles>(name: Name) =>
  getSheet(ui().getAtomsStyles()[name]);

export const useMoleculeStyles = <Name extends keyof MoleculeStyles>(name: Name) =>
  getSheet(ui().getMoleculesStyles()[name]);

export const useOrganismStyles = <Name extends keyof OrganismStyles>(name: Name) =>
  getSheet(ui().getOrganismsStyles()[name]);

export const useTemplateStyles = <Name extends keyof TemplateStyles>(name: Name) =>
  getSheet(ui().getTemplatesStyles()[name]);

export const useStaticRenderStyles = <Name extends keyof StaticRenderStyles>(name: Name) =>
  getSheet(ui().getStaticRenderStyles()[name]);

export const injectUIProvider = ui;
export const injectLogicProvider = () => container.get('LogicProvider');
export const injectSagas = (): Sagas => container.get('StoreProvider').getSagas();
