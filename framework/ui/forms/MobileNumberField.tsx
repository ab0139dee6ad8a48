/*
 * Puts a calling code and a number input in one row under a shared label. The code is a readonly
 * input unless the caller passes a selector, and the number is a FormField bound to the form by
 * its name. What is typed passes through toNationalNumber together with the calling code. The
 * caller's other props are spread last, so they can replace the defaults, the normalizing
 * included.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';
import { toNationalNumber } from '@framework/core/utils/phoneNumbers';
import { leftToRight } from '@framework/platform/direction';
import { useLocale } from '@framework/services/hooks';

import { FieldLabel } from '../atoms/inputs/FieldLabel';
import { type FieldProps, FormField } from './FormField';

interface MobileNumberFieldProps extends FieldProps {
  /**
   * Comes without the plus sign, which is added for display: "965" is shown as "+965".
   */
  countryCallingCode: string;
  /**
   * Adds a check mark to the fixed code; a selector takes the place of both.
   */
  isVerified?: boolean;
  /** Takes the place of the fixed code. */
  codeSelector?: ReactNode;
}

/** The national number of the enclosing form, beside the market's calling code. */
export function MobileNumberField({
  countryCallingCode,
  isVerified,
  codeSelector,
  label,
  labelWithStar,
  ...field
}: MobileNumberFieldProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const { t } = useLocale();
  // The label stands above the whole row instead of in either input, so it borrows the text
  // input's styles.
  const texts = useAtomStyles('textInputStylesCreator');

  return (
    <View>
      <FieldLabel
        testID="mobileNumber_label"
        label={label}
        withStar={labelWithStar}
        style={texts.label}
        starStyle={texts.star}
      />
      <View style={styles.row}>
        <View style={isVerified || codeSelector ? styles.wideCode : styles.code}>
          {codeSelector ?? (
            <TextInput
              readonly
              testID="countryCallingCode"
              aria-label={t('accessibility.callingCode')}
              style={styles.codeText}
              value={`+${countryCallingCode}`}
              iconRight={isVerified ? 'Checkmark' : undefined}
            />
          )}
        </View>
        <View style={styles.number}>
          <FormField
            accessibilityLabel={label}
            keyboardType="numeric"
            returnKeyType="done"
            autoComplete="tel-national"
            normalize={(text) => toNationalNumber(text, countryCallingCode)}
            {...field}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The code's column grows from 96 to 116 for a check mark or a selector, and the number takes the
 * rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  code: { width: 96 },
  wideCode: { width: 116 },
  codeText: leftToRight,
  number: { flex: 1 },
});
