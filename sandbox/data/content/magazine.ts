/*
 * Serves the magazine from a fixed list of articles, as teasers for an overview and as a full
 * article for one slug. Both forms read the same entries and pick the audience's language from
 * them, so a text is edited in one place. An article's position in the list matters as well: its
 * date comes from it in both forms, and its id in the full one.
 */
import type { MagazineArticle, MagazineTeaser } from '@framework/services/api/content.types';

import { text } from '../catalogue/text.ts';
import type { Audience } from './audience.ts';

/**
 * Each label is a shared constant so that articles on the same subject carry exactly the same name
 * in both languages.
 */
const FIT = text('Fit', 'المقاس');
const STYLE = text('Style', 'الأناقة');
const BEAUTY = text('Beauty', 'الجمال');
const LIVING = text('Living', 'أسلوب حياة');

/**
 * Newest first: moving an entry changes its date and its id, and inserting one at the top makes
 * all the others a week older and raises their ids by one. Slugs must be unique, since findArticle
 * stops at the first match. codes needs at least one product code, with single spaces between
 * several; the first also supplies the picture inside the article, so put the most telling product
 * there.
 */
const ARTICLES = [
  {
    slug: 'five-signs',
    category: FIT,
    codes: 'HB103-SND HB102-BLS HB108-NVY',
    title: text('Five signs of a perfect fit', 'خمس علامات للمقاس المثالي'),
    slogan: text(
      'Our fitters on what to look for in the mirror.',
      'خبيراتنا يخبرنكِ عمّا تبحثين عنه في المرآة.',
    ),
    opening: text(
      'Most of a bra’s support comes from its band. It should lie level all the way round and feel snug on the loosest hook, so that you can tighten it as it relaxes.',
      'يأتي معظم دعم الحمالة من حزامها. يجب أن يكون مستوياً ومحكماً على أوسع مشبك، لتتمكني من شدّه مع الوقت.',
    ),
    closing: text(
      'Then look at the rest: cups that neither gape nor cut, a centre that rests flat, straps that stay put, and no marks at the end of the day.',
      'ثم انظري إلى الباقي: أكواب بلا فراغ أو ضغط، ومنتصف يستقر على الجسم، وحمالات ثابتة، ولا آثار في نهاية اليوم.',
    ),
  },
  {
    slug: 'layering-scent',
    category: BEAUTY,
    codes: 'HF504-OUD HF501-OUD HF502-DMK',
    title: text('The art of layering scent', 'فن تنسيق العطور'),
    slogan: text('Oud, rose & a trail that is yours alone.', 'عود وورد وأثر لا يشبه سواكِ.'),
    opening: text(
      'Scent lasts on skin that is cared for. Begin with a body butter while you are still warm from the shower, and let it settle.',
      'يدوم العطر على البشرة المرطّبة. ابدئي بزبدة الجسم بعد الاستحمام مباشرة واتركيها تتشرّب.',
    ),
    closing: text(
      'Add the deepest note to your wrists and finish with a light mist over your hair. Rose over oud is the classic; fig over musk is the surprise.',
      'ضعي النفحة الأعمق على معصميكِ واختمي برذاذ خفيف على شعركِ. الورد مع العود كلاسيكي، والتين مع المسك مفاجأة.',
    ),
  },
  {
    slug: 'bridal-trousseau',
    category: STYLE,
    codes: 'HS303-IVR HB102-IVR HS307-IVR',
    title: text('The modern trousseau', 'جهاز العروس العصرية'),
    slogan: text('Seven pieces for the wedding and long after.', 'سبع قطع ليوم الزفاف وما بعده.'),
    opening: text(
      'Choose what goes under the dress before your first fitting, and bring it to every one after that.',
      'اختاري ما سترتدينه تحت الفستان قبل البروفة الأولى، وأحضريه معكِ في كل بروفة.',
    ),
    closing: text(
      'For the rest, think of ordinary mornings: a robe you will reach for daily, two silk slips and cotton that travels well.',
      'وللباقي فكّري في صباحاتكِ العادية: روب ترتدينه كل يوم، وقميصان من الحرير، وقطن يناسب السفر.',
    ),
  },
  {
    slug: 'better-sleep',
    category: LIVING,
    codes: 'HS301-NVY HX601-CHM HF505-AMB',
    title: text('A ritual for better sleep', 'طقوس لنوم أهنأ'),
    slogan: text('The last half hour sets up the night.', 'آخر نصف ساعة تصنع ليلتكِ.'),
    opening: text(
      'Dim the lights, leave your phone in another room and change into something that is only for sleeping.',
      'خفّفي الإضاءة واتركي هاتفكِ في غرفة أخرى وارتدي ما خصّصتِه للنوم فقط.',
    ),
    closing: text(
      'A cool room and a silk mask do the rest. Keep to the same hour for a week and notice the difference.',
      'غرفة باردة وقناع من الحرير يتكفّلان بالباقي. التزمي بالموعد نفسه أسبوعاً ولاحظي الفرق.',
    ),
  },
  {
    slug: 'story-of-amara',
    category: STYLE,
    codes: 'HB101-EMR HK205-RBY HB104-LLC',
    title: text('The story of Amara', 'حكاية أمارا'),
    slogan: text(
      'How a jasmine sketch became our signature lace.',
      'كيف أصبح رسم ياسمينة دانتيلنا المميز.',
    ),
    opening: text(
      'It began in a courtyard, with a pencil and a climbing jasmine. Forty samples later the pattern was soft enough to wear all day.',
      'بدأت الحكاية في فناء، بقلم رصاص وياسمينة متسلقة. وبعد أربعين عيّنة صار النقش ناعماً بما يكفي ليوم كامل.',
    ),
    closing: text(
      'Each panel is still placed by hand, so that the flowers meet at the centre.',
      'ما زالت كل قطعة توضع يدوياً لتلتقي الأزهار في المنتصف.',
    ),
  },
  {
    slug: 'sports-bra',
    category: FIT,
    codes: 'HA401-SGE HA402-NVY HA404-WHT',
    title: text('Support for every workout', 'دعم لكل تمرين'),
    slogan: text('From Pilates to a morning run.', 'من البيلاتس إلى الجري الصباحي.'),
    opening: text(
      'Match the bra to the movement: light for stretching, firm for anything that leaves the ground.',
      'اختاري الحمالة بحسب الحركة: دعم خفيف للتمدد، وقوي لكل ما فيه قفز.',
    ),
    closing: text(
      'Jump when you try it on. If you can breathe deeply and nothing shifts, it is the one.',
      'اقفزي عند تجربتها. إن تنفّستِ بعمق ولم يتحرك شيء، فهي المناسبة.',
    ),
  },
  {
    slug: 'weekend-bag',
    category: LIVING,
    codes: 'HX602-PST HS304-FLR HX603-EMR',
    title: text('Packing for a weekend away', 'حقيبة عطلة نهاية الأسبوع'),
    slogan: text('One tote, and nothing forgotten.', 'حقيبة واحدة ولا شيء منسيّ.'),
    opening: text(
      'Roll satin rather than folding it, and tuck briefs into your bra cups to keep their shape.',
      'لفّي الساتان بدل طيّه، وضعي السراويل داخل أكواب الحمالة لتحافظ على شكلها.',
    ),
    closing: text(
      'A pouch for the little things and a mist for the journey, and you are ready.',
      'حقيبة صغيرة للأغراض ومعطّر للطريق، وها أنتِ جاهزة.',
    ),
  },
];

const WEEK_MS = 7 * 86_400_000;

/**
 * Dates are counted back from the present, so the magazine never looks stale: index 0 is one week
 * old and index 6 is seven weeks old. The 1 added to the index keeps the first article from being
 * dated today. The Arabic locale carries the extension nu-latn, which asks for Latin digits beside
 * Arabic month names.
 */
const dateOf = (index: number, { language }: Audience) =>
  new Date(Date.now() - (index + 1) * WEEK_MS).toLocaleDateString(
    language === 'ar' ? 'ar-u-nu-latn' : 'en-GB',
    { dateStyle: 'long' },
  );

/**
 * The index passed to dateOf is the one findArticle looks up, so a teaser and its article show the
 * same date when built on the same day. url is made by link for the audience, while deeplink is a
 * fixed REST path that carries the slug and no language.
 */
export const teasersFor = (audience: Audience) =>
  ARTICLES.map(({ slug, category, codes, title, slogan }, index): MagazineTeaser => {
    const { language, t, link, scene } = audience;
    return {
      url: link(`magazine/${slug}`),
      deeplink: `/rest/v1/page/magazine-detail?url=${slug}?_format=json`,
      date: dateOf(index, audience),
      title: title[language],
      slogan: slogan[language],
      image: { url: scene('wide', codes) },
      magazine_category: { name: category[language] },
      node_more_link_text: t('Read the story', 'اقرئي المقال'),
    };
  });

/**
 * Expects the bare slug, such as five-signs, without the magazine/ prefix that teasers put in
 * their url.
 */
export function findArticle(url: string, audience: Audience): MagazineArticle | undefined {
  const index = ARTICLES.findIndex(({ slug }) => slug === url);
  const article = ARTICLES[index];
  // An unknown slug makes findIndex return -1, and reading that position of an array gives
  // undefined, so this one test covers the failed search.
  if (!article) return undefined;
  const { language, scene } = audience;
  // The paragraph tags are written as entities, so the body has to be decoded once before it works
  // as HTML. The paragraph builder in cmsBlocks.ts writes real tags instead, so one cannot stand
  // in for the other.
  const paragraph = (words: string) => ({
    type: 'title_textarea',
    body: `&lt;p&gt;${words}&lt;/p&gt;`,
  });
  // Cuts everything from the first space on: HB103-SND HB102-BLS HB108-NVY leaves HB103-SND. A
  // single code has no space and stays whole.
  const firstCode = article.codes.replace(/ .*/, '');
  // Ids start at 100 and follow the list, so five-signs has 100 and weekend-bag 106. The body is
  // always opening, square picture, closing; the wide picture at the top shows all the codes, the
  // square one only the first.
  return {
    id: 100 + index,
    name: article.title[language],
    slogan: article.slogan[language],
    date: dateOf(index, audience),
    image: [{ url: scene('wide', article.codes), width: 1200, height: 800 }],
    magazine_category: { name: article.category[language] },
    magazine_paragraphs: [
      paragraph(article.opening[language]),
      {
        type: 'image_title_subtitle',
        image: { url: scene('square', firstCode), width: 900, height: 900 },
      },
      paragraph(article.closing[language]),
    ],
  };
}
