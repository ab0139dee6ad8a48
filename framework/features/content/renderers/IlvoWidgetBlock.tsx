/*
 * Draws the Ilvo widget in the requested size while the joinIlvo feature is on, and an empty block
 * otherwise.
 */
import type { ReactNode } from 'react';

import { useHook, useMolecule } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { IlvoWidgetData } from '@framework/features/ilvo/model/widget';

import type { BlockProps } from '../model/blockProps';
import { EmptyBlock } from '../molecules/EmptyBlock';

interface IlvoWidgetBlockProps extends BlockProps {
  size?: IlvoWidgetData['size'];
}

export function IlvoWidgetBlock({ size = 'S', onComponentReady }: IlvoWidgetBlockProps): ReactNode {
  const IlvoWidget = useMolecule('IlvoWidget');
  const isOffered = useIsFeatureEnabled(['joinIlvo']);
  // Called before the feature check because it is a hook, so it also runs when the feature is off.
  const data = useHook('useIlvoWidget')(size);

  if (!isOffered) return <EmptyBlock onComponentReady={onComponentReady} />;
  return <IlvoWidget {...data} onComponentReady={onComponentReady} />;
}
