/*
 * Maps service names to lazily built instances. `bind` stores a factory, and `get` runs it once
 * and keeps the result; the name decides the type at both ends, so callers need no casts.
 */
import type { Services } from './registry';

type ServiceName = keyof Services;

/** Every binding is a singleton whose factory runs at its first resolution. */
class Container {
  private readonly factories = new Map<ServiceName, () => unknown>();
  private readonly instances = new Map<ServiceName, unknown>();

  bind<Name extends ServiceName>(name: Name, factory: () => Services[Name]): void {
    this.factories.set(name, factory);
    // Without this, `get` would go on returning what the previous factory built. Code that already
    // holds the old instance keeps it.
    this.instances.delete(name);
  }

  isBound(name: ServiceName): boolean {
    return this.factories.has(name);
  }

  get<Name extends ServiceName>(name: Name): Services[Name] {
    // Asks `has` rather than testing the value, so a factory that returns `undefined` isn't run
    // again.
    if (!this.instances.has(name)) {
      const factory = this.factories.get(name);
      if (!factory) throw new Error(`Nothing is bound to ${name}`);
      // The instance is stored only after the factory returns: one that throws is retried on the
      // next `get`, and two that resolve each other would recurse without end.
      this.instances.set(name, factory());
    }
    return this.instances.get(name) as Services[Name];
  }

  unbindAll(): void {
    this.factories.clear();
    this.instances.clear();
  }
}

export const container = new Container();
