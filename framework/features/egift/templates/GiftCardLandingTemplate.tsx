import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTemplateStyles } from '@framework/core/registry';
import type { BlockHandlers } from '@framework/features/content/model/blockProps';
import type { BlockSlot } from '@framework/features/content/model/blocks';
import { DynamicBlockRenderer } from '@framework/features/content/shared/DynamicBlockRenderer';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

export interface GiftCardLandingTemplateProps extends Pick<
  BlockHandlers,
  'handleDeeplink' | 'onWebviewNavigationHandle' | 'eGiftLinkingProps'
> {
  pageBlocks: BlockSlot[];
}

export function GiftCardLandingTemplate({
  pageBlocks,
  ...handlers
}: GiftCardLandingTemplateProps): ReactNode {
  const styles = useTemplateStyles('giftCardLandingTemplateStylesCreator');
  return (
    <ScrollView style={styles.container} contentContainerStyle={styles.blocks}>
      <View style={styles.band} />
      {pageBlocks.map((block, index) => (
        <DynamicBlockRenderer
          key={index}
          {...handlers}
          testID="giftCardLandingDynamicBlock"
          block={block}
          index={index}
        />
      ))}
    </ScrollView>
  );
}
