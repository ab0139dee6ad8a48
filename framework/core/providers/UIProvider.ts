/*
 * Holds the four UI layers, each a table of components and one of styles, and hands them out by
 * name. What is registered is kept apart from what is in force: initInjectableUI lays the remotely
 * chosen variants over the registered entries and wraps each component in its feature toggle gate.
 * A new set of remote values rebuilds everything from the registered tables, while late entries
 * are joined in beside those already present.
 */
import type { ComponentType } from 'react';

import type {
  Atoms,
  AtomStyles,
  Molecules,
  MoleculeStyles,
  Organisms,
  OrganismStyles,
  StaticRenderStyles,
  Templates,
  TemplateStyles,
} from '../registry';
import { withFeatureToggleComponent } from '../toggles/gates';
import type { Layer, ToggleConfig } from '../toggles/types';
import { mapTable } from '../utils/mapTable';
import { pickVariants, type RemoteValues, type Variants } from './variants';

declare module '@framework/core/registry' {
  interface Services {
    UIProvider: UIProvider;
  }
}

interface LayerTables<Components, Styles> {
  components: Components;
  styles: Styles;
}

export interface UILayers {
  atoms: LayerTables<Atoms, AtomStyles>;
  molecules: LayerTables<Molecules, MoleculeStyles>;
  organisms: LayerTables<Organisms, OrganismStyles>;
  templates: LayerTables<Templates, TemplateStyles>;
}

export type UIVariants = {
  [Name in Layer]?: {
    components?: Variants<UILayers[Name]['components']>;
    styles?: Variants<UILayers[Name]['styles']>;
  };
};

/**
 * The generic `build` gives each layer back with its own table types, which a loop over the layer
 * names would lose.
 */
const byLayer = (build: <Name extends Layer>(layer: Name) => UILayers[Name]): UILayers => ({
  atoms: build('atoms'),
  molecules: build('molecules'),
  organisms: build('organisms'),
  templates: build('templates'),
});

/**
 * On a clash `over` wins: a Button in both tables comes from `over`, and a Card found only in
 * `under` is added.
 */
const joinLayers = (under: UILayers, over: UILayers) =>
  byLayer((layer) => ({
    ...over[layer],
    components: { ...under[layer].components, ...over[layer].components },
    styles: { ...under[layer].styles, ...over[layer].styles },
  }));

/** Components and style creators by name. Tables are replaced whole, never changed in place. */
export class UIProvider {
  private layers: UILayers;

  constructor(
    private registered: UILayers,
    private staticRenderStylesMap: StaticRenderStyles,
    private readonly uiAbTestingConfig: UIVariants,
    private readonly toggles: ToggleConfig,
  ) {
    this.layers = this.initInjectableUI(registered, {});
  }

  /**
   * The getters are arrow functions because callers detach them, as in `useEntry(ui().getAtoms,
   * name)`. They read the field on each call and so return the tables in force after a rebuild.
   */
  getAtoms = () => this.layers.atoms.components;
  getMolecules = () => this.layers.molecules.components;
  getOrganisms = () => this.layers.organisms.components;
  getTemplates = () => this.layers.templates.components;
  getAtomsStyles = () => this.layers.atoms.styles;
  getMoleculesStyles = () => this.layers.molecules.styles;
  getOrganismsStyles = () => this.layers.organisms.styles;
  getTemplatesStyles = () => this.layers.templates.styles;
  getStaticRenderStyles = () => this.staticRenderStylesMap;

  reInitWithAB(values: RemoteValues): void {
    // Starting from the registered tables drops variants picked earlier and keeps a component from
    // being wrapped in a second gate.
    this.layers = this.initInjectableUI(this.registered, values);
  }

  /** The entries in force keep their identity, so nothing on screen is mounted again. */
  add(layers: UILayers, staticRenderStyles: StaticRenderStyles): void {
    this.registered = joinLayers(layers, this.registered);
    this.layers = joinLayers(this.initInjectableUI(layers, {}), this.layers);
    this.staticRenderStylesMap = { ...staticRenderStyles, ...this.staticRenderStylesMap };
  }

  private initInjectableUI(layers: UILayers, values: RemoteValues): UILayers {
    return byLayer((layer) => {
      const variants = this.uiAbTestingConfig[layer];
      const registered = layers[layer];
      // A variant is spread last and takes the registered entry's name, so the gate below wraps
      // whichever of the two was chosen. Styles get variants but no gate.
      const components = {
        ...registered.components,
        ...pickVariants(variants?.components, values),
      };
      return {
        ...registered,
        components: mapTable(components, (component: ComponentType, name) =>
          withFeatureToggleComponent(component, layer, name, this.toggles),
        ),
        styles: { ...registered.styles, ...pickVariants(variants?.styles, values) },
      };
    });
  }
}
