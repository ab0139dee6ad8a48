/*
 * Lets the user type a date of birth through a mask or choose it in a picker, with both ways
 * ending in the same form string. The typed text is parsed on each render to give the picker its
 * starting date. A confirmed date is formatted back into text and stored in the form.
 */
import dayjs from 'dayjs';
import { useField } from 'formik';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';

import { useMolecule } from '@framework/core/registry';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { readDate } from '@framework/ui/forms/dateOfBirth';
import { FormField } from '@framework/ui/forms/FormField';
import { DATE_MASK } from '@framework/ui/forms/masks';
import { useModal } from '@framework/ui/hooks/useModal';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export function DateOfBirthField({
  disabled,
  testID,
}: {
  /**
   * Blocks typing and also removes the icon's press handler, so the picker cannot be used to get
   * around it.
   */
  disabled?: boolean;
  testID: string;
}): ReactNode {
  const { t } = useLocale();
  const DatePicker = useMolecule('DatePicker');
  const locale = useSelector(selectLanguageOrDefault);
  const picker = useModal();
  const [{ value }, , { setValue, setTouched }] = useField<string>('dateOfBirth');
  // Incomplete or impossible text gives an invalid date; the picker then receives undefined
  // instead of a broken `Date`.
  const typed = readDate(value);

  // Shared by cancel and confirm. The second argument of `setTouched` turns validation off,
  // because on confirm the form still holds the old value at this point.
  function closePicker() {
    picker.closeModal();
    void setTouched(true, false);
  }

  return (
    <>
      <FormField
        name="dateOfBirth"
        testID={testID}
        label={t('memberContactForm.dob')}
        placeholder={t('memberContactForm.dobPlaceholder')}
        mask={DATE_MASK}
        keyboardType="numeric"
        disabled={disabled}
        iconRight="Calendar"
        onRightIconPress={disabled ? undefined : picker.openModal}
      />
      <DatePicker
        testID={composeTestID(testID, 'picker')}
        open={picker.opened}
        date={typed.isValid() ? typed.toDate() : undefined}
        maximumDate={new Date()}
        locale={locale}
        confirmText={t('memberContactForm.confirm')}
        cancelText={t('memberContactForm.cancel')}
        onCancel={closePicker}
        onConfirm={(date) => {
          closePicker();
          // Writes the day first with leading zeros, so 5 March 1990 becomes 05/03/1990. This is
          // the text the field shows and `readDate` parses on the next render, so the format has
          // to agree with both.
          void setValue(dayjs(date).format('DD/MM/YYYY'));
        }}
      />
    </>
  );
}
