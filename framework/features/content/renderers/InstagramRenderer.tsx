/*
 * Draws the social proof organism, a loader while its data is pending, or an empty block when the
 * olapic feature is off.
 */
import type { ReactNode } from 'react';

import { useAtom, useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';

import type { BlockProps } from '../model/blockProps';
import { EmptyBlock } from '../molecules/EmptyBlock';

interface InstagramRendererProps extends BlockProps {
  index: number;
  isLoading?: boolean;
  departmentId?: string;
}

export function InstagramRenderer({ isLoading, ...props }: InstagramRendererProps): ReactNode {
  const RectangleLoader = useAtom('RectangleLoader');
  const SocialProofBlock = useOrganism('SocialProofBlock');

  if (!useIsFeatureEnabled(['olapic'])) return <EmptyBlock {...props} />;
  // The loader is not given onComponentReady, so this branch does not signal readiness itself.
  if (isLoading) return <RectangleLoader width="100%" height={700} />;
  return <SocialProofBlock {...props} testID="socialProofCard" />;
}
