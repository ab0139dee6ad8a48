import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function ContactInformationScreen(): ReactNode {
  const Template = useTemplate('ContactInformationTemplate');
  const { form, ...contact } = useHook('useContactInformationFormData')();
  const { finishPageLoadMeasure } = useHook('useContactInfoMeasurePerformance')();
  // The shopper can go on to order even if her consents cannot be read, so their error is not shown.
  const { isLoadingConsents } = useHook('useContactInformationConsentsLogic')();

  return (
    <FormikProvider value={form}>
      <Template
        {...contact}
        isLoadingConsents={isLoadingConsents}
        onLayout={finishPageLoadMeasure}
      />
    </FormikProvider>
  );
}
