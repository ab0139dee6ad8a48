/*
 * Hands one form value, found by its name or nested path, to a render function whenever the form
 * changes.
 */
import { getIn, useFormikContext } from 'formik';
import type { ReactNode } from 'react';

export interface WithFormikValueProps<Value = string> {
  name: string;
  children: (value: Value) => ReactNode;
}

export function WithFormikValue<Value = string>({
  name,
  children,
}: WithFormikValueProps<Value>): ReactNode {
  return children(getIn(useFormikContext().values, name));
}
