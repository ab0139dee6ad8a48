/*
 * Reports the errors of touched form fields once validation has settled. One effect marks a report
 * as due when the errors, the touched fields or the route change; the other sends one event per
 * field and clears the mark. The mark waits in a ref, so setting it renders nothing.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useLocale } from '@framework/services/hooks';

import { getReportedKeys, getScreenNameInEnglish } from '../model/englishNames';
import { useSendAnalyticsEvent } from '../shared/useSendAnalyticsEvent';

interface FieldErrorOptions {
  /** Each field's error is a translation key. */
  errors: Partial<Record<string, unknown>>;
  touched: Partial<Record<string, unknown>>;
  /** During a validation, the errors are about what the fields held before. */
  isValidating?: boolean;
  extractCustomErrorMessage?: (field: string, error: string) => string;
}

/**
 * `My Bag!` becomes `my_bag`. The route itself is used when there is no English name, or when
 * nothing is left of it after the letters are filtered.
 */
const toScreenPart = (route: string) =>
  getScreenNameInEnglish(route)
    ?.replace(/[^a-z\s]/gi, '')
    .replace(/\s+/g, '_')
    .toLowerCase() || route;

export function useFieldErrorAnalytics({
  errors,
  touched,
  isValidating = false,
  extractCustomErrorMessage,
}: FieldErrorOptions): void {
  const send = useSendAnalyticsEvent();
  const { t } = useLocale();
  const route = useRoute().name;
  const describe = useStaticCallback((field: string, error: string) =>
    t(getReportedKeys(extractCustomErrorMessage?.(field, error) ?? error)),
  );

  const isDue = useRef(false);
  // Must stand before the next effect, as effects run in the order they are declared. `void` keeps
  // the assignment's value from being returned, since React takes a returned value for a cleanup
  // function.
  useEffect(() => void (isDue.current = true), [errors, touched, route]);
  useEffect(() => {
    // During a validation the mark stays set, so the report goes out when `isValidating` turns
    // false. A validation that ends with the same `errors` and `touched` objects finds the mark
    // cleared and reports nothing again.
    if (isValidating || !isDue.current) return;
    isDue.current = false;
    for (const [field, error] of Object.entries(errors)) {
      // Skips fields without an error, errors that are not plain strings, such as nested objects,
      // and fields the user has not touched yet.
      if (!error || typeof error !== 'string' || !touched[field]) continue;
      send({
        name: 'e_warning_fieldnameisrequired',
        data: {
          error_category: `warning_${toScreenPart(route)}`,
          error_code: `warning_${field}`,
          message: describe(field, error),
        },
      });
    }
  }, [errors, touched, isValidating, route, describe, send]);
}
