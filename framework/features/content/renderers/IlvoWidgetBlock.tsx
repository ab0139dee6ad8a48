import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { IlvoWidgetData } from '@framework/features/ilvo/model/widget';

import type { BlockProps } from '../model/blockProps';
import { EmptyBlock } from '../molecules/EmptyBlock';

interface IlvoWidgetBlockProps extends BlockProps {
  data?: IlvoWidgetData;
  size?: IlvoWidgetData['size'];
}

export function IlvoWidgetBlock({ data, size, onComponentReady }: IlvoWidgetBlockProps): ReactNode {
  const IlvoWidget = useMolecule('IlvoWidget');
  const isOffered = useIsFeatureEnabled(['joinIlvo']);

  if (!data || !isOffered) return <EmptyBlock onComponentReady={onComponentReady} />;
  return <IlvoWidget {...data} size={size ?? data.size} onComponentReady={onComponentReady} />;
}
