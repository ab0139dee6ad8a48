/*
 * Builds the size guide as two charts, one for bras and one for other clothing, each in
 * centimetres and in inches. The rows are kept in centimetres; sizeCharts converts them and puts
 * the headings in the audience's language, tableOf picks the chart that fits the page's name, and
 * tables wraps that in a banner. Both pages share one URL and the same two blocks, so `isFor` is
 * what tells them apart besides the name.
 */
import { text } from '../catalogue/text.ts';
import type { Audience } from './audience.ts';
import { banner, type Page } from './campaign.ts';
import { sizeTable } from './sharedBlocks.ts';

const BRAS = text('Bras', 'حمالات الصدر');
const CLOTHING = text('Briefs, sleep and sport', 'السراويل وملابس النوم والرياضة');

/** A range of centimetres is a pair; any other cell reads the same in both units. */
type Row = (string | [from: number, to: number])[];

// The same bands as My Fit's calculator gives.
const BRA_ROWS: Row[] = [
  ['32', '70', [78, 82]],
  ['34', '75', [83, 87]],
  ['36', '80', [88, 92]],
  ['38', '85', [93, 97]],
  ['40', '90', [98, 102]],
];
const CLOTHING_ROWS: Row[] = [
  ['XS', '6', [60, 64], [86, 90]],
  ['S', '8', [65, 70], [91, 96]],
  ['M', '10', [71, 76], [97, 102]],
  ['L', '12', [77, 84], [103, 110]],
  ['XL', '14', [85, 92], [111, 118]],
];

export function sizeCharts({ t, language }: Audience, centimetresPerUnit = 1) {
  // Each end is rounded by itself after the division: 78 and 82 at 2.54 become 30.7 and 32.3,
  // shown as 31–32.
  const range = (ends: number[]) =>
    ends.map((end) => Math.round(end / centimetresPerUnit)).join('–');
  const cells = (rows: Row[]) =>
    rows.map((row) => row.map((cell) => (typeof cell === 'string' ? cell : range(cell))));

  return {
    bras: {
      title: BRAS[language],
      head: [t('Band', 'الحزام'), 'EU', t('Underbust', 'تحت الصدر')],
      rows: cells(BRA_ROWS),
    },
    clothing: {
      title: CLOTHING[language],
      head: [t('Size', 'المقاس'), 'UK', t('Waist', 'الخصر'), t('Hips', 'الورك')],
      rows: cells(CLOTHING_ROWS),
    },
  };
}

function tableOf(audience: Audience, centimetresPerUnit: number) {
  const { bras, clothing } = sizeCharts(audience, centimetresPerUnit);
  // Compared with the title in the reader's language; a name that is not exactly that title, or
  // none, gets the clothing chart.
  const { title, head, rows } = audience.pageName === bras.title ? bras : clothing;
  return sizeTable(
    title,
    head,
    rows.map((row) => row.join(' ')),
  );
}

const tables = (name: string, centimetresPerUnit: number) =>
  banner(name, 'table', (audience) => ({
    numberOfBlocks: 1,
    items: [tableOf(audience, centimetresPerUnit)],
  }));

const blocks = [tables('SIZE_GUIDE_TABLE', 1), tables('SIZE_GUIDE_TABLE_INCHES', 2.54)];
/**
 * A missing page name counts as not a bra, so exactly one of the two pages fits an audience.
 */
const isBra = ({ pageName }: Audience) => !!pageName?.endsWith('Bras');

/** The layout is asked for by the product's English category, and its tables by the page's name. */
export const SIZE_GUIDE_PAGES: Page[] = [
  { url: '/size-guide', name: BRAS, blocks, isFor: isBra },
  { url: '/size-guide', name: CLOTHING, blocks, isFor: (audience) => !isBra(audience) },
];
