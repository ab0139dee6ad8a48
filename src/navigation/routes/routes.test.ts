import { screens } from '@framework/assembly/tables';

import { routeTree } from './root';
import type { Route } from './types';

const flatten = (routes: Route[]): Route[] =>
  routes.flatMap((route) => (route.routes ? flatten(route.routes) : route));

it('has a screen for every route, and a route for every screen', () => {
  const routed = new Set<unknown>(flatten(routeTree).map(({ component }) => component));
  const others = Object.keys(screens).filter((name) => !routed.has(screens[name]));

  expect(routed).not.toContain(undefined);
  expect(others.sort()).toEqual([
    // The root shows these itself, the brand has an orders screen of its own, and the account
    // screen waits for a brand that has one.
    'AccountScreen',
    'AppStepperScreen',
    'AppUpdateScreen',
    'BirthdayBenefitPopup',
    'InitialErrorScreen',
    'MaintenanceErrorScreen',
    'MyOrdersScreen',
  ]);
});
