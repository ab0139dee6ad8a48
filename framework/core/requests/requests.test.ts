import { act, renderHook } from '@testing-library/react-native';

import { CrashlyticService } from '@framework/services/crashlytics/CrashlyticService';
import { LocaleService } from '@framework/services/locale/LocaleService';
import { StorageService } from '@framework/services/storage/StorageService';
import { createCoreStore } from '@test/coreStore';

import { container } from '../container';
import { RequestError } from '../errors/RequestError';
import { requestActions } from '../store/actions';
import { addReducerIdToMeta } from '../store/byId';
import { getErrorTexts } from './errorTexts';
import { useOnRequestSuccess } from './useOnRequestSuccess';
import { useOwnRequest } from './useOwnRequest';
import { useRequestLoading } from './useRequestLoading';

const [request, success, failure] = requestActions<void, string>('ADD');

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
  expect(result.current).toEqual([true, false]);

  await act(() => {
    store.dispatch(failure(new Error(), { entityId: 'b' }));
    store.dispatch(copy.request());
  });
  expect(result.current).toEqual([false, true]);
});

it('holds a result only for listeners, and tells each of every result once', async () => {
  const { store, wrapper } = await createCoreStore();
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
    expect(listener.mock.calls).toEqual([
      ['second', 'b'],
      ['first', 'a'],
    ]);
  }
});

it('tells only the sender of an own request', async () => {
  const { store, wrapper } = await createCoreStore();
  const sender = { onSuccess: jest.fn(), onError: jest.fn() };
  const covered = { onSuccess: jest.fn(), onError: jest.fn() };
  const { result } = await renderHook(
    () => ({ covered: useOwnRequest(request, covered), sender: useOwnRequest(request, sender) }),
    { wrapper },
  );

  for (const outcome of [success('done'), failure(new Error())]) {
    await act(() => result.current.sender.send());
    await act(() => store.dispatch(outcome));
  }

  expect(sender.onSuccess.mock.calls).toEqual([['done', null]]);
  expect(sender.onError).toHaveBeenCalledTimes(1);
  expect(covered.onSuccess).not.toHaveBeenCalled();
  expect(covered.onError).not.toHaveBeenCalled();
});
