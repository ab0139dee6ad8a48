/*
 * Joins the map's state and the form's state in one template, with Formik's context around it.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function MapDeliveryScreen(): ReactNode {
  const MapDeliveryTemplate = useTemplate('MapDeliveryTemplate');
  const map = useHook('useMapData')();
  const { formState, ...form } = useHook('useFormMapData')();

  // The form's props are spread last and win over map props of the same name.
  return (
    <FormikProvider value={formState}>
      <MapDeliveryTemplate {...map} {...form} />
    </FormikProvider>
  );
}
