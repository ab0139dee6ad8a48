/*
 * Draws the sandbox's pictures as SVG from what their paths say. The file name, without its
 * extension, holds product codes, a category, a gift card design or a colour family, which is
 * looked up and handed to a drawing function. Only the wordmarks of departments are read from
 * disk. A name that finds nothing ends in the same 404.
 */
import { readFile } from 'node:fs/promises';

import { drawArch, drawRibbon } from '../art/campaigns.ts';
import { drawGiftCard } from '../art/giftCards.ts';
import { drawComposition, drawProduct, isView } from '../art/scenes.ts';
import { findGiftCardDesign } from '../data/cart/giftCardDesigns.ts';
import { findCategory, type Category } from '../data/catalogue/categories.ts';
import { COLOUR_FAMILIES, COLOURS } from '../data/catalogue/colours.ts';
import { EXAMPLE } from '../data/catalogue/examples.ts';
import { findProduct, productsIn, subjectOf } from '../data/catalogue/products.ts';
import { findLanguage } from '../data/markets.ts';
import { createRoutes, type SandboxContext } from '../http/context.ts';
import { refuse } from '../http/errors.ts';

/**
 * Stands to the right of ?? in the lookups below, which works because refuse does not return.
 */
export const missingPicture = () => refuse(404, 'ERROR_PICTURE_NOT_FOUND', 'No such picture');

/**
 * Browsers may reuse a drawing for an hour, so a changed one can show up late.
 */
export const svg = (c: SandboxContext, drawing: string) =>
  c.body(drawing, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });

export const nameOf = (file: string) => file.replace(/\.svg$/, '');

const subjectFor = (code: string) => subjectOf(findProduct(code) ?? missingPicture());

/** For the categories whose first product would repeat a neighbour's picture. */
const COVERS: Record<string, string> = {
  12: 'HK203-BLS',
  112: 'HB102-BRG',
  113: 'HB103-MCH',
  115: 'HB106-BLK',
  141: 'HB104-EMR',
  142: 'HS303-IVR',
  432: 'HF505-AMB',
};

/**
 * A fixed cover comes first, then the category's first product, and the free gift stands in for a
 * category without products.
 */
const coverOf = (category: Category) =>
  subjectFor(COVERS[category.id] ?? productsIn(category)[0]?.code ?? EXAMPLE.freeGift);

export const pictureRoutes = createRoutes()
  .get('/pictures/products/:rendition/:file', (c) => {
    // The underscore parts the code from the view, so a product code must not contain one.
    const [code = '', view = ''] = nameOf(c.req.param('file')).split('_');
    return svg(c, drawProduct(subjectFor(code), isView(view) ? view : missingPicture()));
  })
  .get('/pictures/compositions/:size{\\d+x\\d+}/:file', (c) => {
    // The route's pattern lets only digits through on both sides of the x, so 300x400 becomes 300
    // and 400 and neither can be NaN.
    const [width = 0, height = 0] = c.req.param('size').split('x').map(Number);
    // One unknown code among those joined by underscores fails the whole picture.
    const subjects = nameOf(c.req.param('file')).split('_').map(subjectFor);
    return svg(c, drawComposition(subjects, width, height));
  })
  .get('/pictures/campaigns/:set{arch|ribbon}/:file', (c) => {
    const subjects = nameOf(c.req.param('file')).split('_').map(subjectFor);
    // The pattern admits just these two sets, so whatever is not arch is ribbon.
    return svg(c, (c.req.param('set') === 'arch' ? drawArch : drawRibbon)(subjects));
  })
  .get('/pictures/categories/:language/:file', async (c) => {
    const category = findCategory(nameOf(c.req.param('file'))) ?? missingPicture();
    // Category and language are both resolved before the wordmark's path is put together, so the
    // path is made of known values and not of the request's text.
    const language = findLanguage(c.req.param('language')) ?? missingPicture();
    // True also for a category without ancestors, since every holds for an empty list.
    const isDepartment = category.ancestors.every(({ isHidden }) => isHidden);
    // Outlines of the brand's faces, as a picture cannot use the app's fonts. They fill the small
    // pictures beside search suggestions.
    const wordmark = `sandbox/assets/wordmarks/${language}/${category.id}.svg`;
    return svg(
      c,
      isDepartment ? await readFile(wordmark, 'utf8') : drawProduct(coverOf(category), 'tile'),
    );
  })
  .get('/pictures/gift-cards/:language/:file', (c) => {
    const { hex, name } = findGiftCardDesign(nameOf(c.req.param('file'))) ?? missingPicture();
    return svg(
      c,
      drawGiftCard(hex, name[findLanguage(c.req.param('language')) ?? missingPicture()]),
    );
  })
  .get('/pictures/colours/:file', (c) => {
    const name = nameOf(c.req.param('file'));
    // Searching the entries matches the families' own keys only, where indexing with the request's
    // text would also find inherited names such as constructor.
    const [, family] =
      Object.entries(COLOUR_FAMILIES).find(([key]) => key === name) ?? missingPicture();
    const { hex } = COLOURS[family.sample];
    // The shape and finish are fixed, so that swatches differ in nothing but the family's sample
    // colour.
    return svg(c, drawProduct({ shape: 'bikini', finish: 'matte', hex }, 'swatch'));
  });
