/*
 * Serves the plain information pages as HTML with their own CSS, looked up by slug. Each entry is
 * a function of the audience, so language, links and amounts are settled when a page is asked for.
 * Most pages go through article, which turns pairs of heading and body into markup and hands them
 * to page for the wrapper and the shared styles. Pages that need more, such as a table, a script
 * or other margins, call page themselves or spread its result and replace single fields.
 */
import type { SimplePageContent } from '@framework/services/api/content.types';

import { COLOUR, type Audience } from './audience.ts';
import { sizeCharts } from './sizeGuide.ts';

/**
 * Both parts are placed in the HTML as they are, without escaping. That lets a body contain links,
 * as contact does, but a literal '<' or '&' in a text has to be written as an entity.
 */
type Section = [heading: string, body: string];
type SimplePage = (audience: Audience) => SimplePageContent;

/**
 * Shared by the pages built with page. Cells are aligned to 'start' rather than left, so tables
 * follow the direction of the wrapper and turn round for Arabic. The flex display on summary also
 * removes the browser's own marker; the arrow that replaces it is a small box with two borders,
 * turned by 45 degrees when closed and 225 when open.
 */
const CSS = `
  body { margin: 0; font-family: 'BentonSans-Book', 'Droid Arabic Kufi', sans-serif; }
  .page { padding: 8px 12px 24px; }
  .page h2, .page summary { font-size: 15px; font-weight: 600; }
  .page h2 { margin: 24px 0 8px; }
  .page p, .page a { margin: 0 0 12px; font-size: 14px; line-height: 1.65; }
  .page summary { display: flex; align-items: center; justify-content: space-between; gap: 16px; padding: 16px 0; }
  .page summary::after { content: ''; flex: none; width: 7px; height: 7px; margin: 0 4px; border: solid; border-width: 0 1.5px 1.5px 0; rotate: 45deg; }
  .page details[open] summary::after { rotate: 225deg; }
  .page details { border-bottom: 1px solid #E0DAD5; }
  .page table { width: 100%; table-layout: fixed; border-collapse: collapse; font-size: 14px; }
  .page th, .page td { padding: 10px 0; text-align: start; border-bottom: 1px solid #E0DAD5; }
`;

/**
 * The direction is set on the wrapper, so all the markup inside inherits it: 'ar' gives right to
 * left, any other language left to right. The page class is what the rules in CSS hang on; markup
 * made without this wrapper gets none of them except the body rule, and that only if it includes
 * the CSS.
 */
const page = (name: string, { language }: Audience, body: string[]): SimplePageContent => ({
  name,
  css: CSS,
  html: `<div class="page" dir="${language === 'ar' ? 'rtl' : 'ltr'}">${body.join('\n')}</div>`,
});

/**
 * Works in two steps: the name and the writer are fixed when PAGES is built, and the returned
 * function runs them for an audience. The name is a pair, English then Arabic, spread into
 * audience.t. Each body lands inside a paragraph, so it may hold inline markup only; a block
 * element such as a div would end the paragraph early.
 */
const article =
  (name: [string, string], write: (audience: Audience) => Section[]): SimplePage =>
  (audience) =>
    page(
      audience.t(...name),
      audience,
      write(audience).map(([heading, body]) => `<h2>${heading}</h2><p>${body}</p>`),
    );

/**
 * A ready-made closing section for articles. The sentence is put together from separately
 * translated pieces around two links, so in English it reads 'Contact us or read our frequently
 * asked questions.' A change to one piece has to be read in the whole sentence, in both languages.
 */
const contact = ({ t, link }: Audience): Section => [
  t('Need a hand?', 'هل تحتاجين إلى مساعدة؟'),
  `<a href="${link('contact')}">${t('Contact us', 'تواصلي معنا')}</a> ${t('or read our', 'أو اقرئي')} <a href="${link('info/faqs')}">${t('frequently asked questions', 'الأسئلة الشائعة')}</a>.`,
];

/**
 * The bdi element isolates each cell, so the browser works out its direction from its own text.
 * Without it, a range or a size such as 34C could have its parts reordered by the right-to-left
 * page around it.
 */
const tableRow = (tag: 'th' | 'td', cells: string[]) =>
  `<tr>${cells.map((cell) => `<${tag}><bdi>${cell}</bdi></${tag}>`).join('')}</tr>`;

const sizeGuide: SimplePage = (audience) => {
  const { t } = audience;
  const { bras, clothing } = sizeCharts(audience);
  // The parameter takes the type of the bra chart, so the clothing chart must have the same title,
  // head and rows. The first row is made of th cells from head, and the others of td cells.
  const section = ({ title, head, rows }: typeof bras, advice: string) =>
    `<h2>${title}</h2><p>${advice}</p><table>${tableRow('th', head)}${rows.map((row) => tableRow('td', row)).join('')}</table>`;

  // The advice states the cup rule in words, apart from the data in sizeCharts, so a change to the
  // charts has to be checked against it. By the text, a difference of 17 cm is two steps above 12,
  // since 12 + 2 × 2.5 = 17.
  return page(t('Size guide', 'دليل المقاسات'), audience, [
    section(
      bras,
      t(
        'Your underbust, in centimetres, gives the band. Each 2.5 cm between bust and underbust, from 12 cm up, adds a cup.',
        'قياس تحت الصدر بالسنتيمتر يحدد مقاس الحزام. وكل 2.5 سم من الفرق بينه وبين قياس الصدر بعد 12 سم تزيد كوباً.',
      ),
    ),
    section(
      clothing,
      t('Between two sizes, go by your hips.', 'إذا كنتِ بين مقاسين فاعتمدي قياس الورك.'),
    ),
  ]);
};

const faqs: SimplePage = (audience) => {
  const { t } = audience;
  // Reuses the Section pair as question and answer. The list is rendered here instead of through
  // article because each pair becomes a details element that folds, not a heading with a
  // paragraph.
  const questions: Section[] = [
    [
      t('Where is my order?', 'أين طلبي؟'),
      t(
        'Open My Orders in your account to follow every step.',
        'افتحي «طلبياتي» في حسابكِ لمتابعة كل خطوة.',
      ),
    ],
    [
      t('Can I change an order?', 'هل يمكنني تعديل الطلب؟'),
      t(
        'We start packing at once, so orders cannot be changed. You can return what you do not need.',
        'نبدأ التجهيز فوراً، لذا لا يمكن تعديل الطلب. يمكنكِ إرجاع ما لا تحتاجينه.',
      ),
    ],
    [
      t('How can I pay?', 'ما طرق الدفع؟'),
      t(
        'By card, eGift card, in instalments or in cash on delivery. Checkout shows what your country offers.',
        'بالبطاقة أو بطاقة الهدية أو بالتقسيط أو نقداً عند الاستلام. تظهر الطرق المتاحة في بلدكِ عند الدفع.',
      ),
    ],
    [
      t('Is the packaging discreet?', 'هل التغليف يحفظ الخصوصية؟'),
      t(
        'Always. Nothing on the outside says what is inside.',
        'دائماً. لا شيء على الغلاف يدل على المحتوى.',
      ),
    ],
    [
      t('How do I use a code?', 'كيف أستخدم رمز الخصم؟'),
      t(
        'Enter it in your bag before you check out. One code applies per order.',
        'أدخليه في حقيبتكِ قبل الدفع. يُطبّق رمز واحد لكل طلب.',
      ),
    ],
  ];
  // The script is added to what page returns. It relies on a global $ in the place where the page
  // is shown, as nothing here loads one. The answers are closed in the markup itself, so without
  // the script they all start folded but can still be opened.
  return {
    ...page(
      t('FAQs', 'الأسئلة الشائعة'),
      audience,
      questions.map(
        ([question, answer]) => `<details><summary>${question}</summary><p>${answer}</p></details>`,
      ),
    ),
    js: `$(function () {
      // The first answer starts open.
      $('details').first().attr('open', true)
    })`,
  };
};

/**
 * Only a picture, so it skips page and the shared CSS: the wrapper's padding would leave a border
 * around an image meant to fill the width. The empty alt marks the picture as decoration, which
 * screen readers pass over. The name is returned as a field and does not appear in the markup.
 */
const signInBanner: SimplePage = ({ t, scene }) => ({
  name: t('Welcome', 'أهلاً بكِ'),
  css: 'body { margin: 0; } img { display: block; width: 100%; }',
  html: `<img alt="" src="${scene('slim', 'HB102-BLS HK203-BLS')}">`,
});

const guestAccount: SimplePage = (audience) => {
  const { t } = audience;
  // Used twice, as the name of the page and as the heading inside it, so both stay the same.
  const name = t('Welcome to Halvenor', 'أهلاً بكِ في هالفينور');
  const body = t(
    'Sign in to follow your orders, keep your favourites on every device and collect points as you shop.',
    'سجّلي الدخول لمتابعة طلباتكِ وحفظ مفضّلاتكِ على كل أجهزتكِ وجمع النقاط مع كل تسوّق.',
  );
  // The css field must come after the spread, or the one from page would overwrite it. Within the
  // string the extra rule comes last for the same reason: both rules select .page, and at equal
  // weight the later one wins. The padding thus goes from 8px 12px 24px to 8px 24px 20px.
  return {
    ...page(name, audience, [`<h2>${name}</h2><p>${body}</p>`]),
    css: `${CSS} .page { padding: 8px 24px 20px; text-align: center; background: ${COLOUR.blush}; }`,
  };
};

/**
 * Returns sections rather than a page, so the same text can be a whole article about collecting
 * points and also the end of the membership page. An edit here changes both.
 */
const points = ({ t }: Audience): Section[] => [
  [
    t('Earning points', 'جمع النقاط'),
    t(
      'You earn points on everything you buy, in the app, online and in stores. They appear once your order is delivered.',
      'تكسبين نقاطاً على كل مشترياتكِ في التطبيق والموقع والمتاجر، وتظهر بعد توصيل الطلب.',
    ),
  ],
  [
    t('Moving up', 'الترقية'),
    t(
      'Your points of the last twelve months set your tier. Each tier adds benefits, and points for returned items are taken back.',
      'تحدد نقاط آخر اثني عشر شهراً فئتكِ. لكل فئة مزايا إضافية، وتُخصم نقاط المنتجات المرتجعة.',
    ),
  ],
];

/**
 * Kept as a constant because two slugs in PAGES share it. Its own introduction comes first and the
 * sections from points follow.
 */
const membership = article(['Halvenor membership', 'عضوية هالفينور'], (a) => [
  [
    a.t('Free, and full of treats', 'مجانية ومليئة بالمزايا'),
    a.t(
      'Members enjoy a birthday gift, offers of their own and the first look at new collections.',
      'تحصل العضوات على هدية عيد ميلاد وعروض خاصة وأولوية في رؤية التشكيلات الجديدة.',
    ),
  ],
  ...points(a),
]);

/**
 * The keys are slugs that links elsewhere spell out, such as 'info/faqs' and
 * 'info/returns-refunds', so renaming a key means changing those links too. Most entries are the
 * function that article returns. The gift terms call that function at once with the audience,
 * because they need the finished page in order to replace its css; the rule they append sets the
 * padding to 0.
 */
const PAGES: Record<string, SimplePage> = {
  faqs,
  'sign-banner': signInBanner,
  'my-account-unregistered-user': guestAccount,
  'membership-info': membership,
  'membership-info-copy': membership,
  'how-are-my-points-collected': article(['How points are collected', 'كيف تُجمع النقاط'], points),
  'ilvo-info': article(['About Ilvo', 'عن إلفو'], ({ t }) => [
    [
      t('One card, many brands', 'بطاقة واحدة لعلامات كثيرة'),
      t(
        'Ilvo rewards you at Halvenor and at every other brand of the Tervalo group.',
        'يكافئكِ إلفو في هالفينور وفي كل علامات مجموعة تيرفالو.',
      ),
    ],
    [
      t('Spending points', 'استخدام النقاط'),
      t(
        'Link your card, and pay for all or part of an order with points at checkout.',
        'اربطي بطاقتكِ وادفعي قيمة الطلب أو جزءاً منها بالنقاط.',
      ),
    ],
  ]),
  'returns-refunds': article(['Returns and refunds', 'الإرجاع والاسترداد'], (a) => [
    [
      a.t('14 days to decide', '14 يوماً لتقرّري'),
      a.t(
        'Return unworn items with their tags within 14 days of delivery, free of charge. Start from My Orders, or bring them to any store.',
        'أرجعي المنتجات غير المستخدمة ببطاقاتها خلال 14 يوماً من التوصيل مجاناً. ابدئي من «طلبياتي» أو أحضريها إلى أي متجر.',
      ),
    ],
    [
      a.t('What cannot come back', 'ما لا يمكن إرجاعه'),
      a.t(
        'For hygiene reasons we cannot take back briefs or opened beauty products, unless they are faulty.',
        'لأسباب صحية لا نقبل إرجاع السراويل الداخلية أو منتجات التجميل المفتوحة، إلا إذا كان بها عيب.',
      ),
    ],
    [
      a.t('Your refund', 'استرداد المبلغ'),
      a.t(
        'We refund the way you paid, within seven working days of receiving your return.',
        'نعيد المبلغ بطريقة الدفع نفسها خلال سبعة أيام عمل من استلام المرتجع.',
      ),
    ],
    contact(a),
  ]),
  'delivery-information': article(['Delivery', 'التوصيل'], (a) => [
    [
      a.t('To your door', 'إلى باب منزلكِ'),
      a.t(
        'Standard delivery takes two to four working days. Your bag shows how close you are to free delivery.',
        'يستغرق التوصيل القياسي من يومين إلى أربعة أيام عمل. وتُظهر حقيبتكِ كم تبقّى للتوصيل المجاني.',
      ),
    ],
    [
      a.t('Click and collect', 'اطلبي واستلمي'),
      a.t(
        'Choose a store at checkout and we will message you when your order is ready. We keep it for seven days.',
        'اختاري متجراً عند الدفع وسنراسلكِ حين تجهز طلبيتك. نحتفظ بها سبعة أيام.',
      ),
    ],
    contact(a),
  ]),
  'privacy-policy': article(['Privacy policy', 'سياسة الخصوصية'], (a) => [
    [
      a.t('What we collect', 'ما نجمعه'),
      a.t(
        'Your name, contact details, addresses and orders, and how you use the app. Card details go straight to our payment provider.',
        'اسمكِ وبيانات التواصل والعناوين والطلبات وطريقة استخدامكِ للتطبيق. تذهب بيانات البطاقة مباشرة إلى مزوّد الدفع.',
      ),
    ],
    [
      a.t('Why we use it', 'لماذا نستخدمها'),
      a.t(
        'To deliver your orders, run your membership and, if you agree, send you offers. We never sell it.',
        'لتوصيل طلباتكِ وإدارة عضويتكِ وإرسال العروض إن وافقتِ. لا نبيع بياناتكِ أبداً.',
      ),
    ],
    [
      a.t('Your choices', 'خياراتكِ'),
      a.t(
        'Change your details and preferences, or delete your account, at any time in My Account.',
        'عدّلي بياناتكِ وتفضيلاتكِ أو احذفي حسابكِ في أي وقت من «حسابي».',
      ),
    ],
    contact(a),
  ]),
  'website-terms-conditions': article(['Terms of use', 'شروط الاستخدام'], (a) => [
    [
      a.t('Using the app', 'استخدام التطبيق'),
      a.t(
        'The app is run by the Tervalo group for your personal use. By using it you accept these terms.',
        'تدير مجموعة تيرفالو هذا التطبيق لاستخدامكِ الشخصي. وباستخدامه توافقين على هذه الشروط.',
      ),
    ],
    [
      a.t('Your account', 'حسابكِ'),
      a.t(
        'Keep your password to yourself, and tell us if you think someone else has used it.',
        'احتفظي بكلمة السر لنفسكِ، وأبلغينا إن ظننتِ أن أحداً استخدمها.',
      ),
    ],
    [
      a.t('Our content', 'المحتوى'),
      a.t(
        'Pictures, designs and texts belong to Halvenor and may not be reused without permission.',
        'الصور والتصاميم والنصوص ملك لهالفينور ولا يجوز استخدامها دون إذن.',
      ),
    ],
    contact(a),
  ]),
  'terms-conditions-sale': article(['Terms of sale', 'شروط البيع'], (a) => [
    [
      a.t('Your order', 'طلبيتك'),
      a.t(
        'A sale is made when we confirm your order by e-mail. If an item has run out, we refund it in full.',
        'يتم البيع عند تأكيد طلبيتك بالبريد الإلكتروني. وإن نفد منتج نعيد ثمنه كاملاً.',
      ),
    ],
    [
      a.t('Prices and offers', 'الأسعار والعروض'),
      a.t(
        `Prices include tax where it applies. Offers cannot be combined, and cash on delivery is limited to ${a.money(250)}.`,
        `تشمل الأسعار الضريبة حيث تُطبّق. لا يمكن جمع العروض، والحد الأقصى للدفع عند الاستلام ${a.money(250)}.`,
      ),
    ],
    contact(a),
  ]),
  halvenornow: article(['About Halvenor', 'عن هالفينور'], ({ t }) => [
    [
      t('Made for how you feel', 'صُنعت لأجل إحساسكِ'),
      t(
        'Halvenor began with one lace bra and a belief that the first thing you put on should be the best part of getting dressed.',
        'بدأت هالفينور بحمالة دانتيل واحدة وإيمان بأن أول ما ترتدينه يجب أن يكون أجمل ما في إطلالتكِ.',
      ),
    ],
    [
      t('At home in the region', 'قريبون منكِ'),
      t(
        'Today we bring lingerie, sleepwear and fragrance to five countries, with trained fitters in every store.',
        'نقدّم اليوم اللانجري وملابس النوم والعطور في خمس دول، مع خبيرات قياس في كل متجر.',
      ),
    ],
  ]),
  'free-gift-terms': (audience) => ({
    ...article(['Gift terms', 'شروط الهدية'], ({ t }) => [
      [
        t('Terms', 'الشروط'),
        t(
          'The gift joins your bag by itself, while stocks last. It cannot be exchanged.',
          'تُضاف الهدية إلى حقيبتكِ تلقائياً حتى نفاد الكمية، ولا يمكن استبدالها.',
        ),
      ],
    ])(audience),
    // It is shown inside a sheet, which has margins of its own.
    css: `${CSS} .page { padding: 0; }`,
  }),
  'size-guide': sizeGuide,
};

/**
 * The check for an own key matters because a plain object also inherits names: a slug such as
 * 'constructor' would otherwise find a function that is not a page. An unknown slug gives
 * undefined, and a page is built anew on each call.
 */
export const findSimplePage = (slug: string, audience: Audience) =>
  Object.hasOwn(PAGES, slug) ? PAGES[slug]?.(audience) : undefined;
