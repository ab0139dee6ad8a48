import { parseNewlineDelimiters, parseOutlineType } from './banners';
import { prepareDyApiBlockFromChoice } from './choices';
import { getCountdownSeconds, getRemainingDateTimeData } from './countdown';
import { getBannerVideoUrl } from './mediaUrls';
import { readParagraph } from './paragraphs';

test('what the editors left blank in a campaign counts as left out', () => {
  const originType = 'bannerCardCarousel';
  const data = {
    ...{ originType, numberOfSlides: '', textBoxProps: { contentposition: '' } },
    slides: [{ imageUrl: 'a.png', ctaListTitle: '' }],
  };
  const choice = { name: 'EDITS', decisionId: 'd1', variations: [{ id: 7, payload: { data } }] };
  expect(prepareDyApiBlockFromChoice(choice, originType)?.data.data).toEqual({
    originType,
    textBoxProps: {},
    slides: [{ imageUrl: 'a.png' }],
  });
});

test('only the two spellings that editors are taught break a line', () => {
  expect(parseNewlineDelimiters('a\\nb<br>c<br/>d<BR>e')).toBe('a\nb\nc<br/>d<BR>e');
});

test.each([
  ['textBox', 'overMediaBottom', undefined],
  ['none', 'top', undefined],
  ['banner', 'bottom', 'banner'],
])('the outline %s at %s is %s', (type, position, expected) => {
  expect(parseOutlineType(type, position)).toBe(expected);
});

test.each([
  ['https%3A//cdn.test/a%20b.mp4', 'https://cdn.test/a b.mp4'],
  ['https%3A//cdn.test/100%.mp4', 'https://cdn.test/100%.mp4'],
])('the video address %s plays from %s', (value, expected) => {
  expect(getBannerVideoUrl({ params: { html: { 'Video URL': { value } } } })).toBe(expected);
});

test.each([
  [{}, { isExpired: false, seconds: 90_060 }],
  [{ month: '02' }, { isExpired: false, seconds: 90_060 }],
  [{ day: 1, hour: 0, minute: 0 }, { isExpired: true }],
  [{ minute: undefined }, { isExpired: true }],
  [{ hour: '' }, { isExpired: true }],
])('a countdown with %j', (change, expected) => {
  jest.useFakeTimers({ now: new Date(2030, 1, 1) });
  expect(
    getCountdownSeconds({ year: 2030, month: 2, day: 2, hour: 1, minute: 1, ...change }),
  ).toMatchObject(expected);
  jest.useRealTimers();
});

test('days are written in full, and the other units with two digits', () => {
  expect(getRemainingDateTimeData(100 * 86400 + 3661)).toEqual({
    days: '100',
    hours: '01',
    min: '01',
    sec: '01',
  });
});

test.each([
  [{ type: 'title_textarea', parent_type: 'accordion_paragraph' }, { kind: 'accordion' }],
  [{ type: 'title_textarea', parent_type: '1_row_1_col' }, { kind: 'textArea' }],
  [{ type: 'title_textarea', parent_type: '1_row_2_col' }, undefined],
  [{ type: 'body', item: '' }, undefined],
  [{ type: 'slider', items: [] }, undefined],
  [
    { type: 'block_reference', 0: { id: '42' } },
    { kind: 'action', deeplink: 'internal:/42' },
  ],
  [
    {
      type: 'image_title_subtitle',
      parent_type: '1_row_2_col',
      field_button_link: [{ title: 'Go', deeplink: '/rest/v1/deeplink?url=sale' }],
    },
    { kind: 'action', name: 'Go', deeplink: 'internal:/sale' },
  ],
])('the paragraph %j', (data, expected) => {
  expect(readParagraph(data)).toEqual(expected);
});
