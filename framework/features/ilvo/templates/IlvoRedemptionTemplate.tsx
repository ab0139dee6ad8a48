/*
 * Lays out the page for redeeming points: the card with its balance, an input for the points and a
 * read-only field with their worth. The values and handlers come in as props, while the state of
 * the input comes from Formik's context, so the template must be rendered inside a provider.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { FormPage } from '@framework/ui/forms/FormPage';

import type { IlvoRedemption } from '../hooks/useIlvoRedemption';

/**
 * Leaves out what IlvoRedemptionScreen uses itself. A field that the screen starts to consume has
 * to be added here as well.
 */
export type IlvoRedemptionTemplateProps = Omit<
  IlvoRedemption,
  'formik' | 'loading' | 'errorTexts' | 'errorSnackBarProps' | 'onTryAgainPress'
>;

export function IlvoRedemptionTemplate(props: IlvoRedemptionTemplateProps): ReactNode {
  const { t } = useLocale();
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const IlvoCard = useOrganism('IlvoCard');
  const styles = useTemplateStyles('ilvoRedemptionTemplateStylesCreator');

  // Typing goes to setPointsToRedeem and not straight to Formik, so the hook decides what is
  // stored. Both fields turn to their error state together, but the message appears only under the
  // second. It is a translation key, and is translated only when there is one.
  return (
    <FormPage
      styles={styles}
      button={{
        testID: 'bottomBarButton',
        text: t('button.confirm'),
        disabled: props.isConfirmDisabled,
        loading: props.loadingApply,
        onPress: props.onConfirmPress,
      }}
    >
      <IlvoCard
        points={props.points}
        convertedCardPoints={props.convertedCardPoints}
        ostrelleIdentifier={props.ostrelleIdentifier}
      />
      <WithFormikInput name="pointsToRedeem">
        {({ value, error, messageText }) => (
          <View style={styles.inputs}>
            <TextInput
              label={t('secureCheckout.pointsRedemption.pointsToRedeem')}
              keyboardType="numeric"
              returnKeyType="done"
              value={value}
              error={error}
              onChangeText={props.setPointsToRedeem}
            />
            <TextInput
              readonly
              aria-label={t('secureCheckout.pointsRedemption.value')}
              value={props.convertedPoints}
              error={error}
              messageText={messageText && t(messageText)}
            />
          </View>
        )}
      </WithFormikInput>
    </FormPage>
  );
}
