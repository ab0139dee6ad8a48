/*
 * Walks the user through configurable style questions and ends on a result screen. The index picks
 * an entry of myStyleConfiguration; its type decides between option cards and a colour grid, and
 * its field value decides whether it can be skipped. When the index has no entry, the result is
 * shown instead. Selections and navigation stay with the caller, which receives each press through
 * callbacks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useFindMyStyleData } from '../../hooks/style/useFindMyStyleData';
import type { StyleStep } from '../../model/types';
import { Step } from '../parts/Step';
import { FindMyStyleResult } from './FindMyStyleResult';

/**
 * Adds the position in the flow to the hook's data. The whole object is passed down to the lists
 * and the result, so a field added to the hook reaches them without changes here.
 */
export interface FindMyStyleTemplateProps extends ReturnType<typeof useFindMyStyleData> {
  activeStepperIndex: number;
  totalSteps: number;
  isEditMode: boolean;
}

type StepProps = FindMyStyleTemplateProps & { step: StyleStep };

/**
 * Lays out the options of one step as a horizontal row of cards. Pressing a card's button reports
 * the step's requestDataType with the whole option, so the caller knows which answer to store.
 */
function FindMyStyleList({ step, savedStyles, onSelectOptionPress }: StepProps): ReactNode {
  const BannerCard = useOrganism('BannerCard');
  const styles = useTemplateStyles('findMyStyleTemplateStylesCreator');
  const { t } = useLocale();
  const field = step.requestDataType;

  // The tagline appears only on the card whose value equals the one saved for this field; with
  // nothing saved, optional chaining gives undefined and no card matches. A missing description
  // becomes a single space rather than undefined, so the card still gets a text to lay out.
  return (
    <ScrollView
      testID={`list${field}`}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.options}
    >
      {step.stepOptions.map((option) => (
        <BannerCard
          key={option.value}
          testID={composeTestID(`list${field}`, option.value)}
          item={option}
          mediaUrl={option.image}
          contentPosition="bottom"
          tagline={
            savedStyles[field]?.value === option.value ? t('myStyle.previouslySelected') : undefined
          }
          header={t(option.value)}
          description={option.description ? t(option.description) : ' '}
          buttonText={t('myStyle.itemButtonTitle')}
          containerStyle={styles.option}
          contentStyle={styles.optionContent}
          taglineStyle={styles.tagline}
          onButtonPress={() => onSelectOptionPress(field, option)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * Shows the step's colours as a grid of 7 columns. The active index and its setter both come from
 * the props, so the choice outlives this list.
 */
function FindMyStyleColorsList({ step, activeColors, setActiveColors }: StepProps): ReactNode {
  const Selector = useMolecule('ProductAttributeSelector');
  const { spacing } = useTheme();

  return (
    <Selector
      testID={`colors${step.requestDataType}`}
      items={step.stepAttributeOption}
      activeItemIndex={activeColors}
      onItemPress={setActiveColors}
      columnCount={7}
      columnItemDelimiterWidth={spacing.x2}
      minItemWidth="auto"
      isItemsRounded
      withoutTitle
    />
  );
}

export function FindMyStyleTemplate(props: FindMyStyleTemplateProps): ReactNode {
  const { activeStepperIndex, totalSteps } = props;
  const Hyperlink = useAtom('Hyperlink');
  const StepperLines = useMolecule('StepperLines');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('findMyStyleTemplateStylesCreator');
  const { t } = useLocale();

  // An index past the last entry gives undefined, which is how the flow reaches its result: with
  // four configured steps, indexes 0 to 3 are questions and 4 is the result. An empty
  // configuration goes straight there. The hooks above must stay ahead of this early return,
  // because React needs them called in the same order on every render.
  const step = props.myStyleConfiguration[activeStepperIndex];
  if (!step) return <FindMyStyleResult {...props} />;
  // Edit mode changes only the label; both modes call onGetMyStylePress.
  const submit = {
    testID: 'submitButton',
    text: t(props.isEditMode ? 'button.save' : 'myStyle.submitButtonTitle'),
    onPress: props.onGetMyStylePress,
  };

  // The submit button is given only at totalSteps - 1, so with a total of 4 it appears at index 3.
  // Keep totalSteps equal to the number of configured steps, or the button lands on another step
  // or on none. Keying Step by its title mounts a new one for each question, so inner state does
  // not leak into the next. A step whose type is neither 'style' nor 'color' shows just its title
  // and, if optional, the skip link.
  return (
    <View style={styles.container}>
      <StepperLines
        testID="stepper"
        totalSteps={totalSteps}
        activeStepperIndex={activeStepperIndex}
        containerStyle={styles.stepper}
      />
      <Step
        key={step.title}
        snackBarProps={props.snackBarProps}
        button={activeStepperIndex === totalSteps - 1 ? submit : undefined}
      >
        <TextSectionTitle testID="sectionTitle" title={t(step.title)} />
        {step.type === 'style' && <FindMyStyleList {...props} step={step} />}
        {step.type === 'color' && <FindMyStyleColorsList {...props} step={step} />}
        {step.field === 'optional' && (
          <Hyperlink
            testID="skip"
            size="M"
            style={styles.skip}
            text={t('myStyle.skipButtonTitle')}
            onPress={() => props.onSkipOptionPress(step.requestDataType)}
          />
        )}
      </Step>
    </View>
  );
}
