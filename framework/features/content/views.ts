/*
 * Gathers the content feature's templates and style creators under the names by which the registry
 * hooks look them up, and exports them as one object for registration.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import { MagazineDetailsTemplate } from './templates/MagazineDetailsTemplate';
import { magazineDetailsStyleCreator } from './templates/MagazineDetailsTemplate.styles';
import { MagazineListTemplate } from './templates/MagazineListTemplate';
import { magazineListStyleCreator } from './templates/MagazineListTemplate.styles';
import { AppSliderCtaListTemplate, SliderCtaListTemplate } from './templates/SliderCtaListTemplate';
import { SliderCtaListStyleCreator } from './templates/SliderCtaListTemplate.styles';
import { WebViewTemplate } from './templates/WebViewTemplate';
import { webViewTemplateStylesCreator } from './templates/WebViewTemplate.styles';

const templates = {
  AppSliderCtaListTemplate,
  MagazineDetailsTemplate,
  MagazineListTemplate,
  SliderCtaListTemplate,
  WebViewTemplate,
};
/**
 * One creator is entered under two names, as both slider templates share a look but ask for their
 * styles separately.
 */
const templateStyles = {
  AppSliderCtaListStyleCreator: SliderCtaListStyleCreator,
  magazineDetailsStyleCreator,
  magazineListStyleCreator,
  SliderCtaListStyleCreator,
  webViewTemplateStylesCreator,
};

/**
 * Merges the names into the registry's types, so that a lookup by name is type-checked. It has no
 * effect at run time; the values travel through `contentViews`.
 */
declare module '@framework/core/registry' {
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const contentViews: FeatureViews = { templates, templateStyles };
