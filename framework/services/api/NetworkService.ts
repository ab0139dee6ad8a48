/*
 * Builds a gateway and hangs the endpoint functions of the area modules on it, so callers deal
 * with one object. Each factory gets the same gateway and sends its requests through it. The type
 * is inferred from the result and entered in the service registry, so a new endpoint needs no
 * second declaration.
 */
import { addressEndpoints } from './addresses';
import { authEndpoints } from './auth';
import { cartEndpoints } from './cart';
import { catalogueEndpoints } from './catalogue';
import { checkoutEndpoints } from './checkout';
import { configurationEndpoints } from './configuration';
import { contentEndpoints } from './content';
import { customerEndpoints } from './customer';
import { eGiftEndpoints } from './egift';
import { Gateway, type NetworkSettings } from './gateway/Gateway';
import { ilvoEndpoints } from './ilvo';
import { myFitEndpoints } from './myFit';
import { orderEndpoints } from './orders';
import { paymentEndpoints } from './payments';
import { personalisationEndpoints } from './personalisation';
import { plendorEndpoints } from './plendor';
import { reviewEndpoints } from './reviews';
import { searchEndpoints } from './search';
import { wishlistEndpoints } from './wishlist';

declare module '@framework/core/registry' {
  interface Services {
    NetworkService: NetworkService;
  }
}

/** The shop's REST client: the gateway's pipeline, with the endpoints of every area as methods. */
export function createNetworkService(settings: NetworkSettings) {
  const gateway = new Gateway(settings);
  // Writes onto the gateway itself and returns it, so its own methods stay beside the endpoints.
  // If two areas use one name, the later spread wins without a warning, and an endpoint named like
  // a gateway method hides that method.
  return Object.assign(gateway, {
    ...addressEndpoints(gateway),
    ...authEndpoints(gateway),
    ...cartEndpoints(gateway),
    ...catalogueEndpoints(gateway),
    ...checkoutEndpoints(gateway),
    ...configurationEndpoints(gateway),
    ...contentEndpoints(gateway),
    ...customerEndpoints(gateway),
    ...eGiftEndpoints(gateway),
    ...ilvoEndpoints(gateway),
    ...myFitEndpoints(gateway),
    ...orderEndpoints(gateway),
    ...paymentEndpoints(gateway),
    ...personalisationEndpoints(gateway),
    ...plendorEndpoints(gateway),
    ...reviewEndpoints(gateway),
    ...searchEndpoints(gateway),
    ...wishlistEndpoints(gateway),
  });
}

export type NetworkService = ReturnType<typeof createNetworkService>;
