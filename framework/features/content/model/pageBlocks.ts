import type { MagazineTeaser } from '@framework/services/api/content.types';

import type { BlockSlot, ConfigurablePageBlock } from './blocks';

const STYLES_AND_SCRIPTS = /<(style|script)\b[\s\S]*?<\/\1\s*>/gi;

function isWorthDrawing(block: BlockSlot): block is ConfigurablePageBlock {
  if (!block) return false;
  if (block.type === 'ilvoWidget') return true;
  if (block.type === 'static' && block.data.type === 'body' && block.data.item) {
    return block.data.item.replace(STYLES_AND_SCRIPTS, '').trim() !== '';
  }
  return Object.keys(block.data ?? {}).length > 0;
}

export const removeEmptyBlocks = (blocks: readonly BlockSlot[] = []) =>
  blocks.filter(isWorthDrawing);

/** A teaser's link carries the article's address in its query. */
export const prepareMagazineItems = (items: MagazineTeaser[] = []) =>
  items.map((item): MagazineTeaser => {
    const address = /url=(.*)/s.exec(item.deeplink ?? '')?.[1] ?? '';
    return { ...item, deeplink: address.replace(/\?[^?]*$/, '') };
  });

export const transformedRowsData = <Cell extends { text?: string }>(
  rows: readonly Cell[][] = [],
  columnsCount?: number,
) => rows.map((row) => row.slice(0, columnsCount)).filter((row) => row.some(({ text }) => text));
