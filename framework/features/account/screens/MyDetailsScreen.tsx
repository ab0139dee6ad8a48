/*
 * Puts the details hook's Formik form into context, where the template and its fields read it, and
 * passes the rest on as props.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function MyDetailsScreen(): ReactNode {
  const MyDetailsTemplate = useTemplate('MyDetailsTemplate');
  // The saved date itself goes no further than this screen; the template learns only whether there
  // is one.
  const { form, savedDateOfBirth, ...details } = useHook('useUserDetails')();

  return (
    <FormikProvider value={form}>
      <MyDetailsTemplate {...details} muteDateOfBirth={!!savedDateOfBirth} />
    </FormikProvider>
  );
}
