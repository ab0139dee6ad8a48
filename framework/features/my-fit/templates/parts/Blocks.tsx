/*
 * Renders a row of content blocks and numbers them from a given offset, so that several lists on
 * one page can count on from each other. Gaps in the list draw nothing.
 */
import type { ReactNode } from 'react';

import type { DynamicBlockRendererProps } from '@framework/features/content/model/blockProps';
import type { BlockSlot } from '@framework/features/content/model/blocks';
import { DynamicBlockRenderer } from '@framework/features/content/shared/DynamicBlockRenderer';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface BlocksProps extends Pick<DynamicBlockRendererProps, 'handleDeeplink'> {
  blocks: readonly (BlockSlot | undefined)[];
  firstIndex?: number;
  testID?: string;
}

export function Blocks({ blocks, firstIndex = 0, testID, handleDeeplink }: BlocksProps): ReactNode {
  return blocks.map((block, position) => {
    // A gap still uses up its number: with firstIndex 2 and blocks [a, undefined, b], a gets index
    // 2 and b gets 4.
    const index = firstIndex + position;
    return (
      block && (
        <DynamicBlockRenderer
          key={block.place}
          testID={composeTestID(testID, `pageDynamicBlock${index}`)}
          block={block}
          index={index}
          isMuted={false}
          handleDeeplink={handleDeeplink}
        />
      )
    );
  });
}
