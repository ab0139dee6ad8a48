/*
 * Renders an empty view that fills its parent, with its style looked up in the registry by name.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTemplateStyles } from '@framework/core/registry';

export function AccountTemplate(): ReactNode {
  const styles = useTemplateStyles('accountStylesCreator');
  return <View style={styles.container} />;
}
