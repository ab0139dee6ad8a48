/*
 * Renders the steps answered by choosing: an overall star rating, a line of options for each
 * secondary rating and a dropdown for each personal question. Each template spreads its props into
 * StepFrame, which picks out the image, buttons and snackbar it knows. The templates keep no
 * answers themselves; they show those in their props and report changes through callbacks. The
 * dropdowns of the questionnaire share one selector sheet, whose content depends on the active
 * question.
 */
import { memo, type ReactNode } from 'react';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import {
  useReviewGeneralRatingData,
  useReviewQuestionnaireData,
  useReviewSecondaryRatingData,
} from '../../hooks/flow/ratingSteps';
import { findAnswer, type ReviewFormSelectItem } from '../../model/form';
import { StepFrame } from './FlowFrame';

export const ReviewGeneralRatingTemplate = memo(function ReviewGeneralRatingTemplate(
  props: ReturnType<typeof useReviewGeneralRatingData>,
): ReactNode {
  const { t } = useLocale();
  const Ratings = useAtom('Ratings');
  const styles = useTemplateStyles('reviewGeneralRatingTemplateStylesCreator');
  const question = t('productReview.submitReview.generalRatingTitle');

  // The same text serves as the card's title and as the question given to Ratings. It and the
  // styles follow the spread, so the hook's result cannot replace them.
  return (
    <StepFrame {...props} styles={styles} title={question}>
      <Ratings
        testID="ratingIndicator"
        size="L"
        question={question}
        value={props.productRating}
        style={styles.stars}
        onChange={props.onChangeProductRating}
      />
    </StepFrame>
  );
});

export const ReviewSecondaryRatingTemplate = memo(function ReviewSecondaryRatingTemplate(
  props: ReturnType<typeof useReviewSecondaryRatingData>,
): ReactNode {
  const { t } = useLocale();
  const SingleChoiceLine = useMolecule('SingleChoiceLine');
  const styles = useTemplateStyles('reviewSecondaryRatingTemplateStylesCreator');

  // choicesContainerKey is part of each key, so a new value makes React remount all lines, which
  // then start again from initialSelected. That index is found by option id: with options a, b, c
  // and the answer b it is 1, and with no matching answer it is -1. steps keeps the order of
  // options, so the index fits both.
  return (
    <StepFrame
      {...props}
      styles={styles}
      title={t('productReview.submitReview.secondaryRatingTitle')}
    >
      {props.secondaryRatingsList.map(({ id, title, options }) => (
        <SingleChoiceLine
          key={`${props.choicesContainerKey}-${id}`}
          testID={`secondaryRatingsAverages-${id}`}
          lineID={id}
          title={title}
          steps={options.map(({ value }) => ({ title: value }))}
          initialSelected={options.findIndex((option) => option.id === props.answers[id])}
          onSelectPropValue={props.handleSelectRatingValue}
        />
      ))}
    </StepFrame>
  );
});

export const ReviewQuestionnaireTemplate = memo(function ReviewQuestionnaireTemplate({
  activeQuestion,
  ...props
}: ReturnType<typeof useReviewQuestionnaireData>): ReactNode {
  const { t } = useLocale();
  const Dropdown = useAtom('Dropdown');
  const SelectorSheet = useOrganism('SelectorSheet');
  const styles = useTemplateStyles('reviewQuestionnaireTemplateStylesCreator');

  // Opening the sheet alone would leave it with the title and data of the question asked before,
  // so the pressed question is made active first.
  function ask(question: ReviewFormSelectItem) {
    props.setActiveQuestion(question);
    props.bottomMenuProps.open();
  }

  // The dropdown shows the answer that findAnswer returns for its question. Without one, value is
  // undefined and the text of the first option serves as placeholder; a question with no options
  // has no placeholder either. One sheet in the root portal serves all questions, which is why it
  // stands outside the loop and the StepFrame.
  return (
    <>
      <StepFrame
        {...props}
        styles={styles}
        title={t('productReview.submitReview.reviewQuestionnaireTitle')}
      >
        {props.personalizedQuestionnaire.map((question) => (
          <Dropdown
            key={question.id}
            type="M"
            label={question.title}
            value={findAnswer(question, props.selectedAnswers)?.value}
            placeholder={question.options[0]?.value}
            onPress={() => ask(question)}
          />
        ))}
      </StepFrame>
      <Portal hostName={ROOT_PORTAL_HOST}>
        <SelectorSheet
          testID="quantitySelectorSheet"
          bottomMenuProps={props.bottomMenuProps}
          headerTitle={activeQuestion?.title ?? ''}
          data={props.questionSelectorData}
          selectedItem={props.selectedAnswerForCurrentQuestion}
          onItemPress={props.onSelectQuestionAnswer}
        />
      </Portal>
    </>
  );
});
