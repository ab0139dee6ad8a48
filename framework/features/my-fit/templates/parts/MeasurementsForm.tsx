/*
 * Draws the calculator's title, the switch between measure units and the two number fields for
 * band and bust. The form's state lives with the caller: its formik object goes into context for
 * the fields, and the units are passed in with their own change handler. A caller can use
 * canCalculate on the same formik object to decide whether the values are ready.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { MAX_BUST_BAND_LENGTH } from '@framework/core/constants/myFit';
import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CalculatorProps } from '../../hooks/size/calculator';

interface MeasurementsFormProps extends CalculatorProps {
  /**
   * Opens every translation key of the form: 'editSize' leads to 'editSize.calculator.bandField'
   * for the band's label.
   */
  textGroup: 'findMySize' | 'editSize';
  testID?: string;
}

/**
 * Formik's isValid only says that there are no errors, which also holds before a first validation.
 * An untouched form could pass on that alone, so both values must be filled in too.
 */
export const canCalculate = ({ values, isValid }: CalculatorProps['formik']) =>
  !!values.bandSize && !!values.bustSize && isValid;

/**
 * The parts 'band' and 'bust' give the Formik names bandSize and bustSize, the same ones
 * canCalculate reads. A message of mere spaces trims to an empty string and is not looked up as a
 * translation key.
 */
export function MeasurementsForm({
  textGroup,
  testID,
  ...props
}: MeasurementsFormProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const SegmentedControls = useMolecule('SegmentedControls');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('findMySizeTemplateStylesCreator');
  const { t } = useLocale();

  return (
    <FormikProvider value={props.formik}>
      <TextSectionTitle
        testID={composeTestID(testID, 'textSectionTitle')}
        title={t(`${textGroup}.calculator.title`)}
      />
      <View style={styles.form}>
        <Text style={styles.measurementsTitle}>
          {t(`${textGroup}.calculator.measurementsTitle`)}
        </Text>
        <SegmentedControls
          testID="segmentedControl"
          showCornerRadius
          containerStyles={styles.units}
          items={props.measureUnits}
          selectedIndex={props.measureUnitsIndex}
          onSelectSegment={props.onMeasureUnitsIndexChange}
        />
        <View style={styles.fields}>
          {['band', 'bust'].map((part) => (
            <View key={part} style={styles.container}>
              <WithFormikInput name={`${part}Size`}>
                {({ onChange, messageText, ...field }) => (
                  <TextInput
                    {...field}
                    testID={composeTestID(testID, `${part}Input`)}
                    label={t(`${textGroup}.calculator.${part}Field`)}
                    messageText={messageText?.trim() && t(messageText)}
                    keyboardType="number-pad"
                    returnKeyType="done"
                    maxLength={MAX_BUST_BAND_LENGTH}
                    onChangeText={onChange}
                  />
                )}
              </WithFormikInput>
            </View>
          ))}
        </View>
      </View>
    </FormikProvider>
  );
}
