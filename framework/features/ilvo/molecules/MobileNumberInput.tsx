/*
 * Joins a mobile number field to a dropdown that shows the country code. The component holds no
 * state: the parent owns the selected code and opens the selector when the dropdown is pressed.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';
import type { FieldProps } from '@framework/ui/forms/FormField';
import { MobileNumberField } from '@framework/ui/forms/MobileNumberField';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { formatCallingCode } from '../model/countries';

/**
 * The name is left out because the field is always registered as mobile.
 */
interface MobileNumberInputProps extends Omit<FieldProps, 'name'> {
  selectedCountryCode: string;
  isFeatureCountryCodeEnabled: boolean;
  onCountrySelectorPress: () => void;
}

export function MobileNumberInput({
  selectedCountryCode,
  isFeatureCountryCodeEnabled,
  onCountrySelectorPress,
  testID,
  ...input
}: MobileNumberInputProps): ReactNode {
  const Dropdown = useAtom('Dropdown');

  // The remaining field props are spread first, so they cannot replace the values set below them.
  // The field receives the code as given, and the dropdown a formatted copy for display.
  return (
    <MobileNumberField
      {...input}
      name="mobile"
      testID={composeTestID(testID, 'mobile')}
      countryCallingCode={selectedCountryCode}
      codeSelector={
        <Dropdown
          testID={composeTestID(testID, 'countryCode')}
          value={formatCallingCode(selectedCountryCode)}
          disabled={!isFeatureCountryCodeEnabled}
          onPress={onCountrySelectorPress}
        />
      }
    />
  );
}
