/*
 * Renders the steps in which the user writes the review, adds photos and gives a nickname before
 * submitting. Each hands its props on to StepFrame, which supplies the question card and the
 * buttons. The writing and nickname inputs bind by name to a Formik form that the screen provides
 * through context, so these two templates need a FormikProvider above them. The photo step has no
 * form and works through the callbacks in its props.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ImagePickerType } from '@framework/services/device/imagePickerService';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { FormField } from '@framework/ui/forms/FormField';
import type { ActionItem } from '@framework/ui/molecules/sheets/ActionSheet';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import { useReviewFinalizationData } from '../../hooks/flow/useReviewFinalizationData';
import { useReviewPhotoAdditionData } from '../../hooks/flow/useReviewPhotoAdditionData';
import { useWritingReviewSummaryData } from '../../hooks/flow/useWritingReviewSummaryData';
import { StepFrame } from './FlowFrame';

/**
 * The form is absent from the props because the inputs read it from context. reviewConfig is taken
 * out of the spread and used only for the limits shown in the counters.
 */
export const WritingReviewSummaryTemplate = memo(function WritingReviewSummaryTemplate({
  reviewConfig,
  ...props
}: Omit<ReturnType<typeof useWritingReviewSummaryData>, 'form'>): ReactNode {
  const { t } = useLocale();
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const styles = useTemplateStyles('writingReviewSummaryTemplateStylesCreator');

  // select is renamed merely to keep it out of field, which is spread into the TextInput. The
  // summary has one message line for both purposes: "Great" with a limit of 50 shows 5/50 until a
  // message takes its place. The body has a separate counter, hidden while the field has an error.
  // length counts UTF-16 units, so one emoji can add 2 or more.
  return (
    <StepFrame {...props} styles={styles} title={t('productReview.submitReview.writeSummaryTitle')}>
      <WithFormikInput name="summary">
        {({ onChange, messageText, select: _select, ...field }) => (
          <TextInput
            {...field}
            testID="summaryInput"
            label={t('productReview.submitReview.summaryInputTitle')}
            returnKeyType="next"
            focusNextFieldOnSubmit
            messageText={
              messageText ? t(messageText) : `${field.value.length}/${reviewConfig.title.maxLength}`
            }
            onChangeText={onChange}
          />
        )}
      </WithFormikInput>
      <WithFormikInput name="body">
        {({ onChange, messageText, select: _select, ...field }) => (
          <View>
            <TextInput
              {...field}
              testID="bodyInput"
              label={t('productReview.submitReview.bodyInputTitle')}
              multiline
              returnKeyType="default"
              focusNextFieldOnSubmit={false}
              messageText={messageText && t(messageText)}
              onChangeText={onChange}
            />
            {!field.error && (
              <Text
                style={styles.counter}
              >{`${field.value.length}/${reviewConfig.text.maxLength}`}</Text>
            )}
          </View>
        )}
      </WithFormikInput>
    </StepFrame>
  );
});

export const ReviewPhotoAdditionTemplate = memo(function ReviewPhotoAdditionTemplate(
  props: ReturnType<typeof useReviewPhotoAdditionData>,
): ReactNode {
  const { t } = useLocale();
  const ActionSheet = useMolecule('ActionSheet');
  const AddPhotoCard = useOrganism('AddPhotoCard');
  const styles = useTemplateStyles('reviewPhotoAdditionTemplateStylesCreator');

  // The ids are typed as ImagePickerType, so an entry that the picker service does not know fails
  // to compile. Building the list during render keeps its texts in the current language.
  const sources: ActionItem<ImagePickerType>[] = [
    { id: 'Camera', text: t('productReview.submitReview.takePhoto'), icon: 'Camera' },
    { id: 'PhotoLibrary', text: t('productReview.submitReview.photoLibrary'), icon: 'Grid View' },
  ];

  // Uploading only puts the next button into its loading state; whether it is disabled still
  // depends on isNextButtonDisabled. The snackbar has to be passed explicitly, since it arrives as
  // snackbarProps while StepFrame reads snackbar. The sheet for choosing a photo source is
  // rendered in the root portal, outside the step's scrolling content.
  return (
    <>
      <StepFrame
        {...props}
        styles={styles}
        title={t('productReview.submitReview.photoAdditionTitle')}
        nextButton={{ loading: props.isPhotosUploading }}
        snackbar={props.snackbarProps}
      >
        <AddPhotoCard
          testID="addPhotoCard"
          items={props.photosUrls}
          isAddPhotoActive={props.isAddPhotoActive}
          onAddPhotoPress={props.onAddPhotoPress}
          onDeletePhotoPress={props.onDeletePhotoPress}
        />
      </StepFrame>
      <Portal hostName={ROOT_PORTAL_HOST}>
        <ActionSheet
          testID="actionSheet"
          title={t('productReview.submitReview.selectAction')}
          items={sources}
          menuProps={props.menuProps}
          onActionPress={props.onActionPress}
        />
      </Portal>
    </>
  );
});

/**
 * Two members of the hook's result do not arrive under their own names: the form travels through
 * context, and isLoading comes in as isSubmitReviewPending.
 */
interface FinalizationProps extends Omit<
  ReturnType<typeof useReviewFinalizationData>,
  'form' | 'isLoading'
> {
  isSubmitReviewPending: boolean;
}

export const ReviewFinalizationTemplate = memo(function ReviewFinalizationTemplate(
  props: FinalizationProps,
): ReactNode {
  const { t } = useLocale();
  const styles = useTemplateStyles('reviewFinalizationTemplateStylesCreator');

  // Only the label and loading state of the next button change here. Its press still goes to
  // onNextButtonPress, so submitting uses the same callback prop as moving on does in the other
  // steps. The field name nickName must match the key in the form's values, or the input would be
  // bound to a different value.
  return (
    <StepFrame
      {...props}
      styles={styles}
      title={t('productReview.submitReview.submitSumaryTitle')}
      nextButton={{ label: 'submitReview', loading: props.isSubmitReviewPending }}
      snackbar={props.snackBarProps}
    >
      <FormField
        name="nickName"
        testID="nicknameInput"
        label={t('productReview.submitReview.nameNickName')}
        returnKeyType="default"
        focusNextFieldOnSubmit={false}
      />
    </StepFrame>
  );
});
