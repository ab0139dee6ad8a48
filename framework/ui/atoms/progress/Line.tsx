/*
 * Renders a short bar whose colour depends on type; the style name is type plus "Line", such as
 * activeLine.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

export interface LineProps {
  type?: 'basic' | 'active' | 'filled';
  testID?: string;
}

/** One step of a line stepper. */
export function Line({ type = 'basic', testID }: LineProps): ReactNode {
  const styles = useAtomStyles('lineStylesCreator');
  return <View testID={testID} style={[styles.line, styles[`${type}Line`]]} />;
}
