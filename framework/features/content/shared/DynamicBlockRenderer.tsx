/*
 * Draws one block of a page and makes sure its readiness is reported even when there is nothing to
 * draw. A missing block, or one that fails inside the boundary, becomes an EmptyBlock. Otherwise
 * the page's custom renderer has the first choice and PageBlock draws the rest. Everything inside
 * the provider shares the banner metadata for its click reports.
 */
import { isValidElement, memo, useMemo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';

import type { DynamicBlockRendererProps } from '../model/blockProps';
import type { BlockSlot } from '../model/blocks';
import { EmptyBlock } from '../molecules/EmptyBlock';
import { PageBlock } from '../renderers/PageBlock';

/** Only a campaign has an origin type, and only with one is a click reported. */
function describeBanner(block: BlockSlot, index: number) {
  if (block?.type !== 'dyBlock') return { index, decisionId: '', variationId: 0 };
  return { index, originType: block.data.originType, ...block.data.analyticsMetadata };
}

export const DynamicBlockRenderer = memo(function DynamicBlockRenderer(
  props: DynamicBlockRendererProps,
): ReactNode {
  const { block, index, onBlockLoad, customRenderer, testID = 'dynamicBlockRenderer' } = props;
  // The same object is kept until the block or index changes, so a new render alone gives the
  // provider no new value.
  const metadata = useMemo(
    () => ({ dyBannerMetadata: describeBanner(block, index) }),
    [block, index],
  );
  const reportReady = useStaticCallback(() => onBlockLoad?.(index));
  if (!block) return <EmptyBlock onComponentReady={reportReady} />;

  // Anything but a React element, such as null, leaves the block to PageBlock. A custom element
  // cannot report for itself, so the layout of the View around it does.
  const custom = customRenderer?.(block, index);
  return (
    <AnalyticsProvider metadata={metadata}>
      <QuietBoundary subject={block} fallback={<EmptyBlock onComponentReady={reportReady} />}>
        {isValidElement(custom) ? (
          <View onLayout={reportReady}>{custom}</View>
        ) : (
          <PageBlock {...props} block={block} testID={testID} onComponentReady={reportReady} />
        )}
      </QuietBoundary>
    </AnalyticsProvider>
  );
});
