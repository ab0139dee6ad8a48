import type { createRoutes } from '../http/context.ts';
import { addressBookRoutes, addressFormRoutes } from './addresses.ts';
import { appStoreRoutes } from './appStore.ts';
import { analyticsRoutes } from './analytics.ts';
import { authRoutes } from './auth.ts';
import { cartRoutes } from './cart.ts';
import { cartDiscountRoutes } from './cartDiscounts.ts';
import { cartLineRoutes } from './cartLines.ts';
import { catalogueRoutes } from './catalogue.ts';
import { checkoutRoutes } from './checkout.ts';
import { giftCardRedemptionRoutes } from './giftCardRedemption.ts';
import { giftCardRoutes } from './giftCards.ts';
import { instalmentProviderRoutes } from './instalmentProviders.ts';
import { orderRoutes, returnLabelRoutes } from './orders.ts';
import { paymentMethodRoutes } from './paymentMethods.ts';
import { paymentProviderRoutes } from './paymentProviders.ts';
import { configurationRoutes } from './configuration.ts';
import { credentialRoutes, registrationRoutes } from './credentials.ts';
import { contactUsRoutes } from './contactUs.ts';
import { customerRoutes } from './customer.ts';
import { ilvoMemberRoutes } from './ilvoMembers.ts';
import { ilvoPointsRoutes } from './ilvoPoints.ts';
import { linkRoutes } from './links.ts';
import { mapProviderRoutes } from './mapProvider.ts';
import { assetRoutes } from './assets.ts';
import { contentRoutes } from './content.ts';
import { personalisationRoutes, personalisationSdkRoutes } from './personalisation.ts';
import { myFitPictureRoutes, myFitRoutes } from './myFit.ts';
import { photoFeedRoutes } from './photoFeed.ts';
import { pictureRoutes } from './pictures.ts';
import { partnerPageRoutes, plendorRoutes } from './plendor.ts';
import { productDeliveryRoutes } from './productDelivery.ts';
import { reviewRoutes } from './reviews.ts';
import { searchRoutes } from './search.ts';
import { stepperRoutes } from './steppers.ts';
import { storeRoutes } from './stores.ts';
import { wishlistRoutes } from './wishlist.ts';

type Routes = ReturnType<typeof createRoutes>;

// The first match answers, so a literal path goes before a parameter that would swallow it.

/** Served under /v1 and /v2 to anyone. */
export const openGatewayRoutes: Routes[] = [configurationRoutes, authRoutes, registrationRoutes];

/** Served under /v1 and /v2 to holders of an access token. */
export const gatewayRoutes: Routes[] = [
  analyticsRoutes,

  stepperRoutes,

  // The catalogue
  searchRoutes,
  catalogueRoutes,
  linkRoutes,
  productDeliveryRoutes,
  reviewRoutes,

  // The bag
  cartRoutes,
  cartLineRoutes,
  cartDiscountRoutes,

  // Where an order goes
  addressFormRoutes,
  addressBookRoutes,
  storeRoutes,

  // The checkout
  checkoutRoutes,
  paymentMethodRoutes,
  giftCardRoutes,
  giftCardRedemptionRoutes,
  orderRoutes,

  // The account
  plendorRoutes,
  wishlistRoutes,
  myFitRoutes,
  credentialRoutes,
  customerRoutes,
  contactUsRoutes,

  // Ilvo, after Plendor, which answers for its own cards first
  ilvoMemberRoutes,
  ilvoPointsRoutes,

  // Content, after the campaigns that have routes of their own
  personalisationRoutes,
  contentRoutes,
];

/** Pictures, pages and the outside services: served from the root, without the gateway's checks. */
export const outsideRoutes: Routes[] = [
  mapProviderRoutes,
  paymentProviderRoutes,
  instalmentProviderRoutes,
  appStoreRoutes,
  returnLabelRoutes,
  pictureRoutes,
  myFitPictureRoutes,
  assetRoutes,
  personalisationSdkRoutes,
  photoFeedRoutes,
  partnerPageRoutes,
];
