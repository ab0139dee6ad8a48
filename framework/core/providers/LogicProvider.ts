import type { Hooks } from '../registry';
import { withFeatureToggleHook, type AnyHook } from '../toggles/gates';
import type { ToggleConfig } from '../toggles/types';
import { mapTable } from '../utils/mapTable';
import { pickVariants, type RemoteValues, type Variants } from './variants';

declare module '@framework/core/registry' {
  interface Services {
    LogicProvider: LogicProvider;
  }
}

export type HookVariants = Variants<Hooks>;

/** Logic hooks by name, each behind its feature toggle. */
export class LogicProvider {
  private hooksMap: Hooks;

  constructor(
    hooksMap: Hooks,
    private readonly hooksAbTestingConfig: HookVariants,
    private readonly toggles: ToggleConfig,
  ) {
    this.hooksMap = this.gate(hooksMap);
  }

  getHooks = (): Hooks => this.hooksMap;

  /** For hooks whose script loads late. Those that an A/B test has replaced by then stay replaced. */
  add(hooks: Hooks): void {
    this.hooksMap = { ...this.gate(hooks), ...this.hooksMap };
  }

  reInitWithAB(values: RemoteValues): Hooks {
    const variants = pickVariants<Hooks>(this.hooksAbTestingConfig, values);
    if (Object.keys(variants).length > 0) {
      this.hooksMap = { ...this.hooksMap, ...this.gate(variants) };
    }
    return this.hooksMap;
  }

  private gate<Table extends object>(hooks: Table): Table {
    return mapTable(hooks, (hook: AnyHook, name) =>
      withFeatureToggleHook(hook, name, this.toggles),
    );
  }
}
