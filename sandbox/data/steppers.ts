/*
 * Builds the onboarding slides for one language, as one list for a fresh install and one for an
 * app update. Each slide joins its wording with a picture composed from example products. The
 * "collect" wording serves three times: twice in the fresh install, spoilt by an override, and
 * once intact in the update.
 */
import type { Slide, StepperBlock } from '@framework/features/onboarding/model/types';

import type { World } from '../world/World.ts';
import { EXAMPLE } from './catalogue/examples.ts';
import { compositionUrl } from './catalogue/pictures.ts';
import type { Language } from './markets.ts';

type Wording = Record<Language, [title: string, text: string]>;

/**
 * Checked with satisfies rather than annotated, so the keys stay literal and a slide name that is
 * not listed here fails to compile.
 */
const SLIDES = {
  welcome: {
    en: ['Welcome to Halvenor', 'Lingerie, sleepwear and beauty, delivered to your door.'],
    ar: ['مرحباً بك في هالفينور', 'لانجري وملابس نوم ومنتجات جمال تصلك حتى باب منزلك.'],
  },
  fit: {
    en: ['Find your perfect fit', 'Answer a few questions and shop bras in your own size.'],
    ar: ['اكتشفي مقاسك المثالي', 'أجيبي عن بضعة أسئلة وتسوقي حمالات الصدر بمقاسك.'],
  },
  rewards: {
    en: ['Rewards with every order', 'Join for free to earn points and enjoy member offers.'],
    ar: ['مكافآت مع كل طلبية', 'انضمي مجاناً لتكسبي النقاط وتستمتعي بعروض العضوية.'],
  },
  collect: {
    en: ['New: Click & Collect', 'Order in the app and pick up at a store near you.'],
    ar: ['جديد: اطلبي واستلمي', 'اطلبي من التطبيق واستلمي من أقرب محل إليك.'],
  },
} satisfies Record<string, Wording>;

/** Two of the first-run slides are unusable, as in a campaign that is being edited. */
export function stepperBlock(world: World, language: Language): StepperBlock {
  // Gives a complete, active slide. The unusable ones are spread copies of it with one field
  // replaced afterwards.
  const slide = (name: keyof typeof SLIDES, products: string[]): Slide => {
    const [title, text] = SLIDES[name][language];
    return { status: 'active', title, text, imgUrl: compositionUrl(world, products, 780, 1114) };
  };

  // numberOfSlides is text and counts all five entries, the inactive one and the one without a
  // picture included, so it has to change together with the list.
  return {
    freshInstall: {
      status: 'active',
      numberOfSlides: '5',
      steppers: [
        slide('welcome', [EXAMPLE.bra, EXAMPLE.notReturnable]),
        { ...slide('collect', [EXAMPLE.noSize]), status: 'inactive' },
        slide('fit', [EXAMPLE.twoSeasons, EXAMPLE.bra]),
        { ...slide('collect', [EXAMPLE.noSize]), imgUrl: '' },
        slide('rewards', [EXAMPLE.sized, EXAMPLE.fragrance]),
      ],
    },
    appUpdates: {
      status: 'active',
      targetAppVersion: '1.1.0',
      steppers: [slide('collect', [EXAMPLE.reduced, EXAMPLE.simple])],
    },
  };
}
