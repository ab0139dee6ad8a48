import type { Reducer } from '@reduxjs/toolkit';
import { use } from 'react';

import { whenIdle } from '@framework/platform/whenIdle';

import { container } from './container';

// Each feature adds its own entries to these, so a look-up by name has its entry's exact type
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

export const injectLateViews = () => container.get('LateViews');

/** A name that is not there yet is among the late views, so its caller waits for those. */
function useEntry<Table, Name extends keyof Table>(getTable: () => Table, name: Name): Table[Name] {
  const lateViews = injectLateViews();
  const wait = getTable()[name] === undefined ? lateViews.getPending() : lateViews.endedWait;
  if (wait) use(wait);
  return getTable()[name];
}

export const useHook = <Name extends keyof Hooks>(name: Name): Hooks[Name] =>
  useEntry(container.get('LogicProvider').getHooks, name);

export const useAtom = <Name extends keyof Atoms>(name: Name): Atoms[Name] =>
  useEntry(ui().getAtoms, name);

export const useMolecule = <Name extends keyof Molecules>(name: Name): Molecules[Name] =>
  useEntry(ui().getMolecules, name);

export const useOrganism = <Name extends keyof Organisms>(name: Name): Organisms[Name] =>
  useEntry(ui().getOrganisms, name);

export const useTemplate = <Name extends keyof Templates>(name: Name): Templates[Name] =>
  useEntry(ui().getTemplates, name);

type StyleCreator = (theme: Services['ThemeProvider']) => object;
type Sheet<Creator> = Creator extends (theme: never) => infer Styles ? Styles : never;

const SHEETS_PER_IDLE_MOMENT = 20;

const sheetsByTheme = new WeakMap<object, Map<unknown, object>>();

/** A sheet is built once per theme and shared by every component that asks for it. */
function getSheet<Creator>(creator: Creator): Sheet<Creator> {
  const theme = container.get('ThemeProvider');
  let sheets = sheetsByTheme.get(theme);
  if (!sheets) sheetsByTheme.set(theme, (sheets = new Map()));
  if (!sheets.has(creator)) sheets.set(creator, (creator as StyleCreator)(theme));
  return sheets.get(creator) as Sheet<Creator>;
}

/**
 * Builds the sheets of all registered styles in idle moments, so that no press has to wait for one.
 * Returns the way to stop.
 */
export function prepareStyles(): () => void {
  const { getAtomsStyles, getMoleculesStyles, getOrganismsStyles, getTemplatesStyles } = ui();
  const waiting = [
    getAtomsStyles(),
    getMoleculesStyles(),
    getOrganismsStyles(),
    getTemplatesStyles(),
  ].flatMap((table): unknown[] => Object.values(table));

  let stop = whenIdle(function buildSome() {
    waiting.splice(0, SHEETS_PER_IDLE_MOMENT).forEach(getSheet);
    if (waiting.length > 0) stop = whenIdle(buildSome);
  });
  return () => stop();
}

export const useAtomStyles = <Name extends keyof AtomStyles>(name: Name) =>
  getSheet(useEntry(ui().getAtomsStyles, name));

export const useMoleculeStyles = <Name extends keyof MoleculeStyles>(name: Name) =>
  getSheet(useEntry(ui().getMoleculesStyles, name));

export const useOrganismStyles = <Name extends keyof OrganismStyles>(name: Name) =>
  getSheet(useEntry(ui().getOrganismsStyles, name));

export const useTemplateStyles = <Name extends keyof TemplateStyles>(name: Name) =>
  getSheet(useEntry(ui().getTemplatesStyles, name));

export const useStaticRenderStyles = <Name extends keyof StaticRenderStyles>(name: Name) =>
  getSheet(useEntry(ui().getStaticRenderStyles, name));

export const injectUIProvider = ui;
export const injectLogicProvider = () => container.get('LogicProvider');
export const injectSagas = (): Sagas => container.get('StoreProvider').getSagas();
