/*
 * Shows up to three linked drop-downs for feedback, type and reason. The chosen values come from
 * formik and the open field from the parent, so this component holds no state and reports both
 * kinds of change upwards.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useLocale } from '@framework/services/hooks';
import { useBackPress } from '@framework/ui/hooks/useBackPress';
import type { ListOption } from '@framework/ui/utils/getFormattedlistOptions';

import type { ChoiceField, ContactUsModel } from '../../hooks/useContactUs';
import type { ContactFormValues } from '../../model/contactForm';
import { DropDown } from './DropDown';

interface DropDownSetProps extends Pick<
  ContactUsModel,
  'feedbackOptions' | 'typeOptions' | 'reasons' | 'onChoose'
> {
  activeDropDown?: ChoiceField;
  onOpen: (field?: ChoiceField) => void;
  onUnfold: (top: number) => void;
}

/** A choice from one list brings the next list. */
export function DropDownSet({
  activeDropDown,
  onOpen,
  onChoose,
  onUnfold,
  ...lists
}: DropDownSetProps): ReactNode {
  const { t } = useLocale();
  const { values } = useFormikContext<ContactFormValues>();

  // The first argument is true just while a list is open; the handler closes that list by clearing
  // the open field.
  useBackPress(!!activeDropDown, () => onOpen());

  // A press on the open field sends undefined and closes it; a press on another sends its name,
  // which also closes the former. This is called as a plain function and not used as a component,
  // so a new render does not remount the lists.
  const renderDropDown = (field: ChoiceField, labelKey: string, items: ListOption[]) => (
    <DropDown
      testID={`${field}_dropdown`}
      label={t(labelKey)}
      items={items}
      value={values[field]}
      isOpen={activeDropDown === field}
      onToggle={() => onOpen(activeDropDown === field ? undefined : field)}
      onUnfold={onUnfold}
      onChoose={(key) => {
        // The choice is handed over first; onOpen without a field then closes the list.
        onChoose(field, key);
        onOpen();
      }}
    />
  );

  // The reason list needs both earlier values, so an empty feedback hides it even if type still
  // holds one.
  return (
    <>
      {renderDropDown('feedback', 'contactUs.feedback', lists.feedbackOptions)}
      {!!values.feedback && renderDropDown('type', 'contactUs.type', lists.typeOptions)}
      {!!values.feedback &&
        !!values.type &&
        renderDropDown('reason', 'contactUs.reasons', lists.reasons)}
    </>
  );
}
