/*
 * Offers the gender as a dropdown that opens a sheet with a radio list. The form stores the id,
 * while the dropdown and the sheet show its translation. The sheet is rendered through a portal
 * into the root host, outside the layout of the form, and the shared `menu` object connects the
 * opening press to it.
 */
import { useField } from 'formik';
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';

import { GENDER } from '@framework/core/constants/loyalty';
import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useAtom, useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { Portal } from '@framework/ui/molecules/sheets/Portal';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export function GenderField({ testID }: { testID: string }): ReactNode {
  const { t } = useLocale();
  const Dropdown = useAtom('Dropdown');
  const RadioListActionSheet = useMolecule('RadioListActionSheet');
  // Dismisses the keyboard on opening, as another field of the form may still have it up.
  const menu = useBottomMenu({ onOpen: Keyboard.dismiss });
  const [{ value }, , { setValue }] = useField<string>('gender');
  // Each id doubles as the last part of its translation key, so a new gender needs a matching text
  // under `memberContactForm`. The list leaves out the extra row the sheet puts first; a value
  // that matches no gender makes `find` return undefined, and the dropdown gets no value.
  const genders = [...GENDER].map((id) => ({ id, value: t(`memberContactForm.${id}`) }));

  return (
    <>
      <Dropdown
        testID={testID}
        label={t('memberContactForm.gender')}
        placeholder={t('memberContactForm.genderPlaceholder')}
        value={genders.find(({ id }) => id === value)?.value}
        onPress={menu.open}
      />
      <Portal hostName={ROOT_PORTAL_HOST}>
        <RadioListActionSheet
          testID={composeTestID(testID, 'list')}
          headerTitle={t('memberContactForm.gender')}
          data={[{ id: '', value: t('common.selectItem') }, ...genders]}
          selectedItem={{ id: value }}
          bottomMenuProps={menu}
          onItemPress={({ id }) => {
            // The id is stored rather than the label, so the choice survives a change of language.
            void setValue(id);
            menu.close();
          }}
        />
      </Portal>
    </>
  );
}
