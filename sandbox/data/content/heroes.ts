/*
 * Holds the slides for the large banners at the top of the home pages and the function that
 * gathers chosen ones into a slider. Each slide is a function, so its texts, links and pictures
 * are worked out only when hero's callback calls it with an audience. home.ts picks slides by name
 * from SLIDES and passes them to hero in display order.
 */
import type { AppSliderSlide } from '@framework/services/api/banners.types';

import { COLOUR, endsInDays, SERIF, type Audience } from './audience.ts';
import { active, banner } from './campaign.ts';
import { categoriesWith, entryOf } from './categoryBlocks.ts';

type Slide = (audience: Audience) => AppSliderSlide;

/**
 * Spread into a slide to give it a list of category links in place of a single deepLinkUrl. The
 * list follows the order of the numbers, and a number missing from the catalogue simply drops out.
 */
const collection = (audience: Audience, ...ids: number[]) => ({
  ctaListTitle: audience.t('Shop the collection', 'تسوّقي التشكيلة'),
  ctaList: categoriesWith(...ids).map((category) => entryOf(category, audience)),
});

/**
 * satisfies checks every entry against Slide and types the parameter, yet keeps the exact keys, so
 * a misspelt name such as SLIDES.lase fails to compile. Annotating the constant as a Record would
 * lose that check.
 */
export const SLIDES = {
  lace: (a) => ({
    imageUrl: a.set('arch', 'HB101-RBY HK201-RBY'),
    tagline: a.t('New season', 'الموسم الجديد'),
    header: a.t('The Amara Edit', 'مختارات أمارا'),
    text: a.t(
      'Our signature lace, now in deep ruby.',
      'الدانتيل الذي نشتهر به، الآن بلون الياقوت.',
    ),
    buttonLabel: a.t('Shop the edit', 'تسوّقي المختارات'),
    ...collection(a, 111, 114, 121, 13),
  }),
  // endsInDays runs each time the slide is built, not once when the module loads.
  everyday: (a) => ({
    imageUrl: a.set('arch', 'HB107-SGE HK202-SGE'),
    tagline: a.t('3 for 2 on briefs', '3 سراويل بسعر 2'),
    header: a.t('Cloud Cotton', 'قطن بنعومة الغيم'),
    text: a.t('So soft you forget you have it on.', 'نعومة تنسيكِ أنكِ ترتدينه.'),
    deepLinkUrl: a.link('lingerie/briefs'),
    countdown: endsInDays(2),
  }),
  bridal: (a) => ({
    imageUrl: a.set('arch', 'HB102-BLS HK203-BLS'),
    tagline: a.t('Bridal', 'جهاز العروس'),
    header: a.t('Meet Noor', 'تعرّفي على نور'),
    text: a.t('Blush and ivory for the days you will remember.', 'الوردي والعاجي لأيام لا تُنسى.'),
    deepLinkUrl: a.link('lingerie/bridal'),
  }),
  satin: (a) => ({
    imageUrl: a.set('arch', 'HS303-EMR HS302-CHM'),
    tagline: a.t('Sleep', 'ملابس النوم'),
    header: a.t('Stay in, in satin', 'أمسيات من ساتان'),
    text: a.t('Robes and slips for unhurried evenings.', 'أرواب وقمصان لأمسيات على مهل.'),
    ...collection(a, 23, 221, 211),
  }),
  pyjamas: (a) => ({
    imageUrl: a.set('arch', 'HS301-PST HX601-BLS'),
    tagline: a.t('Best seller', 'الأكثر مبيعاً'),
    header: a.t('The striped set', 'الطقم المقلّم'),
    text: a.t('Piped, buttoned and made for long mornings.', 'تفاصيل أنيقة لصباحات طويلة.'),
    deepLinkUrl: a.link('sleepwear/pyjamas'),
  }),
  motion: (a) => ({
    imageUrl: a.set('arch', 'HA401-RSE HA402-RSE'),
    tagline: a.t('Sport', 'رياضة'),
    header: a.t('Made to move', 'صُممت للحركة'),
    text: a.t('Support that keeps up, from studio to street.', 'دعم يواكبكِ من النادي إلى كل مكان.'),
    ...collection(a, 31, 321, 33),
  }),
  studio: (a) => ({
    imageUrl: a.set('arch', 'HA404-SKY HA403-LLC'),
    tagline: a.t('New colours', 'ألوان جديدة'),
    header: a.t('The ribbed edit', 'المختارات المضلّعة'),
    text: a.t('Light layers in sky and lilac.', 'قطع خفيفة بلون السماء والليلك.'),
    deepLinkUrl: a.link('sport/tops'),
  }),
  oud: (a) => ({
    imageUrl: a.set('arch', 'HF501-OUD HF505-OUD'),
    tagline: a.t('With a free satin pouch', 'مع حقيبة ساتان هدية'),
    header: a.t('Velvet Oud', 'العود المخملي'),
    text: a.t('Warm, smoky and impossible to forget.', 'دافئ وعميق ولا يُنسى.'),
    ...collection(a, 411, 412, 431),
  }),
  rose: (a) => ({
    imageUrl: a.set('arch', 'HF502-DMK HF504-DMK'),
    tagline: a.t('Body care', 'العناية بالجسم'),
    header: a.t('Damask Rose', 'الورد الدمشقي'),
    text: a.t(
      'Layer the butter and the mist for all-day petals.',
      'الزبدة ثم المعطّر، لعبير يدوم طوال اليوم.',
    ),
    deepLinkUrl: a.link('beauty/body-care'),
  }),
  extras: (a) => ({
    imageUrl: a.set('arch', 'HX602-PST HX601-BLS'),
    tagline: a.t('Accessories', 'إكسسوارات'),
    header: a.t('Little luxuries', 'رفاهيات صغيرة'),
    text: a.t('Totes, pouches and silk for your travels.', 'حقائب وحرير ترافقكِ في أسفاركِ.'),
    deepLinkUrl: a.link('accessories/bags'),
  }),
} satisfies Record<string, Slide>;

/**
 * The two fixed entries stand outside active because they carry their own status, so a call with
 * three slides lists five when active keeps all three. In the first, status comes before the
 * spread and survives only because SLIDES.rose sets none. The beauty page also passes SLIDES.rose,
 * so there it occurs twice, once switched off.
 */
export const hero = (name: string, ...slides: Slide[]) =>
  banner(name, 'sliderBanner', (audience) => ({
    textPosition: 'center',
    presetName: SERIF,
    containerStyle: { marginBottom: -20 },
    taglineColor: COLOUR.rose,
    slides: [
      ...active(slides.map((slide) => slide(audience))),
      // Left by the editors: one switched off, one without its picture.
      { status: 'inactive', ...SLIDES.rose(audience) },
      { status: 'active', text: audience.t('Coming soon', 'قريباً') },
    ],
  }));
