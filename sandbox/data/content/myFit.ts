/*
 * Holds the pages of the fit section: two for sizing, one that lists questions, and one answer
 * page for each question. The question list and the answer pages are both derived from the same
 * array, so a row's link and the page it opens share one url. The banners are set up when the
 * module loads, but their callbacks choose the wording from the audience they are given. The
 * exported record groups the finished pages by layout name.
 */
import { text } from '../catalogue/text.ts';
import { active, banner, type Page } from './campaign.ts';
import { braSizes, howToMeasure } from './sharedBlocks.ts';

/**
 * Order counts here: it sets the order of the rows, and the position of an entry becomes part of
 * its answer banner's name. Adding an entry anywhere but at the end renames the banners after it.
 */
const QUESTIONS = [
  {
    url: '/my-fit-how-often',
    question: text('How often should I check my size?', 'كم مرة عليّ التحقق من مقاسي؟'),
    answer: text(
      'About twice a year, and after any change in weight or a pregnancy.',
      'مرتين في السنة تقريباً، وبعد أي تغيّر في الوزن أو بعد الحمل.',
    ),
  },
  {
    url: '/my-fit-sister-sizes',
    question: text('What are sister sizes?', 'ما هي المقاسات الشقيقة؟'),
    answer: text(
      'Sizes whose cups hold the same. Go up a band and down a cup: 34C becomes 36B.',
      'مقاسات يتساوى فيها حجم الكوب. زيدي الحزام وأنقصي الكوب: 34C يصبح 36B.',
    ),
  },
  {
    url: '/my-fit-straps',
    question: text('Why do my straps slip?', 'لماذا تنزلق الحمالات؟'),
    answer: text(
      'Usually because the band is too loose. Try one band size down and one cup up.',
      'غالباً لأن الحزام واسع. جرّبي حزاماً أصغر وكوباً أكبر.',
    ),
  },
];

const questionList = banner('MY_FIT_QUESTIONS', 'linksBanner', ({ language }) => ({
  numberOfRows: QUESTIONS.length,
  rows: active(
    QUESTIONS.map(({ url, question }) => ({ title: question[language], deepLinkUrl: url })),
  ),
}));

/**
 * The first question gives the page '/my-fit-how-often' with the banner MY_FIT_ANSWER_0. The
 * page's name keeps both languages, while the banner picks one.
 */
const answerPages = QUESTIONS.map(({ url, question, answer }, index): Page => ({
  url,
  name: question,
  blocks: [
    banner(`MY_FIT_ANSWER_${index}`, 'textBlock', ({ language }) => ({
      numberOfBlocks: 1,
      items: [{ title: question[language], text: answer[language] }],
    })),
  ],
}));

const calculatorIntro = banner('CALCULATOR_INTRO', 'slugBanner', ({ t }) => ({
  title: t('Two measurements, one size', 'قياسان ومقاس واحد'),
  body: {
    text: t(
      'Wear an unpadded bra and keep the tape level.',
      'ارتدي حمالة غير مبطّنة وأبقي الشريط مستوياً.',
    ),
  },
}));

const bandQuestion = banner('BAND_QUESTION', 'slugBanner', ({ t }) => ({
  title: t('How far does your band pull away?', 'كم يبتعد الحزام عن جسمكِ؟'),
  body: { text: t('Tug it gently at the centre of your back.', 'اسحبيه برفق من منتصف الظهر.') },
}));

export const MY_FIT_PAGES: Record<string, Page[]> = {
  CALC_MY_SIZE_PAGE_LAYOUT: [
    {
      url: '/calc-my-size',
      name: text('Find my size', 'اعرفي مقاسكِ'),
      blocks: [calculatorIntro, howToMeasure],
    },
    {
      url: '/evaluate-my-size',
      name: text('Check my fit', 'تحقّقي من مقاسكِ'),
      blocks: [bandQuestion, braSizes],
    },
  ],
  MY_FIT_FAQ_LIST_LAYOUT: [
    {
      url: '/my-fit-informations-list',
      name: text('Questions', 'الأسئلة'),
      blocks: [questionList],
    },
  ],
  MY_FIT_FAQ_PAGES_LAYOUT: answerPages,
};
