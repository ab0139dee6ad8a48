/*
 * Provides two ways to edit a saved size: picking it from selectors or calculating it from
 * measurements. Each template ends with a link to the other, and the caller does the navigation.
 * Both put the save button in Step and disable it until their input is usable, one by checking the
 * selected size and the other through canCalculate. The measuring instructions of the calculator
 * live in a separate bottom sheet.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';

import type { CalculatorProps } from '../hooks/size/calculator';
import type { BraSizeChoice } from '../hooks/size/selector';
import type { SurroundingBlocks } from '../hooks/size/steps';
import { AboveTabs } from './parts/AboveTabs';
import { Blocks } from './parts/Blocks';
import { BraSizeSelectors } from './parts/BraSizeSelectors';
import { canCalculate, MeasurementsForm } from './parts/MeasurementsForm';
import { Step } from './parts/Step';
import type { OtherWayStyles } from './size.styles';

/**
 * Draws the divider and the link to the alternative method. The styles are passed in because each
 * template has its own style creator; both must supply otherWay and link.
 */
function OtherWay({
  textKey,
  onPress,
  styles,
}: {
  textKey: string;
  onPress: () => void;
  styles: OtherWayStyles;
}): ReactNode {
  const Divider = useAtom('Divider');
  const Hyperlink = useAtom('Hyperlink');
  const { t } = useLocale();

  return (
    <View style={styles.otherWay}>
      <Divider text={t('editSize.or')} />
      <Hyperlink
        testID="hyperlink"
        size="M"
        style={styles.link}
        text={t(textKey)}
        onPress={onPress}
      />
    </View>
  );
}

export interface EditWithSizeSelectorTemplateProps extends BraSizeChoice {
  title: string;
  snackBarProps: SnackbarProps;
  onUpdateSize: () => void;
  onUseCalculateSize: () => void;
}

/**
 * Whatever is not named here, including title, stays in sizes and goes on to BraSizeSelectors.
 * Saving and switching to the calculator are separate callbacks, so following the link does not
 * save the current selection.
 */
export function EditWithSizeSelectorTemplate({
  snackBarProps,
  onUpdateSize,
  onUseCalculateSize,
  ...sizes
}: EditWithSizeSelectorTemplateProps): ReactNode {
  const styles = useTemplateStyles('editWithSizeSelectorTemplateStylesCreator');
  const { t } = useLocale();

  // The button depends on selectedBraSize, so a partly made choice cannot be saved as long as the
  // caller leaves that field empty.
  return (
    <Step
      snackBarProps={snackBarProps}
      button={{
        testID: 'saveSizeButton',
        text: t('button.save'),
        disabled: !sizes.selectedBraSize,
        onPress: onUpdateSize,
      }}
    >
      <BraSizeSelectors {...sizes} />
      <OtherWay styles={styles} textKey="editSize.useCalculator" onPress={onUseCalculateSize} />
    </Step>
  );
}

/**
 * Combines the form data with the surrounding blocks. Here the two kinds of block are split:
 * headerBlock appears above the form, footerBlocks inside the measurement sheet.
 */
export interface EditWithSizeCalculatorTemplateProps extends CalculatorProps, SurroundingBlocks {
  measurementMenu: BottomMenuController;
  snackBarProps: SnackbarProps;
  onNavigateEditSizeWithSizeSelector: () => void;
}

/**
 * Shows the footer blocks as measuring help. It accepts the full template props but reads only the
 * menu controller and the blocks.
 */
function MeasurementSheet({
  measurementMenu,
  footerBlocks,
}: EditWithSizeCalculatorTemplateProps): ReactNode {
  const BottomMenu = useMolecule('BottomMenu');
  const styles = useTemplateStyles('editWithSizeCalculatorTemplateStylesCreator');
  const { t } = useLocale();
  // Taken from the hook rather than read once, so the sheet is resized when the window changes,
  // for example on rotation.
  const { height } = useWindowDimensions();

  // The fixed height gives the scroll view a bounded area, so long instructions scroll instead of
  // stretching the sheet. At a window height of 800 it is 480.
  return (
    <BottomMenu
      {...measurementMenu}
      testID="measurementSheet"
      headerTitle={t('editSize.measureYourSize')}
    >
      <View style={[styles.sheet, { height: height * 0.6 }]}>
        <KeyboardScrollView>
          <Blocks testID="measurementSheet" blocks={footerBlocks} />
        </KeyboardScrollView>
      </View>
    </BottomMenu>
  );
}

/**
 * Submission runs through the form: the button calls formik.submitForm, so the save logic sits in
 * the form's submit handler and not in a callback of this template.
 */
export function EditWithSizeCalculatorTemplate(
  props: EditWithSizeCalculatorTemplateProps,
): ReactNode {
  const styles = useTemplateStyles('editWithSizeCalculatorTemplateStylesCreator');
  const { t } = useLocale();

  // The sheet is a sibling of Step rather than a child, which keeps it out of the step's content
  // and layout. It receives the same props, so the form and the instructions come from one source.
  return (
    <>
      <Step
        snackBarProps={props.snackBarProps}
        button={{
          testID: 'saveSizeButton',
          text: t('button.save'),
          disabled: !canCalculate(props.formik),
          loading: props.isSaving,
          onPress: props.formik.submitForm,
        }}
      >
        <Blocks blocks={[props.headerBlock]} />
        <MeasurementsForm {...props} textGroup="editSize" />
        <OtherWay
          styles={styles}
          textKey="editSize.useSizeSelector"
          onPress={props.onNavigateEditSizeWithSizeSelector}
        />
      </Step>
      <AboveTabs>
        <MeasurementSheet {...props} />
      </AboveTabs>
    </>
  );
}
