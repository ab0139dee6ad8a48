declare module '@framework/core/registry' {
  interface Services {
    LinkingService: Linking;
  }
}

export interface LinkRequest {
  url: string | undefined;
  location?: string;
  /** Of the banner that carried the link; it heads the error screen. */
  title?: string;
}

/** The deep-link service as its callers see it. The deep-links feature builds and binds it. */
export interface Linking {
  /** The hosts whose links the app opens itself. */
  readonly domains: readonly string[];
  /** For a link that she presses. It opens nothing once she has gone on. */
  handleUrl(link: LinkRequest): Promise<void>;
  /** For a link from outside, as of a push, which opens wherever she is. */
  receiveLink(url: string): void;
  canOpenURL(url: string): Promise<boolean>;
  /** Opens the link that launched the app, or a held one, and every link that arrives. */
  startListen(): void;
  /** Until `startListen`, the latest link waits: the screens that links open are not there. */
  holdLinks(): void;
  stopListen(): void;
}
