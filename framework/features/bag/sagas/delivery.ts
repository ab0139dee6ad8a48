import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectCountryTwoLetterAbbreviation } from '@framework/core/user/selectors';
import type { CartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { prepareShippingMethodRequestBodyFromUserAddresses } from '../model/requests';

export function* getDeliveryInfoSaga(known?: CartData): Saga {
  const network = injectNetworkService();
  try {
    const { cart } = known ?? (yield* call(() => network.getCartInfo()));
    const address = cart.delivery?.shipping_addresses?.[0]?.address;
    if (!address?.custom_attributes) {
      yield* put(actions.getDeliveryInfoSuccess([]));
      return;
    }
    const countryCode = yield* select(selectCountryTwoLetterAbbreviation);
    const body = {
      address: prepareShippingMethodRequestBodyFromUserAddresses(countryCode, address),
    };
    yield* put(
      actions.getDeliveryInfoSuccess(yield* call(() => network.estimateShippingMethods(body))),
    );
  } catch (error) {
    yield* put(actions.getDeliveryInfoFailure(error));
  }
}

export function* fetchFreeDeliveryDataSaga(): Saga {
  try {
    const config = yield* call(injectNetworkService().getFreeDeliveryConfig);
    yield* put(actions.fetchFreeDeliveryDataSuccess(config));
  } catch (error) {
    yield* put(actions.fetchFreeDeliveryDataFailure(error));
  }
}
