/*
 * Builds the default colour tree and the type that brand colours must fit. Tokens are split in
 * two: requiredColors are certain to be there, while those from optionalColors have a default but
 * are typed as possibly missing. At load, join merges both trees into defaultColors, group by
 * group.
 */
import { controls } from './controls';
import { elements } from './elements';
import { noGradient } from './gradient';
import { optionalColors } from './optionalColors';
import { text } from './text';

// `Fl` is a fill, `Str` a stroke, and `Opt1`, `Opt2`… are alternatives for the same role.
const requiredColors = {
  transparent: 'transparent',
  text,
  title: { h3: '#191E27', h5: '#222222' },
  input: {
    defaultFl: '#FFFFFF',
    defaultStr: '#D1D1D1',
    focusedStr: '#000000',
    hoverStr: '#D1D1D1',
    validStr: '#007B5F',
    invalidStr: '#D6001C',
    warningStr: '#FF9B32',
    disabledFl: '#E4E4E4',
    disabledStr: '#E4E4E4',
    readonlyFl: '#E4E4E4',
    readonlyStr: '#D1D1D1',
  },
  buttons: {
    primary: {
      defaultFl: '#222222',
      defaultStr: '#222222',
      hoverFl: '#707070',
      hoverStr: '#707070',
      pressedFl: '#000000',
      pressedStr: '#000000',
      disabledFl: '#D1D1D1',
      disabledStr: '#D1D1D1',
      positiveFl: '#007B5F',
      positiveStr: '#007B5F',
      negativeFl: '#D6001C',
      negativeStr: '#D6001C',
    },
    secondary: {
      defaultFl: 'transparent',
      defaultStr: '#222222',
      hoverFl: 'transparent',
      hoverStr: '#707070',
      pressedFl: '#E3E3E3',
      pressedStr: '#000000',
      defaultOpt1Fl: 'transparent',
      defaultOpt1Str: '#222222',
      hoverOpt1Fl: 'transparent',
      hoverOpt1Str: '#707070',
      pressedOpt1Fl: 'transparent',
      pressedOpt1Str: '#000000',
      disabledFl: '#D1D1D1',
      disabledStr: '#D1D1D1',
    },
    tertiary: {
      hoverFl: '#E4E4E4',
      hoverStr: '#E4E4E4',
      pressedFl: '#D1D1D1',
      pressedStr: '#D1D1D1',
      defaultFl: '#000000',
      defaultStr: '#000000',
      disabledFl: 'transparent',
      disabledStr: 'transparent',
    },
    iconButton: { backgroundFl: '#FFFFFF', backgroundStr: '#D1D1D1' },
  },
  links: {
    default: '#222222',
    hover: '#000000',
    pressed: '#707070',
    defaultOpt1: 'transparent',
    hoverOpt1: 'transparent',
    pressedOpt1: 'transparent',
    disabled: '#BCBCBC',
  },
  controls,
  icons: {
    default: '#222222',
    hover: '#707070',
    pressed: '#000000',
    disabled: '#BCBCBC',
    defaultOpt1: '#FFFFFF',
    hoverOpt1: '#E4E4E4',
    pressedOpt1: '#D1D1D1',
    defaultOpt2: '#707070',
    hoverOpt2: '#D0D0D0',
    pressedOpt2: '#595959',
    highlight: '#D6001C',
    hoverOpt3: '#707070',
    defaultOpt4: '#222222',
    neutral: '#222222',
    informational: '#222222',
    positive: '#007B5F',
    negative: '#D6001C',
    warning: '#FF9B32',
    facebook: '#1876F2',
    mapManualPoint: '#D6001C',
  },
  elements,
  background: {
    option1: '#FFFFFF',
    option2: '#FAF9F8',
    option3: '#F9F5EC',
    option4: '#E3E3E3',
    option5: '#D6001C',
    option6: '#222222',
    option0: '#000000',
    overlayDark30: 'rgba(34, 34, 34, 0.3)',
    overlayDark80: 'rgba(34, 34, 34, 0.8)',
    overlayDark90: 'rgba(255, 255, 255, 0.9)',
  },
  system: { option1: '#D4D4D4', option2: '#000000', option3: '#FFFFFF' },
  productCardReadyOnly: { callOutTitle: '#4c71ad' },
  gradients: {
    navigation: noGradient,
    button: { primary: { defaultFl: noGradient, hoverFl: noGradient } },
    background: { option1: noGradient, option2: noGradient },
  },
};

/**
 * Makes tokens optional at every depth, but stops at a string or at an object with an angle, so a
 * gradient is either absent or complete, never half filled.
 */
type DeepPartial<Tree> = Tree extends string | { angle: number }
  ? Tree
  : { [Key in keyof Tree]?: DeepPartial<Tree[Key]> };

/** Tokens that have no default and that a brand may add. */
interface BrandOnlyColors {
  text: { avatar: { primary: string } };
  elements: {
    productScanner: { frameError: string; frameValid: string };
    digitalReceipt: { planetTaxDivider: string };
    avatar: { backgroundStr: string };
  };
  system: { option4: string };
}

/**
 * Optional tokens stay optional here although defaultColors fills them: a brand's group replaces
 * the default group whole and may leave them out. Code that reads them must handle undefined.
 */
export type Colors = typeof requiredColors &
  DeepPartial<typeof optionalColors> &
  DeepPartial<BrandOnlyColors>;

/**
 * Merges two trees without losing tokens from a group that both contain. With base { system: {
 * option1 } } and extra { system: { option9 } }, the result's system holds both. A name found in
 * both must be a group in both, because the recursion spreads its entries and would break a plain
 * string into characters.
 */
function join<Base extends object, Extra extends object>(base: Base, extra: Extra): Base & Extra {
  const groups = new Map<string, unknown>(Object.entries(base));
  // Only names that both sides have are merged again; a group found in extra alone comes through
  // the plain spread below.
  const shared = Object.entries(extra).flatMap(([name, tokens]: [string, object]) => {
    const group = groups.get(name);
    return group ? [[name, join(group, tokens)] as const] : [];
  });
  // The order matters: extra would replace a shared group whole, so the merged groups come last to
  // put the base tokens back.
  return { ...base, ...extra, ...Object.fromEntries(shared) };
}

export const defaultColors: Colors = join(requiredColors, optionalColors);
