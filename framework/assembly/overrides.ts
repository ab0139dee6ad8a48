/*
 * Types the tables that a brand can override, and joins such overrides without touching their
 * sources. `mergeOverrides` works entry by entry within a table, while `extendStyles` goes one
 * level deeper and works property by property within a style.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import type { HookVariants } from '@framework/core/providers/LogicProvider';
import type { UIVariants } from '@framework/core/providers/UIProvider';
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
import type { Theme } from '@framework/ui/theme/ThemeProvider';

type Style = ViewStyle | TextStyle | ImageStyle;

export interface UIOverrides {
  customAtomsMap?: Partial<Atoms>;
  customMoleculesMap?: Partial<Molecules>;
  customOrganismMap?: Partial<Organisms>;
  customTemplateMap?: Partial<Templates>;
  customAtomStyles?: Partial<AtomStyles>;
  customMoleculesStyles?: Partial<MoleculeStyles>;
  customOrganismStyles?: Partial<OrganismStyles>;
  customTemplatesStyles?: Partial<TemplateStyles>;
  customStaticRenderStyles?: Partial<StaticRenderStyles>;
  customUIAbTestingConfig?: UIVariants;
}

export interface LogicOverrides {
  customHooksMap?: Partial<Hooks>;
  customHooksAbTestingConfig?: HookVariants;
}

export type Overrides = UIOverrides & LogicOverrides;

/** Joins the overrides that a brand keeps feature by feature. */
export function mergeOverrides(parts: Overrides[]): Overrides {
  const merged: Record<string, object> = {};
  // On a shared entry the later part wins. Two parts that hold `customAtomsMap` with A and with B
  // give one `customAtomsMap` with both, where a plain spread of the parts would keep only B.
  for (const [table, entries] of parts.flatMap((part) => Object.entries<object>({ ...part }))) {
    merged[table] = { ...merged[table], ...entries };
  }
  return merged;
}

/** A framework style creator with the brand's changes laid over it, style by style. */
export function extendStyles<Sheet extends object>(
  base: (theme: Theme) => Sheet,
  changes: (theme: Theme) => { [Name in keyof NoInfer<Sheet>]?: Style },
): (theme: Theme) => Sheet {
  return (theme) => {
    // Copied, here and for each style below, so that the sheet which `base` returned stays as it
    // was.
    const sheet = { ...base(theme) } as Record<string, object>;
    // A style given as undefined spreads to nothing, which leaves the framework's style in place.
    for (const [name, style] of Object.entries<Style | undefined>(changes(theme))) {
      sheet[name] = { ...sheet[name], ...style };
    }
    return sheet as Sheet;
  };
}
