/*
 * Runs the card entry page: the logic hook's form goes into Formik's context, while its other
 * results and the loading flag reach the template as props.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function EGiftAddScreen(): ReactNode {
  const Template = useTemplate('EGiftAddTemplate');
  const { form, loading, ...logic } = useHook('useEGiftAddLogic')();
  useHook('useEGiftHeader')();

  return (
    <FormikProvider value={form}>
      <Template {...logic} isLoading={loading} />
    </FormikProvider>
  );
}
