/*
 * Draws the form for reporting a photo: a title, a text, the fields and a button fixed below them.
 * The fields come from a table and are tied to the form by name, while the sending state, the
 * error snackbar and the press handler arrive as props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import { Text } from '@framework/ui/atoms/Text';
import { FormField } from '@framework/ui/forms/FormField';

import type { ReportForm } from '../hooks/useInstagramFeedReportPhoto';

/**
 * Each key does three jobs: it is the field's name in the form, its React key and the end of its
 * label's translation key, so email is labelled by instagramFeedReportPhoto.email. The order here
 * is the order on screen. The const assertion keeps values such as 'next' as literal types.
 */
const FIELDS = {
  email: {
    testID: 'emailField',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    returnKeyType: 'next',
    focusNextFieldOnSubmit: true,
  },
  reason: { testID: 'reportField', multiline: true, maxLength: 250, returnKeyType: 'done' },
} as const;

/**
 * The form object is left out of the props because the screen shares it through FormikProvider, so
 * this template has to be drawn inside one.
 */
export function InstagramFeedReportPhotoTemplate(props: Omit<ReportForm, 'formik'>): ReactNode {
  const { t } = useLocale();
  const TextHeading = useAtom('TextHeading');
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('instagramFeedReportPhotoTemplateStylesCreator');

  // The snackbar and the bar are outside the scroll view, so an error and the button stay in place
  // while the fields scroll.
  return (
    <>
      <View style={styles.page}>
        <KeyboardScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <TextHeading
            testID="title"
            variant="h4"
            text={t('instagramFeedReportPhoto.title')}
            textStyle={styles.title}
          />
          <Text testID="description" style={styles.description}>
            {t('instagramFeedReportPhoto.text')}
          </Text>
          {Object.entries(FIELDS).map(([name, settings]) => (
            <FormField
              key={name}
              name={name}
              {...settings}
              label={t(`instagramFeedReportPhoto.${name}`)}
              labelWithStar
            />
          ))}
        </KeyboardScrollView>
        <Snackbar testID="send_report_error_snackbar" {...props.errorSnackBarProps} />
      </View>
      <BottomBar
        primaryButtonProps={{
          testID: 'reportButton',
          text: t('instagramFeedReportPhoto.report'),
          loading: props.isReportSending,
          disabled: props.isReportButtonDisabled,
          onPress: props.onReportPress,
        }}
      />
    </>
  );
}
