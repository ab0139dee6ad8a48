import { useField } from 'formik';
import { useEffect, type ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

export interface FieldBinding<Value = string> {
  value: Value;
  onChange: (value: Value) => void;
  onBlur: () => void;
  onFocus: () => void;
  error: boolean;
  /** The translation key of the message to show. */
  messageText?: string;
  /** Opens the choice of a field that is chosen elsewhere. */
  select: () => void;
}

export interface WithFormikInputProps<Value = string> {
  name: string;
  onChange?: (value: Value) => void;
  onFocus?: (name: string) => void;
  onSelectPress?: (value: Value) => void;
  /** Returns the field to its initial value when it leaves the screen. */
  resetOnUnmount?: boolean;
  children: (field: FieldBinding<Value>) => ReactNode;
}

/** A field that holds a record has a record of errors. */
function firstMessage(error: unknown): string | undefined {
  if (typeof error === 'string') return error || undefined;
  return Object.values(error ?? {})
    .map(firstMessage)
    .find(Boolean);
}

/**
 * Binds one field of the enclosing form. Its error shows once the shopper has left the field or
 * tried to submit. Name the type of a field that is no text: `<WithFormikInput<boolean> …>`.
 */
export function WithFormikInput<Value = string>({
  name,
  onChange,
  onFocus,
  onSelectPress,
  resetOnUnmount,
  children,
}: WithFormikInputProps<Value>): ReactNode {
  const [{ value }, { touched, error, initialValue }, { setValue, setTouched }] =
    useField<Value>(name);

  const leave = useStaticCallback(() => {
    if (resetOnUnmount && initialValue !== undefined) void setValue(initialValue);
  });
  useEffect(() => leave, [leave]);

  const handleChange = useStaticCallback((next: Value) => {
    void setValue(next);
    onChange?.(next);
  });
  const messageText = touched ? firstMessage(error) : undefined;

  return children({
    value,
    error: Boolean(messageText),
    messageText,
    onChange: handleChange,
    onBlur: () => void setTouched(true),
    onFocus: () => onFocus?.(name),
    select: () => onSelectPress?.(value),
  });
}
