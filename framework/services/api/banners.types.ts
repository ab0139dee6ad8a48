/*
 * Types what the banner campaigns carry, with one payload for each kind in BannerPayloads. Shared
 * pieces such as the status, the container style, the card texts and the countdown are mixed in,
 * so a change to one of them reaches several kinds. Nothing is checked at run time: the types only
 * say what may be there, and the reading code has to cope with gaps and with numbers that come as
 * text.
 */
import type { TextStyle, ViewStyle } from 'react-native';

// What the banner campaigns carry. They are filled in by hand, so any field may be missing.

/** Only "active" entries are shown. */
interface Entry {
  /**
   * Any text fits, so the compiler does not catch a misspelt word. An entry without a status is
   * not "active".
   */
  status?: string;
}

/**
 * `textBlock` and `ilvoWidget` do without it, `expandableBanner` has it in its settings and
 * `table` on each item.
 */
interface Banner {
  containerStyle?: ViewStyle;
}

/**
 * React Native's `aspectRatio` does not read the colon, so a name must first become a number, such
 * as '3:2' into 1.5.
 */
export type AspectRatioName = '2:1' | '3:2' | '1:1' | '3:4';

export interface CountdownSettings {
  /** The timer shows only when this is "show". */
  showCountdown?: string;
  /**
   * Each part may be text, and `'5' + 1` gives '51', so convert before counting. A JavaScript
   * `Date` counts months from 0: May is 5 here and 4 there.
   */
  year?: number | string;
  /** Counted from 1. */
  month?: number | string;
  day?: number | string;
  /**
   * No field names a time zone, so the moment depends on the one the reading code assumes.
   */
  hour?: number | string;
  minute?: number | string;
  textColor?: string;
  backgroundColor?: string;
}

interface CardTexts {
  tagline?: string;
  header?: string;
  description?: string;
  legalText?: string;
}

export interface AppSliderCta {
  title?: string;
  imageUrl?: string;
  deepLinkUrl?: string;
}

export interface AppSliderSlide extends Entry {
  imageUrl?: string;
  text?: string;
  header?: string;
  tagline?: string;
  deepLinkUrl?: string;
  ctaList?: AppSliderCta[];
  ctaListTitle?: string;
  backgroundColor?: string;
  textColor?: string;
  buttonLabel?: string;
  buttonColor?: string;
  countdown?: CountdownSettings;
}

/**
 * Says `ctaUrl` where AppSliderCta says `deepLinkUrl`, so code for both lists has to map the
 * names.
 */
interface BannerCarouselCta {
  ctaTitle?: string;
  ctaUrl?: string;
}

export interface BannerCarouselSlide extends Entry {
  imageUrl?: string;
  deepLinkUrl?: string;
  imageAspectRatio?: AspectRatioName;
  /**
   * The texts sit in a box of their own here, while an AppSliderSlide has them beside its image.
   */
  textBox?: CardTexts & { buttonText?: string };
  ctaList?: BannerCarouselCta[];
  ctaListTitle?: string;
  countdown?: CountdownSettings;
}

interface CardButton {
  title?: string;
  url?: string;
  presetColor?: string;
  backgroundColor?: string;
}

interface TableEntry extends Banner {
  title?: string;
  brandLogoUrl?: string;
  headerStyle?: ViewStyle;
  contentStyle?: ViewStyle;
  headerRowData?: { title?: string; subtitle?: string; isBoldTitle?: boolean }[];
  /**
   * Rows outside, cells inside. `columnsCount` comes separately and need not match the length of a
   * row.
   */
  rowsData?: { text?: string; isActiveDot?: boolean }[][];
  columnsCount?: number;
  withBottomDivider?: boolean;
}

/** Each kind's payload, by its origin type. */
export interface BannerPayloads {
  slugBanner: Banner & {
    title?: string;
    body?: { text?: string; link?: string };
    bgColor?: string;
    textColor?: string;
    titlePreset?: string;
    titleColor?: string;
    outline?: string;
    /**
     * The other payloads with a timer call this field `countdown`.
     */
    countdownData?: CountdownSettings;
  };
  trendingCategoriesRoundels: Banner & {
    title?: string;
    imageShapeVariant?: string;
    /**
     * Nothing ties such a count to its list: 6 may stand beside four categories, so the list's own
     * length has to bound any index.
     */
    numOfActiveCategories?: number | string;
    categories?: (Entry & {
      categoryName?: string;
      subcategoryName?: string;
      imgUrl?: string;
      deepLinkUrl?: string;
    })[];
  };
  shopByCategory: Banner & {
    title?: string;
    numberOfRows?: number;
    numberOfColumns?: number;
    categories?: { title?: string; imageURL?: string; deepLinkUrl?: string }[];
    textColor?: string;
    presetName?: string;
  };
  sliderBanner: Banner & {
    slides?: AppSliderSlide[];
    numberOfSlides?: number | string;
    textPosition?: TextStyle['textAlign'];
    presetName?: string;
    titleColor?: string;
    taglinePresetName?: string;
    taglineColor?: string;
  };
  linksBanner: Banner & {
    /**
     * `isHeader` is text, and even "false" is truthy, so compare it with a word instead of testing
     * it directly.
     */
    rows?: (Entry & { isHeader?: string; title?: string; deepLinkUrl?: string })[];
    numberOfRows?: number;
    backgroundColor?: string;
    fontColor?: string;
  };
  imageBanner: Banner &
    CardTexts & {
      mediaUrl?: string;
      imageAspectRatio?: AspectRatioName;
      contentPosition?: string;
      descriptionLink?: string;
      buttonLabel?: string;
      bannerLink?: string;
      buttonLink?: string;
      buttonColor?: string;
      buttonTextColor?: string;
      textColor?: string;
      taglineColor?: string;
      presetName?: string;
      taglineFont?: string;
      outlineType?: string;
      countdown?: CountdownSettings;
    };
  videoBanner: Banner &
    CardTexts & {
      mediaUrl?: string;
      thumbnailUrl?: string;
      /** Only the text "true" starts the video by itself. */
      autoplay?: string | boolean;
      type?: string;
      contentPosition?: string;
      buttonLabel?: string;
      buttonLink?: string;
      textColor?: string;
      iconColor?: string;
    };
  bannerCardCarousel: Banner & {
    slides?: BannerCarouselSlide[];
    numberOfSlides?: number | string;
    headerProps?: { headerTitle?: string; visibility?: string };
    /**
     * All in lower case here, unlike `contentPosition` in `imageBanner` and `videoBanner`. Reading
     * the other spelling gives undefined.
     */
    textBoxProps?: { contentposition?: string };
    textColor?: string;
    buttonColor?: string;
    buttonTextColor?: string;
    presetName?: string;
    cardBackgroundColor?: string;
  };
  expandableBanner: {
    settings?: Banner & {
      backgroundImageURL?: string;
      imageAspectRatio?: AspectRatioName;
      bannerURL?: string;
      alignTextBlock?: string;
      textColor?: string;
      iconColor?: string;
      numberOfCategories?: number;
    };
    textBlock?: CardTexts;
    /**
     * A category's address is `linkURL` here, `link` in `collectionGrid` and `topOffers`, and
     * `deepLinkUrl` in `shopByCategory` and `trendingCategoriesRoundels`.
     */
    categories?: (Entry & { name?: string; linkURL?: string })[];
    countdown?: CountdownSettings;
  };
  collectionGrid: Banner & {
    settings?: { title?: string; description?: string; numberOfCategories?: number };
    categories?: (Entry & {
      title?: string;
      description?: string;
      imageURL?: string;
      link?: string;
    })[];
    presetName?: string;
  };
  topOffers: Banner & {
    settings?: {
      title?: string;
      titleTextPosition?: TextStyle['textAlign'];
      titleColor?: string;
      offerLabelColor?: string;
      numberOfCategories?: number;
    };
    visualStyle?: string;
    categories?: (Entry & { name?: string; label?: string; imageURL?: string; link?: string })[];
  };
  pageTagSection: Banner & {
    headerProps?: { title?: string; visibility?: string };
    numberOfTags?: number;
    items?: { title?: string; deepLinkUrl?: string }[];
  };
  textBlock: {
    title?: string;
    numberOfBlocks?: number;
    items?: { title?: string; text?: string }[];
    backgroundColor?: string;
  };
  table: { numberOfBlocks?: number; items?: TableEntry[] };
  contentCardBanner: Banner & {
    title?: string;
    titleColor?: string;
    description?: string;
    descriptionColor?: string;
    /**
     * Text as well, so "false" would pass a plain condition.
     */
    outlineIsEnabled?: string;
    imageIconUrl?: string;
    assetType?: string;
    iconSize?: string;
    imageAspectRatio?: AspectRatioName;
    contentPlaceholderText?: string;
    contentPlaceholderTextColor?: string;
    primaryButton?: CardButton;
    secondaryButton?: CardButton;
    linkButtons?: CardButton[];
  };
  /**
   * The union binds only the compiler: a campaign can still leave the size out or hold another
   * word.
   */
  ilvoWidget: { size?: 'S' | 'M' | 'L' };
}
