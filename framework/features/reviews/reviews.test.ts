/*
 * Runs the reviews feature against a simulated backend: a test starts the app, scripts the backend
 * through app.world, sends requests and then reads selectors, hooks or the screen. Tests built on
 * startApp work with the store and single hooks, while those on renderApp go through the visible
 * screens. A scripted answer or failure has to be in place before the request it is meant for.
 * Where such a call returns a function, calling it lifts the effect again.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { selectIsProductReviewConfigExist } from '@framework/core/app/selectors';
import { navigationService } from '@framework/core/navigation/navigationService';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { signInWithEmailRequest } from '@framework/core/user/actions';
import { fetchOrdersRequest } from '@framework/features/orders/model/actions';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import type { World } from '@sandbox/world/World.ts';
import { renderApp, restartApp, startApp, type TestApp } from '@test/app';

import * as actions from './model/actions';
import { toFirstReviewStep } from './model/routes';
import * as selectors from './model/selectors';

const REVIEWS = '/products/bazaar-voice/reviews';
const productCode = EXAMPLE.bra;
/**
 * The fields are all strings, the rating and the consent included. The e-mail is that of the
 * newcomer, so tests that submit this review as it stands sign in as her, or override what they
 * need.
 */
const REVIEW = {
  productId: productCode,
  rating: '4',
  title: 'Lovely',
  reviewText: 'Soft and well made.',
  userNickname: 'Noor N',
  userEmail: demoSignIns.newcomer.email,
  dynamicOptions: '{}',
  fp: '',
  agreedToTermsAndConditions: 'true',
  userDate: '',
};

/**
 * Waits for the review settings, so that a test does not race their loading at startup. Without a
 * customer the app starts signed out. The test that makes this loading fail calls startApp itself.
 */
async function start(customer?: string) {
  const app = await startApp({ customer });
  await app.until(selectIsProductReviewConfigExist);
  return app;
}

/**
 * Resolves however the request ended, so the outcome has to be asserted separately. A request that
 * has not been dispatched yet counts as settled too.
 */
const settled = (app: TestApp, request: { type: string }) =>
  app.until((state) => !selectIsRequestLoading(request)(state));

test('a late page does not join the list of another product', async () => {
  const app = await start();
  await app.request(actions.fetchProductReviewsRequest({ productCode }));
  // Keeps the further page in flight while another product takes over the list. It is dispatched
  // without waiting for its outcome, which cannot come before release.
  const release = app.world.hold(`GET ${REVIEWS}/${productCode}`);
  await app.dispatch(actions.fetchMoreProductReviewsRequest({ productCode }));

  await app.request(actions.fetchProductReviewsRequest({ productCode: 'HK203-BLS' }));
  release();
  await settled(app, actions.fetchMoreProductReviewsRequest);

  // The 3 results belong to the second product alone; a late page that was appended would make the
  // list longer.
  expect(app.select(selectors.selectDetailedProductReviewsData)?.results).toHaveLength(3);
});

test('a further page joins the list with its reviewers', async () => {
  const app = await start();
  await app.request(actions.fetchProductReviewsRequest({ productCode }));
  await app.request(actions.fetchMoreProductReviewsRequest({ productCode }));

  const { results, includes } = app.select(selectors.selectDetailedProductReviewsData) ?? {};
  // Each added result must bring one entry in authors_order, and each id listed there needs its
  // record in authors.
  expect(includes?.authors_order).toHaveLength(results?.length ?? 0);
  expect(Object.keys(includes?.authors ?? {})).toEqual(
    expect.arrayContaining(includes?.authors_order ?? []),
  );
});

test('a list has its ratings though the start could not load the settings for reviews', async () => {
  // Scripted in prepare because the settings are asked for during startup, before the test has the
  // app in hand. With once, a later attempt to load them can succeed.
  const prepare = (world: World) => world.fail(`GET ${REVIEWS}/config`, { once: true });
  const app = await startApp({ prepare });
  await app.request(actions.fetchProductReviewsRequest({ productCode }));
  const list = app.select(selectors.selectPreparedDetailedProductReviewsData, productCode);
  expect(list?.averageRating).toBe(4.7);
});

test('her own reviews are paged without repeats', async () => {
  const app = await start(demoSignIns.member.email);
  await app.request(actions.fetchMyProductReviewsRequest());
  await app.request(actions.fetchMoreMyProductReviewsRequest());

  const names = app.select(selectors.selectTransformedMyReviews).map((row) => row.productInfo.name);
  // Twelve rows must carry a product name, and a review that came with both pages would shrink the
  // Set to 11.
  expect(names.filter(Boolean)).toHaveLength(12);
  expect(new Set(names).size).toBe(12);
});

test('her own reviews are asked for again after a failure', async () => {
  const app = await start(demoSignIns.member.email);
  // Set before the hook is rendered, since rendering it starts the first load. The failure applies
  // once, so the load asked for below gets through.
  app.world.fail(`GET /customer${REVIEWS}`, { status: 500, once: true });
  const { result } = await app.renderHook('useMyReviewsData');
  await app.until(() => !!result.current.errorTexts);

  await act(() => result.current.loadFirstPage());
  await settled(app, actions.fetchMyProductReviewsRequest);
  expect(result.current).toMatchObject({ errorTexts: null, totalReviews: 12 });
});

test('a vote counts once accepted, and outlasts a restart', async () => {
  const app = await start();
  await app.request(actions.fetchProductReviewsRequest({ productCode }));
  const reviewId = `${productCode}_0`;
  const vote = actions.submitProductReviewFeedbackRequest({
    reviewId,
    productCode,
    feedback: 'positive',
  });

  // The same vote is sent twice, refused and then accepted. The single entry expected at the end
  // shows that the refused attempt was not counted.
  app.world.fail(`PUT ${REVIEWS}/:id`, { status: 500, once: true });
  await expect(app.request(vote)).rejects.toMatchObject({ status: 500 });
  await app.request(vote);
  // Writes the state out before the restart; otherwise the reopened app could start from a state
  // without the vote.
  await app.persistor.flush();

  const reopened = await restartApp(app);
  expect(reopened.select((state) => selectors.selectVotedReviews(state, productCode))).toEqual([
    { reviewId, vote: 'positive', feedbacksCount: 5 },
  ]);
});

test('only products that the catalogue still holds can be reviewed', async () => {
  const app = await start(demoSignIns.newcomer.email);
  const productCodes = [productCode, EXAMPLE.discontinued];
  // She has not reviewed any.
  app.world.answer(`GET /customer${REVIEWS}/bulk`, '');
  await app.request(
    actions.fetchCustomerProductReviewsRequest({ productCodes, checkIfProductsAvailable: true }),
  );
  // The discontinued code is filtered out before the lookup, and the empty answer to that lookup
  // counts as no reviews, so one of the two codes is left.
  expect(app.select(selectors.selectProductsAvailableForReview)).toEqual([productCode]);
});

test('a list of her reviews that stays open while she writes one has it', async () => {
  const app = await start(demoSignIns.member.email);
  // The hook stays mounted during the submission, as an open list would. The total has to go from
  // 12 to 13 without the test asking for the list again.
  const { result } = await app.onRoute('myReviews').renderHook('useMyReviewsData');
  await waitFor(() => expect(result.current.totalReviews).toBe(12));
  await app.request(actions.submitProductReviewRequest(REVIEW));
  await waitFor(() => expect(result.current.totalReviews).toBe(13));
});

const photo = (uri: string) => ({ uri, fileName: uri, type: 'image/jpeg' });
/**
 * The same two objects are uploaded and withdrawn, because the saga matches a withdrawal to its
 * upload by object identity.
 */
const [first, second] = [photo('a.jpg'), photo('b.jpg')];

// The last column is the number of photos left to submit: deleting one of two leaves 1, while
// skipping the step or closing the flow abandons both uploads and leaves 0.
test.each([
  ['one is deleted', actions.withdrawPickedPhoto(first), 1],
  ['the step is skipped', actions.resetSubmitReviewStepDataByName('uploadedPhotos'), 0],
  ['the flow is closed', actions.resetSubmitReviewStepsData(), 0],
])('two photos upload while %s', async (_, withdrawal, kept) => {
  const app = await start(demoSignIns.newcomer.email);
  app.world.answer(`POST ${REVIEWS}/photo`, { Photo: { Sizes: { normal: { Url: 'url' } } } });

  // Both actions go out back to back, so the withdrawal comes while the photos are still
  // uploading. A saga that began to listen only after the uploads would miss it.
  await act(() => {
    app.store.dispatch(actions.uploadReviewPhotosRequest({ photos: [first, second] }));
    app.store.dispatch(withdrawal);
  });
  await settled(app, actions.uploadReviewPhotosRequest);

  expect(app.select(selectors.selectUploadedPhotosDataForSubmit)).toHaveLength(kept);
});

test('a review whose answer is lost is looked up, and not refused as a second one', async () => {
  const app = await start(demoSignIns.newcomer.email);
  const request = actions.submitProductReviewRequest(REVIEW);
  // The review arrives but its answer does not, and the lookup is cut off as well. The first
  // attempt therefore ends with status -1 and nobody knows whether the review was stored.
  app.world.loseAnswer(`POST ${REVIEWS}`, { once: true });
  const reconnect = app.world.drop(`GET /customer${REVIEWS}/bulk`);
  await expect(app.request(request)).rejects.toMatchObject({ status: -1 });
  reconnect();

  // An empty answer does not say that it has not arrived.
  const restore = app.world.answer(`GET /customer${REVIEWS}/bulk`, '');
  await expect(app.request(request)).rejects.toThrow();
  restore();

  // The lookup works again and finds the review, so this third attempt succeeds without sending:
  // three submissions, one POST.
  await app.request(request);
  expect(app.world.requests(`POST ${REVIEWS}`)).toHaveLength(1);

  // A new review is not listed until somebody has read it.
  app.world.answer(`GET /customer${REVIEWS}/bulk`, {});
  // This fresh answer lacks the review, yet it must not undo what the accepted submission has
  // recorded.
  await app.request(actions.fetchCustomerProductReviewsRequest({ productCodes: [productCode] }));
  const isReviewed = selectors.selectIsProductReviewSubmittedByTheUser;
  expect(app.select((state) => isReviewed(state, productCode))).toBe(true);
});

test('a review has her e-mail, though her profile could not be read as she signed in', async () => {
  const app = await startApp();
  const { email, password } = demoSignIns.newcomer;
  // Fails until restore is called, so the sign-in finishes without the profile. The submission
  // then has to fetch the e-mail itself and put it in place of the empty one from the form.
  const restore = app.world.fail('GET /customer');
  await app.request(signInWithEmailRequest({ login: email, password }));
  restore();
  await app.request(actions.submitProductReviewRequest({ ...REVIEW, userEmail: '' }));
  expect(app.world.requests(`POST ${REVIEWS}`)).toMatchObject([{ body: { userEmail: email } }]);
});

test('the answers go with the flow, however it is left', async () => {
  const app = await start(demoSignIns.newcomer.email);
  const { unmount } = await app
    .onRoute('reviewGeneralRating', { productsToReview: [{ productCode }] })
    .renderHook('useReviewGeneralRatingData');
  await settled(app, actions.fetchSubmitReviewConfigRequest);
  await app.dispatch(actions.updateProductReviewRating(4));

  // Unmounting covers whichever way she leaves. The rating of 4 stored just before has to be null
  // again.
  await unmount();
  expect(app.select(selectors.selectSubmittedProductRating)).toBeNull();
});

test('a ticked product that has been reviewed no longer enables Continue', async () => {
  const app = await start(demoSignIns.frequent.email);
  const productCodes = ['HB108-NVY', 'HS302-BRG'];
  await app.request(
    actions.fetchCustomerProductReviewsRequest({ productCodes, checkIfProductsAvailable: true }),
  );
  const { result } = await app
    .onRoute('myOrdersSubmitReviews', { orderId: '708' })
    .renderHook('useMyOrdersSubmitReviewsData');
  await app.until(() => result.current.products.length > 0);

  const [bra] = result.current.products;
  await act(() => bra && result.current.onProductPress(bra));
  expect(result.current.isSubmitButtonDisabled).toBe(false);
  // Dispatched directly, as if the review had been sent from elsewhere while this screen was open.
  // The product stays ticked by her, but the tick must no longer count.
  await app.dispatch(actions.submitProductReviewSuccess({ productCode: 'HB108-NVY' }));
  expect(result.current.isSubmitButtonDisabled).toBe(true);
});

test('the choice of products to review closes once none is left', async () => {
  const app = await renderApp({ customer: demoSignIns.frequent.email });
  await app.request(fetchOrdersRequest());
  await app.until(selectors.selectProductsAvailableForReview);
  await act(() =>
    navigationService.navigate('myOrdersSubmitReviews', { orderId: '706', orderNumber: '' }),
  );
  // findByRole accepts exactly one match, so this order has to offer a single product. Reviewing
  // that one empties the choice.
  await fireEvent.press(await screen.findByRole('checkbox'));
  await app.dispatch(actions.submitProductReviewSuccess({ productCode: 'HS301-PST' }));
  await waitFor(() =>
    expect(navigationService.getIsScreenPresentInNavigation('myOrdersSubmitReviews')).toBe(false),
  );
});

const product = { productCode, styleCode: '', productImageUrl: '', productTitle: '' };
const params = { productsToReview: [product] };
const openFlow = () =>
  act(() => navigationService.navigate('submitReview', toFirstReviewStep(params)));

// A rating of 0 is falsy and skips the middle part, so the lookup is released right after the flow
// opens. With 4, it is released only once she has rated.
test.each([
  ['at once', 0],
  ['though she learns it late, with a rating given', 4],
])('she is told %s that she has reviewed a product already', async (_, rating) => {
  const app = await renderApp({ customer: demoSignIns.newcomer.email });
  app.world.answer(`GET /customer${REVIEWS}/bulk`, {
    includes: { products: { [productCode]: {} } },
  });
  const release = app.world.hold(`GET /customer${REVIEWS}/bulk`);
  await openFlow();
  if (rating) {
    // The lookup is still held here, so finding the indicator shows that the flow does not wait
    // for it indefinitely.
    await screen.findByTestId('ratingIndicator');
    await app.dispatch(actions.updateProductReviewRating(rating));
  }
  release();
  await screen.findByText('You have already reviewed this product');
});

/**
 * Leaves the app on a failed first submission and returns the Retry element. The 500 applies once,
 * so the next press gets the backend's real reply. Only the nickname is typed; the other answers
 * are dispatched.
 */
async function failToSubmit(app: TestApp, nickname: string) {
  await openFlow();
  await app.dispatch(actions.updateProductReviewSummary({ summary: 'Lovely', body: 'Soft.' }));
  await app.dispatch(actions.updateProductReviewRating(4));
  await act(() => navigationService.navigate('reviewSubmission', params));
  await fireEvent.changeText(await screen.findByTestId('nicknameInput_input'), nickname);
  app.world.fail(`POST ${REVIEWS}`, { status: 500, once: true });
  await fireEvent.press(screen.getByText('Submit Review'));
  return screen.findByText('Retry');
}

test('Back from a retry that is then accepted leaves nothing to send again', async () => {
  const app = await renderApp({ customer: demoSignIns.newcomer.email });
  const retry = await failToSubmit(app, 'Noor N');
  // Keeps the retry in flight so that she can go back before it is accepted. The flow must then
  // leave the navigation, or the accepted review could be submitted again.
  const release = app.world.hold(`POST ${REVIEWS}`);
  await fireEvent.press(retry);
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  release();
  await screen.findByText('Thank you for your review!');
  await waitFor(() =>
    expect(navigationService.getIsScreenPresentInNavigation('submitReview')).toBe(false),
  );
});

test('a retry that is refused for its nickname leads back to that', async () => {
  const app = await renderApp({ customer: demoSignIns.newcomer.email });
  // The first attempt fails with 500 whatever the nickname is, so its refusal appears only on this
  // retry. The form with its submit button has to be back afterwards.
  await fireEvent.press(await failToSubmit(app, 'Mariam'));
  await screen.findByText('The nickname is already in use.');
  expect(screen.getByText('Submit Review')).toBeOnTheScreen();
});
