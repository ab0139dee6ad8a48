/*
 * Keeps a customer's size and saved styles, and draws the pictures that go with them. The data
 * routes start with fitOf, which hands out the stored Fit, the style list of one language and an
 * answer function. They change those objects in place and then call answer. The state is a map for
 * each world, keyed by customer id; the picture routes do not touch it.
 */
import type {
  MyFitAddition,
  MyFitRecord,
  MyFitSizeRecord,
  MyFitStyleRecord,
} from '@framework/services/api/myFit.types';

import { FIT_PICTURES } from '../art/fit.ts';
import { drawComposition, lay, picture } from '../art/scenes.ts';
import { findProduct, subjectOf } from '../data/catalogue/products.ts';
import { findLanguage } from '../data/markets.ts';
import {
  bodyOf,
  createRoutes,
  customerOf,
  queryOf,
  sessionOf,
  type SandboxContext,
} from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';
import { lazyState } from '../world/lazyState.ts';
import { missingPicture, nameOf, svg } from './pictures.ts';

/**
 * The size is common to both languages, but a style added in one does not show in the other. Both
 * lists draw new ids from the same lastId, so these do not repeat between them.
 */
interface Fit {
  size?: MyFitSizeRecord;
  styles: Record<'en' | 'ar', MyFitStyleRecord[]>;
  lastId: number;
}

const NO_SIZE = { band_size_value: '', bust_size_value: '', bra_size: '', unit: '' };

const fitsOf = lazyState(() => new Map<number, Fit>());

/** The customer's one size, and her styles in the request's language. */
function fitOf(c: SandboxContext) {
  const { id } = customerOf(c);
  const fits = fitsOf(c.env.world);
  const fit = fits.get(id) ?? { styles: { en: [], ar: [] }, lastId: 100 };
  // Without this, changes to a newly made Fit would be lost after the request. Its lastId of 100
  // makes the first style 101.
  fits.set(id, fit);
  // The header goes before the session's language, which serves when the header is missing or
  // unknown.
  const language = findLanguage(c.req.header('X-Tervalo-Language')) ?? sessionOf(c).language;
  const styles = fit.styles[language];
  // A function, so that the size is read after the handler's changes; a record built here would
  // still show the old one.
  return { fit, styles, answer: () => c.json<MyFitRecord>({ size: fit.size ?? NO_SIZE, styles }) };
}

/**
 * The bust value may be missing and becomes an empty text; the other fields are required. A
 * missing size counts as an empty object and fails too. Returning just the four fields drops
 * extras from the body.
 */
function checkSize({
  band_size_value,
  bust_size_value = '',
  bra_size,
  unit = '',
}: Partial<MyFitSizeRecord> = {}) {
  if (!band_size_value || !bra_size || !['INCHES', 'CENTIMETERS'].includes(unit))
    invalid('The size is incomplete');
  return { band_size_value, bust_size_value, bra_size, unit };
}

/**
 * Ids arrive from the URL as text, so both sides are compared as text. The refusal keeps -1 from
 * the callers, where splice would remove the last style.
 */
function positionOf(styles: MyFitStyleRecord[], id: string) {
  const position = styles.findIndex(({ style_id }) => String(style_id) === id);
  return position < 0 ? refuse(404, 'ERROR_STYLE_NOT_FOUND', 'No such style') : position;
}

export const myFitRoutes = createRoutes()
  .get('/customer/styles', (c) => fitOf(c).answer())
  .post('/customer/styles', async (c) => {
    const { fit, styles, answer } = fitOf(c);
    const body = await bodyOf<MyFitAddition>(c);
    if (body.size) fit.size = checkSize(body.size);
    // The new id follows the spread and so replaces any style_id in the body. The size has been
    // checked by now, so a bad one adds no styles.
    for (const style of body.styles ?? []) styles.push({ ...style, style_id: ++fit.lastId });
    return answer();
  })
  .put('/customer/styles/:id', async (c) => {
    const { fit, styles, answer } = fitOf(c);
    const { size, style } = await bodyOf<{ size?: MyFitSizeRecord; style?: MyFitStyleRecord }>(c);
    const id = c.req.param('id');
    // Id 0 means the size; new styles are numbered from 101. For other ids the position is found
    // first, so an unknown id is refused before a missing style is.
    if (id === '0') fit.size = checkSize(size);
    else styles[positionOf(styles, id)] = style ?? invalid('The body lacks style');
    return answer();
  })
  .delete('/customer/styles', (c) => {
    const { fit, styles, answer } = fitOf(c);
    // Clearing the size leaves the styles alone, and styleId is then not read.
    if (queryOf(c, 'removeSize') === '1') fit.size = undefined;
    else styles.splice(positionOf(styles, queryOf(c, 'styleId')), 1);
    return answer();
  });

/** By bra type, or by bra type and lining. */
const PICTURED_BRAS: Partial<Record<string, string>> = {
  Wired: 'HB102-BRG',
  Wireless: 'HB104-EMR',
  'WiredPush-Up': 'HB101-RBY',
  'WiredLightly Lined': 'HB103-MCH',
  WiredUnlined: 'HB102-BLS',
  'WirelessPush-Up': 'HB108-BLK',
  'WirelessLightly Lined': 'HB107-BLK',
  WirelessUnlined: 'HB104-RSE',
};

export const myFitPictureRoutes = createRoutes()
  .get('/pictures/fit/:file', (c) =>
    svg(c, FIT_PICTURES[nameOf(c.req.param('file'))]?.() ?? missingPicture()),
  )
  .get('/pictures/styles/:file', (c) => {
    const name = nameOf(c.req.param('file'));
    // DaVazWired and Wired look up the same product; the prefix changes only how it is drawn
    // below.
    const bra = subjectOf(
      findProduct(PICTURED_BRAS[name.replace('DaVaz', '')] ?? '') ?? missingPicture(),
    );
    return svg(
      c,
      name.startsWith('DaVaz')
        ? picture(660, 440, null, lay(bra, 'rotate(-8) scale(.9)'))
        : drawComposition([bra], 660, 660),
    );
  });
