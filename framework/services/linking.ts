declare module '@framework/core/registry' {
  interface Services {
    LinkingService: Linking;
  }
}

export interface LinkRequest {
  url: string | undefined;
  location?: string;
  /** The title of the banner that carried the link. It heads the error screen. */
  title?: string;
}

/** The deep-link service as its callers see it. The deep-links feature builds and binds it. */
export interface Linking {
  /** The hosts whose links the app opens itself. */
  readonly domains: readonly string[];
  /** For a link that the shopper presses. It opens nothing if she has gone to another screen meanwhile. */
  handleUrl(link: LinkRequest): Promise<void>;
  /** For a link from outside the app, such as a push message's, which opens above any screen. */
  receiveLink(url: string): void;
  canOpenURL(url: string): Promise<boolean>;
  /** Opens the link that launched the app, or a held one, and every link that arrives. */
  startListen(): void;
  /** Keeps the latest link until `startListen`, while the screens that links open are not there. */
  holdLinks(): void;
  stopListen(): void;
}
