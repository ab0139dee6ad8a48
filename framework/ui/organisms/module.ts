/*
 * Collects the organisms, the templates and their style creators into one FeatureModule, and
 * declares the same objects on the registry's interfaces so that lookups by name are typed.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { organisms } from './organisms';
import { organismStyles } from './organismStyles';
import { EmptyProcessTemplate } from './states/EmptyProcessTemplate';
import { emptyProcessTemplateStylesCreator } from './states/EmptyProcessTemplate.styles';

const templates = { EmptyProcessTemplate };
const templateStyles = { emptyProcessTemplateStylesCreator };

/**
 * The types are derived from the objects, so a new entry in organisms or templates needs no change
 * here.
 */
declare module '@framework/core/registry' {
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const organismsModule: FeatureModule = {
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
