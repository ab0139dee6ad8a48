/*
 * Binds the providers from which the app gets its components, styles and hooks. Shared tables are
 * spread first and the brand's overrides after them, so the brand's entry wins under the same
 * name. Views that arrive later are merged in the same way and added to the providers already
 * bound.
 */
import { container } from '@framework/core/container';
import { LateViews } from '@framework/core/providers/LateViews';
import { LogicProvider } from '@framework/core/providers/LogicProvider';
import { UIProvider, type UILayers } from '@framework/core/providers/UIProvider';

import type { ViewTables } from './gatherViews';
import type { LogicOverrides, Overrides, UIOverrides } from './overrides';
import { featureToggleConfig, hooksAbTestingConfig, uiAbTestingConfig, viewTables } from './tables';

/**
 * The merge is one level deep: an override replaces a whole entry, so a style entry of the same
 * name is not blended with the shared one. An override map that is left out changes nothing.
 */
const getLayers = (tables: ViewTables, custom: UIOverrides): UILayers => ({
  atoms: {
    components: { ...tables.atomsMap, ...custom.customAtomsMap },
    styles: { ...tables.atomsStylesMap, ...custom.customAtomStyles },
  },
  molecules: {
    components: { ...tables.moleculesMap, ...custom.customMoleculesMap },
    styles: { ...tables.moleculesStylesMap, ...custom.customMoleculesStyles },
  },
  organisms: {
    components: { ...tables.organismsMap, ...custom.customOrganismMap },
    styles: { ...tables.organismsStylesMap, ...custom.customOrganismStyles },
  },
  templates: {
    components: { ...tables.templateMap, ...custom.customTemplateMap },
    styles: { ...tables.templatesStylesMap, ...custom.customTemplatesStyles },
  },
});

export function initUIComponents(custom: UIOverrides = {}): void {
  container.bind(
    'UIProvider',
    () =>
      new UIProvider(
        getLayers(viewTables, custom),
        { ...viewTables.staticRenderStylesMap, ...custom.customStaticRenderStyles },
        { ...uiAbTestingConfig, ...custom.customUIAbTestingConfig },
        featureToggleConfig,
      ),
  );
}

export function initLogicProvider(custom: LogicOverrides = {}): void {
  container.bind(
    'LogicProvider',
    () =>
      new LogicProvider(
        { ...viewTables.hooksMap, ...custom.customHooksMap },
        { ...hooksAbTestingConfig, ...custom.customHooksAbTestingConfig },
        featureToggleConfig,
      ),
  );
}

interface LateScript {
  tables: ViewTables;
  overrides: Overrides;
}

/**
 * Needs both providers to be bound before it runs. Only tables are added here; the A/B and toggle
 * settings are those given at the start.
 */
function addViews({ tables, overrides }: LateScript): void {
  container.get('LogicProvider').add({ ...tables.hooksMap, ...overrides.customHooksMap });
  container.get('UIProvider').add(getLayers(tables, overrides), {
    ...tables.staticRenderStylesMap,
    ...overrides.customStaticRenderStyles,
  });
}

/** `importViews` is the brand's `import()` of the late tables and its overrides of them. */
export function initLateViews(importViews: () => Promise<LateScript>): void {
  // Nothing is imported yet: `LateViews` gets a function to call. Its promise resolves after the
  // views are added, and a failed import rejects without adding any.
  container.bind('LateViews', () => new LateViews(() => importViews().then(addViews)));
}
