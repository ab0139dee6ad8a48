/*
 * Shows the success view after a submission, and otherwise the form inside SuspenseView, which
 * receives the loading and error state. The form reads its values from formik's context, so a
 * FormikProvider has to be above it, as ContactUsScreen provides. Star marks and the submit button
 * follow those values, while the open drop-down is local state shared with DropDownSet.
 */
import { useFormikContext } from 'formik';
import { useRef, useState, type ReactNode } from 'react';
import { View, type ScrollViewInstance } from 'react-native';

import { FREE_TEXT_KEYBOARD_TYPE } from '@framework/core/constants/layout';
import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { EMAIL_INPUT, type FieldProps, FormField } from '@framework/ui/forms/FormField';
import { FormPage } from '@framework/ui/forms/FormPage';
import { MobileNumberField } from '@framework/ui/forms/MobileNumberField';
import { noEmojiesRegex } from '@framework/ui/forms/patterns';

import type { ChoiceField, ContactUsModel } from '../../hooks/useContactUs';
import {
  type ContactFormValues,
  needsMissingItems,
  needsOrderNumber,
} from '../../model/contactForm';
import { ChannelChoice } from './ChannelChoice';
import { DropDownSet } from './DropDownSet';
import { type SuccessIcon, SuccessProcess } from './SuccessProcess';

/**
 * form is left out of the props, as it reaches the fields through formik's context.
 */
export interface ContactUsTemplateProps extends Omit<ContactUsModel, 'form'>, SuccessIcon {}

const MESSAGE_MAX_LENGTH = 220;
/**
 * Room kept above a field when the page scrolls to it: a field at 400 scrolls the page to 300.
 */
const SPACE_ABOVE_LIST = 100;

/**
 * The caller's props are spread last and so override the defaults. orderNumber relies on this to
 * drop its star while the reason does not need it.
 */
function PlainTextField(props: FieldProps): ReactNode {
  return (
    <FormField
      labelWithStar
      keyboardType={FREE_TEXT_KEYBOARD_TYPE}
      invalidChars={noEmojiesRegex}
      {...props}
    />
  );
}

function ContactForm(props: ContactUsTemplateProps): ReactNode {
  const styles = useTemplateStyles('contactUsStylesCreator');
  const { t } = useLocale();
  // dirty is false while the values equal the initial ones, so the button stays disabled on an
  // untouched form even if its values are valid.
  const { values, isValid, dirty } = useFormikContext<ContactFormValues>();
  // Holds a single field name, so at most one list is open; undefined means that none is.
  const [activeDropDown, setActiveDropDown] = useState<ChoiceField>();
  const scrollRef = useRef<ScrollViewInstance>(null);
  // A list that unfolds near the end of the window would be out of sight.
  const reveal = (top: number) => scrollRef.current?.scrollTo({ y: top - SPACE_ABOVE_LIST });

  // The stars repeat the schema's conditions and have to change with them: mobile has one if the
  // prop demands it or the channel is Mobile. While a list is open, the three fields below the
  // drop-downs take no touches.
  return (
    <FormPage
      styles={styles}
      scrollRef={scrollRef}
      snackbar={props.snackbar}
      button={{
        testID: 'buttonTestID',
        text: t('contactUs.button'),
        disabled: !isValid || !dirty,
        loading: props.sendFormLoading,
      }}
    >
      <ChannelChoice />
      <PlainTextField name="firstName" label={t('contactUs.firstName')} autoComplete="given-name" />
      <PlainTextField name="lastName" label={t('contactUs.lastName')} autoComplete="family-name" />
      <MobileNumberField
        name="mobile"
        label={t('contactUs.mobile')}
        labelWithStar={props.isMobileNumberRequired || values.communicationChannel === 'Mobile'}
        countryCallingCode={props.countryCallingCode}
      />
      <PlainTextField name="email" label={t('contactUs.email')} {...EMAIL_INPUT} />
      <DropDownSet
        {...props}
        activeDropDown={activeDropDown}
        onOpen={setActiveDropDown}
        onUnfold={reveal}
      />
      <View style={[styles.inputContainer, activeDropDown && styles.unreachable]}>
        <PlainTextField
          name="orderNumber"
          label={t('contactUs.orderNumber')}
          labelWithStar={needsOrderNumber(values.reason)}
        />
        <PlainTextField
          name="missingItems"
          label={t('contactUs.missingItem')}
          labelWithStar={needsMissingItems(values.reason)}
        />
        <PlainTextField
          name="message"
          label={t('contactUs.message')}
          multiline
          maxLength={MESSAGE_MAX_LENGTH}
        />
      </View>
    </FormPage>
  );
}

export function ContactUsTemplate(props: ContactUsTemplateProps): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');

  // Tested first, so a submitted form shows the success view whatever the loading and error props
  // hold.
  if (props.isSuccessSubmitted)
    return <SuccessProcess {...props} onButtonPress={props.onSuccessButtonPress} />;
  // A fetch error takes precedence over a send error, and both share one retry handler. The
  // entered values live in the formik context above this component, so replacing the form with
  // another view does not by itself drop them.
  return (
    <SuspenseView
      testID="suspenseView"
      loading={props.fetchLoading}
      error={props.fetchError ?? props.sendFormError}
      onTryAgainPress={props.onTryAgainPress}
    >
      <ContactForm {...props} />
    </SuspenseView>
  );
}
