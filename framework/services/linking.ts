declare module '@framework/core/registry' {
  interface Services {
    LinkingService: Linking;
  }
}

/** The deep-link service as its callers see it. The deep-links feature builds and binds it. */
export interface Linking {
  /** The hosts whose links the app opens itself. */
  readonly domains: readonly string[];
  handleUrl(link: { url: string }): Promise<void>;
  startListen(): void;
  stopListen(): void;
}
