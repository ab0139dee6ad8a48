declare module '@framework/core/registry' {
  interface Services {
    LateViews: LateViews;
  }
}

export class ViewsLoadError extends Error {}

/** The hooks, components and styles that home does not draw, which arrive in a script of their own. */
export class LateViews {
  private isLoaded = false;
  private awaited?: Promise<void>;

  constructor(private readonly fetchAndRegister: () => Promise<void>) {}

  async load(): Promise<void> {
    if (this.isLoaded) return;
    try {
      await this.fetchAndRegister();
    } catch (cause) {
      throw new ViewsLoadError('The late views did not load', { cause });
    }
    this.isLoaded = true;
  }

  /** Nobody is waiting yet, so a failure is left to the first screen that needs the views. */
  preload(): void {
    this.load().catch(() => {});
  }

  /** What a component suspends on, or nothing once the views are in. */
  getPending(): Promise<void> | undefined {
    return this.isLoaded ? undefined : (this.awaited ??= this.load());
  }

  /** React must meet the failed attempt again to report it. After that a new one may start. */
  forgetFailure(): void {
    this.awaited = undefined;
  }
}
