/*
 * Draws the configurable blocks of the gift card landing page in a scroll view, with a loader
 * shown until they are ready. Each block gets the onBlockLoad callback of the readiness gate, and
 * the gate's isOpen decides between the loader and the visible page. The handlers from the props
 * are passed to the blocks unchanged.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useReadinessGate } from '@framework/features/content/shared/useReadinessGate';
import type { BlockHandlers } from '@framework/features/content/model/blockProps';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { DynamicBlockRenderer } from '@framework/features/content/shared/DynamicBlockRenderer';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

export interface GiftCardLandingTemplateProps extends Pick<
  BlockHandlers,
  'handleDeeplink' | 'onWebviewNavigationHandle' | 'eGiftLinkingProps'
> {
  /**
   * The place of a block serves as its React key, so it has to be unique within the list.
   */
  pageBlocks: ConfigurablePageBlock[];
}

export function GiftCardLandingTemplate({
  pageBlocks,
  ...handlers
}: GiftCardLandingTemplateProps): ReactNode {
  const LoadingView = useMolecule('LoadingView');
  const styles = useTemplateStyles('giftCardLandingTemplateStylesCreator');
  // The page is hidden until all blocks have loaded, as a late one would push the buttons below it down.
  const { isOpen, onBlockLoad } = useReadinessGate(pageBlocks.length, {
    isPageBlocksLoading: false,
    isPageLoaded: true,
    minConfigurablePageBlocksCount: pageBlocks.length,
  });

  // The blocks are mounted while the gate is still closed, only transparent and deaf to touches,
  // because a block that is not rendered could never report that it has loaded. Keys come from
  // place and not from the index: when a block is inserted above, the others keep their keys and
  // stay mounted instead of loading again.
  return (
    <>
      <ScrollView
        style={styles.container}
        contentContainerStyle={[styles.blocks, !isOpen && styles.hidden]}
      >
        <View style={styles.band} />
        {pageBlocks.map((block, index) => (
          <DynamicBlockRenderer
            key={block.place}
            {...handlers}
            testID="giftCardLandingDynamicBlock"
            block={block}
            index={index}
            onBlockLoad={onBlockLoad}
          />
        ))}
      </ScrollView>
      {!isOpen && <LoadingView style={styles.loader} />}
    </>
  );
}
