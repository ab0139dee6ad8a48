/*
 * Lets the user pick Email or Mobile and writes the choice straight into formik's
 * communicationChannel field, which is its only state. The validation schema watches that field,
 * so picking Mobile makes the mobile number mandatory.
 */
import { useField } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useAtomStyles, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

export function ChannelChoice(): ReactNode {
  const RadioButton = useAtom('RadioButton');
  const styles = useTemplateStyles('contactUsStylesCreator');
  const { label } = useAtomStyles('textInputStylesCreator');
  const { t } = useLocale();
  const [{ value }, , { setValue }] = useField<string>('communicationChannel');

  // Each name serves twice: Email is stored as it stands, since the schema accepts just that
  // spelling, and in lower case it forms email_communication_radio_btn and the key
  // contactUs.emailCommunication.
  return (
    <View>
      <Text style={label}>{t('contactUs.communicationChannel')}</Text>
      <View role="radiogroup" style={styles.channels}>
        {['Email', 'Mobile'].map((channel) => (
          <RadioButton
            key={channel}
            testID={`${channel.toLowerCase()}_communication_radio_btn`}
            label={t(`contactUs.${channel.toLowerCase()}Communication`)}
            active={value === channel}
            onPress={() => void setValue(channel)}
          />
        ))}
      </View>
    </View>
  );
}
