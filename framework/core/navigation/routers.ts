import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';

import { isDeepEqual } from '../utils/isDeepEqual';
import type { AnyState } from './getRouteData';
import type { RouteName } from './routeNames';

type Payload = { name?: string; params?: object; pop?: boolean; merge?: boolean };

const adjustNavigate =
  (adjust: (payload: Payload) => { type?: 'PUSH'; payload: Payload }) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) =>
      original.getStateForAction(
        state,
        action.type === 'NAVIGATE' && action.payload
          ? { ...action, ...adjust(action.payload) }
          : action,
        options,
      ),
  });

/** Screens that stay open below their next steps: a return must not drop what they were opened with. */
const KEEP_THEIR_PARAMS: ReadonlySet<string | undefined> = new Set<RouteName>([
  'secureCheckoutDeliveryMethod',
]);

const returnToOpenRoute = adjustNavigate(({ pop = true, ...payload }) =>
  pop
    ? { payload: { ...payload, pop, merge: payload.merge ?? KEEP_THEIR_PARAMS.has(payload.name) } }
    : { type: 'PUSH', payload },
);

const isWithin = (route: AnyState['routes'][number], key: string): boolean =>
  route.key === key || !!route.state?.routes.some((nested) => isWithin(nested, key));

/** A link can be pressed again while the page that it opened is still sliding in. */
function isSecondPress(state: NavigationState, action: NavigationAction) {
  const front = state.routes[state.index];
  const { name, params }: Payload = action.payload ?? {};
  if (action.type !== 'PUSH' || !action.source || !front || front.name !== name) return false;
  const shown = { ...front.params };
  return !isWithin(front, action.source) && isDeepEqual({ ...shown, ...params }, shown);
}

/**
 * For stacks: `navigate` returns to a route that is already open. With `pop: false` it opens the route
 * anew, also above another of its name.
 */
export const stackRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> =>
  returnToOpenRoute({
    ...original,
    getStateForAction: (state, action, options) =>
      isSecondPress(state, action) ? state : original.getStateForAction(state, action, options),
  });

const startAtFirstScreen = adjustNavigate((payload) => ({
  payload:
    payload.params && 'screen' in payload.params && !('initial' in payload.params)
      ? { ...payload, params: { initial: false, ...payload.params } }
      : payload,
}));

/**
 * For tabs: a screen opened in a tab not yet visited gets that tab's first screen below it. A press on a tab
 * sends that tab's parameters again. The navigator takes them for old ones only if they are the same object,
 * so those are not copied.
 *
 * Back leads through the tabs as she came, each once. The first tab, home, comes last, and Back from there
 * leaves the app.
 */
export const tabRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> =>
  startAtFirstScreen({
    ...original,
    getStateForAction: (state, action, options) => {
      if (action.type !== 'GO_BACK') return original.getStateForAction(state, action, options);
      const [home] = state.routes;
      if (!home || state.index === 0) return null;
      return (
        original.getStateForAction(state, action, options) ??
        // Where the tabs were set anew, such as after a sign-in, nothing tells how she came.
        original.getStateForRouteFocus(state, home.key)
      );
    },
  });

export interface RouteNode {
  name: string;
  routes?: readonly RouteNode[];
}

/** Every chain of navigators that leads to a route of this name. */
function findPaths(routes: readonly RouteNode[], name: string): string[][] {
  return routes.flatMap((route) =>
    route.name === name
      ? [[]]
      : findPaths(route.routes ?? [], name).map((path) => [route.name, ...path]),
  );
}

/**
 * How much of a path is open already, and the state at its end. A root route that covers others counts most,
 * and then a route in front.
 */
function follow(root: AnyState, path: string[]) {
  let closeness = 0;
  let state: AnyState | undefined = root;
  for (const name of path) {
    const index: number = state?.routes.findLastIndex((route) => route.name === name) ?? -1;
    if (index >= 0 && state === root) closeness += 1 + 9 * index;
    else if (index >= 0) closeness += index === state?.index ? 3 : 1;
    state = state?.routes[index]?.state;
  }
  return { closeness, state };
}

function navigateAlong([first, ...nested]: [string, ...string[]], params?: object, pop?: boolean) {
  const target = nested.reduceRight(
    (inner, screen, index) => ({
      screen,
      params: inner,
      initial: false,
      ...(index === nested.length - 1 && { pop }),
    }),
    params,
  );
  return CommonActions.navigate(first, target);
}

/**
 * An action that no navigator above its sender could take, restated with the full path of its
 * route. Of several routes of one name it takes the nearest: that of the tab in front. A page that
 * the tabs share with a stack of the root opens above what covers the tabs, so that Back returns.
 */
export function resolveNestedAction(
  action: NavigationAction,
  tree: readonly RouteNode[],
  root: AnyState,
): NavigationAction[] {
  const { name, params, pop }: Payload = action.payload ?? {};
  const { source } = action;
  if (!name || !['NAVIGATE', 'PUSH', 'JUMP_TO', 'POP_TO', 'REPLACE'].includes(action.type))
    return [];

  const front = root.routes[root.index ?? 0]?.name;
  const paths = findPaths(tree, name);
  const pathsInFront = paths.filter(([first]) => first === front);
  const isCovered = pathsInFront.length === 0;
  const closeness = (path: string[]) => follow(root, [...path, name]).closeness;
  const [first, ...nested] =
    (isCovered ? paths : pathsInFront).sort((a, b) => closeness(b) - closeness(a))[0] ?? [];
  if (!first || !root.routeNames?.includes(first)) return [];

  const { state } = follow(root, [first, ...nested]);
  const isOpen = state?.routes.some((route) => route.name === name);
  const [above] = (paths.length > 1 && paths.find((path) => path.length === 1)) || [];
  if (above && (action.type === 'PUSH' || (isCovered && !isOpen)))
    return [{ ...StackActions.push(above, { screen: name, params }), source }];

  const target = state?.key;
  if (pop === false && target) return [{ ...action, target }];
  return action.type === 'PUSH' && target
    ? [navigateAlong([first, ...nested]), { ...StackActions.push(name, params), source, target }]
    : [navigateAlong([first, ...nested, name], params, pop)];
}
