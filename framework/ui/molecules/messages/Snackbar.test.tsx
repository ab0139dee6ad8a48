/*
 * Drives a snackbar through its controller with a faked clock and checks how long a message stays,
 * what is spoken and when the owner hears that it ended. setUp mounts an owner beside the root
 * portal host and returns show, hide and the onHide mock. Each test then moves the clock by hand,
 * so the order of its waits is part of what it checks.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { AccessibilityInfo } from 'react-native';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { noop } from '@framework/core/toggles/idle';
import { bindUI } from '@test/bindUI';
import { actAs } from '@test/kits';

import {
  useSnackbar,
  type SnackbarController,
  type SnackbarMessage,
} from '../../hooks/useSnackbar';
import { useCountAsOpenMenu } from '../sheets/openMenus';
import { PortalHost } from '../sheets/Portal';
import { Snackbar } from './Snackbar';

/**
 * Async act lets the promises and state updates that the timers set off settle before the next
 * assertion.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function setUp() {
  await bindUI();
  jest.useFakeTimers();
  const onHide = jest.fn();
  const controller = createRef<SnackbarController>();
  function Owner() {
    const snackbar = useSnackbar();
    useImperativeHandle(controller, () => snackbar);
    // The inline arrow is a new function at each render of Owner, so a changed callback must not
    // disturb the count.
    return <Snackbar {...snackbar} onHide={() => onHide()} />;
  }
  await render(
    <>
      <Owner />
      <PortalHost name={ROOT_PORTAL_HOST} />
    </>,
  );

  // Tests have no native layout pass, so the height of 56 is sent by hand after every message.
  async function show(title: string, options?: SnackbarMessage) {
    await act(() => controller.current?.show({ title, ...options }));
    await fireEvent(screen.getByTestId('bottom_menu_snackbar'), 'layout', {
      nativeEvent: { layout: { height: 56 } },
    });
    await wait(10);
  }
  const hide = (silent: boolean) => act(() => controller.current?.hide(silent));
  return { show, hide, onHide };
}

afterEach(() => jest.useRealTimers());

test('a second message restarts the count, and the end is reported once, after the slide', async () => {
  const { show, onHide } = await setUp();
  await show('First');
  await wait(5200);
  expect(screen.getByText('First')).toBeTruthy();

  await show('Second');
  // With the 10 ms inside show, 'Second' is still there at 4990 ms and gone at 5010, so none of
  // the time of 'First' counts.
  await wait(4980);
  expect(screen.getByText('Second')).toBeTruthy();
  await wait(20);
  expect(screen.queryByText('Second')).toBeNull();
  expect(onHide).not.toHaveBeenCalled();
  await wait(300);
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('a silent or interrupted hide reports nothing, but an unmount does', async () => {
  const { show, hide, onHide } = await setUp();
  await show('Removed');
  await hide(false);
  // The next message comes 100 ms into the hide, before its end could be reported.
  await wait(100);
  await show('Removed again');
  await wait(1000);
  await hide(true);
  await wait(10_000);
  expect(onHide).not.toHaveBeenCalled();

  await screen.unmount();
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('a message goes with the press on its action, which an impatient press would repeat', async () => {
  const { show } = await setUp();
  const onActionPress = jest.fn();
  await show('Not saved', { actionName: 'Try Again', onActionPress });
  const retry = screen.getByText('Try Again');
  await fireEvent.press(retry);
  await wait(1000);
  expect(screen.queryByText('Not saved')).toBeNull();
  expect(onActionPress).toHaveBeenCalledTimes(1);
});

test('an iPhone says each message once, also when a menu that it lies over closes', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  actAs('ios');
  const useMenu = (isOpen: boolean) => useCountAsOpenMenu(isOpen, noop);
  const menu = await renderHook(useMenu, { initialProps: true });
  const { show } = await setUp();
  await show('Removed');
  await menu.rerender(false);
  expect(screen.getByText('Removed')).toBeOnTheScreen();
  expect(say).toHaveBeenCalledTimes(1);

  // The same words count as a new message and are spoken again.
  await show('Removed');
  expect(say).toHaveBeenCalledTimes(2);
});
