/*
 * Holds a form with one email field, and decides when its errors are worked out. A given address
 * counts as touched and is checked at once, while an empty field starts untouched but with its
 * error already set, so the form is not valid before anything is typed.
 */
import type { FormikConfig } from 'formik';
import { useState } from 'react';
import { object } from 'yup';

import { emailRule } from './rules';
import { useForm } from './useForm';

export interface EmailFormValues {
  email: string;
}

export const validationSchema = object({ email: emailRule });

/** Unless the caller decides, typing is only checked once the shopper has left the field. */
export function useEmailValidation(
  onSubmit: FormikConfig<EmailFormValues>['onSubmit'],
  initialEmail = '',
  validateOnChange?: boolean,
) {
  const isPrefilled = initialEmail !== '';
  const [wasTouched, setWasTouched] = useState(isPrefilled);

  const form = useForm<EmailFormValues>({
    initialValues: { email: initialEmail },
    initialTouched: { email: isPrefilled },
    initialErrors: isPrefilled ? {} : { email: 'validation.emptyEmail' },
    validationSchema,
    validateOnMount: isPrefilled,
    validateOnBlur: true,
    validateOnChange: validateOnChange ?? wasTouched,
    closesUnasked: true,
    onSubmit,
  });
  // Set while rendering, so React renders again at once with checks on change. The `!wasTouched`
  // guard prevents an endless loop.
  if (form.touched.email && !wasTouched) setWasTouched(true);

  return { form };
}
