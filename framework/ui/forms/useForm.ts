import { useFormik, type FormikConfig, type FormikContextType, type FormikValues } from 'formik';
import { useEffect, useRef } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUnsentInput } from '@framework/core/navigation/unsentInput';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';

interface FormConfig<Values> extends FormikConfig<Values> {
  /** Links close the form without asking: its input is soon given again, or its flow asks for all steps. */
  closesUnasked?: boolean;
  /** Starting values that come late fill the fields that the shopper has not changed. */
  enableReinitialize?: boolean;
  /** Makes dependent fields agree, after late values have been mixed with those that the shopper entered. */
  reconcile?: (values: Values) => Values;
}

type LateValuesConfig<Values> = Omit<FormConfig<Values>, 'onSubmit'>;

function trimTexts<Values extends FormikValues>(values: Values): Values {
  const trimmed = Object.entries(values).flatMap(([name, value]: [string, unknown]) =>
    typeof value === 'string' && !/password/i.test(name) ? [[name, value.trim()]] : [],
  );
  return { ...values, ...Object.fromEntries(trimmed) };
}

/** Takes starting values that arrive late, field by field: what the shopper has entered stays. */
function useLateValues<Values extends FormikValues>(
  { values, touched, dirty, resetForm, setValues }: FormikContextType<Values>,
  {
    initialValues,
    initialTouched,
    validateOnMount,
    reconcile,
    ...config
  }: LateValuesConfig<Values>,
) {
  const known = useRef(initialValues);

  const take = useStaticCallback((late: Values) => {
    const former = known.current;
    if (isDeepEqual(former, late)) return;
    known.current = late;
    const hers = Object.keys(late).filter((name) => !isDeepEqual(values[name], former[name]));
    const mixed = { ...late, ...Object.fromEntries(hers.map((name) => [name, values[name]])) };
    const left = Object.entries(touched).filter(([, isTouched]) => isTouched);
    resetForm({
      values: late,
      touched: { ...touched, ...initialTouched, ...Object.fromEntries(left) },
    });
    void setValues(reconcile ? reconcile(mixed) : mixed, validateOnMount || dirty);
  });
  useEffect(() => {
    if (config.enableReinitialize) take(initialValues);
  }, [config.enableReinitialize, initialValues, take]);
}

/** A form that no link closes unasked, and whose texts are sent without the spaces around them. */
export function useForm<Values extends FormikValues>({
  onSubmit,
  closesUnasked = false,
  ...config
}: FormConfig<Values>) {
  const form = useFormik<Values>({
    ...config,
    enableReinitialize: false,
    // Texts are trimmed here too, because on a phone a press on the button does not leave the focused field.
    onSubmit(values, helpers) {
      const trimmed = trimTexts(values);
      if (isDeepEqual(trimmed, values)) return onSubmit(values, helpers);
      // A text of spaces only may have passed the check, so the trimmed texts are checked again.
      return helpers
        .setValues(trimmed, true)
        .then((errors) => (isDeepEqual(errors, {}) ? onSubmit(trimmed, helpers) : undefined));
    },
  });
  useLateValues(form, config);
  useUnsentInput(form.dirty && !closesUnasked);
  return form;
}
