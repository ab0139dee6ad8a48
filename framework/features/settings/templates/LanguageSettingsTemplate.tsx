/*
 * Shows the shared region picker for languages, adding a divider from the registry and passing
 * applyRTL through with the other props.
 */
import type { ReactNode } from 'react';

import { useAtom, useTemplateStyles } from '@framework/core/registry';

import { RegionPicker, type RegionPickerProps } from './RegionPicker';

export function LanguageSettingsTemplate(props: RegionPickerProps): ReactNode {
  const styles = useTemplateStyles('languageSettingsStylesCreator');
  const Divider = useAtom('Divider');
  return <RegionPicker {...props} style={styles.container} DividerComponent={Divider} />;
}
