/*
 * Exercises the request hooks and reducers against a real core store. The first tests dispatch
 * request, success and failure by hand and look at wording, loading, results and errors. The later
 * group adds a saga that answers each request on demand, to check who hears an outcome when
 * answers come out of order, the sender has left or is covered by another screen, or the session
 * ends.
 */
import {
  NavigationContainer,
  StackActions,
  useNavigation,
  type NavigationProp,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Action } from '@reduxjs/toolkit';
import { act, render, renderHook } from '@testing-library/react-native';
import { createElement } from 'react';
import { put, take } from 'typed-redux-saga';

import { CrashlyticService } from '@framework/services/crashlytics/CrashlyticService';
import { LocaleService } from '@framework/services/locale/LocaleService';
import { StorageService } from '@framework/services/storage/StorageService';
import { createCoreStore } from '@test/coreStore';

import { container } from '../container';
import { RequestError } from '../errors/RequestError';
import { sessionEnded } from '../sagas/session';
import { takeEvery } from '../sagas/watchers';
import { metaAction, requestActions, type RequestMeta } from '../store/actions';
import { addReducerIdToMeta } from '../store/byId';
import { getErrorTexts } from './errorTexts';
import { useOnRequestError } from './useOnRequestError';
import { useOnRequestSuccess } from './useOnRequestSuccess';
import { useOwnRequest } from './useOwnRequest';
import { useRequestLoading } from './useRequestLoading';

const [request, success, failure] = requestActions<void, string>('ADD');
/**
 * ADD is dispatched phase by phase in the tests themselves; ASK is answered by the workflow
 * further down.
 */
const [ask, answered, refused] = requestActions<string, string>('ASK');

/**
 * The 400 entry has no text of its own, so a 400 with an unknown code must fall through to the
 * group's default.
 */
const translation = {
  common: { errors: { default: { text: 'common' } } },
  bag: {
    errors: {
      400: { LIMIT: { text: 'at most {{paramName}}', title: 'Limit' } },
      500: { text: 'server' },
      default: { text: 'bag' },
    },
  },
};
const storage = new StorageService(new CrashlyticService({ sentryConfig: {} }));
const locale = new LocaleService({ translations: { en: { translation } } }, storage);
// The error hooks take the locale from the container, so it has to be bound before any of them
// renders. The wording table passes it by hand.
container.bind('LocaleService', () => locale);

it.each([
  [
    new RequestError({ status: 400, error_code: 'LIMIT', parameters: [5] }),
    'bag',
    'at most 5',
    'Limit',
  ],
  [new RequestError({ status: 500, error_code: 'OTHER' }), 'bag', 'server', undefined],
  [new RequestError({ status: 400, error_code: 'OTHER' }), 'bag', 'bag', undefined],
  [new RequestError({ status: 500 }), '', 'common', undefined],
  [new TypeError('bug'), 'bag', 'common', undefined],
])('words %j in the group "%s" as "%s"', (error, group, text, title) => {
  expect(getErrorTexts(error, group, locale)).toEqual({ originalError: error, text, title });
});

it('is loading until every entity is answered, and per copy of a slice', async () => {
  const { store, wrapper } = await createCoreStore();
  // The reducerId is part of the request key, so the copy's loading state has an entry of its own.
  const copy = addReducerIdToMeta({ request }, { stateBranchName: 'details', reducerId: 'bra' });
  const { result } = await renderHook(
    () => [useRequestLoading(request).loading, useRequestLoading(copy.request).loading],
    { wrapper },
  );

  await act(() => {
    store.dispatch(request(undefined, { entityId: 'a' }));
    store.dispatch(request(undefined, { entityId: 'b' }));
    store.dispatch(success('', { entityId: 'a' }));
  });
  // The success for a has set both a and `default` to false; b is still true, and one true slot is
  // enough.
  expect(result.current).toEqual([true, false]);

  await act(() => {
    store.dispatch(failure(new Error(), { entityId: 'b' }));
    store.dispatch(copy.request());
  });
  expect(result.current).toEqual([false, true]);
});

it('holds a result only for listeners, and tells each of every result once', async () => {
  const { store, wrapper } = await createCoreStore();
  // Nobody subscribes yet, so the reducer returns its table untouched.
  store.dispatch(success('unheard'));
  expect(store.getState().success).toEqual({});

  const listeners = [jest.fn(), jest.fn()] as const;
  await renderHook(
    () => [useOnRequestSuccess(request, listeners[0]), useOnRequestSuccess(request, listeners[1])],
    { wrapper },
  );
  await act(() => {
    store.dispatch(success('first', { entityId: 'a' }));
    store.dispatch(success('second', { entityId: 'b' }));
  });

  for (const listener of listeners) {
    // After both dispatches the slots are default (second), a (first) and b (second), and the
    // search takes the first success it meets, which is `default`. Clearing b removes `default`
    // with it, and the next render finds a. Hence the later result is heard first.
    expect(listener.mock.calls).toEqual([
      ['second', 'b'],
      ['first', 'a'],
    ]);
  }
});

it('takes the error of a read away when one that overlapped with it succeeds', async () => {
  const { store, wrapper } = await createCoreStore();
  const { result } = await renderHook(() => useOnRequestError(request, ''), { wrapper });
  // Neither sending has an entity id, so both share the `default` slot: the failure fills it, and
  // the other's success then writes null over it.
  await act(() => {
    for (const action of [request(), request(), failure(new Error())]) store.dispatch(action);
  });
  expect(result.current.errorTexts).not.toBeNull();
  await act(() => store.dispatch(success('')));
  expect(result.current.errorTexts).toBeNull();
});

describe('with a workflow that answers', () => {
  const answer = metaAction<{ ask: string; error?: Error }>('ANSWER');

  /** Each run puts its outcome without a thought for who asked, as workflows do. */
  const openApp = () =>
    createCoreStore({
      *rootSaga() {
        // Each ask gets a run that waits for the answer naming its own text, so a test decides
        // which request ends first and how.
        yield* takeEvery(ask, function* ({ payload }) {
          const isHers = (action: Action) => answer.match(action) && action.payload.ask === payload;
          const { payload: reply } = yield* take<ReturnType<typeof answer>>(isHers);
          yield* put(reply.error ? refused(reply.error) : answered(payload));
        });
      },
    });

  it('tells each sender the outcome of her own sending, whichever comes first', async () => {
    const { store, wrapper } = await openApp();
    const heard: string[] = [];
    const listen = (name: string) => ({
      onSuccess: (reply: string) => heard.push(`${name}: ${reply}`),
      onError: () => heard.push(`${name}: refused`),
    });
    const { result } = await renderHook(
      () => ({
        covered: useOwnRequest(ask, listen('covered')),
        open: useOwnRequest(ask, listen('open')),
      }),
      { wrapper },
    );

    // All three go out under the key ASK, so the key alone cannot tell whose outcome has arrived.
    await act(() => {
      result.current.covered.send('a');
      result.current.open.send('b');
      result.current.open.send('c');
    });
    // Answered in reverse order, and a not at all, so `covered` must stay silent although two
    // outcomes for the same request pass by.
    await act(() => {
      store.dispatch(answer({ ask: 'c' }));
      store.dispatch(answer({ ask: 'b', error: new Error() }));
    });
    expect(heard).toEqual(['open: c', 'open: refused']);
    await act(() => store.dispatch(answer({ ask: 'a' })));
    expect(heard).toEqual(['open: c', 'open: refused', 'covered: a']);
  });

  it('keeps a shown error until its last reader leaves, whoever else handles it', async () => {
    const { store, wrapper } = await openApp();
    const onError = jest.fn();
    // Without `onError` this reader shows the error itself. While it is mounted, the listener
    // below must not clear the error after handling it.
    const shown = await renderHook(() => useOnRequestError(ask, ''), { wrapper });
    const listener = await renderHook(() => useOnRequestError(ask, '', onError), { wrapper });
    const sender = await renderHook(() => useOwnRequest(ask, { onError }), { wrapper });

    await act(() => sender.result.current.send('a'));
    await act(() => store.dispatch(answer({ ask: 'a', error: new Error() })));
    // The listener and the sender share the mock, and each calls it once.
    expect(onError).toHaveBeenCalledTimes(2);
    await listener.unmount();
    await sender.unmount();
    expect(shown.result.current.errorTexts).toMatchObject({ text: 'common' });
    await shown.unmount();
    // The whole ASK entry must be gone, since an entry with no slots left would not equal an empty
    // table.
    expect(store.getState().error).toEqual({});
  });

  it('tells how a sending ended even once she has left the screen', async () => {
    const { store, wrapper } = await openApp();
    const onSuccess = jest.fn();
    const onSettled = jest.fn();
    const sender = await renderHook(() => useOwnRequest(ask, { onSuccess, onSettled }), {
      wrapper,
    });
    await act(() => ['a', 'b', 'c'].forEach((text) => sender.result.current.send(text)));
    await act(() => store.dispatch(answer({ ask: 'a' })));
    // Only a is answered before this point. The outcomes of b and c find no mounted hook, so
    // `onSuccess` stays at one call while `onSettled` still hears all three.
    await sender.unmount();
    store.dispatch(answer({ ask: 'b' }));
    store.dispatch(answer({ ask: 'c', error: new Error() }));

    expect(onSuccess).toHaveBeenCalledTimes(1);
    // In order: the error texts or null, whether she had left the screen, the text she sent, and
    // the reply, which is null after a failure.
    expect(onSettled.mock.calls).toEqual([
      [null, false, 'a', 'a'],
      [null, true, 'b', 'b'],
      [expect.objectContaining({ text: 'common' }), true, 'c', null],
    ]);
    // Passes both for a missing entry and for a slot whose error is null; either way no later
    // reader is shown this failure.
    expect(store.getState().error.ASK?.default?.error).toBeFalsy();
  });

  it('says on her return what she has been told already', async () => {
    const { store, wrapper } = await openApp();
    const heard: unknown[] = [];
    // Form fills these in as it renders, so that the test can send and navigate from outside the
    // component.
    let sender = {} as ReturnType<typeof useOwnRequest<string, string, RequestMeta>>;
    let viewer = sender;
    let navigation = {} as NavigationProp<Record<string, undefined>>;
    function Form() {
      navigation = useNavigation();
      const onSettled = jest.fn();
      // This one has no `onError`, unlike the sender below, so a refusal that it still held would
      // appear in its `errorTexts`.
      viewer = useOwnRequest(ask, { onSettled });
      sender = useOwnRequest(ask, {
        onSettled,
        onSuccess: (_data, _id, isTold) => heard.push(['done', isTold]),
        onError: (_texts, _id, isTold) => heard.push(['refused', isTold]),
      });
      return null;
    }
    const Other = () => null;
    // A real stack is needed because a covered screen stays mounted, which unmounting a hook
    // cannot imitate.
    const Stack = createNativeStackNavigator();
    const screens = [
      createElement(Stack.Screen, { key: 'form', name: 'form', component: Form }),
      createElement(Stack.Screen, { key: 'other', name: 'other', component: Other }),
    ];
    await render(
      createElement(NavigationContainer, null, createElement(Stack.Navigator, null, screens)),
      { wrapper },
    );

    await act(() => {
      sender.send('a');
      sender.send('b');
      viewer.send('c');
    });
    await act(() => navigation.dispatch(StackActions.push('other')));
    await act(() => {
      store.dispatch(answer({ ask: 'a' }));
      for (const text of ['b', 'c']) store.dispatch(answer({ ask: text, error: new Error() }));
    });
    // All three outcomes are in, but the form is covered, so `onSuccess` and `onError` are held
    // back until she returns.
    expect(heard).toEqual([]);
    await act(() => navigation.goBack());
    // Both flags are true because `onSettled` has already told her of these outcomes while the
    // form was covered.
    expect(heard).toEqual([
      ['done', true],
      ['refused', true],
    ]);
    // The refusal of c was told through `onSettled` as well, so it is not shown a second time.
    expect(viewer.errorTexts).toBeNull();
  });

  it('ends with the session: nothing is stored, heard or left loading', async () => {
    const { store, wrapper } = await openApp();
    const onSuccess = jest.fn();
    const { result } = await renderHook(() => useOwnRequest(ask, { onSuccess }), { wrapper });

    await act(() => result.current.send('a'));
    expect(result.current.loading).toBe(true);
    await act(() => store.dispatch(sessionEnded()));
    expect(result.current.loading).toBe(false);
    // The answer comes after the session has ended, so the request it belongs to must no longer
    // reach its sender.
    await act(() => store.dispatch(answer({ ask: 'a' })));
    expect(onSuccess).not.toHaveBeenCalled();
  });
});
