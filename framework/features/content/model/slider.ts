/*
 * Turns a banner's flat variables into slides that carry their own calls to action. The variables
 * are walked twice, once for the slides' own fields and once for the calls to action, and both
 * passes group them by the number at the end of the name. The slides are then cut to the stated
 * count, if there is one, and joined with their calls to action by position.
 */
import type { CampaignVariables, SdkBanner, Slide, SliderCta } from './blocks';

type Groups = Record<string, Partial<Record<string, string>>>;
type Mode = 'simpleSliderData' | 'sliderCtaData';

function decode(value: string) {
  for (const decoder of [decodeURIComponent, decodeURI]) {
    try {
      return decoder(value);
    } catch {
      // Editors also type a bare "%".
    }
  }
  // Both decoders throw on a bare percent sign, so here just the well-formed escapes are replaced:
  // "50% off%21" becomes "50% off!".
  return value.replace(/%u([\da-f]{4})|%([\da-f]{2})/gi, (_, wide?: string, narrow?: string) =>
    String.fromCharCode(parseInt(wide ?? narrow ?? '', 16)),
  );
}

/** A name ends in its slide's number: "title12", or "ctaTitle1-2" for a call to action. */
function getObjectIndex(name: string, digitCount: number, isCta: boolean) {
  return name.slice(-(isCta && digitCount !== 1 ? digitCount + 1 : digitCount));
}

function structureObjectName(name: string, digitCount: number, isCta: boolean) {
  if (!isCta) return name.slice(0, name.length - digitCount);
  // "ctaTitle1-2" has two digits, so three characters go: "ctaTitle", then "Title", then "title".
  const field = name.slice(0, -(digitCount + 1)).replace('cta', '');
  return field.charAt(0).toLowerCase() + field.slice(1);
}

function prepareSliderAndCtaData(variables: CampaignVariables, mode: Mode) {
  const groups: Groups = {};
  for (const [name, variable] of Object.entries(variables)) {
    // The test is case-sensitive, so "noOfCtaSlide1" counts as a field of slide 1.
    const isCta = name.includes('cta');
    if (isCta !== (mode === 'sliderCtaData')) continue;
    // Digits are counted over the whole name, so a field name must hold none of its own.
    const digitCount = name.match(/\d/g)?.length ?? 0;
    const key = getObjectIndex(name, digitCount, isCta);
    groups[key] = {
      ...groups[key],
      [structureObjectName(name, digitCount, isCta)]: decode(variable?.value ?? ''),
    };
  }
  return groups;
}

const addCtaToSlides = (slides: Groups[string][], ctaGroups: Groups) =>
  slides.map((slide, index): Slide => {
    const length = Number(slide.noOfCtaSlide) || 0;
    // The key comes from the slide's position, "1-2" for the second call to action of the first
    // slide, so slide numbers have to run from 1 without gaps.
    const ctas = Array.from(
      { length },
      (_, position): SliderCta => ctaGroups[`${index + 1}-${position + 1}`] ?? {},
    );
    return {
      ...slide,
      ctas: ctas.filter(({ imageUrl, link, title }) => imageUrl || link || title),
    };
  });

/** The SDK gives a slider as one flat table of numbered variables. */
export function transformDYSlider([banner]: SdkBanner[]): Slide[] {
  const { js = {}, html = {} } = banner?.params ?? {};
  // noOfSlides is taken out first, because a name without digits would form a group of its own.
  const { noOfSlides, ...variables } = Object.keys(js).length > 0 ? js : html;
  // A record lists its whole-number keys in ascending order, which is the slides' order.
  const slides = Object.values(prepareSliderAndCtaData(variables, 'simpleSliderData'));
  const count = parseInt(noOfSlides?.value ?? '', 10);
  return addCtaToSlides(
    Number.isNaN(count) ? slides : slides.slice(0, count),
    prepareSliderAndCtaData(variables, 'sliderCtaData'),
  );
}
