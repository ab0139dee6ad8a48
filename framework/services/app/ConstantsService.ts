declare module '@framework/core/registry' {
  interface Services {
    ConstantsService: ConstantsService;
  }
}

export type SimplePage =
  | 'myAccountUnregister'
  | 'returnsRefunds'
  | 'privacyPolicy'
  | 'termsAndConditions'
  | 'termsAndConditionsSale'
  | 'aboutUs'
  | 'deliveryInformation'
  | 'sizeGuide'
  | 'faqs'
  | 'signInBanner'
  | 'howAreMyPointsCollected'
  | 'membershipInfo'
  | 'membershipInfoGuest'
  | 'ilvoInfo';

export interface ConstantsSettings {
  /** Where content pages load jQuery 2.2.4 from, if not from its public address. */
  jQueryUrl?: string;
  brandName: string;
  /** The store page of the group's loyalty app, for this platform. */
  ilvoAppUrl?: string;
  /** The slug of each content page. */
  simplePageUrls: Record<SimplePage, string>;
  regexPatterns: { styleCode: string };
}

export class ConstantsService implements ConstantsSettings {
  readonly brandName;
  readonly simplePageUrls;
  readonly regexPatterns;
  readonly jQueryUrl;
  readonly ilvoAppUrl;

  constructor(settings: ConstantsSettings) {
    this.brandName = settings.brandName;
    this.ilvoAppUrl = settings.ilvoAppUrl;
    this.simplePageUrls = settings.simplePageUrls;
    this.regexPatterns = settings.regexPatterns;
    this.jQueryUrl = settings.jQueryUrl || 'https://code.jquery.com/jquery-2.2.4.min.js';
  }
}
