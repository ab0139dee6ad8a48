/*
 * Covers the personalisation of a gift card: choosing an option, and the details for someone else
 * or for oneself. The two detail templates get no props, so what they read of the form comes from
 * the Formik context around them.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function GiftCardPersonalisationOptionsScreen(): ReactNode {
  const Template = useTemplate('GiftCardPersonalisationOptionsTemplate');
  return <Template {...useHook('useGiftCardPersonalisationOptionsScreenLogic')()} />;
}

export function GiftCardPersonalisationOtherScreen(): ReactNode {
  const Template = useTemplate('GiftCardPersonalisationOtherTemplate');
  const { personalisationForm } = useHook('useGiftCardPersonalisationOtherData')();
  return (
    <FormikProvider value={personalisationForm}>
      <Template />
    </FormikProvider>
  );
}

export function GiftCardPersonalisationForMeScreen(): ReactNode {
  const Template = useTemplate('GiftCardPersonalisationForMeTemplate');
  const { personalisationForm } = useHook('useGiftCardPersonalisationForMeData')();
  return (
    <FormikProvider value={personalisationForm}>
      <Template />
    </FormikProvider>
  );
}
