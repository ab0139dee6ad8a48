/*
 * Draws an address form from a list of field definitions, so the fields can differ by market
 * without new code. AddressForm drops the hidden fields and hands each remaining one to Field,
 * which picks a dropdown or a text input by type. Values and errors are not passed down as props:
 * WithFormikInput finds them by field name, so the form must sit inside a Formik form. Choosing an
 * option happens elsewhere, through onSelectFieldPress.
 */
import { useMemo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { FREE_TEXT_KEYBOARD_TYPE } from '@framework/core/constants/layout';
import { useAtom, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useLocale } from '@framework/services/hooks';
import { noEmojiesRegex } from '@framework/ui/forms/patterns';

import type { AddressFormField, SelectFieldValue } from '../model/types';

interface AddressFormProps {
  fieldsData: AddressFormField[];
  loading?: boolean;
  error?: ErrorTexts | null;
  onTryAgainPress?: () => void;
  onSelectFieldPress: (value: SelectFieldValue) => void;
  onFieldFocus?: (name: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

interface FieldProps extends Pick<AddressFormProps, 'onSelectFieldPress' | 'onFieldFocus'> {
  field: AddressFormField;
  isLast: boolean;
}

/** A value is missing for the one render between the form's definition and its first values. */
function Field({ field, isLast, onSelectFieldPress, onFieldFocus }: FieldProps): ReactNode {
  const { t } = useLocale();
  const Dropdown = useAtom('Dropdown');
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const { name, label, placeholder, required, disabled, type } = field;

  // The props that both kinds of input share. The error message is a translation key, and the
  // label fills its fieldName gap, so one key serves every field.
  const describe = (message?: string) => ({
    testID: name,
    label,
    placeholder,
    labelWithStar: required,
    messageText: message && t(message, { fieldName: label }),
  });

  // A press on the dropdown only passes the current select value on; nothing is chosen here. The
  // field is locked either by its definition or by its value, which changes with the parent's
  // choice.
  if (type === 'select')
    return (
      <WithFormikInput<SelectFieldValue | undefined>
        name={name}
        onFocus={onFieldFocus}
        onSelectPress={(value) => value && onSelectFieldPress(value)}
      >
        {({ value, error, messageText, select }) => (
          <Dropdown
            {...describe(messageText)}
            value={value?.selected?.label}
            error={error}
            disabled={disabled || value?.disabled}
            onPress={select}
          />
        )}
      </WithFormikInput>
    );

  // An unknown type draws nothing, and the validation gives it no rule either, so it cannot block
  // saving.
  if (type !== 'text' && type !== 'multiline') return null;
  return (
    <WithFormikInput<string | undefined> name={name} onFocus={onFieldFocus}>
      {({ value = '', error, messageText, onChange, onFocus, onBlur }) => (
        <TextInput
          {...describe(messageText)}
          value={value}
          error={error}
          invalidChars={noEmojiesRegex}
          keyboardType={FREE_TEXT_KEYBOARD_TYPE}
          focusNextFieldOnSubmit={!isLast}
          onChangeText={onChange}
          onFocus={onFocus}
          onBlur={onBlur}
        />
      )}
    </WithFormikInput>
  );
}

/** The market's address fields, bound to the enclosing form. */
export function AddressForm({
  fieldsData,
  loading,
  error,
  onTryAgainPress,
  containerStyle,
  ...handlers
}: AddressFormProps): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useOrganismStyles('addressFormStyleCreator');
  // Filtered before the last field is determined: if the final definition is hidden, the visible
  // one before it counts as last and does not try to move the focus on.
  const fields = useMemo(() => fieldsData.filter(({ visible }) => visible), [fieldsData]);

  return (
    <View style={[styles.container, loading && styles.placeholder, containerStyle]}>
      <SuspenseView
        testID="address-form-suspense"
        loaderSize="normal"
        loading={loading}
        error={error}
        onTryAgainPress={onTryAgainPress}
      >
        {fields.map((field) => (
          <Field key={field.name} field={field} isLast={field === fields.at(-1)} {...handlers} />
        ))}
      </SuspenseView>
    </View>
  );
}
