/*
 * Drives the product sheets and the delivery address through a started app: hooks are rendered on
 * a route, requests go through the store, and results are read from hook output or selectors. Most
 * cases turn on timing or sharing, such as an answer that comes late or a second sheet open beside
 * the first. They therefore hold, release or fail calls in `app.world` and wait for the state to
 * settle before they assert. The delivery cases share `actions`, bound to one product, and read
 * that product's entry back.
 */
import { act, waitFor } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import type { RootState } from '@framework/core/registry';
import { addReducerIdToMeta } from '@framework/core/store/byId';
import { selectUserDeliveryAddresses } from '@framework/core/user/selectors';
import { addItemToShoppingCartRequest } from '@framework/features/bag/model/actions';
import {
  fetchDeliveryAddressesRequest,
  removeDeliveryAddressRequest,
} from '@framework/features/addresses/model/actions';
import { saveClickAndCollectStoreRequest } from '@framework/features/checkout/model/actions';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { startApp, type TestApp } from '@test/app';
import { openCheckout } from '@test/checkout';

import * as unboundActions from './model/actions';
import { selectProductDetailsDeliveryAddressFromAddressBook } from './model/deliverySelectors';
import { selectProductPreviewProductData } from './model/previewSelectors';

/**
 * One sized product serves as both the product code and the key of the state entry, so a selector
 * that reads `state.productDetails[productCode]` finds what the bound actions wrote.
 */
const productCode = EXAMPLE.sized;
/**
 * Binds the product-details actions to one entry of the `productDetails` branch. The `reducerId`
 * must stay equal to the key that the selectors below use, or they would read an entry that these
 * actions do not fill.
 */
const actions = addReducerIdToMeta(unboundActions, {
  stateBranchName: 'productDetails',
  reducerId: productCode,
});

// Puts back replaced properties as well as spies, so a test that fails before its own
// `impatience.restore()` does not leave the short patience to the next one.
afterEach(() => jest.restoreAllMocks());

describe('the preview', () => {
  // Opens the preview from the bag's route and returns only once its product can be selected,
  // since the presses that follow act on that product. `show` stands in for the snack bar outside
  // the sheet, so a test can tell a message there from one inside.
  async function openPreview(app: TestApp, code: string) {
    const show = jest.fn();
    const { result } = await app
      .onRoute('shoppingCart')
      .renderHook('useProductPreviewLogic', { snackBarProps: { show } });
    await act(() => result.current.onOpenProductPreviewPress({ productCode: code }));
    await app.until(selectProductPreviewProductData);
    return { result, show };
  }

  it('confirms its own add to bag and no other', async () => {
    const app = await startApp();
    const { result, show } = await openPreview(app, productCode);

    // Sent straight to the store while the preview of another product is open. A preview that
    // listened for just any finished add would call `show` here.
    const other = { productCode: EXAMPLE.simple, productVariantCode: EXAMPLE.simple };
    await app.request(addItemToShoppingCartRequest({ ...other, type: 'simple' }));
    expect(show).not.toHaveBeenCalled();

    // The sized product needs a variant before it can go into the bag; the code is the product's
    // own with the size appended. The count of one then covers both adds, so a late confirmation
    // of the first would fail it too.
    await act(() => result.current.onVariantChange(`${productCode}-M`));
    await act(() => result.current.onAddToCartPress());
    await waitFor(() => expect(show).toHaveBeenCalledTimes(1));
  });

  it('shows a refused add inside the sheet', async () => {
    const app = await startApp();
    const { result, show } = await openPreview(app, EXAMPLE.soldOutSimple);

    await act(() => result.current.onAddToCartPress());
    // The refusal has to land in the sheet's own `errorSnackBarProps`, while the outer `show`
    // stays untouched. It comes after the press, hence the wait.
    await waitFor(() => expect(result.current.errorSnackBarProps.title).toMatch(/out of stock/));
    expect(show).not.toHaveBeenCalled();
  });

  it('does not sell what is still kept for another tier', async () => {
    const app = await startApp();
    const { result } = await openPreview(app, EXAMPLE.topTierPreAccess);

    // A size is chosen first, so that a missing size cannot be what stops the add.
    await act(() => result.current.onVariantChange(`${EXAMPLE.topTierPreAccess}-M`));
    await act(() => result.current.onAddToCartPress());
    // `/./` asks for a text of at least one character without fixing its wording. The last
    // property shows that the press left no add running.
    expect(result.current).toMatchObject({
      isLockedForPurchase: true,
      earlyAccessText: expect.stringMatching(/./),
      isAddingToCartInProgress: false,
    });
  });
});

describe('the size guide', () => {
  it('never shows the tables that another screen loaded for its own category', async () => {
    const app = await startApp();
    // Opens a product's preview, hands the product to a size-guide hook of its own and waits for
    // the tables. Each call renders a new hook and leaves the earlier one mounted, which is what
    // lets the test compare two guides that are open together.
    async function guideFor(code: string) {
      const preview = await app.renderHook('useProductPreviewLogic', {
        snackBarProps: { show: jest.fn() },
      });
      await act(() => preview.result.current.onOpenProductPreviewPress({ productCode: code }));
      await app.until(selectProductPreviewProductData);
      const product = app.select(selectProductPreviewProductData);
      const { result } = await app.renderHook('useProductSizeGuide');
      // The selector's type allows no product, hence the guard. Without one nothing would be set,
      // the tables would stay empty and the wait below would fail the test.
      await act(() => (product ? result.current.setCurrentProductSize(product) : undefined));
      await waitFor(() => expect(result.current.pageBlocks).not.toEqual([]));
      return result;
    }

    const bra = await guideFor(EXAMPLE.bra);
    // Kept before the second guide loads, because `bra.current` follows the hook's later renders
    // and could by then hold something else.
    const braTables = bra.current.pageBlocks;
    const pyjamas = await guideFor(EXAMPLE.sized);

    expect(pyjamas.current.pageBlocks).not.toEqual(braTables);
    // Reads the first hook again, after the second has loaded. The check above catches a second
    // guide that shows the first one's tables; this one catches a first guide that has taken over
    // the second's.
    expect(bra.current.pageBlocks).not.toEqual(pyjamas.current.pageBlocks);
  });
});

it('keeps what an open sheet offers while the sheet of another product closes', async () => {
  const app = await startApp();
  // Renders the sheet's hook on a page of its own and waits for its recommendations. The `sku` in
  // the route differs between the two calls, so the two sheets belong to different products.
  async function openSheet(sku: string) {
    const { result } = await app
      .onRoute('productDetail', { sku, styleCode: '' })
      .renderHook('useRecommendationsBottomSheet');
    await act(() => result.current.loadRecommendationsForProduct(sku, sku));
    await waitFor(() => expect(result.current.recommendations).not.toBeNull());
    return result;
  }
  const first = await openSheet(EXAMPLE.simple);
  const second = await openSheet(EXAMPLE.fragrance);
  // Closes the second sheet only. That its list becomes null shows that closing does clear
  // something, without which the check on the first sheet would prove nothing.
  await act(() => second.current.carouselBottomMenuProps.onCloseEnd?.());

  expect(second.current.recommendations).toBeNull();
  expect(first.current.recommendations).not.toBeNull();
});

describe('the delivery address', () => {
  // Asks for the shipping methods and reads the product's delivery state once that request has
  // ended. Calling it again after a change shows what a new load makes of the chosen address.
  const loadDelivery = (app: TestApp) =>
    app
      .request(actions.fetchProductDetailsShippingMethodsRequest({ productCode }))
      .then(() => app.select((state) => state.productDetails[productCode]?.deliveryShipping));

  it('is the default one until another is chosen, which then stays with the bag', async () => {
    const app = await startApp({ customer: demoSignIns.member.email });
    expect((await loadDelivery(app))?.addressFromAddressBook?.default_shipping).toBe(true);

    // Must not be the default address: with that one the last check would pass even if the choice
    // had been ignored.
    const addressData = app.select(selectUserDeliveryAddresses)?.find((a) => !a.default_shipping);
    if (!addressData) throw new Error('The member needs a second address');
    await app.request(
      actions.saveAddressToSecureCheckoutShippingAddressRequest({ addressData, productCode }),
    );
    expect((await loadDelivery(app))?.addressFromAddressBook?.id).toBe(addressData.id);
  });

  it('is the one chosen last, whatever the checkout that she has left still holds', async () => {
    const checkout = await openCheckout({ customer: demoSignIns.member.email });
    // Goes through the checkout's delivery step first, so that the checkout holds an address of
    // its own by the time the product page saves one.
    await checkout.deliver();
    const addressData = checkout.select(selectUserDeliveryAddresses)?.at(-1);
    if (!addressData) throw new Error('The member needs an address');
    await checkout.request(
      actions.saveAddressToSecureCheckoutShippingAddressRequest({ addressData, productCode }),
    );
    expect((await loadDelivery(checkout))?.addressFromAddressBook?.id).toBe(addressData.id);
  });

  it('is not that of the store where a guest collects her bag', async () => {
    const checkout = await openCheckout();
    // A store saved for collection is also a place with an address, so it could be taken for the
    // guest's delivery address. The check is that `checkoutAddress` stays null.
    const store = { code: 'KW001', name: 'Corniche', addressData: [] };
    await checkout.request(
      saveClickAndCollectStoreRequest({ ...store, clickAndCollectShippingType: 'ship_to_store' }),
    );
    expect((await loadDelivery(checkout))?.checkoutAddress).toBeNull();
  });

  it('goes from an open page once she has deleted it from her address book', async () => {
    const app = await startApp({ customer: demoSignIns.member.email });
    const shown = (await loadDelivery(app))?.addressFromAddressBook;
    const selectShown = (state: RootState) =>
      selectProductDetailsDeliveryAddressFromAddressBook(state, productCode);
    // Makes sure that the selector gives the loaded address before the deletion, so that the null
    // at the end can only come from the deletion.
    expect(app.select(selectShown)).toEqual(shown);

    // The 0 satisfies the type when no address was shown.
    await app.request(removeDeliveryAddressRequest(shown?.id ?? 0));
    expect(app.select(selectShown)).toBeNull();
  });

  it('stays the one that she has chosen since the page asked for its delivery', async () => {
    const app = await startApp({ customer: demoSignIns.member.email });
    const METHODS = 'POST /shipping/methods/applicable';
    // Holds back one answer with the shipping methods. With `patience` cut to 20 ms the page
    // request ends without it, which leaves a gap in which the shopper can choose an address.
    const release = app.world.hold(METHODS, { once: true });
    const impatience = jest.replaceProperty(patience, 'ms', 20);
    await app.request(actions.fetchProductDetailsPageRequest({ sku: productCode }));
    // Restored at once, so that the requests below run with the usual patience.
    impatience.restore();

    const addressData = app.select(selectUserDeliveryAddresses)?.at(-1);
    if (!addressData) throw new Error('The member needs an address');
    // The choice is made while the older delivery request is still open. Its answer, released
    // next, was asked for before the choice and must not replace it.
    await app.request(
      actions.saveAddressToSecureCheckoutShippingAddressRequest({ addressData, productCode }),
    );
    release();
    // An open request has no status yet, so this waits until the held answer has come in. The
    // reviews request after it gives the store one more full round on the same entry before the
    // state is read.
    await app.until(() => app.world.requests(METHODS).every(({ status }) => status));
    await app.request(actions.fetchProductDetailsReviewsRequest({ productCodes: [productCode] }));
    expect(
      app.select((state) => state.productDetails[productCode]?.deliveryShipping),
    ).toMatchObject({ addressFromAddressBook: { id: addressData.id } });
  });

  it('is shown with its delivery, though that comes after the page', async () => {
    const app = await startApp({ customer: demoSignIns.member.email });
    const release = app.world.hold('POST /shipping/methods/applicable', { once: true });
    const impatience = jest.replaceProperty(patience, 'ms', 20);
    await app.request(actions.fetchProductDetailsPageRequest({ sku: productCode }));
    impatience.restore();
    // Released only after the page request has ended, so the methods can reach the state only by
    // way of the late answer.
    release();
    // The wait is itself the assertion: if the methods never arrive, it does not end well and the
    // test fails.
    await app.until((state) => state.productDetails[productCode]?.deliveryShipping.methods);
  });

  it('can be chosen from those at hand while they are read again', async () => {
    const app = await startApp({ customer: demoSignIns.member.email });
    // Fills the address book before the next read is held. Without this first load the screen
    // would have nothing at hand to offer.
    await app.request(fetchDeliveryAddressesRequest());
    const release = app.world.hold('GET /customer/address');
    const { result } = await app
      .onRoute('productDetailsSelectAddress', { productCode })
      .renderHook('useProductDetailsSelectAddress');

    // Checked while the read is still held, so the three addresses come from the earlier load and
    // the refresh must not show as loading.
    expect(result.current).toMatchObject({ loading: false, addressBookData: { length: 3 } });
    // Lets the held call finish, so that none is left open when the test ends.
    release();
  });

  it('stays selected, with a message, when the change fails', async () => {
    const app = await startApp({ customer: demoSignIns.member.email });
    // Fails the saving of the address but not the reading of the list, so the screen loads
    // normally and the error comes from the select press.
    app.world.fail('PUT /cart/shipping', { status: 500 });
    const { result } = await app
      .onRoute('productDetailsSelectAddress', { productCode })
      .renderHook('useProductDetailsSelectAddress');
    await waitFor(() => expect(result.current.addressBookData).not.toBeNull());

    const [address] = result.current.addressBookData ?? [];
    // The item press marks the address and the select press saves it. They run in separate `act`
    // calls so that the second handler is taken from the render that already knows the selection.
    await act(() => (address ? result.current.onItemPress(address) : undefined));
    await act(() => result.current.onSelectPress());

    await waitFor(() => expect(result.current.snackBarProps.type).toBe('negative'));
    // The failure must not undo the selection, so that the shopper can press again without
    // choosing anew.
    expect(result.current.selectedItemId).toBe(address?.id);
  });
});
