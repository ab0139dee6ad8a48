import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';
import { mergeConfings } from '@framework/core/toggles/mergeConfings';

import * as blockHooks from './hooks/blocks';
import * as categoryHooks from './hooks/categories';
import * as exploringStyleHooks from './hooks/exploringStyle';
import * as headerHooks from './hooks/headers';
import { useInstagramFeedReportPhoto } from './hooks/useInstagramFeedReportPhoto';
import { instagramFeed } from './model/reducer';
import { InstagramFeedReportPhotoButton } from './molecules/InstagramFeedReportPhotoButton';
import { instagramFeedReportPhotoButtonStylesCreator } from './molecules/InstagramFeedReportPhotoButton.styles';
import { SocialProofBlock } from './organisms/SocialProofBlock';
import { SocialProofCard } from './organisms/SocialProofCard';
import { socialProofCardStylesCreator } from './organisms/SocialProofCard.styles';
import * as accountSagas from './sagas/account';
import * as photoSagas from './sagas/photos';
import { olapicRootSaga } from './sagas/root';
import * as screens from './screens/feedScreens';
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
import { olapicFeatureToggleConfig, olapicReportMediaFeatureToggleConfig } from './toggles';

const reducers = { instagramFeed };
const sagas = { olapicRootSaga, ...accountSagas, ...photoSagas };
const hooks = {
  ...blockHooks,
  ...categoryHooks,
  ...exploringStyleHooks,
  ...headerHooks,
  useInstagramFeedReportPhoto,
};
const molecules = { InstagramFeedReportPhotoButton };
const moleculeStyles = { instagramFeedReportPhotoButtonStylesCreator };
const organisms = { SocialProofBlock, SocialProofCard };
const organismStyles = { socialProofCardStylesCreator };
const templates = {
  InstagramFeedCategoryTemplate,
  InstagramFeedCategoriesMediaTemplate,
  InstagramFeedExploringStyleTemplate,
  InstagramFeedReportPhotoTemplate,
  InstagramFeedReportPhotoSuccessTemplate,
};
const templateStyles = {
  instagramFeedCategoryStylesCreator,
  instagramFeedCategoriesMediaStylesCreator,
  instagramFeedExploringStyleTemplateStylesCreator,
  instagramFeedReportPhotoTemplateStylesCreator,
  instagramFeedReportPhotoSuccessTemplateStylesCreator,
};

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const photoFeedModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens,
  toggles: mergeConfings(olapicFeatureToggleConfig, olapicReportMediaFeatureToggleConfig),
};
