// One line per feature whose entries the brand replaces. Those of a `views.ts` are in `late.ts`.
export { themeOverrides } from './theme';
export { atomsOverrides } from './atoms';
export { sharedBlocksOverrides } from './sharedBlocks';
export { deepLinksOverrides } from './deep-links';
export { onboardingOverrides } from './onboarding';
export { favouritesOverrides } from './favourites';
export { contentBlocksOverrides } from './content-blocks';
export { contentOverrides } from './content';
export { catalogueOverrides } from './catalogue';
export { productCardOverrides } from './product-card';
