import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function ContactInformationScreen(): ReactNode {
  const Template = useTemplate('ContactInformationTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { form, ...contact } = useHook('useContactInformationFormData')();
  const { finishPageLoadMeasure } = useHook('useContactInfoMeasurePerformance')();
  const consents = useHook('useContactInformationConsentsLogic')();

  return (
    <FormikProvider value={form}>
      <SuspenseView
        testID="suspenseView"
        error={consents.consentsError}
        onTryAgainPress={consents.refreshConsentsData}
      >
        <Template
          {...contact}
          isLoadingConsents={consents.isLoadingConsents}
          onLayout={finishPageLoadMeasure}
        />
      </SuspenseView>
    </FormikProvider>
  );
}
