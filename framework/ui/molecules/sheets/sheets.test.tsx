import * as kit from '@gorhom/bottom-sheet';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useEffect, useEffectEvent, useImperativeHandle, type Ref } from 'react';
import { AccessibilityInfo, BackHandler, DeviceEventEmitter, TextInput } from 'react-native';

import { bindUI } from '@test/bindUI';

import { Text } from '../../atoms/Text';
import { useBottomMenu } from '../../hooks/useBottomMenu';
import { BottomMenu } from './BottomMenu';
import type { BottomSheetProps } from './BottomSheet';
import { Modal } from './Modal';
import { Portal, PortalHost } from './Portal';

beforeEach(() => bindUI());
// Restoring the clock here rather than at the end of the fading test means a failed assertion
// there can't leave later tests on fake timers.
afterEach(() => jest.useRealTimers());

test('a menu reports its life cycle in order and reopens with fresh content', async () => {
  // The names serve both as the handlers to build and as the expected log, so their order in this
  // array is the order being tested.
  const steps = ['onOpen', 'onOpenStart', 'onOpenEnd', 'onClose', 'onCloseStart', 'onCloseEnd'];
  const log: string[] = [];
  function Owner() {
    const menu = useBottomMenu(
      Object.fromEntries(steps.map((step) => [step, () => log.push(step)])),
    );
    return (
      <>
        <Text testID="state" onPress={menu.open}>
          {menu.isOpen ? 'open' : 'closed'}
        </Text>
        <BottomMenu {...menu} headerTitle="Size">
          <TextInput testID="note" />
        </BottomMenu>
      </>
    );
  }
  await render(<Owner />);
  expect(screen.queryByText('Size')).toBeNull();

  await fireEvent.press(screen.getByText('closed'));
  expect(screen.getByTestId('state')).toHaveTextContent('open');
  const note = screen.getByTestId('note');
  await fireEvent.press(screen.getByLabelText('Close'));
  // Equality with the whole array also proves that no callback fired twice over one opening and
  // closing.
  expect(log).toEqual(steps);

  await fireEvent.press(screen.getByText('closed'));
  // A different instance under the same testID means the content was mounted anew, so text typed
  // before the closing can't linger.
  expect(screen.getByTestId('note') === note).toBe(false);
});

test('a menu that is closed before its sheet sets off stays away', async () => {
  // A sheet that draws nothing sends no reports, which holds the menu in its opening phase.
  const sheet = jest.spyOn(kit, 'default').mockImplementation(() => null);
  const onCloseEnd = jest.fn();
  const { result } = await renderHook(() => useBottomMenu({ onCloseEnd }));
  await render(<BottomMenu {...result.current} testID="menu" />);
  await act(() => result.current.open());
  // These are the callbacks the sheet was last given, kept so that its reports can be delivered
  // after the menu has already been closed.
  const late = sheet.mock.lastCall?.[0];
  sheet.mockRestore();

  await act(() => result.current.close());
  // The belated rise from -1 to 0 must be ignored: useMenuSheet moves only an 'opening' menu to
  // 'open', and its onChange returns early once the phase is 'closed'.
  await act(() => {
    late?.onAnimate?.(-1, 0, 0, 0);
    late?.onChange?.(0, 0, 0);
  });
  expect(screen.queryByTestId('menu')).toBeNull();
  // The one call comes from close itself, which ends an 'opening' menu at once instead of waiting
  // for the sheet.
  expect(onCloseEnd).toHaveBeenCalledTimes(1);
  expect(result.current.isOpen).toBe(false);
});

test('a menu on its way out takes no more presses, and can be reopened with fresh content', async () => {
  function SlowSheet({ ref, children, onAnimate }: BottomSheetProps & { ref?: Ref<object> }) {
    // Reports the start of the rise once, on mount, but never a settled position.
    const setOff = useEffectEvent(() => onAnimate?.(-1, 0, 0, 0));
    useEffect(() => setOff(), []);
    // With a close that does nothing, the menu stays on its way out for as long as the test needs.
    useImperativeHandle(ref, () => ({ expand() {}, close() {} }));
    return <>{children}</>;
  }
  const sheet = jest.spyOn(kit, 'default').mockImplementation(SlowSheet);
  const onAdd = jest.fn();
  const { result } = await renderHook(() => useBottomMenu());
  // Pressing the label closes the menu, so the first press below is what sends it on its way out
  // and the second lands while it is leaving.
  onAdd.mockImplementation(result.current.close);
  await render(
    <BottomMenu {...result.current}>
      <Text onPress={onAdd}>Add to bag</Text>
      <TextInput testID="note" />
    </BottomMenu>,
  );
  await act(() => result.current.open());
  const note = screen.getByTestId('note');
  await fireEvent.press(screen.getByText('Add to bag'));
  await fireEvent.press(screen.getByText('Add to bag'));
  expect(onAdd).toHaveBeenCalledTimes(1);

  await act(() => result.current.open());
  // The closing can have ended before the sheet heard that it is to rise again.
  await act(() => sheet.mock.lastCall?.[0].onClose?.());
  // Reopening a menu that was leaving raises contentKey, so the input is new although the sheet
  // never finished closing.
  expect(screen.getByTestId('note') === note).toBe(false);
  await fireEvent.press(screen.getByText('Add to bag'));
  expect(onAdd).toHaveBeenCalledTimes(2);
  sheet.mockRestore();
});

test('Back returns to a menu’s former step before it closes the menu', async () => {
  const onStepBack = jest.fn();
  const { result } = await renderHook(() => useBottomMenu());
  // The same menu with and without a former step; an undefined onStepBack is what lets the next
  // Back close it.
  const menu = (isLaterStep: boolean) => (
    <BottomMenu {...result.current} onStepBack={isLaterStep ? onStepBack : undefined}>
      <Text>Sizes</Text>
    </BottomMenu>
  );
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await render(menu(true));
  await act(() => result.current.open());
  await pressBack();
  expect(onStepBack).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Sizes')).toBeOnTheScreen();

  await screen.rerender(menu(false));
  await pressBack();
  expect(screen.queryByText('Sizes')).toBeNull();
});

test('a screen reader goes to an open menu and not to the page under it, and then back', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const { result } = await renderHook(() => useBottomMenu());
  await render(
    <PortalHost name="page">
      <Text>Add to bag</Text>
      <Portal hostName="page">
        <BottomMenu {...result.current} headerTitle="Select size">
          <Text>Sizes</Text>
        </BottomMenu>
      </Portal>
    </PortalHost>,
  );
  // An empty object is enough to stand for the pressed element, because the last assertion
  // compares identity alone.
  const button = {};
  await fireEvent(screen.getByText('Add to bag'), 'clickCapture', { target: button });
  await act(() => result.current.open());
  expect(screen.getByText('Sizes')).toBeOnTheScreen();
  // Queries skip elements hidden from accessibility by default, so the page's label can still be
  // mounted and yet not be found.
  expect(screen.queryByText('Add to bag')).toBeNull();
  expect(focus.mock.lastCall).toEqual([expect.objectContaining({}), 'focus']);

  await act(() => result.current.close());
  expect(screen.getByText('Add to bag')).toBeOnTheScreen();
  // Closing must return the focus to the very element that was pressed before the menu opened, not
  // just to something on the page.
  expect(focus.mock.lastCall?.[0]).toBe(button);
});

test('a modal reports its hiding once it has faded, and never before it was shown', async () => {
  jest.useFakeTimers();
  const onModalHide = jest.fn();
  const modal = (visible: boolean) => (
    <Modal visible={visible} onModalHide={onModalHide}>
      <Text>Sure?</Text>
    </Modal>
  );
  await render(modal(false));
  // A full second passes while the modal has never been visible; a wrong report in that time would
  // fail the check for no calls below.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await screen.rerender(modal(true));
  await screen.rerender(modal(false));
  expect(screen.getByText('Sure?')).toBeTruthy();
  expect(onModalHide).not.toHaveBeenCalled();

  // The fade has to be over within these 200 ms, after which the content is gone and the hiding
  // has been reported once.
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

test('Back goes past a modal that is fading away', async () => {
  const onClosePress = jest.fn();
  // Returning true marks the press as handled, as BackHandler expects of a listener.
  const onBack = jest.fn(() => true);
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  const modal = (visible: boolean) => (
    <Modal visible={visible} onClosePress={onClosePress}>
      <Text>Sure?</Text>
    </Modal>
  );
  const pressBack = async () => {
    // React Native hands Back to an open Modal as a close request and not through BackHandler, so
    // the press is sent to the modal hosts that are mounted at that moment.
    for (const host of screen.container.queryAll(({ type }) => type === 'Modal'))
      await fireEvent(host, 'requestClose');
  };
  await render(modal(true));
  await pressBack();
  await screen.rerender(modal(false));
  await pressBack();
  subscription.remove();

  // Of the two presses, the shown modal takes the first and the fading one lets the second through
  // to onBack.
  expect(onClosePress).toHaveBeenCalledTimes(1);
  expect(onBack).toHaveBeenCalledTimes(1);
});
