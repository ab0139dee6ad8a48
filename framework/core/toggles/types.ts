/*
 * Ties the gate configuration to the registered entries, so that a gate's name and its fallback
 * value are checked by the compiler.
 */
import type { Atoms, Hooks, Molecules, Organisms, Sagas, Templates } from '../registry';
import type { Flag } from './flags';

interface ComponentsByLayer {
  atoms: Atoms;
  molecules: Molecules;
  organisms: Organisms;
  templates: Templates;
}

export type Layer = keyof ComponentsByLayer;

/**
 * The fallback may be left out only if the hook itself can return undefined. One that returns
 * `number | null` must state it, for instance as null.
 */
type HookGate<Hook> = Hook extends (...args: never) => infer Result
  ? { flags: Flag[] } & (undefined extends Result
      ? { defaultReturnValue?: Result }
      : { defaultReturnValue: Result })
  : never;

/**
 * The same rule for sagas, applied to what the generator returns and not to what it yields.
 */
type SagaGate<Saga> = Saga extends (...args: never) => Iterator<unknown, infer Result, never>
  ? { flags: Flag[] } & (undefined extends Result
      ? { defaultReturnValue?: Result }
      : { defaultReturnValue: Result })
  : never;

/** Which flags gate which entries, and what a gated-off hook or saga gives its caller. */
export interface ToggleConfig {
  components?: { [Name in Layer]?: { [Entry in keyof ComponentsByLayer[Name]]?: Flag[] } };
  hooks?: { [Name in keyof Hooks]?: HookGate<Hooks[Name]> };
  sagas?: { [Name in keyof Sagas]?: SagaGate<Sagas[Name]> };
}
