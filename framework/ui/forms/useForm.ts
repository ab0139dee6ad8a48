import { useFormik, type FormikConfig, type FormikValues } from 'formik';
import { useEffect, useRef } from 'react';

import { useUnsentInput } from '@framework/core/navigation/unsentInput';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';

interface FormConfig<Values> extends FormikConfig<Values> {
  /** For what is soon given again, and for a step of a flow that speaks for all of them. */
  closesUnasked?: boolean;
  /** As `enableReinitialize`, but what arrives late replaces nothing that she has typed. */
  fillsUntilTyped?: boolean;
}

function trimTexts<Values extends FormikValues>(values: Values): Values {
  const trimmed = Object.entries(values).flatMap(([name, value]: [string, unknown]) =>
    typeof value === 'string' && !/password/i.test(name) ? [[name, value.trim()]] : [],
  );
  return { ...values, ...Object.fromEntries(trimmed) };
}

/** A form that no link closes unasked, and whose texts are sent without the spaces around them. */
export function useForm<Values extends FormikValues>({
  onSubmit,
  closesUnasked = false,
  fillsUntilTyped = false,
  ...config
}: FormConfig<Values>) {
  const hasTyped = useRef(false);
  const form = useFormik<Values>({
    ...config,
    enableReinitialize: config.enableReinitialize || (fillsUntilTyped && !hasTyped.current),
    // On a phone a press on the button leaves the field focused, so leaving it can't do this.
    onSubmit(values, helpers) {
      const trimmed = trimTexts(values);
      if (isDeepEqual(trimmed, values)) return onSubmit(values, helpers);
      // Nothing but spaces may have passed for an answer.
      return helpers
        .setValues(trimmed, true)
        .then((errors) => (isDeepEqual(errors, {}) ? onSubmit(trimmed, helpers) : undefined));
    },
  });
  useEffect(() => {
    if (form.dirty) hasTyped.current = true;
  }, [form.dirty]);
  useUnsentInput(form.dirty && !closesUnasked);
  return form;
}
