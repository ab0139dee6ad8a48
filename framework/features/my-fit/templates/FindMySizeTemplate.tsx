/*
 * Guides the user through two steps, a list of fitting conditions and then a measurement form,
 * under a progress indicator. The caller holds the index and moves it when onNextPress asks for a
 * step. The form's state and submission come from the calculator props, so this code only lays out
 * the fields and ties the button to them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FIND_SIZE_ESSENTIALS_STEPS } from '@framework/core/constants/myFit';
import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CalculatorProps } from '../hooks/size/calculator';
import type { FittingCondition, SurroundingBlocks } from '../hooks/size/steps';
import { Blocks } from './parts/Blocks';
import { FittingConditionsList } from './parts/FittingConditionsList';
import { canCalculate, MeasurementsForm } from './parts/MeasurementsForm';
import { Step } from './parts/Step';

export interface FindMySizeTemplateProps extends CalculatorProps, SurroundingBlocks {
  activeStepperIndex: number;
  totalSteps?: number;
  fittingConditions: FittingCondition[];
  snackBarProps: SnackbarProps;
  /**
   * Receives the index of the step to open, not the current one. The conditions list sends 1; the
   * calculator does not call it and submits the form instead.
   */
  onNextPress: (step: number) => void;
}

/**
 * Takes the full template props and gathers what is not destructured into calculator, so the form
 * also receives fields such as activeStepperIndex.
 */
function SizeCalculator({
  headerBlock,
  footerBlocks,
  snackBarProps,
  ...calculator
}: FindMySizeTemplateProps): ReactNode {
  const Button = useAtom('Button');
  const styles = useTemplateStyles('findMySizeTemplateStylesCreator');
  const { t } = useLocale();
  const testID = 'sizeCalculator';

  // Step gets no button here because the submit button has to sit between the form and the footer
  // blocks. It stays disabled until canCalculate accepts the form and shows loading while isSaving
  // is true. The footer blocks start at index 1, since the header block holds index 0 under the
  // same testID.
  return (
    <Step testID={testID} snackBarProps={snackBarProps}>
      <Blocks testID={testID} blocks={[headerBlock]} />
      <MeasurementsForm {...calculator} testID={testID} textGroup="findMySize" />
      <View style={styles.submit}>
        <Button
          testID={composeTestID(testID, 'button')}
          text={t('findMySize.next')}
          disabled={!canCalculate(calculator.formik)}
          loading={calculator.isSaving}
          onPress={calculator.formik.submitForm}
        />
      </View>
      <Blocks testID={testID} blocks={footerBlocks} firstIndex={1} />
    </Step>
  );
}

export function FindMySizeTemplate(props: FindMySizeTemplateProps): ReactNode {
  const { activeStepperIndex: step, totalSteps = FIND_SIZE_ESSENTIALS_STEPS } = props;
  const StepperLines = useMolecule('StepperLines');
  const styles = useTemplateStyles('findMySizeTemplateStylesCreator');
  const { t } = useLocale();

  // The dark background applies to the first step only; at other steps the expression is false,
  // which React Native ignores in a style array. The two conditions cover indexes 0 and 1, and any
  // other index leaves just the progress indicator.
  return (
    <View style={[styles.container, step === 0 && styles.darkContainer]}>
      <StepperLines
        testID="stepper"
        totalSteps={totalSteps}
        activeStepperIndex={step}
        containerStyle={styles.stepper}
      />
      {step === 0 && (
        <FittingConditionsList
          testID="fittingConditionsList"
          title={t('findMySize.title')}
          fittingConditions={props.fittingConditions}
          onNextPress={() => props.onNextPress(1)}
        />
      )}
      {step === 1 && <SizeCalculator {...props} />}
    </View>
  );
}
