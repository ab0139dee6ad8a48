/*
 * Joins the view tables of many modules into one table for each kind. `gatherFrom` takes its
 * arguments in two calls so that `Part` is inferred while `Table` is named by hand, which
 * TypeScript does not allow in one.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type {
  Atoms,
  AtomStyles,
  Hooks,
  Molecules,
  MoleculeStyles,
  Organisms,
  OrganismStyles,
  StaticRenderStyles,
  Templates,
  TemplateStyles,
} from '@framework/core/registry';

// Each part declares the very table it registers, so the joined tables have their entries' types.
export const gatherFrom =
  <Part>(parts: Part[]) =>
  <Table>(tableOf: (part: Part) => object | undefined) =>
    Object.assign({}, ...parts.map(tableOf)) as Table;

/**
 * A part without a table of some kind adds nothing to it. Parts `{ hooks: { useA } }` and `{
 * hooks: { useB } }` give `{ useA, useB }`; if both had `useA`, the later would win.
 */
export function gatherViews(parts: FeatureViews[]) {
  const gather = gatherFrom(parts);
  return {
    hooksMap: gather<Hooks>((part) => part.hooks),
    atomsMap: gather<Atoms>((part) => part.atoms),
    moleculesMap: gather<Molecules>((part) => part.molecules),
    organismsMap: gather<Organisms>((part) => part.organisms),
    templateMap: gather<Templates>((part) => part.templates),
    atomsStylesMap: gather<AtomStyles>((part) => part.atomStyles),
    moleculesStylesMap: gather<MoleculeStyles>((part) => part.moleculeStyles),
    organismsStylesMap: gather<OrganismStyles>((part) => part.organismStyles),
    templatesStylesMap: gather<TemplateStyles>((part) => part.templateStyles),
    staticRenderStylesMap: gather<StaticRenderStyles>((part) => part.staticRenderStyles),
  };
}

export type ViewTables = ReturnType<typeof gatherViews>;
