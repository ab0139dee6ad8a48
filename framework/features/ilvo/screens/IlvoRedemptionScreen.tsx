/*
 * Divides the result of the redemption hook: loading and errors go to the suspense view, the form
 * into Formik's context, and the remaining fields to the template.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';

export function IlvoRedemptionScreen(): ReactNode {
  const Snackbar = useMolecule('Snackbar');
  const SuspenseView = useOrganism('SuspenseView');
  const Template = useTemplate('IlvoRedemptionTemplate');
  const { formik, loading, errorTexts, errorSnackBarProps, onTryAgainPress, ...fields } =
    useHook('useIlvoRedemption')();

  // The template reads its input through Formik's context, so it is left out until formik exists.
  // The snackbar stands outside the suspense view and does not depend on its state.
  return (
    <>
      <SuspenseView
        testID="ilvo_redemption_suspense"
        loading={loading}
        error={errorTexts}
        onTryAgainPress={onTryAgainPress}
      >
        {formik && (
          <FormikProvider value={formik}>
            <Template {...fields} />
          </FormikProvider>
        )}
      </SuspenseView>
      <Snackbar {...errorSnackBarProps} testID="ilvo_redemption_error_snackbar" isOnTop />
    </>
  );
}
