/*
 * Shows the shared region picker for countries, without the option to mirror the layout.
 */
import type { ReactNode } from 'react';

import { useTemplateStyles } from '@framework/core/registry';

import { RegionPicker, type RegionPickerProps } from './RegionPicker';

export function CountrySettingsTemplate(props: Omit<RegionPickerProps, 'applyRTL'>): ReactNode {
  const styles = useTemplateStyles('countrySettingsStylesCreator');
  // Test IDs follow the row's index: index 2 gives listItemCheck-2.
  return (
    <RegionPicker
      {...props}
      style={styles.container}
      getRowTestID={(index) => `listItemCheck-${index}`}
    />
  );
}
