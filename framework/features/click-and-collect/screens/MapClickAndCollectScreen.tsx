/*
 * Hands all that the registered data hook returns to the registered map template as props.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function MapClickAndCollectScreen(): ReactNode {
  const MapClickAndCollectTemplate = useTemplate('MapClickAndCollectTemplate');
  const logic = useHook('useMapClickAndCollectData')();

  return <MapClickAndCollectTemplate {...logic} />;
}
