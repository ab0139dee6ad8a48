/*
 * Checks the fit feature mostly through a started app: requests go through the real store and
 * sagas to a simulated server, which can fail, hold or replace an answer. The first two tables
 * call the size functions directly. The main concern after that is ownership, meaning what a guest
 * saved, when it passes to her account and what stays on the phone if that is interrupted. The
 * order of steps matters, because a failure or a hold must be in place before the request it is
 * meant for.
 */
import { navigationService } from '@framework/core/navigation/navigationService';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { logoutRequest, signInWithEmailRequest } from '@framework/core/user/actions';
import { selectIsGuestAuthorized, selectIsUserAuthorized } from '@framework/core/user/selectors';
import { fetchShopCategoriesRequest } from '@framework/features/catalogue/model/actions';
import { selectConfigurablePageError } from '@framework/features/content/model/selectors';
import { injectNetworkService } from '@framework/services/inject';
import { idleSnackbar } from '@framework/ui/hooks/idle';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp, restartApp, startApp, type TestApp } from '@test/app';
import { act, screen, waitFor } from '@testing-library/react-native';

import * as actions from './model/actions';
import { EVALUATE_BRA_VALUES, prepareMyFitEvaluateMyBraSize } from './model/evaluation';
import * as selectors from './model/selectors';
import { getSelectedSizeAvailableStatus, joinBandAndCup } from './model/sizes';

const { email, password } = demoSignIns.member;
/**
 * Has neither a cup nor a unit, so the code has to manage with the band and "34B".
 */
const size = { band_size_value: '34', bra_size: '34B' };
const style = { bra_type: 'Wired', padding: 'Push-Up' };
/**
 * The middle one of three steps, with callbacks that do nothing. Tests that need the last step or
 * a callback override these.
 */
const FINDER = {
  activeStepperIndex: 1,
  totalSteps: 3,
  onGoToNextStep: () => {},
  onGoToResult: () => {},
};
const stylesOf = (app: TestApp) => app.select(selectors.selectMyFitStylesByLanguage);

// The band and cup can move in opposite directions: 34C becomes 36B or 32DD. The last two rows are
// the edges: 38 is the largest band on offer and stays, and 44G is on neither list and comes back
// unchanged.
it.each([
  ['34', 'C', 'less1', 'middleHooks', 'rightCup', '36B'],
  ['34', 'C', 'moreThan2', 'middleHooks', 'tightCup', '32DD'],
  ['34', 'C', 'less1', 'loosestHooks', 'looseCup', '36C'],
  ['38', 'B', 'less1', 'middleHooks', 'looseCup', '38A'],
  ['44', 'G', 'less1', 'middleHooks', 'rightCup', '44G'],
])(
  'a worn %s%s with %s, %s and %s suggests %s',
  (band, cup, selectedBandsId, selectedHooksId, selectedCupsId, suggestion) => {
    const option = (value: string) => ({
      value,
      attribute_name: value,
      attribute_title: '',
      disabled: false,
    });
    // joinBandAndCup makes the worn size here just as it does for the size options, with the band
    // as value and the cup as related attribute.
    const { bra_size } = prepareMyFitEvaluateMyBraSize({
      evaluateBraValues: EVALUATE_BRA_VALUES,
      bandSizes: ['32', '34', '36', '38'],
      cupSizes: ['A', 'B', 'C', 'D', 'DD'],
      selectedBraSize: joinBandAndCup(option(band), option(cup)),
      selectedBandsId,
      selectedHooksId,
      selectedCupsId,
      selectedStrapsId: 'rightStrap',
    });
    expect(bra_size).toBe(suggestion);
  },
);

// The first row measures 33 but wears "34B", so band 34 is looked up. The second derives cup B,
// which is not among ["C"]. The third has no cup, which is fine where the market has no cup
// attribute.
it.each([
  [{ band_size_value: '33', bra_size: '34B', unit: 'INCHES' }, ['B'], true],
  [size, ['C'], false],
  [{ band_size_value: '34', bra_size: '34' }, undefined, true],
])('%j among the cups %j is offered: %s', (saved, cups, isOffered) => {
  const name = { en: '', ar: '' };
  const attribute = (availableOptions: string[]) => ({ code: '', name, availableOptions });
  // The titles can be empty because availability depends on the options alone. Undefined cups
  // leave the secondary attribute out altogether.
  const market = {
    title: name,
    primaryAttribute: attribute(['34']),
    secondaryAttribute: cups && attribute(cups),
  };
  expect(getSelectedSizeAvailableStatus(market, saved)).toBe(isOffered);
});

it("carries a guest's fit into her account, also when the first try fails", async () => {
  let app = await startApp();
  await app.request(actions.addMyFitSizeRequest(size));
  await app.request(actions.addMyFitStylesRequest(style));

  // Only the saving of styles fails, so the sign-in itself succeeds and the handover is left due.
  const recover = app.world.fail('POST /customer/styles');
  await app.request(signInWithEmailRequest({ login: email, password }));
  await app.until(selectors.selectIsMyFitMergeDue);
  // The restart shows that the due handover and the guest's size are read back from storage and
  // not just held in memory.
  app = await restartApp(app);
  // The server still fails, so loading the fit is rejected, yet her size must remain visible.
  await expect(app.request(actions.getMyFitRequest())).rejects.toMatchObject({ status: 500 });
  expect(app.select(selectors.selectMyFitSize)).toMatchObject(size);

  recover();
  await app.request(actions.getMyFitRequest());
  // The id 101 comes from the account, as the device's own id is removed before a style is sent.
  expect(stylesOf(app)).toMatchObject([{ ...style, style_id: 101 }]);

  // Once the account has the fit, signing out must clear it from the phone, or the next guest
  // would see it.
  await app.dispatch(logoutRequest());
  await app.until(selectIsGuestAuthorized);
  expect([app.select(selectors.selectMyFitSize), stylesOf(app)]).toEqual([null, null]);
});

it("hands a guest's fit over again when her account gave an empty answer to it", async () => {
  const app = await startApp();
  await app.request(actions.addMyFitSizeRequest(size));
  // An empty answer is no error, but it does not confirm the save either. Her size must survive it
  // and be there after the next load.
  app.world.answer('POST /customer/styles', '', { once: true });
  await app.request(signInWithEmailRequest({ login: email, password }));
  await app.until(() => app.world.requests('POST /customer/styles').length);
  await app.request(actions.getMyFitRequest());
  expect(app.select(selectors.selectMyFitSize)).toMatchObject(size);
});

it('does not take what she saw as a guest for what her account holds', async () => {
  const app = await renderApp();
  await app.until(navigationService.getCurrentStateData);
  const open = (tab: 'myFit' | 'myAccount') => act(() => navigationService.navigate(tab));
  // Opening the tab as a guest first is what matters: that load has succeeded, and it must not
  // count as a load of her account.
  await open('myFit');
  await screen.findByText('FIND MY SIZE');
  await open('myAccount');
  await app.request(signInWithEmailRequest({ login: email, password }));

  // Set after the sign-in, so the failure hits the account's load when the tab is opened again.
  // She must then see the error and not an empty fit.
  app.world.fail('GET /customer/styles');
  await open('myFit');
  expect(await screen.findByText('Try Again')).toBeTruthy();
});

it('keeps what she has seen for as long as it cannot load again', async () => {
  const app = await renderApp({ customer: email });
  await app.until(navigationService.getCurrentStateData);
  const open = (tab: 'myFit' | 'myAccount') => act(() => navigationService.navigate(tab));
  await open('myFit');
  await screen.findByTestId('myFitCardList');

  app.world.fail('GET /customer/styles');
  // The first visit made one read, so the next two visits bring the total to 2 and then 3. Two
  // failures in a row show that the list also outlives a repeated one.
  for (const reads of [2, 3]) {
    await open('myAccount');
    await open('myFit');
    await waitFor(() => expect(app.world.requests('GET /customer/styles')).toHaveLength(reads));
    // Waits for the failure to be dealt with. Checking earlier would find the list simply because
    // the request was still running.
    await app.until((state) => !selectIsRequestLoading(actions.getMyFitRequest)(state));
    expect(screen.getByTestId('myFitCardList')).toBeTruthy();
  }
});

it('hands a style over once when she looks at it before her sign-in is done', async () => {
  const app = await startApp();
  await app.request(actions.addMyFitStylesRequest(style));
  // Holding the read keeps the look and the handover running at the same time, which is when a
  // style could be sent twice.
  const release = app.world.hold('GET /customer/styles');
  const signIn = app.request(signInWithEmailRequest({ login: email, password }));
  await app.until(selectIsUserAuthorized);
  const look = app.request(actions.getMyFitRequest());
  await signIn;
  await app.until(selectIsRequestLoading(actions.mergeMyFitRequest));
  release();

  await look;
  // The handover has to end before the final read, or a second copy could arrive after the count.
  await app.until((state) => !selectIsRequestLoading(actions.mergeMyFitRequest)(state));
  await app.request(actions.getMyFitRequest());
  expect(stylesOf(app)).toHaveLength(1);
});

it("leaves a guest's fit on the phone if she signs out before her account has it", async () => {
  const app = await startApp();
  await app.request(actions.addMyFitSizeRequest(size));
  // Calls to the styles address hang from here on, so the handover cannot finish before she signs
  // out.
  app.world.hold('* /customer/styles*');
  await app.request(signInWithEmailRequest({ login: email, password }));

  await app.dispatch(logoutRequest());
  await app.until(selectIsGuestAuthorized);
  expect(app.select(selectors.selectMyFitSize)).toMatchObject(size);
});

it('hands over the styles of both languages', async () => {
  // Each language has its own list on the phone, stored with the ids 1 and 2.
  const styles = { en: [{ ...style, style_id: 1 }], ar: [{ bra_type: 'سلك', style_id: 2 }] };
  const app = await startApp({ stored: { myFit: { myStyles: styles } } });
  await app.request(signInWithEmailRequest({ login: email, password }));
  // The Arabic style had id 2 on the phone, so 102 shows that the account has stored it.
  await app.until((state) => selectors.selectMyFitStyles(state).ar?.[0]?.style_id === 102);

  // Asks the server directly, once per language, so the check does not rest on what the store
  // believes.
  const { getMyFit } = injectNetworkService();
  expect(await getMyFit('ar')).toMatchObject({ styles: [{ bra_type: 'سلك' }] });
  expect(await getMyFit()).toMatchObject({ styles: [style] });
});

it('keeps both of two overlapping style changes', async () => {
  const app = await startApp();
  // Dispatched without waiting for the outcome, so the second change can start before the first is
  // saved. A change built on an outdated list would lose the other style.
  await app.dispatch(actions.addMyFitStylesRequest(style));
  await app.dispatch(actions.addMyFitStylesRequest({ bra_type: 'Wireless' }));
  await app.until(() => stylesOf(app)?.length === 2);
});

it('deletes again the style that could not be deleted, though she deletes another meanwhile', async () => {
  const app = await startApp({ customer: email });
  await app.request(actions.addMyFitStylesRequest(style));
  await app.request(actions.addMyFitStylesRequest({ bra_type: 'Wireless' }));
  const show = jest.fn<void, [SnackbarMessage]>();
  const { result } = await app.renderHook('useMyFitStyleDeletion', { ...idleSnackbar, show });
  const REMOVAL = 'DELETE /customer/styles';
  app.world.fail(REMOVAL, { once: true });
  // The hold keeps the first removal open while she picks another style, and the single failure
  // then strikes that first one.
  const release = app.world.hold(REMOVAL);

  const [first, second] = stylesOf(app) ?? [];
  if (!first || !second) throw new Error('Her styles are not saved');
  await act(() => result.current.openDeleteStyleModalPress(first.style_id));
  await act(() => result.current.onDeleteStylePress());
  // The second style is now the one picked in the dialog, while the failure still to come belongs
  // to the first.
  await act(() => result.current.openDeleteStyleModalPress(second.style_id));
  release();
  await waitFor(() => expect(show).toHaveBeenCalled());
  await act(() => result.current.onDeleteStylePress());
  // Presses the action of the first message. It must retry the style that failed and not the one
  // picked last; otherwise the first style would remain and the list would not become empty.
  await act(() => show.mock.calls[0]?.[0].onActionPress?.(''));
  await waitFor(() => expect(stylesOf(app)).toEqual([]));
});

it('lets go of a style that she has already deleted on another phone', async () => {
  const app = await startApp({ customer: email });
  await app.request(actions.addMyFitStylesRequest(style));
  const styleId = stylesOf(app)?.[0]?.style_id ?? 0;
  // Bypasses the store, so this phone still lists a style that the account no longer has. Removing
  // it here must then succeed and clear the list.
  await injectNetworkService().removeMyFitData({ styleId, isRemoveSize: false });
  await app.request(actions.removeMyFitStyleRequest(styleId));
  expect(stylesOf(app)).toEqual([]);
});

it('measures her without the page around the calculator', async () => {
  const app = await renderApp();
  await app.until(navigationService.getCurrentStateData);
  app.world.fail('POST /customer/dy/choose');
  await act(() => navigationService.navigate('myFit'));
  await act(() => navigationService.navigate('findMySize'));
  // Waits until the surrounding page has really failed. Otherwise the calculator could be found
  // before the failure had any effect.
  await app.until((state) => selectConfigurablePageError(state, '/calc-my-size'));
  expect(await screen.findByText('Prepare for At-Home Fitting')).toBeTruthy();
});

// Both run the same steps, since a guest's changes must behave like a customer's although they
// stay on the phone.
it.each([
  ['a guest', undefined],
  ['a customer', email],
])(
  '%s changes her size, and edits and deletes one style, and keeps the rest',
  async (_, customer) => {
    const app = await startApp({ customer });
    await app.request(actions.addMyFitSizeRequest({ ...size, unit: 'INCHES' }));
    await app.request(actions.addMyFitStylesRequest(style));
    await app.request(actions.addMyFitStylesRequest({ bra_type: 'Wireless' }));
    // Looks a style up by its type at the moment of use, because its id is given only when it is
    // saved.
    const idOf = (type: string) =>
      stylesOf(app)?.find(({ bra_type }) => bra_type === type)?.style_id ?? 0;

    const newSize = { band_size_value: '36', bra_size: '36C', unit: 'INCHES' };
    await app.request(actions.updateMyFitSizeRequest(newSize));
    const onGoToResult = jest.fn();
    // Opens the finder on the last step with an existing id, so finishing replaces that style and
    // does not add one.
    const finder = await app.renderHook('useFindMyStyleData', {
      ...FINDER,
      activeStepperIndex: 2,
      onGoToResult,
      styleId: idOf('Wired'),
    });
    await act(() => finder.result.current.onSkipOptionPress('padding'));
    await app.until(() => onGoToResult.mock.calls.length);
    await app.request(actions.removeMyFitStyleRequest(idOf('Wireless')));

    // A customer's fit is read again from her account, which proves that the changes arrived there
    // and not just in the store.
    if (customer) await app.request(actions.getMyFitRequest());
    expect(app.select(selectors.selectMyFitSize)).toMatchObject(newSize);
    // The skipped padding is gone and no colours were chosen, and the id is still the one from
    // before the edit.
    expect(stylesOf(app)).toEqual([
      { bra_type: 'Wired', preferred_colors: [], style_id: idOf('Wired') },
    ]);
  },
);

it('finds her size in stock though the departments could not load at the start', async () => {
  const app = await startApp({
    // The failure must be set before the start, when the departments are first asked for. The void
    // drops the function that fail returns for ending it.
    prepare: (world) => void world.fail('GET /categories', { once: true }),
  });
  await app.request(actions.addMyFitSizeRequest(size));
  // The stock check runs by itself after the size is saved, so the test waits for its status
  // before reading the result.
  await app.until(selectors.selectMySizeValidationStatus);
  expect(app.select(selectors.selectBraSizeStatus)).toBe('in-stock');
});

it('never recommends for the style before, and falls back when nothing of a style is left', async () => {
  const app = await startApp();
  await app.request(fetchShopCategoriesRequest());
  await app.request(actions.addMyFitSizeRequest(size));
  const recommended = () => app.select(selectors.selectMyFitStyleRecommendationsData);
  // Validates the style before asking for recommendations, in the same order for each type.
  async function recommendFor(bra_type: string) {
    await app.request(actions.validateMyFitStyleRequest({ bra_type, style_id: 1 }));
    await app.request(actions.fetchMyFitStyleRecommendationsRequest({ bra_type, style_id: 1 }));
  }

  await recommendFor('Wired');
  expect(recommended()?.type).toBe('primary');
  await recommendFor('Discontinued');
  expect(recommended()?.type).toBe('alternativeWithSize');

  // The result for "Discontinued" is still in the store at this point. A failed search must leave
  // null and not the products of that earlier style.
  app.world.fail('GET /products/search');
  await expect(recommendFor('Wireless')).rejects.toBeDefined();
  expect(recommended()).toBeNull();
});

it('lets her back to the steps before the colours when those cannot be read', async () => {
  const app = await startApp();
  const finder = await app.renderHook('useFindMyStyleData', { ...FINDER, activeStepperIndex: 2 });
  app.world.fail('GET /products/search/facets');
  await expect(
    app.request(actions.fetchMyFitStyleFacetsRequest({ categoryIds: '', params: [] })),
  ).rejects.toBeDefined();
  expect(finder.result.current.errorTexts).not.toBeNull();

  // The colours' failure is still in the store, but this hook stands on the step before them and
  // must not report it.
  const stepBefore = await app.renderHook('useFindMyStyleData', FINDER);
  expect(stepBefore.result.current.errorTexts).toBeNull();
});

it('keeps the highlighted colours for as long as her other answers stand', async () => {
  const app = await startApp({ customer: email });
  const { result } = await app.renderHook('useFindMyStyleData', FINDER);
  async function step(action: () => void) {
    await act(action);
    await app.until(() => !result.current.isLoading);
  }

  // Reads the current hook result on each call and takes the first option of the second step, so
  // calling it twice gives the same answer twice.
  const chooseLining = () => {
    const [lining] = result.current.myStyleConfiguration[1]?.stepOptions ?? [];
    if (lining) result.current.onSelectOptionPress('padding', lining);
  };

  await step(chooseLining);
  await step(() => result.current.setActiveColors(2));
  // Choosing the same lining again changes nothing, so colour 2 stays highlighted. Skipping the
  // lining does change an answer and clears it.
  await step(chooseLining);
  expect(result.current.activeColors).toEqual([2]);
  await step(() => result.current.onSkipOptionPress('padding'));
  expect(result.current.activeColors).toEqual([]);

  // The first save fails with colour 0 on. If the highlight survives, setting 0 again turns it off
  // and the second save has no colours; if it were lost, colour 0 would be saved.
  app.world.fail('POST /customer/styles', { once: true });
  await step(() => result.current.setActiveColors(0));
  await step(() => result.current.onGetMyStylePress());
  await step(() => result.current.setActiveColors(0));
  await step(() => result.current.onGetMyStylePress());
  expect(stylesOf(app)).toMatchObject([{ preferred_colors: [] }]);
});
