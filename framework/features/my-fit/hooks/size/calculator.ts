/*
 * Works out a bra size from two body measurements and saves it. The measurements are looked up in
 * a table from the app configuration, chosen by the active unit; a hit goes to useSaveSize and a
 * miss becomes field errors on the form. The stepper flow and the edit screen both wrap this same
 * calculator and differ in what happens around a successful save.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { selectAppSizeCalculationConfig } from '@framework/core/app/selectors';
import { FIND_SIZE_ESSENTIALS_STEPS } from '@framework/core/constants/myFit';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { MeasureUnitsType } from '@framework/features/product-details/model/measureUnits';
import { useLocale } from '@framework/services/hooks';
import { useForm } from '@framework/ui/forms/useForm';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import { updateMyFitSizeRequest, validateMyFitSizeRequest } from '../../model/actions';
import { bandOf } from '../../model/sizes';
import { useOpenSizeResult, useSaveSize } from './useSaveSize';

/**
 * The position in this array is the value of measureUnitsIndex. The translated labels and the
 * table lookup both rely on this order, so reordering it also changes which unit is active at the
 * start.
 */
const UNITS = [MeasureUnitsType.centimeters, MeasureUnitsType.inches];

export interface Measurements {
  bandSize: string;
  bustSize: string;
}

export function useCalculateSize({
  submitSizeFormCallback,
}: {
  submitSizeFormCallback: () => void;
}) {
  const { t } = useLocale();
  const [measureUnitsIndex, setMeasureUnitsIndex] = useState(0);
  // An index outside UNITS gives an empty unit. Should no table be found for the unit, onSubmit
  // returns without saving.
  const unit = UNITS[measureUnitsIndex] ?? '';
  const table = useSelector(selectAppSizeCalculationConfig)?.[unit];
  const { save, snackBarProps, ...saving } = useSaveSize({
    onSaved: submitSizeFormCallback,
    // This has to be a function, because formik is declared further down and can't be read yet at
    // this point. By the time a retry runs it exists, and the form is submitted again with its
    // current values.
    retry: (): void => void formik.submitForm(),
  });

  const formik = useForm<Measurements>({
    initialValues: { bandSize: '', bustSize: '' },
    validateOnBlur: false,
    // The table is read in two steps, first by band and then by bust. An unknown band marks both
    // fields, while a known band without an entry for the bust marks only the bust field.
    onSubmit({ bandSize, bustSize }, { setErrors }) {
      if (!table || !bandSize || !bustSize) return;
      const row = table[bandSize];
      const bra_size = row?.[bustSize];
      // The blank message marks the second field as wrong without repeating the text.
      if (!row) return setErrors({ bandSize: 'validation.fitCalculator', bustSize: ' ' });
      // The configuration may hold something other than text in a cell, and the string operations
      // below need a string.
      if (!bra_size || typeof bra_size !== 'string')
        return setErrors({ bustSize: 'validation.fitCalculator' });
      // The cup is what remains after the band is removed from the size: if bandOf gives '75' for
      // '75B', the cup is 'B'.
      save({
        band_size_value: bandSize,
        bust_size_value: bustSize,
        bra_size,
        cup_size: bra_size.replace(bandOf(bra_size), ''),
        unit,
      });
    },
  });

  return {
    formik,
    snackBarProps,
    isSaving: saving.saveLoading || saving.updateLoading,
    measureUnits: UNITS.map((name) => t(`findMySize.calculator.${name}`)),
    measureUnitsIndex,
    // Numbers typed in one unit mean nothing in the other table, so changing the unit also clears
    // the fields and their errors.
    onMeasureUnitsIndexChange: (index: number) => {
      setMeasureUnitsIndex(index);
      formik.resetForm();
    },
  };
}

/**
 * The snackbar props are left out, so a component typed with this does not receive them and the
 * caller has to place the message itself.
 */
export type CalculatorProps = Omit<ReturnType<typeof useCalculateSize>, 'snackBarProps'>;

export function useFindMySize() {
  const { sendClickHomeFittingNextEvent } = useHook('useFindMySizeAnalytics')();
  return {
    ...useHook('useMyFitSizeStepper')({
      stepsCount: FIND_SIZE_ESSENTIALS_STEPS,
      sendNextStepEvent: sendClickHomeFittingNextEvent,
    }),
    ...useHook('useCalculateSize')({ submitSizeFormCallback: useOpenSizeResult('findMySize') }),
    isSizeStockValidationInProgress: useBriefly(
      useRequestLoading(validateMyFitSizeRequest).loading,
    ),
    updateLoading: useRequestLoading(updateMyFitSizeRequest).loading,
  };
}

/**
 * Here the event is sent from the save callback, so it counts sizes that were actually stored, not
 * presses of the button. The results screen opens right after it.
 */
export function useEditSizeCalculator() {
  const navigation = useAppNavigation();
  const openResult = useOpenSizeResult('findMySize');
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();

  function submitSizeFormCallback() {
    sendMyFitClickEvent('e_myfit_saveeditedsize');
    openResult();
  }

  return {
    ...useHook('useCalculateSize')({ submitSizeFormCallback }),
    onNavigateEditSizeWithSizeSelector: () => navigation.navigate('editWithSizeSelector'),
  };
}

export function useEditSizeMeasurementSheet() {
  const measurementMenu = useBottomMenu();
  return { measurementMenu, onMeasurementInfoPress: measurementMenu.open };
}
