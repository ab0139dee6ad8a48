import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function ContactInformationScreen(): ReactNode {
  const Template = useTemplate('ContactInformationTemplate');
  const { form, ...contact } = useHook('useContactInformationFormData')();
  const { finishPageLoadMeasure } = useHook('useContactInfoMeasurePerformance')();
  // Whether or not her consents can be read, she can go on to order.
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
