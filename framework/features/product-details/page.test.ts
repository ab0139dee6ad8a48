/*
 * Tests the product page against a simulated backend and device, at three depths: pure functions,
 * the page's hooks and store, and the whole app with its navigation. The helpers open a product in
 * one of these ways, after which a test bends the world by holding, failing or answering a route
 * and checks the state, the screen or the events sent. Order matters throughout: a route has to be
 * disturbed before the request that should meet it, and a held request stays pending until its
 * release is called.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import { navigationService } from '@framework/core/navigation/navigationService';
import type { RootState } from '@framework/core/registry';
import { editDeliveryAddressRequest, signInWithEmailRequest } from '@framework/core/user/actions';
import { addItemToShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartItemsCount } from '@framework/features/bag/model/selectors';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { findProduct } from '@sandbox/data/catalogue/products.ts';
import { setStock } from '@sandbox/data/catalogue/stock.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { World } from '@sandbox/world/World.ts';
import { fontFiles } from '@src/theme/fontFiles';
import { renderApp, startApp, type TestApp } from '@test/app';
import { ADDRESS } from '@test/checkout';
import { device } from '@test/kits';

import type { PageRequest } from './hooks/page/types';
import * as actions from './model/actions';
import { replaceHtmlTagsInString } from './model/attributes';
import { mergePreloadedProduct } from './model/display';
import { selectIsPdpPreaccessMode } from './model/earlyAccessSelectors';
import { selectProductDetails } from './model/selectors';
import type { ProductDetailRouteParams } from './model/types';

/**
 * Narrows a value for the compiler and fails loudly when it is missing. Inside waitFor the throw
 * means "try again", which is how openPage waits for its data. Zero and an empty string count as
 * missing too.
 */
const present = <Value>(value: Value | null | undefined): Value => {
  if (!value) throw new Error('Not there yet');
  return value;
};

const styleOf = (sku: string) => findProduct(sku)?.style.code;
/**
 * The same path serves several purposes, told apart by the context in the query, so a test can
 * fail the chips and leave the page itself working.
 */
const PAGE = 'POST /products/list?context=pdp';
const CHIPS = 'POST /products/list?context=amasty-labels';
/**
 * Names the branch and the key under which one product page keeps its state. Requests sent with it
 * are read back through selectProductDetails with the same sku.
 */
const addressOf = (reducerId: string) =>
  ({ stateBranchName: 'productDetails', reducerId }) as const;
/**
 * Gives the parameters of the events with this name in the order they were sent, so comparing with
 * an array checks their number as well as their content.
 */
const sent = (name: string) =>
  device.sent.firebase.events.filter((event) => event.name === name).map(({ params }) => params);

/**
 * Runs the page's main hook without its screen. The returned page stays live and changes with each
 * render, while product is a snapshot of the first data. Options are spread last, so a test may
 * replace even the product or style code.
 */
async function openPage(app: TestApp, sku: string, options?: Partial<PageRequest>) {
  const { result } = await app
    .onRoute('productDetail', { sku, owner: sku })
    .renderHook('useProductData', { productCode: sku, styleCode: styleOf(sku), ...options });
  const product = await waitFor(() => present(result.current.data));
  return { page: result, product };
}

/**
 * Opens the product inside the home tab of a fully rendered app. Navigation has to be ready first,
 * hence the wait before the dispatch.
 */
async function openScreen(app: TestApp, sku: string, more?: Partial<ProductDetailRouteParams>) {
  await app.until(navigationService.getCurrentStateData);
  const params = { sku, styleCode: styleOf(sku), ...more };
  await act(() =>
    navigationService.dispatch(CommonActions.navigate('home', { screen: 'productDetail', params })),
  );
}

/**
 * Loads a product's raw record into the store without a page around it, for tests that alter the
 * record or send further requests for it.
 */
async function loadRecord(app: TestApp, sku: string) {
  await app.request(
    actions.fetchProductDetailsPageRequest({ sku, styleCode: styleOf(sku) }, addressOf(sku)),
  );
  return present(app.select((state) => selectProductDetails(state, sku).data));
}

test('the page reports its own add to the bag, and no one else’s', async () => {
  const app = await startApp();
  const { page, product } = await openPage(app, EXAMPLE.sized);
  const variantCode = present(product.sizeItems[0]?.productVariantCode);

  // This add goes straight to the store, not through the page. The single add_to_cart event
  // expected below, with the sized variant, proves that the page kept silent about it.
  await app.request(
    addItemToShoppingCartRequest({
      productCode: EXAMPLE.simple,
      productVariantCode: EXAMPLE.simple,
      type: 'simple',
      quantity: 1,
    }),
  );
  await act(() => page.current.addProductToCart(EXAMPLE.sized, variantCode));

  await waitFor(() =>
    expect(sent('add_to_cart')).toMatchObject([{ items: [{ item_variant: variantCode }] }]),
  );
  expect(sent('view_item')).toHaveLength(1);
});

test('another tab’s page of the product keeps its own colour', async () => {
  const app = await startApp();
  // Unlike openPage, this passes no owner, since both pages show the same sku and must not be made
  // to share one state by the test itself.
  const open = async () => {
    const params = { sku: EXAMPLE.twoSeasons };
    const { result } = await app
      .onRoute('productDetail', params)
      .renderHook('useProductData', { productCode: params.sku, styleCode: styleOf(params.sku) });
    const product = await waitFor(() => present(result.current.data));
    return { page: result, colours: product.styleRelatedProductsItems };
  };
  const first = await open();
  const other = present(first.colours.find((each) => each.productCode !== EXAMPLE.twoSeasons));
  // The first page changes colour before the second opens. Were their state shared, the second
  // would start in the other colour, or its opening would set the first one back.
  await act(() => first.page.current.setProductCode(present(other.productCode)));

  const second = await open();
  expect(second.page.current.currentProductCode).toBe(EXAMPLE.twoSeasons);
  expect(first.page.current.currentProductCode).toBe(other.productCode);
});

test('a slow add keeps only its own page busy', async () => {
  const app = await startApp();
  const { page } = await openPage(app, EXAMPLE.simple);
  const { page: next } = await openPage(app, EXAMPLE.fragrance);
  // The held request never answers during this test, so the add stays in progress while both pages
  // are compared.
  app.world.hold('POST /cart/items');
  await act(() => page.current.addProductToCart(EXAMPLE.simple, EXAMPLE.simple));

  expect(page.current.addToCartLoading).toBe(true);
  expect(next.current.addToCartLoading).toBe(false);
});

test('a refused add is reported with its reason', async () => {
  const app = await startApp();
  const { page } = await openPage(app, EXAMPLE.simple);
  // The stock runs out after the page has loaded, so the page still takes the product for
  // available and the refusal comes from the add itself.
  setStock(app.world, EXAMPLE.simple, 0);
  await act(() => page.current.addProductToCart(EXAMPLE.simple, EXAMPLE.simple));

  await waitFor(() =>
    expect(sent('e_error_pdp_addtocartfailed')).toMatchObject([
      { error_code: `itemvariant_${EXAMPLE.simple}` },
    ]),
  );
  expect(sent('e_error_outofstock_pdp')).toHaveLength(1);
  expect(sent('add_to_cart')).toEqual([]);
});

test('her saved size is chosen in her preferred colour, and another colour clears it', async () => {
  const app = await startApp();
  const other = present(
    (await openPage(app, EXAMPLE.twoSeasons)).product.styleRelatedProductsItems.find(
      ({ productCode }) => productCode !== EXAMPLE.twoSeasons,
    ),
  );
  // The page opens in the other colour on purpose: it has to move to the preferred one by its
  // English name, and there join band 34 and cup B into the size 34B.
  const { page } = await openPage(app, present(other.productCode), {
    preferredColors: [present(findProduct(EXAMPLE.twoSeasons)).colour.name.en],
    predefinedProductVariantAttributes: [
      { code: 'band_size', name: '34' },
      { code: 'cup_size', name: 'B' },
    ],
  });

  await waitFor(() => expect(page.current.currentProductCode).toBe(EXAMPLE.twoSeasons));
  const chosen = page.current.data?.sizeItems.find(
    (size) => size.productVariantCode === page.current.currentProductVariantCode,
  );
  expect(chosen).toMatchObject({ attribute_name: '34B', disabled: false });

  await act(() => page.current.setProductCode(present(other.productCode)));
  expect(page.current.currentProductVariantCode).toBeNull();

  // Loading again must not bring the saved size or the preferred colour back, because she has
  // since chosen a colour herself.
  await act(() => page.current.fetchData());
  await waitFor(() => expect(page.current.loading).toBe(false));
  expect(page.current).toMatchObject({
    currentProductCode: other.productCode,
    currentProductVariantCode: null,
  });
});

test('a product without sizes has its variant chosen, however many seasons it comes from', async () => {
  const app = await startApp();
  const sku = EXAMPLE.noSize;
  const record = await loadRecord(app, sku);
  const variant = present(record.variants?.[0]);
  // Two variants that differ in product code alone stand for one product sold over two seasons. A
  // rule that picks the variant only when there is exactly one would choose nothing here.
  const data = { ...record, variants: [variant, { ...variant, product_code: 'LAST-SEASON' }] };
  const { page } = await openPage(app, sku);
  // The altered record goes in after the page has finished loading, as the page's own answer would
  // otherwise replace it. Spreading the current details keeps the rest of the state.
  await app.dispatch(
    actions.fetchProductDetailsPageSuccess(
      { ...app.select((state) => selectProductDetails(state, sku)), data },
      addressOf(sku),
    ),
  );

  await act(() => page.current.setProductCode(sku));
  expect(page.current.isQuantitySelectorEnabled).toBe(true);
  expect(page.current.currentProductVariantCode).toBe(
    present(page.current.data?.sizeItems[0]?.productVariantCode),
  );
});

test('a sold-out simple product without a colour item counts as sold out', async () => {
  const app = await startApp();
  const { product } = await openPage(app, EXAMPLE.soldOutSimple);
  // Without colour items there is no stock to read from them, so both flags have to come from the
  // product itself.
  const { result } = await app.renderHook('useCurrentSize', {
    data: { ...product, styleRelatedProductsItems: [] },
  });
  expect(result.current).toMatchObject({
    isCurrentVariantOutOfStock: true,
    allVariantsOutOfStock: true,
  });
});

test('a colour without any reviews takes the ratings from no other', async () => {
  const app = await startApp();
  const { product_code: sku } = await loadRecord(app, EXAMPLE.bra);
  app.world.answer(`GET /products/bazaar-voice/reviews/${EXAMPLE.simple}`, '');
  const productCodes = [EXAMPLE.simple, EXAMPLE.sized];
  // Both codes are asked for in one request. The one without reviews has to end as null, and must
  // not take over the total that belongs to the other.
  await app.request(actions.fetchProductDetailsReviewsRequest({ productCodes }, addressOf(sku)));

  // Those of her own product's other colours can come between.
  await waitFor(() =>
    expect(app.select((state) => selectProductDetails(state, sku).reviews)).toMatchObject({
      [EXAMPLE.simple]: null,
      [EXAMPLE.sized]: { total_results: expect.any(Number) },
    }),
  );
});

test('two open products each get their promotions and recommendations', async () => {
  const app = await startApp();
  const records = [await loadRecord(app, EXAMPLE.bra), await loadRecord(app, EXAMPLE.fragrance)];

  // All four requests start in one go, with no wait between the products. If a newer request
  // cancelled an older one of its type without regard to the address, the first product would
  // never get its lists.
  await act(() => {
    for (const data of records) {
      const sku = data.product_code;
      app.store.dispatch(actions.fetchProductPromotionsRequest({ sku, data }, addressOf(sku)));
      app.store.dispatch(
        actions.fetchProductDetailsPageRecommendationsRequest(
          { sku, currentProductCode: sku },
          addressOf(sku),
        ),
      );
    }
  });

  // There is no expect here: the wait itself fails if either product is left without promotions or
  // recommendations.
  await app.until((state) =>
    records
      .map(({ product_code }) => selectProductDetails(state, product_code))
      .every(({ promotions, recommendations }) => promotions.length && recommendations),
  );
});

test('early access that is switched off does not hold a product back', async () => {
  const app = await startApp();
  const sku = EXAMPLE.topTierPreAccess;
  const record = await loadRecord(app, sku);
  const isPreAccess = (state: RootState) => selectIsPdpPreaccessMode(state, sku);
  // Checked first to show that the record does hold the product back, so that the false at the end
  // can come from the switch alone.
  expect(app.select(isPreAccess)).toBe(true);

  // Everything else in the early access data stays as it was, dates and tiers included, and just
  // the enabled flag is turned off.
  const data = {
    ...record,
    preview_preaccess_data: {
      ...present(record.preview_preaccess_data),
      preview_preaccess_enabled: false,
    },
  };
  await app.dispatch(
    actions.fetchProductDetailsPageSuccess(
      { ...app.select((state) => selectProductDetails(state, sku)), data },
      addressOf(sku),
    ),
  );
  expect(app.select(isPreAccess)).toBe(false);
});

test('a shared product travels with its address', async () => {
  const { page, product } = await openPage(await startApp(), EXAMPLE.sized);
  await act(() => page.current.handleSharePress());
  expect(device.sent.shared).toMatchObject([
    { message: `${product.name}\n${present(product.productUrl)}` },
  ]);
});

test('the picture already on show stays first, until the colour changes', async () => {
  const { product } = await openPage(await startApp(), EXAMPLE.sized);
  const loaded = { ...product, mediaItems: ['large/front.jpg', 'large/back.jpg'] };
  const card = { ...product, mediaItems: ['small/back.jpg'] };

  // The card's small picture leads, and the large one with the same file name is dropped so that
  // it does not show twice: small/back.jpg replaces large/back.jpg, and large/front.jpg follows.
  expect(mergePreloadedProduct(card, loaded)?.mediaItems).toEqual([
    'small/back.jpg',
    'large/front.jpg',
  ]);
  // For another colour the card's picture would be wrong, so the loaded product comes back
  // untouched, as the very same object.
  expect(mergePreloadedProduct({ ...card, currentProductCode: 'other' }, loaded)).toBe(loaded);
});

test('the chips of one colour never label another', async () => {
  const app = await startApp();
  const lift = app.world.answer(CHIPS, [{ amasty_labels: [{ txt: 'New' }] }]);
  const { page, product } = await openPage(app, EXAMPLE.sized);
  await waitFor(() => expect(page.current.data?.chipsTags).toEqual(['New']));

  lift();
  // The chips of the next colour fail to load, which leaves the page with none of its own. It has
  // to show an empty list then, not the "New" of the colour before.
  app.world.fail(CHIPS);
  const other = product.styleRelatedProductsItems[1]?.productCode;
  await act(() => page.current.setProductCode(present(other)));
  expect(page.current.data?.chipsTags).toEqual([]);
});

test('an empty answer counts for no details of a product', async () => {
  const app = await startApp();
  app.world.answer('POST /products/list?context=product-dynamic-attributes', '');
  const request = actions.fetchProductDetailsInfoRequest({ productCode: EXAMPLE.sized });
  // What matters is that the request fails instead of passing for a loaded product; the reason it
  // gives is left open.
  await expect(app.request(request)).rejects.toBeDefined();
});

test('a text loses its tags with their attributes, and shows the signs that it has in HTML', () => {
  // The sign in "< 40" survives because a space follows it, so it opens no tag, while &amp;
  // becomes a plain & and the line break leaves no second space.
  expect(replaceHtmlTagsInString('<p class="x">Silk &amp; lace<br/> for sizes < 40</p>')).toBe(
    'Silk & lace for sizes < 40',
  );
});

test('an add that fails after she has left the page is told of wherever she is', async () => {
  const app = await renderApp();
  await openScreen(app, EXAMPLE.simple);
  const release = app.world.hold('POST /cart/items');
  // Hold and failure work together: the request waits until release and fails then, by which time
  // she has already gone back from the page.
  app.world.fail('POST /cart/items');
  await fireEvent.press(await screen.findByTestId('similarCarousel_productCardPLP1AddToBagButton'));
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  release();
  expect(await screen.findByText(/^Something went wrong while adding/)).toBeTruthy();
});

it('closes the sheet that follows an add when it has nothing to offer', async () => {
  const app = await renderApp();
  await openScreen(app, EXAMPLE.simple);
  // A press on a disabled button does nothing, so the test waits until the page is ready to sell.
  await waitFor(() => expect(screen.getByText('Add to bag')).toBeEnabled());
  app.world.fail('POST /products/search/sku');
  // Both sources of recommendations fail, so the sheet has nothing to show. It has to close, and
  // the news of the add moves to the app's own snackbar.
  app.world.fail('POST /customer/dy/choose');
  await fireEvent.press(screen.getByText('Add to bag'));
  const told = within(await screen.findByTestId('appSnackbar_snackbarContent'));
  expect(told.getByText('Item added to the shopping bag.')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('Want to complete your look?')).toBeNull());
});

it('does not tell of an add again once she has gone on to her bag', async () => {
  const app = await renderApp();
  await openScreen(app, EXAMPLE.simple);
  await waitFor(() => expect(screen.getByText('Add to bag')).toBeEnabled());
  app.world.fail('POST /products/search/sku');
  app.world.fail('POST /customer/dy/choose');
  // Held as well as failing, so that the sheet is still open with its "View bag" button when she
  // presses it. The failure arrives after she has left.
  const release = app.world.hold('POST /customer/dy/choose');
  await fireEvent.press(screen.getByText('Add to bag'));
  await fireEvent.press(await screen.findByText('View bag'));
  release();
  // The sheet has to be gone before the snackbar is looked for, as it is the closing of an empty
  // sheet that could bring the message up again.
  await waitFor(() => expect(screen.queryByText('Want to complete your look?')).toBeNull());
  expect(screen.queryByTestId('appSnackbar_snackbarContent')).toBeNull();
});

it('does not open the sheet that follows an add once she is back from another tab', async () => {
  const app = await renderApp();
  await openScreen(app, EXAMPLE.simple);
  const release = app.world.hold('POST /cart/items');
  await waitFor(() => expect(screen.getByText('Add to bag')).toBeEnabled());
  await fireEvent.press(screen.getByText('Add to bag'));
  await act(() => navigationService.navigate('search', { screen: 'productCategories' }));
  release();
  // The count proves that the add went through while she was on the other tab, so the sheet's
  // absence later is not just a matter of an unfinished request.
  await app.until((state) => selectShoppingCartItemsCount(state) > 0);
  await act(() => navigationService.navigate('home'));
  // She still learns of the add on her return, through the message alone.
  expect(await screen.findByText('Item added to the shopping bag.')).toBeTruthy();
  expect(screen.queryByText('Want to complete your look?')).toBeNull();
});

describe('with patience cut short', () => {
  beforeEach(() => {
    // Tests share this object, so the shortened wait has to be undone after each one, or later
    // tests would give up on slow answers after 20 ms.
    patience.ms = 20;
  });
  afterEach(() => {
    patience.ms = 3000;
  });

  it('recommends products though the personalisation SDK stays silent', async () => {
    const app = await startApp({
      // The toggle sends the request to the SDK instead of the API, and the device then never
      // answers. Recommendations can arrive only once the page stops waiting for it.
      prepare(world) {
        world.setToggles({ isFeatureDyApiEnabled: false });
        device.dynamicYield.answers = false;
      },
    });
    const sku = EXAMPLE.sized;
    const payload = { sku, category: 'Nightwear', currentProductCode: sku };
    app.store.dispatch(
      actions.fetchProductDetailsPageRecommendationsRequest(payload, addressOf(sku)),
    );
    await app.until((state) => selectProductDetails(state, sku).recommendations);
  });

  const METHODS = 'POST /shipping/methods/applicable';
  // Each row holds a test title and a change to the world. The first fails a single request, so
  // the next one succeeds; the second answers without any methods. Both have to end on the
  // delivery sheet.
  it.each<[string, (world: World) => void]>([
    [
      'asks again for the delivery methods that the page has gone on without',
      (world) => world.fail(METHODS, { once: true }),
    ],
    [
      'lets her choose another address when nothing is delivered to hers',
      (world) => world.answer(METHODS, [{ shipping_methods: null }]),
    ],
  ])('%s', async (_, disturb) => {
    const app = await renderApp();
    // Applied before the product opens, so that the page's own first request for the methods is
    // the one that meets it.
    disturb(app.world);
    await openScreen(app, EXAMPLE.simple);
    await fireEvent.press(await screen.findByTestId('deliveryShippingInfo'));
    expect(await screen.findByTestId('deliveryInformation')).toBeTruthy();
  });
});

it('asks for the delivery methods again once she has moved the address that she chose', async () => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await openScreen(app, EXAMPLE.simple);
  await fireEvent.press(await screen.findByTestId('deliveryShippingInfo'));
  await fireEvent.press(await screen.findByText(/Gulf Road/));
  await fireEvent.press(await screen.findByText(/Pearl Street/));
  await fireEvent.press(screen.getByText('Select'));
  await screen.findByTestId('deliveryInformation');
  // The edit goes through the store, as it would from another screen. The page has to notice that
  // its chosen address now differs and ask again.
  await app.request(editDeliveryAddressRequest({ ...ADDRESS, street: ['Spice Lane'], id: 2 }));
  await waitFor(() =>
    expect(app.world.requests('POST /shipping/methods/applicable').at(-1)).toMatchObject({
      body: { address: { custom_attributes: ADDRESS.custom_attributes } },
    }),
  );
  await screen.findByText(/Spice Lane/);
});

it('delivers to her first address once she has added it', async () => {
  const app = await renderApp({ customer: demoSignIns.newcomer.email });
  await openScreen(app, EXAMPLE.simple);
  await fireEvent.press(await screen.findByTestId('deliveryShippingInfo'));
  await screen.findByTestId('deliveryInformation');
  const params = { productCode: EXAMPLE.simple, addressData: ADDRESS };
  // Opens the address screen with the new address as a parameter, and waits for it to be listed
  // before going back to the product.
  await act(() => navigationService.navigate('productDetailsSelectAddress', params));
  await screen.findByTestId('address1');
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  const row = within(await screen.findByTestId('deliveryAddressRow'));
  expect(await row.findByText(/Kuwait$/)).toBeTruthy();
});

it('keeps a product on show, and its picture enlarged, though it cannot be read again once she has signed in', async () => {
  const app = await renderApp({
    // With pinch-to-zoom switched off, a press on a picture opens the separate enlarged view whose
    // close button is looked for at the end.
    prepare: (world) => world.setToggles({ isFeaturePDPImagesPinchToZoomEnabled: false }),
  });
  await openScreen(app, EXAMPLE.sized);
  await screen.findByTestId('productDetailsCard_coloursItem2');
  await fireEvent.press(screen.getByTestId('productImages_slide1'));
  app.world.fail(PAGE);
  const { email: login, password } = demoSignIns.member;
  await app.request(signInWithEmailRequest({ login, password }));
  // Signing in makes the page load again. Waiting for the 500 makes sure that this second load has
  // really failed before the screen is checked.
  await waitFor(() => expect(app.world.requests(PAGE).map(({ status }) => status)).toContain(500));
  expect(screen.getByTestId('sizeSelector')).toBeTruthy();
  expect(screen.getByTestId('zoomImages_close')).toBeTruthy();
});

it('marks the first picture once a product has loaded anew, as its slider starts again there', async () => {
  const app = await renderApp();
  await openScreen(app, EXAMPLE.sized);
  await waitFor(() => expect(screen.getByText('Add to bag')).toBeEnabled());
  // An offset of 100 in a list 100 wide puts the slider on its second picture, so the first dot
  // loses its mark.
  const [contentOffset, layoutMeasurement] = [{ x: 100 }, { width: 100 }];
  await fireEvent.scroll(screen.getByTestId('productImages_list'), {
    nativeEvent: { contentOffset, layoutMeasurement },
  });
  const isFirstMarked = () =>
    within(screen.getByTestId('productImages')).getAllByTestId(/^pageControl_selected/)[0]?.props
      .testID === 'pageControl_selected=true';
  expect(isFirstMarked()).toBe(false);

  const { email: login, password } = demoSignIns.member;
  await app.request(signInWithEmailRequest({ login, password }));
  // One request comes from opening the page and one from signing in. The count shows that the
  // second was sent, and the wait on the loading flags shows that it has ended.
  await waitFor(() => expect(app.world.requests(PAGE)).toHaveLength(2));
  await app.until(({ loading }) =>
    Object.keys(loading).every(
      (key) => !key.startsWith('FETCH_PRODUCT_DETAILS_PAGE') || !loading[key]?.default,
    ),
  );
  expect(isFirstMarked()).toBe(true);
});

it('leads from a product that cannot be loaded to the search, and leaves its tab as it is', async () => {
  const app = await renderApp();
  app.world.fail(PAGE);
  await openScreen(app, EXAMPLE.sized);
  await fireEvent.press(await screen.findByTestId('detailsHeader_search'));
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('productSearch');
  // Going back to the home tab has to find the product still there, which shows that the search
  // opened without replacing it.
  await act(() => navigationService.navigate('home'));
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('productDetail');
});

it('does not fetch her from another tab to the review that a link has asked for', async () => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  const release = app.world.hold(PAGE);
  await openScreen(app, EXAMPLE.sized, { pageAction: { name: 'openWriteReview' } });
  await act(() => navigationService.navigate('search', { screen: 'productCategories' }));
  release();
  // The product has arrived by now, so a page that acted on its link from the background would
  // already have pulled her away from the categories.
  await app.until(({ productDetails }) => Object.values(productDetails).some((page) => page?.data));
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('productCategories');

  await act(() => navigationService.navigate('home'));
  // Back on the product, the page has to respond to her own press as usual and lead to its
  // reviews.
  await fireEvent.press(await screen.findByText('Reviews'));
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('detailedProductReview');
});

it('names a fragrance’s description in Arabic, and writes descriptions in a font that the app has', async () => {
  const app = await renderApp({ language: 'ar' });
  await app.until(navigationService.getCurrentStateData);
  const params = { productCode: EXAMPLE.fragrance, productType: 'simple' };
  await act(() => navigationService.navigate('productDetailInfo', params));
  await screen.findByText('وصف العطر');

  const { result } = await app.renderHook('useProductDetilaInfoCssStyles');
  // Takes the family name out of the generated CSS. If no quoted name is found, family is
  // undefined and the check below fails, as it does for a font that the app does not bundle.
  const [, family] = /font-family: "([^"]+)"/.exec(result.current) ?? [];
  expect(Object.keys(fontFiles)).toContain(family);
});
