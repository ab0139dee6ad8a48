import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';

import type { BlockProps } from '../model/blockProps';

/** Stands for a block with nothing to show, so that its page does not wait for it. */
export function EmptyBlock({ onComponentReady, testID }: BlockProps): ReactNode {
  return <View testID={testID} {...useOnComponentReady(onComponentReady)} />;
}
