// One line per feature whose late views the brand replaces.
export { settingsOverrides } from './settings';
export { addressesOverrides } from './addresses';
export { productDetailsOverrides } from './product-details';
export { authOverrides } from './auth';
export { bagOverrides } from './bag';
export { orderConfirmationOverrides } from './order-confirmation';
export { accountOverrides } from './account';
export { inboxOverrides } from './inbox';
export { supportOverrides } from './support';
export { myFitOverrides } from './my-fit';
export { eGiftOverrides } from './egift';
export { ilvoOverrides } from './ilvo';
export { ordersOverrides } from './orders';
export { paymentsOverrides } from './payments';
export { productListOverrides } from './product-list';
