/*
 * Draws a questionnaire one step at a time under a progress indicator. The caller owns all answers
 * and the current index; this code builds an array of step elements and renders the one at
 * activeStepperIndex. Answers leave through the callbacks in each question's data, while
 * onNextPress is shared by all steps and says nothing about which step fired it. Apart from the
 * opening conditions list, every question is wrapped by the same local helper, which adds the
 * snackbar and the button.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { EVALUATE_BRA_ESSENTIALS_STEPS } from '@framework/core/constants/myFit';
import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';

import type { AnswerStep } from '../hooks/size/evaluation';
import type { BraSizeChoice } from '../hooks/size/selector';
import type { FittingCondition, SurroundingBlocks } from '../hooks/size/steps';
import { Blocks } from './parts/Blocks';
import { BraSizeSelectors } from './parts/BraSizeSelectors';
import { FittingConditionsList } from './parts/FittingConditionsList';
import { Step } from './parts/Step';

/**
 * The header and footer blocks come from SurroundingBlocks and frame the radio list. A press
 * reports the position in listItems, not the id, so the caller must resolve the index against the
 * same order it passed in.
 */
interface BandQuestion extends SurroundingBlocks {
  listItems: { id: string; text: string; selected: boolean }[];
  onListItemPress: (index: number) => void;
}

export interface EvaluateMyBraTemplateProps extends BraSizeChoice {
  activeStepperIndex: number;
  /**
   * Changes only the length of the progress indicator. The steps themselves are fixed in the
   * template, so a different number here neither adds nor removes a question.
   */
  totalSteps?: number;
  evaluateConditions: FittingCondition[];
  evaluateBand: BandQuestion;
  evaluateMyBraHooksData: AnswerStep;
  evaluateMyBraCupsFitData: AnswerStep;
  snackBarProps: SnackbarProps;
  onNextPress: () => void;
}

/**
 * Splits the content around the answers: the header block shares a panel with the radio rows, and
 * the footer blocks follow outside it. The footer starts at firstIndex 1 because the header
 * already takes position 0. Each row shows the selected flag it is given, so keeping a single row
 * selected is up to the caller.
 */
function EvaluateBandStep({
  headerBlock,
  footerBlocks,
  listItems,
  onListItemPress,
}: BandQuestion): ReactNode {
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('evaluateMyBraTemplateStylesCreator');

  return (
    <>
      <View style={styles.bandPanel}>
        <Blocks blocks={[headerBlock]} />
        {listItems.map(({ id, text, selected }, index) => (
          <ListItem
            key={id}
            type="radio"
            withDivider
            title={text}
            numberOfTitleLines={2}
            active={selected}
            onPress={() => onListItemPress(index)}
          />
        ))}
      </View>
      <Blocks blocks={footerBlocks} firstIndex={1} />
    </>
  );
}

/**
 * Serves both the hooks and the cups question, which differ only in data and title. The title
 * arrives already translated, while the answers hold translation keys that are resolved here.
 */
function EvaluateMyBraPartsStep({
  title,
  selectedIndex,
  myFitEvaluateData,
  onSelectPress,
}: AnswerStep & { title: string }): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const SingleChoiceLine = useMolecule('SingleChoiceLine');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('evaluateMyBraTemplateStylesCreator');
  const { t } = useLocale();

  // The picture follows selectedIndex: with index 2 the third answer's imageUri is shown. Optional
  // chaining covers an index with no answer, such as any index on an empty list, and leaves the
  // uri undefined instead of throwing. The title also serves as lineID, but the callback drops the
  // line and passes on only the index, since there is a single line here.
  return (
    <>
      <View style={styles.image}>
        <ImageContainer
          source={{ uri: myFitEvaluateData[selectedIndex]?.imageUri }}
          resizeMode="contain"
        />
      </View>
      <TextSectionTitle title={title} />
      <SingleChoiceLine
        lineID={title}
        style={styles.choices}
        steps={myFitEvaluateData.map((answer) => ({
          title: t(answer.title),
          description: t(answer.description),
        }))}
        initialSelected={selectedIndex}
        isShowOnlyActiveItemDescription
        onSelectPropValue={(_line, index) => onSelectPress(index)}
      />
    </>
  );
}

export function EvaluateMyBraTemplate(props: EvaluateMyBraTemplateProps): ReactNode {
  const {
    activeStepperIndex,
    totalSteps = EVALUATE_BRA_ESSENTIALS_STEPS,
    onNextPress,
    snackBarProps,
  } = props;
  const StepperLines = useMolecule('StepperLines');
  const styles = useTemplateStyles('evaluateMyBraTemplateStylesCreator');
  const { t } = useLocale();

  // Wraps a question in the common step frame. The testID doubles as the React key, so moving to
  // another step mounts a fresh Step. Without distinct keys React would reuse the tree between the
  // hooks and cups questions, which share a component, and state held inside it would carry over.
  const step = (testID: string, question: ReactNode, disabled = false) => (
    <Step
      key={testID}
      testID={testID}
      snackBarProps={snackBarProps}
      button={{ onPress: onNextPress, disabled }}
    >
      {question}
    </Step>
  );
  // The order is the contract with activeStepperIndex: 0 conditions, 1 size, 2 band, 3 hooks, 4
  // cups. Reordering entries changes which question the caller's index shows. Only the size step
  // can disable its button, which stays disabled until selectedBraSize is set.
  const steps = [
    <FittingConditionsList
      key="conditions"
      testID="evaluateConditionsList"
      title={t('evaluateMyBra.title')}
      fittingConditions={props.evaluateConditions}
      onNextPress={onNextPress}
    />,
    step(
      'selectBraSizeStep',
      <BraSizeSelectors {...props} title={t('evaluateMyBra.selectBraSizeTitle')} />,
      !props.selectedBraSize,
    ),
    step('evaluateBandStep', <EvaluateBandStep {...props.evaluateBand} />),
    step(
      'evaluateMyBraHooks',
      <EvaluateMyBraPartsStep
        {...props.evaluateMyBraHooksData}
        title={t('findMySize.hooksTitle')}
      />,
    ),
    step(
      'evaluateMyBraCupsFit',
      <EvaluateMyBraPartsStep
        {...props.evaluateMyBraCupsFitData}
        title={t('findMySize.cupsFitTitle')}
      />,
    ),
  ];

  // All the elements are created on each render, but only the selected one is mounted. An index
  // outside 0 to 4 yields undefined, so the progress indicator appears with nothing below it.
  return (
    <View style={styles.container}>
      <StepperLines
        testID="stepper"
        totalSteps={totalSteps}
        activeStepperIndex={activeStepperIndex}
        containerStyle={styles.stepper}
      />
      {steps[activeStepperIndex]}
    </View>
  );
}
