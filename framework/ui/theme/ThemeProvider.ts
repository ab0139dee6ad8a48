/*
 * Holds the look of one brand as a set of lookup tables. The constructor lays the brand's tables
 * over the defaults, the getters hand out those same merged objects, and getFontPresets derives
 * the text styles from them. Since the getters return the tables themselves and not copies,
 * callers must treat them as read-only.
 */
import { defaultColors, type Colors } from './colors/defaultColors';
import { defaultFonts } from './defaultFonts';
import { defaultFontSizes } from './defaultFontSizes';
import { defaultSpacing, type Spacing } from './defaultSpacing';
import type { IconName } from './iconNames';
import { defaultIcons } from './icons/defaultIcons';
import type { Glyph } from './icons/glyph';
import type { ImageName } from './imageNames';
import { defaultImages } from './images/defaultImages';
import type { FontPresets, Fonts, FontSizes } from './typography';
import { typographyPresetsCreator as defaultPresetsCreator } from './typographyPresetsCreator';

export type Icons = Partial<Record<IconName, Glyph>>;
/** The values are what importing a picture file yields. */
export type Images = Partial<Record<ImageName, number>>;
export type PresetsCreator = (theme: Theme) => FontPresets;

/** A brand's tables, each merged one level deep over the default: a colour group is replaced whole. */
export class ThemeProvider {
  private readonly colors: Colors;
  private readonly spacing: Spacing;
  private readonly fontSizes: FontSizes;
  private readonly fonts: Fonts;
  private readonly icons: Icons;
  private readonly images: Images;
  private readonly typographyPresetsCreator: PresetsCreator;
  /**
   * Stays undefined until getFontPresets is first called, so the creator gets a theme whose tables
   * are all filled.
   */
  private fontPresets?: FontPresets;

  constructor(
    colors?: Partial<Colors> | null,
    spacing?: Partial<Spacing> | null,
    fontSizes?: FontSizes | null,
    fonts?: Record<string, string> | null,
    icons?: Icons | null,
    images?: Images | null,
    typographyPresetsCreator?: PresetsCreator | null,
  ) {
    // Spreading null or undefined adds nothing, so a missing table leaves the defaults whole. A
    // key that is present with the value undefined does replace its default.
    this.colors = { ...defaultColors, ...colors };
    this.spacing = { ...defaultSpacing, ...spacing };
    this.fontSizes = { ...defaultFontSizes, ...fontSizes };
    this.fonts = { ...defaultFonts, ...fonts };
    this.icons = { ...defaultIcons, ...icons };
    this.images = { ...defaultImages, ...images };
    this.typographyPresetsCreator = typographyPresetsCreator ?? defaultPresetsCreator;
  }

  getColors(): Colors {
    return this.colors;
  }

  getSpacing(): Spacing {
    return this.spacing;
  }

  getFontSizes(): FontSizes {
    return this.fontSizes;
  }

  getFonts(): Fonts {
    return this.fonts;
  }

  getIcon(name: IconName): Glyph | null {
    // A name without a glyph gives null, which a caller can test before rendering.
    return this.icons[name] ?? null;
  }

  getImage(name: ImageName): number | undefined {
    return this.images[name];
  }

  /** Built once: the tables never change, and a change of language makes a new theme. */
  getFontPresets(): FontPresets {
    return (this.fontPresets ??= this.typographyPresetsCreator(this));
  }
}

/** What a style creator receives. */
export type Theme = ThemeProvider;
