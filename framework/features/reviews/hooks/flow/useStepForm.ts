import { useEffect } from 'react';

import { useForm } from '@framework/ui/forms/useForm';

/** A step's form. Its button is disabled until the texts are valid, so errors show as the shopper types. */
export function useStepForm<Values extends Record<string, string>>(
  config: Parameters<typeof useForm<Values>>[0],
) {
  const form = useForm({ ...config, closesUnasked: true });
  const { values, setFieldTouched } = form;

  useEffect(() => {
    for (const [name, text] of Object.entries(values))
      if (text) void setFieldTouched(name, true, false);
  }, [values, setFieldTouched]);

  return form;
}
