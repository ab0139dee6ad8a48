import { container } from '@framework/core/container';
import { LogicProvider } from '@framework/core/providers/LogicProvider';
import { UIProvider, type UILayers } from '@framework/core/providers/UIProvider';

import type { LogicOverrides, UIOverrides } from './overrides';
import * as tables from './tables';

export function initUIComponents(custom: UIOverrides = {}): void {
  container.bind('UIProvider', () => {
    const layers: UILayers = {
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
    };
    return new UIProvider(
      layers,
      { ...tables.staticRenderStylesMap, ...custom.customStaticRenderStyles },
      { ...tables.uiAbTestingConfig, ...custom.customUIAbTestingConfig },
      tables.featureToggleConfig,
    );
  });
}

export function initLogicProvider(custom: LogicOverrides = {}): void {
  container.bind(
    'LogicProvider',
    () =>
      new LogicProvider(
        { ...tables.hooksMap, ...custom.customHooksMap },
        { ...tables.hooksAbTestingConfig, ...custom.customHooksAbTestingConfig },
        tables.featureToggleConfig,
      ),
  );
}
