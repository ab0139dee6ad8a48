/*
 * Keeps failures from spreading to where they are of no use. The first group lets a request fail
 * in one place and then opens a screen's hook, which must show no error. The two tables load
 * something well, make the next reading fail, by a dropped connection or an empty answer, and
 * check that no error is shown or that the data is still there. Hooks are rendered on a route,
 * without their screens.
 */
import { act } from '@testing-library/react-native';

import { fetchCountriesRequest } from '@framework/core/app/actions';
import { findBraSizeScreenSettings } from '@framework/core/constants/content';
import {
  fetchDeliveryAddressesRequest,
  fetchSavedPaymentMethodsRequest,
  fetchUserDetailsRequest,
} from '@framework/core/user/actions';
import {
  selectPlendorUserType,
  selectUserPaymentMethodsData,
} from '@framework/core/user/selectors';
import { fetchFormAddressesRequest } from '@framework/features/addresses/model/actions';
import { fetchShoppingCartInfoRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartShortRawData } from '@framework/features/bag/model/selectors';
import {
  fetchShippingMethodsRequest,
  saveShippingInformationRequest,
} from '@framework/features/checkout/model/actions';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import {
  fetchIlvoCardInfoRequest,
  fetchOstrelleInfoRequest,
  fetchRedemptionRatioRequest,
} from '@framework/features/ilvo/model/actions';
import { selectOstrelleInfo } from '@framework/features/ilvo/model/selectors';
import { getMyFitRequest } from '@framework/features/my-fit/model/actions';
import { selectMyFitStyles } from '@framework/features/my-fit/model/selectors';
import { fetchOrdersRequest } from '@framework/features/orders/model/actions';
import {
  fetchPlendorInfoRequest,
  fetchPlendorProgressRequest,
} from '@framework/features/plendor/model/actions';
import {
  fetchMyProductReviewsRequest,
  fetchProductReviewsRequest,
  fetchSubmitReviewConfigRequest,
} from '@framework/features/reviews/model/actions';
import {
  selectDetailedProductReviewsData,
  selectMyProductReviewsList,
  selectProductReviewStepNames,
} from '@framework/features/reviews/model/selectors';
import { getFeedbackOptionsRequest } from '@framework/features/support/model/actions';
import { selectFeedbackOptions } from '@framework/features/support/model/selectors';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';

import { startApp, type TestApp } from '../app';
import { ADDRESS, openCheckout } from '../checkout';
import { runningRequests } from './road';

/**
 * Waits until no request is running. A held answer keeps its request running, so it has to be let
 * go before this is called.
 */
const settle = (app: Pick<TestApp, 'until'>) =>
  app.until((state) => runningRequests(state).length === 0);

// What failed elsewhere, or after she had left, is never sent again from here: "Try Again" is no help.
describe('a screen opens without the error of', () => {
  const open = () => openCheckout({ customer: demoSignIns.member.email });

  test('an e-mail check that failed after she had gone back', async () => {
    const app = await open();
    app.world.fail('HEAD /customer');
    // The failure is kept back until the form is gone, which is what makes it arrive late.
    const answer = app.world.hold('HEAD /customer');
    const form = await app.onRoute('emailVerification').renderHook('useEmailVerification');
    // Setting the field has an act of its own, so that the hook renders again before submitForm is
    // taken from its result. In a single act the submit would come from the render before the
    // address was typed.
    await act(async () => {
      await form.result.current.formState.setFieldValue('email', 'mona@example.com');
    });
    await act(() => form.result.current.formState.submitForm());
    // Unmounting comes before the answer is let go. The other way round, the failure would belong
    // to a form that is still open.
    await form.unmount();
    answer();
    await settle(app);

    // A new form over the same store: an error left behind there would come up in its texts.
    const { result } = await app.onRoute('emailVerification').renderHook('useEmailVerification');
    expect(result.current.errorTexts).toBeNull();
  });

  test('address fields that another form could not load', async () => {
    const app = await open();
    // Fails once, so that whatever asks for the fields later gets them and an error seen below can
    // only be a leftover.
    app.world.fail('GET /delivery/address/*', { once: true });
    const answer = app.world.hold('GET /delivery/address/*');
    // The form is not filled in or sent, as opening it is enough to ask for the fields.
    const form = await app.onRoute('billingAddress', {}).renderHook('useBillingAddress');
    await form.unmount();
    answer();
    await settle(app);

    const { result } = await app.onRoute('addressBook').renderHook('useAddressBookScreenLogic');
    // Opening the screen can send requests of its own, so its texts are read after those have
    // ended.
    await settle(app);
    expect(result.current.errorTexts).toBeNull();
  });

  test('an address that the checkout could not keep', async () => {
    const app = await open();
    // This is the request that adds to the address book; saving the shipping information is a
    // separate one.
    app.world.fail('POST /customer/address', { once: true });
    await app.request(fetchShippingMethodsRequest(ADDRESS));
    // Awaiting this would throw if the whole request failed, so the test also expects the shipping
    // information to be saved although the address book refuses the address. The street is changed
    // to make it a new address.
    await app.request(
      saveShippingInformationRequest({
        addressData: { ...ADDRESS, street: ['New Street'] },
        method: { carrier_code: 'tervalodelivery', method_code: 'armx_s01' },
        saveToAddressBook: true,
      }),
    );

    // This screen reads the same addresses but had no part in saving one, so the checkout's
    // failure is not for it to show.
    const { result } = await app
      .onRoute('productDetailsSelectAddress', { productCode: '' })
      .renderHook('useProductDetailsSelectAddress');
    await settle(app);
    expect(result.current.errorTexts).toBeNull();
  });
});

// Each can be open in a tab while another screen, in the bag, at checkout or behind a link, reads it too.
test.each([
  ['addressBook', 'useAddressBookScreenLogic', 'errorTexts', fetchDeliveryAddressesRequest],
  [
    'deliveryAddressesList',
    'useDeliveryAddressesListScreenLogic',
    'errorTexts',
    fetchDeliveryAddressesRequest,
  ],
  [
    'productDetailsSelectAddress',
    'useProductDetailsSelectAddress',
    'errorTexts',
    fetchDeliveryAddressesRequest,
  ],
  [
    'paymentMethods',
    'useUserPaymentMethodsScreenLogic',
    'errorTexts',
    fetchSavedPaymentMethodsRequest,
  ],
  ['myPoints', 'useMyPoints', 'fetchError', fetchPlendorInfoRequest],
  ['myOrders', 'useMyOrdersScreenData', 'errorTexts', fetchOrdersRequest],
  ['myDetails', 'useUserDetails', 'fetchError', fetchUserDetailsRequest],
  ['countrySettings', 'useCountrySettingsLogic', 'error', () => fetchCountriesRequest('en')],
  ['billingAddress', 'useBillingAddress', 'getAddressFieldsDataError', fetchFormAddressesRequest],
  ['myIlvo', 'useMyIlvo', 'errorTexts', fetchIlvoCardInfoRequest],
  ['ilvoRedemption', 'useIlvoRedemption', 'errorTexts', fetchRedemptionRatioRequest],
  [
    'findMySize',
    'useFindMySizeDynamicBlockData',
    'errorTexts',
    () => fetchConfigurablePageStructureRequest(findBraSizeScreenSettings),
  ],
] as const)('%s keeps what it has when it cannot be read again', async (...each) => {
  // Each row names the route, the hook, the field of its result that holds the error, and a
  // function that makes the request. Those that need an argument are wrapped, so that all can be
  // called with none.
  const [route, name, error, request] = each;
  const app = await startApp({ customer: demoSignIns.member.email });
  const { result } = await app.onRoute(route, {}).renderHook(name);
  // The first reading has to end before the connection goes, as the rule concerns a screen that
  // already has its data.
  await settle(app);

  // Cuts each route at once, so a row need not say which of them its request uses.
  app.world.drop('* *');
  // Had the request succeeded, the missing error below would mean nothing.
  await expect(app.request(request())).rejects.toBeDefined();
  // The field's name comes from the row, and the rest of the hook's result is left out of the
  // comparison.
  expect(result.current).toMatchObject({ [error]: null });
});

// A row holds the word for the title, the route to spoil, the request that reads it and the
// selector for what the store keeps.
test.each([
  ['bag', 'GET /cart', fetchShoppingCartInfoRequest, selectShoppingCartShortRawData],
  [
    'cards',
    'GET /customer/payment/method',
    fetchSavedPaymentMethodsRequest,
    selectUserPaymentMethodsData,
  ],
  [
    'tier',
    'GET /customer/loyalty/profile/progress',
    fetchPlendorProgressRequest,
    selectPlendorUserType,
  ],
  ['fit', 'GET /customer/styles', getMyFitRequest, selectMyFitStyles],
  [
    'Ilvo card',
    'GET /customer/search/ostrelleNumber/*',
    () => fetchOstrelleInfoRequest({ searchType: 'email', searchText: demoSignIns.member.email }),
    selectOstrelleInfo,
  ],
  [
    'reviews',
    'GET /customer/products/bazaar-voice/reviews',
    fetchMyProductReviewsRequest,
    selectMyProductReviewsList,
  ],
  [
    'choice of reviews to read',
    'GET /products/bazaar-voice/reviews/*',
    () => fetchProductReviewsRequest({ productCode: EXAMPLE.bra }),
    selectDetailedProductReviewsData,
  ],
  [
    'way on from a review’s first step',
    'GET /products/bazaar-voice/reviews/config/*',
    () => fetchSubmitReviewConfigRequest({ productCode: EXAMPLE.bra }),
    selectProductReviewStepNames,
  ],
  [
    'questions to the shop',
    'GET /contact-us/options/drupal',
    getFeedbackOptionsRequest,
    selectFeedbackOptions,
  ],
] as const)('an empty answer takes nothing from her %s', async (_, route, request, select) => {
  const app = await startApp({ customer: demoSignIns.member.email });
  await app.request(request());
  // Taken after a good answer, as the state to come back to. The selectors return different types,
  // so the result is widened to unknown, which is enough for comparing.
  const known = app.select<unknown, []>(select);

  app.world.answer(route, '');
  // The message shows that the answer was turned down for its shape, and not that the request
  // failed for some other reason.
  await expect(app.request(request())).rejects.toThrow('unexpected shape');
  // Compared by content, so a new object with equal values would pass as well.
  expect(app.select<unknown, []>(select)).toEqual(known);
});
