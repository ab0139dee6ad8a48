/*
 * Lays out the optional member details in a collapsible section whose header counts the fields
 * already filled in. The values live in the surrounding Formik form: this component reads them for
 * the counter, while the date, gender and phone fields write to them by name. It must therefore be
 * rendered inside a Formik provider. Editing a field changes the form values, which renders the
 * header again with a new count.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { MEMBER_FIELDS } from '@framework/core/constants/loyalty';
import { useAtom, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { MobileNumberField } from '@framework/ui/forms/MobileNumberField';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { MemberFields } from '../../model/profile';
import { DateOfBirthField } from './DateOfBirthField';
import { GenderField } from './GenderField';

interface AdditionalDetailsFormProps {
  /**
   * Handed to the phone field as it is; it is not one of the form values read here.
   */
  countryCallingCode: string;
  /**
   * Only adds the checkmark icon to the phone field; the number stays editable as far as this
   * component is concerned.
   */
  phoneVerified?: boolean;
  /** A stored date of birth cannot be changed. */
  muteDateOfBirth?: boolean;
  /**
   * Open unless the caller passes false, since the default below applies to undefined too.
   */
  isFormExpanded?: boolean;
  testID?: string;
}

/** Binds to the fields `dateOfBirth`, `gender` and `telephone` of the enclosing form. */
export function AdditionalDetailsForm({
  countryCallingCode,
  phoneVerified,
  muteDateOfBirth,
  isFormExpanded = true,
  testID = 'additionalDetails',
}: AdditionalDetailsFormProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const Icon = useAtom('Icon');
  const CollapsibleView = useOrganism('CollapsibleView');
  const styles = useOrganismStyles('additionalDetailsFormStyleCreator');
  const { values } = useFormikContext<MemberFields>();
  // Counts truthy values, so an empty string or undefined does not count, while a half-typed or
  // invalid entry does. `MEMBER_FIELDS` has a `size` and is spread into an array because a set has
  // no `filter` to rely on. With three names in it and two of them filled, the header shows 2/3.
  const filledCount = [...MEMBER_FIELDS].filter((name) => values[name]).length;

  // The ids of the inner fields are all composed from `testID`, so changing its default changes
  // the ids of the date, gender and phone fields as well.
  return (
    <View>
      <Divider />
      <CollapsibleView
        testID={testID}
        expanded={isFormExpanded}
        titleContentWrapperStyle={styles.header}
        titleContent={
          <>
            <Icon name="Profile" size={24} />
            <View style={styles.fill}>
              <Text style={styles.title}>{t('memberContactForm.title')}</Text>
              <Text style={styles.secondary}>{t('memberContactForm.subtitle')}</Text>
            </View>
            <Text style={styles.secondary}>{`${filledCount}/${MEMBER_FIELDS.size}`}</Text>
          </>
        }
      >
        <View style={styles.fields}>
          <DateOfBirthField
            testID={composeTestID(testID, 'dateOfBirth')}
            disabled={muteDateOfBirth}
          />
          <GenderField testID={composeTestID(testID, 'gender')} />
          <View style={styles.mobile}>
            <MobileNumberField
              name="telephone"
              testID={composeTestID(testID, 'telephone')}
              label={t('memberContactForm.mobile')}
              countryCallingCode={countryCallingCode}
              iconRight={phoneVerified ? 'Checkmark' : undefined}
            />
            <Text style={styles.note}>{t('memberContactForm.mobileNumberDescription')}</Text>
          </View>
        </View>
      </CollapsibleView>
      <Divider />
    </View>
  );
}
