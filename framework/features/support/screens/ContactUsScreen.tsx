/*
 * Joins the useContactUs hook to the registered template: the form travels through formik's
 * context and the rest as props. The mobile number is not made mandatory by this screen itself.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function ContactUsScreen(): ReactNode {
  const ContactUsTemplate = useTemplate('ContactUsTemplate');
  const { form, ...contact } = useHook('useContactUs')({ isMobileNumberRequired: false });

  return (
    <FormikProvider value={form}>
      <ContactUsTemplate {...contact} />
    </FormikProvider>
  );
}
