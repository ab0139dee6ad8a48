import type { World } from './World.ts';

/**
 * An area's own state, seeded for each world on first use:
 * `const cartsOf = lazyState(() => new Map<string, Cart>())`, then `cartsOf(world)`.
 */
export function lazyState<State extends object>(seed: (world: World) => State) {
  const states = new WeakMap<World, State>();
  return (world: World): State => {
    const state = states.get(world) ?? seed(world);
    states.set(world, state);
    return state;
  };
}
