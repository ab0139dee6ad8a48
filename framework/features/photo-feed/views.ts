/*
 * Gathers the photo feed's hooks, molecules, templates and styles into one object for the
 * registry, and adds their types to the registry's interfaces. The shorthand properties make each
 * imported name the lookup name, so the strings given to useTemplate, useMolecule or
 * useTemplateStyles must match the names used here. The carousel is not listed, since its template
 * imports it directly.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as categoryHooks from './hooks/categories';
import * as exploringStyleHooks from './hooks/exploringStyle';
import * as headerHooks from './hooks/headers';
import { useInstagramFeedReportPhoto } from './hooks/useInstagramFeedReportPhoto';
import { InstagramFeedReportPhotoButton } from './molecules/InstagramFeedReportPhotoButton';
import { instagramFeedReportPhotoButtonStylesCreator } from './molecules/InstagramFeedReportPhotoButton.styles';
import { InstagramFeedCategoryTemplate } from './templates/InstagramFeedCategoryTemplate';
import { instagramFeedCategoryStylesCreator } from './templates/InstagramFeedCategoryTemplate.styles';
import { InstagramFeedCategoriesMediaTemplate } from './templates/InstagramFeedCategoriesMediaTemplate';
import { instagramFeedCategoriesMediaStylesCreator } from './templates/InstagramFeedCategoriesMediaTemplate.styles';
import { InstagramFeedExploringStyleTemplate } from './templates/InstagramFeedExploringStyleTemplate';
import { instagramFeedExploringStyleTemplateStylesCreator } from './templates/InstagramFeedExploringStyleTemplate.styles';
import { InstagramFeedReportPhotoTemplate } from './templates/InstagramFeedReportPhotoTemplate';
import { instagramFeedReportPhotoTemplateStylesCreator } from './templates/InstagramFeedReportPhotoTemplate.styles';
import { InstagramFeedReportPhotoSuccessTemplate } from './templates/InstagramFeedReportPhotoSuccessTemplate';
import { instagramFeedReportPhotoSuccessTemplateStylesCreator } from './templates/InstagramFeedReportPhotoSuccessTemplate.styles';

/**
 * The namespace spreads take in every runtime export of the three hook modules, so a helper
 * exported from one of them would be registered as well. If two modules export the same name, the
 * later spread wins.
 */
const hooks = {
  ...categoryHooks,
  ...exploringStyleHooks,
  ...headerHooks,
  useInstagramFeedReportPhoto,
};
const molecules = { InstagramFeedReportPhotoButton };
const moleculeStyles = { instagramFeedReportPhotoButtonStylesCreator };
const templates = {
  InstagramFeedCategoryTemplate,
  InstagramFeedCategoriesMediaTemplate,
  InstagramFeedExploringStyleTemplate,
  InstagramFeedReportPhotoTemplate,
  InstagramFeedReportPhotoSuccessTemplate,
};
/**
 * Styles are looked up by the creator's name, so renaming a creator also means changing the string
 * in the templates that use it.
 */
const templateStyles = {
  instagramFeedCategoryStylesCreator,
  instagramFeedCategoriesMediaStylesCreator,
  instagramFeedExploringStyleTemplateStylesCreator,
  instagramFeedReportPhotoTemplateStylesCreator,
  instagramFeedReportPhotoSuccessTemplateStylesCreator,
};

/**
 * Declaration merging extends the registry's interfaces, so the names above become known to the
 * type checker. This has no effect at run time, where the object below carries the entries. Both
 * are built from the same constants, which keeps them in step.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const photoFeedViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  templates,
  templateStyles,
};
