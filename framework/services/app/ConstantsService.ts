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
  brandName: string;
  /** The slug of each content page. */
  simplePageUrls: Record<SimplePage, string>;
  regexPatterns: { styleCode: string };
}

export class ConstantsService implements ConstantsSettings {
  readonly brandName;
  readonly simplePageUrls;
  readonly regexPatterns;

  constructor(settings: ConstantsSettings) {
    this.brandName = settings.brandName;
    this.simplePageUrls = settings.simplePageUrls;
    this.regexPatterns = settings.regexPatterns;
  }
}
