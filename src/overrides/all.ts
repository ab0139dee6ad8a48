// One line per feature whose entries the brand replaces.
export { themeOverrides } from './theme';
export { atomsOverrides } from './atoms';
export { sharedBlocksOverrides } from './sharedBlocks';
export { deepLinksOverrides } from './deep-links';
export { onboardingOverrides } from './onboarding';
export { settingsOverrides } from './settings';
export { favouritesOverrides } from './favourites';
export { contentBlocksOverrides } from './content-blocks';
export { contentOverrides } from './content';
export { addressesOverrides } from './addresses';
export { catalogueOverrides } from './catalogue';
export { productListOverrides } from './product-list';
export { productDetailsOverrides } from './product-details';
export { authOverrides } from './auth';
export { bagOverrides } from './bag';
export { orderConfirmationOverrides } from './order-confirmation';
