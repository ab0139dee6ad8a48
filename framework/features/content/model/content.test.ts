/*
 * Checks the pure functions that turn back-end content into what the app draws: structure blocks,
 * magazine teasers, paragraphs, sliders and article text. The tests are mostly tables of odd input
 * with the result expected for it, so a new edge case is often just a new row. They call the
 * functions directly, without a store or rendering. Input that breaks the declared types is built
 * with JSON.parse, whose result the type checker lets through.
 */
import type { CmsBlock, MagazineTeaser } from '@framework/services/api/content.types';

import { parseArticle } from './articleParts';
import { articleHtml, collapseWhiteSpace } from './html';
import { prepareMagazineItems, removeEmptyBlocks } from './pageBlocks';
import { readParagraph } from './paragraphs';
import { transformDYSlider } from './slider';
import { prepareDyBlock, prepareStructureBlocks } from './structure';

/**
 * Without places the visibility field is undefined, which is not the same case as an empty list:
 * the table below has rows for both.
 */
const promo = (title: string, places?: string[]): CmsBlock => ({
  type: 'promo_block',
  field_promo_block_seo_title: [{ value: title }],
  field_promo_block_visible_on: places?.map((value) => ({ value })),
});

// The expected undefined covers two results, a block that was dropped and an entry without an
// originType, because the lookup uses optional chaining.
it.each<[CmsBlock, string | undefined]>([
  [{ type: 'slider', items: [{ type: 'image_title_subtitle_link' }] }, 'static'],
  [{ type: 'slider' }, undefined],
  [{ type: 'block' }, 'static'],
  [{ type: 'block', body: [{ value: 'x' }] }, 'dy'],
  [promo('BANNER_INSTAGRAM'), 'olapic'],
  [promo('HP_ILVO_WIDGET', ['mobile_app_v3']), 'staticWidget'],
  [promo('HP_OFFER', ['web', 'mobile_app_v3']), undefined],
  [promo('HP_OFFER', []), undefined],
])('takes %j from %s', (block, originType) => {
  expect(prepareStructureBlocks([block])[0]?.originType).toBe(originType);
});

// The first name holds both "recommend" and "slider", so it fixes which one wins. The capital in
// the second must not matter, and an empty name falls back to a banner.
it('tells a campaign’s kind by its name', () => {
  const names = ['recommend_slider', 'Recommended', ''];
  const kinds = names.map((name) => prepareDyBlock(promo(name), '').dyType);
  expect(kinds).toEqual(['slider', 'recommendation', 'banner']);
});

// The first row has nothing left once styles, scripts and outer spaces are gone, so it counts 0.
// The second still has "Hello". The third is an empty list sent in place of a text.
it.each([
  [' <style>p {}</style>\n<script>go()</script> ', 0],
  ['<style>p {}</style>Hello<script>go()</script>', 1],
  [[], 0],
])('keeps %j as %i blocks', (item, count) => {
  const block = { type: 'static', data: { type: 'body', item } };
  // The null must be dropped as well, so a count of 1 means that the static block itself was kept.
  const blocks = removeEmptyBlocks([null, JSON.parse(JSON.stringify(block))]);
  expect(blocks).toHaveLength(count);
});

// In the second row the capture after "url=" is "/magazine/a?x=1", and cutting its last query
// leaves "/magazine/a". Without "url=" the address becomes an empty string, not undefined.
it.each([
  ['/detail?url=/magazine/a', '/magazine/a'],
  ['/detail?url=/magazine/a?x=1', '/magazine/a'],
  ['/detail', ''],
])('finds the article of %s', (deeplink, address) => {
  const teaser: MagazineTeaser = {
    deeplink,
    url: '',
    date: '',
    title: '',
    slogan: '',
    node_more_link_text: '',
  };
  expect(prepareMagazineItems([teaser])[0]?.deeplink).toBe(address);
});

it('draws the escaped signs of headings and teasers', () => {
  const title = 'Lace &amp; silk';
  const plain = { title: 'Lace & silk' };
  expect(prepareMagazineItems([{ url: 'a', title }])).toMatchObject([plain]);
  expect(readParagraph({ type: 'block', value: title })).toMatchObject(plain);
  const slide = { type: 'image_title_subtitle_link', field_title: [{ value: title }] };
  expect(readParagraph({ type: 'slider', items: [slide] })).toMatchObject(plain);

  // An empty list is truthy, so it gets past a plain check for a missing text and must be turned
  // into '' by String.
  const unfilled = JSON.parse('[{ "url": "a", "slogan": [] }]');
  expect(prepareMagazineItems(unfilled)).toMatchObject([{ slogan: '' }]);
});

it.each([
  ['2', 2],
  ['', 3],
])(
  'builds slides and their calls to action from flat variables, %j of them',
  (noOfSlides, count) => {
    // Slide 10 stands before slide 1 here, yet slide 1 is expected first. "50%25" decodes to
    // "50%", while "100%" cannot be decoded and stays. Slide 1 announces 3 calls to action, but
    // one title is empty and one is missing, so one is left. With noOfSlides "2" the slide "Cut"
    // goes; with '' all three stay.
    const values = {
      noOfSlides,
      title10: '100%',
      title11: 'Cut',
      title1: '50%25',
      noOfCtaSlide1: '3',
      'ctaTitle1-1': 'Bras',
      'ctaTitle1-2': '',
    };
    const js = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));
    const slides = transformDYSlider([{ params: { js } }]);
    expect(slides).toHaveLength(count);
    expect(slides.slice(0, 2)).toMatchObject([
      { title: '50%', ctas: [{ title: 'Bras' }] },
      { title: '100%', ctas: [] },
    ]);
  },
);

it('collapses white space everywhere but in scripts', () => {
  const script = '<script>// note\n  go()</script>';
  // The two line breaks after the paragraph become one space, while the break inside the script
  // survives. Joined to one line, "// note" would swallow the call to go().
  expect(collapseWhiteSpace(`<p>a\n  b</p>\n\n${script}  c`)).toBe(`<p>a b</p> ${script} c`);
});

it('turns an article’s paragraphs into pictures and runs of text', () => {
  // The picture without an address and the quote must leave no trace. The text body covers a
  // numbered list item that opens with a bold link, an anchor within the page that gets no href,
  // table cells without closing tags, and a script that must not show up as text.
  const html = articleHtml([
    { type: 'image_title_subtitle', image: { url: 'a.png?x&y', width: 2, height: 1 } },
    { type: 'image_title_subtitle', image: { url: '', width: 2, height: 1 } },
    { type: 'quote', body: 'Left out' },
    {
      type: 'title_textarea',
      body: '<h2>Silk &amp; lace</h2>\n<ol><li><a href="/a"><b>Wash</b></a> cold</ol><table><td><a href="#top">S</a><td>36</table><script>go()</script>',
    },
  ]);
  expect(parseArticle(html)).toMatchObject([
    { kind: 'image', uri: 'a.png?x&y', aspectRatio: 2 },
    { kind: 'heading', runs: [{ text: 'Silk & lace' }] },
    {
      runs: [
        { text: '1. ' },
        { text: 'Wash', isBold: true, href: '/a' },
        { text: ' cold', isBold: false },
      ],
    },
    { runs: [{ text: 'S', href: undefined }] },
    { runs: [{ text: '36' }] },
  ]);
});
