import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import type { MagazineArticle, MagazineTeaser } from '@framework/services/api/content.types';

import type { BlockSlot, ConfigurablePageBlock } from './blocks';
import { plainText } from './html';
import type { PageEntry, StructureBlock } from './types';

const STYLES_AND_SCRIPTS = /<(style|script)\b[\s\S]*?<\/\1\s*>/gi;

function isWorthDrawing(block: BlockSlot): block is ConfigurablePageBlock {
  if (!block) return false;
  if (block.type === 'ilvoWidget') return true;
  if (block.type === 'static' && block.data.type === 'body' && block.data.item) {
    // The back end can send an empty field as an empty list.
    return String(block.data.item).replace(STYLES_AND_SCRIPTS, '').trim() !== '';
  }
  return Object.keys(block.data ?? {}).length > 0;
}

/** Numbers the blocks. One that has its place already stays the same object, and so is not drawn again. */
export const inPlace = (blocks: readonly BlockSlot[]): BlockSlot[] =>
  Array.from(blocks, (block, place) =>
    block && block.place !== place ? { ...block, place } : block,
  );

export const removeEmptyBlocks = (blocks: readonly BlockSlot[] = []) =>
  blocks.filter(isWorthDrawing);

const isPlaceholder = (block: ConfigurablePageBlock) =>
  block.type.endsWith('Loading') ||
  ((block.type === 'recommendations' || block.type === 'tabbedRecommendations') &&
    block.data.data.isLoading === true);

/** What a refresh shows: a block that could not be read again, or not yet, stays as it was. */
export const refreshBlocks = (
  shown: Pick<PageEntry, 'dataBlocks' | 'structureBlocks'> = {},
  blocks: BlockSlot[],
  structureBlocks?: StructureBlock[],
): BlockSlot[] =>
  Array.from(blocks, (block, index) => {
    const isRead = block === null || (block && !isPlaceholder(block));
    const isSameEntry = isDeepEqual(structureBlocks?.[index], shown.structureBlocks?.[index]);
    return !isRead && isSameEntry ? (shown.dataBlocks?.[index] ?? block) : block;
  });

/** What stands where a block could not be read: its placeholder goes, an earlier version stays. */
export const keepShownBlock = (shown: BlockSlot): BlockSlot =>
  shown && isPlaceholder(shown) ? undefined : shown;

export const withPlainTexts = <Entry extends MagazineTeaser | MagazineArticle>(entry: Entry) => ({
  ...entry,
  slogan: plainText(entry.slogan),
  magazine_category: { name: plainText(entry.magazine_category?.name) },
});

/** A teaser's link carries the article's address in its query. */
export const prepareMagazineItems = (items: MagazineTeaser[] = []) =>
  items.map((item): MagazineTeaser => {
    const address = /url=(.*)/s.exec(item.deeplink ?? '')?.[1] ?? '';
    return {
      ...withPlainTexts(item),
      title: plainText(item.title),
      deeplink: address.replace(/\?[^?]*$/, ''),
    };
  });

export const transformedRowsData = <Cell extends { text?: string }>(
  rows: readonly Cell[][] = [],
  columnsCount?: number,
) => rows.map((row) => row.slice(0, columnsCount)).filter((row) => row.some(({ text }) => text));
