declare module '@framework/core/registry' {
  interface Services {
    LateViews: LateViews;
  }
}

export class ViewsLoadError extends Error {}

/** The hooks, components and styles that home does not draw, which arrive in a script of their own. */
export class LateViews {
  /** React needs a component that suspended to meet the same promise when it is drawn again. */
  endedWait?: Promise<void>;
  private isLoaded = false;
  private awaited?: Promise<void>;
  private tellFirstUse!: () => void;
  /** Settles when home has been drawn, or another screen is opened before. */
  readonly firstUse = new Promise<void>((resolve) => {
    this.tellFirstUse = resolve;
  });

  constructor(private readonly fetchAndRegister: () => Promise<void>) {}

  async load(): Promise<void> {
    this.tellFirstUse();
    if (this.isLoaded) return;
    try {
      await this.fetchAndRegister();
    } catch (cause) {
      throw new ViewsLoadError('The late views did not load', { cause });
    }
    this.isLoaded = true;
  }

  /** Nobody is waiting yet, so a failure is left to the first screen that needs the views. */
  preload(): Promise<void> {
    return this.load().catch(() => {});
  }

  /** What a component suspends on, or nothing once the views are in. */
  getPending(): Promise<void> | undefined {
    if (this.isLoaded) return undefined;
    return (this.awaited ??= this.load().then(() => {
      this.endedWait = this.awaited;
    }));
  }

  /** Lets the next look-up try again. React needs the failed promise until it has reported the failure. */
  forgetFailure(): void {
    this.awaited = undefined;
  }
}
