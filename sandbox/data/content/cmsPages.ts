/*
 * Answers a page address with a complete CMS page in the audience's language. findCmsPage first
 * looks in CMS_PAGES, whose entries are functions that build their blocks on request, and
 * otherwise lets departmentPage derive a page from the catalogue. Both routes end in the same
 * step, which adds the path. An address that neither route knows gives undefined.
 */
import type { AdvancedPage } from '@framework/services/api/content.types';

import { CATEGORIES } from '../catalogue/categories.ts';
import type { Audience } from './audience.ts';
import { coverCodesOf } from './categoryBlocks.ts';
import {
  action,
  heading,
  heroOf,
  paragraph,
  point,
  promo,
  question,
  type CmsPage,
} from './cmsBlocks.ts';
import { egift } from './eGiftPage.ts';

/**
 * Promo blocks carry only a campaign name and perhaps a title, while the hero and the action hold
 * their full content here. The popup passes an empty title just to reach the third argument, which
 * replaces the default place with web.
 */
const home: CmsPage = ({ t, scene }) => ({
  name: t('Home', 'الرئيسية'),
  blocks: [
    promo('HP_MAIN_SLIDER'),
    promo('HP_WEB_POPUP', '', 'web'),
    { type: 'delivery_banner' },
    promo('HP_OFFER_BANNER'),
    promo('HP_RECOMMENDATIONS', t('New in', 'وصل حديثاً')),
    heroOf(
      scene('wide', 'HB103-SND HB108-RSE HB106-BLK'),
      t('Find the one', 'اعثري على مقاسكِ'),
      t('Two minutes and a tape measure are all it takes.', 'كل ما تحتاجينه دقيقتان وشريط قياس.'),
      [t('Shop bras', 'تسوّقي الحمالات'), 'lingerie/bras'],
    ),
    promo('HP_FILM'),
    promo('HP_ILVO_WIDGET'),
    promo('HP_RECOMMENDATIONS_TWO', t('Best sellers', 'الأكثر مبيعاً')),
    action(
      t('Made to last', 'صُنعت لتدوم'),
      t('A little care keeps lace lovely for years.', 'قليل من العناية يحفظ جمال الدانتيل لسنوات.'),
      t('Read the care guide', 'اقرئي دليل العناية'),
      'discover-care',
    ),
    promo('BANNER_INSTAGRAM'),
  ],
});

/**
 * The last blocks are written out as literals because no builder in cmsBlocks.ts makes their
 * types. The returns address goes through link since it sits in raw HTML, whereas heroOf and
 * action add their own prefixes to bare paths.
 */
const care: CmsPage = ({ t, scene, tile, link }) => ({
  name: t('Care guide', 'دليل العناية'),
  blocks: [
    heroOf(
      scene('wide', 'HB102-IVR HS307-IVR HB104-RSE'),
      t('Made to last', 'صُنعت لتدوم'),
      t(
        'How to keep lace, silk and satin lovely.',
        'كيف تحافظين على جمال الدانتيل والحرير والساتان.',
      ),
    ),
    heading(t('Three good habits', 'ثلاث عادات مفيدة')),
    point(
      tile('HB101-BLS'),
      t('Wash cool', 'اغسلي بماء بارد'),
      t('By hand, or in a mesh bag at 30°C.', 'باليد، أو في كيس شبكي على حرارة 30 درجة.'),
    ),
    point(
      tile('HS307-IVR'),
      t('Dry flat', 'جفّفي على سطح مستوٍ'),
      t('Heat tires elastic, so skip the dryer.', 'الحرارة تُضعف المطاط، فتجنّبي المجفف.'),
    ),
    point(
      tile('HX603-RSE'),
      t('Store with care', 'احفظيها بعناية'),
      t('Stack cups inside each other, never folded.', 'ضعي الأكواب داخل بعضها دون طيّها.'),
    ),
    heading(t('Questions', 'أسئلة شائعة')),
    question(
      t('How often should I wash a bra?', 'كم مرة أغسل الحمالة؟'),
      t(
        'After three or four wears, and after every workout.',
        'بعد ثلاث أو أربع مرات من ارتدائها، وبعد كل تمرين.',
      ),
    ),
    question(
      t('Can I iron silk?', 'هل يمكن كيّ الحرير؟'),
      t('Yes: inside out, on the lowest setting.', 'نعم، من الداخل وعلى أدنى حرارة.'),
    ),
    { type: 'body', item: '<style>p { line-height: 1.6 }</style>' },
    {
      type: 'body',
      item: `<p>${t('Found a fault?', 'وجدتِ عيباً؟')} <a href="${link('info/returns-refunds')}">${t('Returns are free.', 'الإرجاع مجاني.')}</a></p>`,
    },
    {
      type: 'block_reference',
      0: {
        id: 'contact',
        block_title: t('Still unsure?', 'ما زلتِ محتارة؟'),
        block_description: t('Our advisers are glad to help.', 'يسعد مستشاراتنا مساعدتكِ.'),
        button_value: t('Contact us', 'تواصلي معنا'),
      },
    },
  ],
});

const sustainability: CmsPage = ({ t, scene }) => ({
  name: t('Sustainability', 'الاستدامة'),
  blocks: [
    heroOf(
      scene('wide', 'HB107-SGE HX602-PST HK202-SGE'),
      t('Kinder by design', 'ألطف بالبيئة'),
      t('Better fibres, less packaging, longer lives.', 'ألياف أفضل وتغليف أقل وعمر أطول.'),
    ),
    paragraph(
      t(
        'Our cotton is organic and our lace is knitted from recycled yarn. Bring worn bras to any store and we will recycle them.',
        'قطننا عضوي والدانتيل محاك من خيوط معاد تدويرها. أحضري حمالاتكِ القديمة إلى أي متجر وسنعيد تدويرها.',
      ),
    ),
  ],
});

const measuring: CmsPage = ({ t }) => ({
  name: t('The fit guide', 'دليل المقاسات'),
  blocks: [
    heading(t('How to measure', 'طريقة القياس')),
    paragraph(
      t(
        'Hold the tape snug and level just under your bust, then measure around the fullest part without pulling.',
        'لفّي الشريط بإحكام تحت الصدر مباشرة، ثم قيسي حول أعرض جزء دون شدّ.',
      ),
    ),
  ],
});

/**
 * Keys must equal the requested address exactly, including the leading slash on three of them.
 * Several keys may share one builder. An entry here also takes precedence over departmentPage,
 * which is how home-lingerie shows the full home page; its name comes after the spread so that it
 * replaces the one from home.
 */
const CMS_PAGES: Partial<Record<string, CmsPage>> = {
  'home-0': home,
  'home-lingerie': (audience) => ({ ...home(audience), name: audience.t('Lingerie', 'لانجري') }),
  care,
  egift,
  'home-egift': egift,
  sustainability,
  'home-sustainability': sustainability,
  'fit-guide': measuring,
  '/calc-my-size': measuring,
  '/evaluate-my-size': measuring,
  '/my-fit-informations-list': measuring,
};

/** Every department has a home page and a page in the menu. */
function departmentPage(url: string, { t, scene }: Audience): AdvancedPage | undefined {
  // Both forms of an address lead to the same category: sport and home-sport each match a urlPath
  // of sport.
  const category = CATEGORIES.find(({ urlPath }) => url === urlPath || url === `home-${urlPath}`);
  const codes = category && coverCodesOf(category, 3);
  // An unknown category leaves codes undefined and one without products leaves it empty, so a
  // single test covers both, and past it category is known to exist. A visible ancestor marks a
  // subcategory, which gets no page. With no ancestors, or only hidden ones, some returns false
  // and the page is built.
  if (!codes || category.ancestors.some(({ isHidden }) => !isHidden)) return undefined;
  const name = t(category.title.en, category.title.ar);
  return {
    name,
    blocks: [
      heroOf(scene('wide', codes), name, t('This season’s favourites.', 'مفضّلات هذا الموسم.'), [
        t('Shop now', 'تسوّقي الآن'),
        category.urlPath,
      ]),
      promo(`RECOMMENDATIONS_${category.id}`, t('Best sellers', 'الأكثر مبيعاً')),
    ],
  };
}

export function findCmsPage(url: string, audience: Audience): AdvancedPage | undefined {
  // hasOwn keeps inherited names such as constructor from being taken for pages. A listed address
  // never falls through to departmentPage.
  const page = Object.hasOwn(CMS_PAGES, url)
    ? CMS_PAGES[url]?.(audience)
    : departmentPage(url, audience);
  // The path uses the address as requested, so care in English becomes /en/care, and egift and
  // home-egift get different paths from one builder. Spreading into a new object leaves the built
  // page untouched, and undefined passes straight through.
  return page && { ...page, path: `/${audience.language}/${url}` };
}
