/*
 * Shows a bottom sheet in which the shopper picks an amount and submits it. The sheet keeps no
 * state of its own: the values live in the Formik form around it, and whether it is open comes
 * with `menuProps`. The selector edits that form and the button submits it. Both sit inside
 * `SuspenseView`, which is told about loading and errors.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useLocale } from '@framework/services/hooks';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { GiftCardVariantsSelectorProps } from './GiftCardVariantsSelector';

/** The keyboard may cover the button, but not the field above it. */
const KEYBOARD_OFFSET = -102;

export interface GiftCardBottomSelectorProps extends Pick<
  GiftCardVariantsSelectorProps,
  'stylesData' | 'amountData'
> {
  menuProps: BottomMenuController;
  buttonTitle: string;
  /**
   * Concerns the content of the sheet, whereas `loading` is the state of the button alone.
   */
  dataIsLoading?: boolean;
  loading?: boolean;
  error?: ErrorTexts | null;
  /**
   * Goes inside `SuspenseView`, above the selector, so it shares the loading and error state of
   * the amounts.
   */
  customHeaderComponent?: ReactNode;
  onTryAgainPress?: () => void;
  /**
   * Called when the field for a typed amount loses focus, after the selector has marked that field
   * as touched.
   */
  onBlurCustomGiftCardValue?: () => void;
  testID?: string;
}

/** Submits the enclosing form of `useGiftCardVariantLogic`. */
export function GiftCardBottomSelector({
  menuProps,
  error,
  testID,
  ...props
}: GiftCardBottomSelectorProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const BottomMenu = useMolecule('BottomMenu');
  const GiftCardVariantsSelector = useOrganism('GiftCardVariantsSelector');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useOrganismStyles('giftCardBottomSelectorStylesCreator');
  const { t } = useLocale();
  // `dirty` is true while the values differ from the form's initial ones. The button is disabled
  // otherwise, so going back to the initial choice disables it again.
  const { dirty, submitForm } = useFormikContext();
  // A closed sheet counts as waiting too: even with the amounts at hand, `SuspenseView` is told to
  // load until `isOpen` turns true.
  const isWaiting = props.dataIsLoading || !menuProps.isOpen;

  // `menuProps` is spread after the fixed props, so a key that it shares with them takes its value
  // from there.
  return (
    <BottomMenu
      testID={testID}
      headerTitle={t('eGift.selectAmount')}
      keyboardBlurBehavior="restore"
      resetContentOnClose={false}
      extraKeyboardOffset={KEYBOARD_OFFSET}
      {...menuProps}
    >
      <BottomSheetScrollView keyboardDismissMode="interactive" keyboardShouldPersistTaps="handled">
        <View style={[styles.container, isWaiting && styles.loading, error && styles.failed]}>
          <SuspenseView
            testID={composeTestID(testID, 'suspense')}
            loading={isWaiting}
            loaderSize="normal"
            error={error}
            onTryAgainPress={props.onTryAgainPress}
          >
            {props.customHeaderComponent}
            <GiftCardVariantsSelector
              autoFocus
              type="bottomsheet"
              columnsCount={5}
              stylesData={props.stylesData}
              amountData={props.amountData}
              onBlur={props.onBlurCustomGiftCardValue}
            />
            <BottomBar
              safeAreaBottom
              primaryButtonProps={{
                testID: composeTestID(testID, 'bottomBarButton'),
                text: props.buttonTitle,
                disabled: !dirty,
                loading: props.loading,
                onPress: submitForm,
              }}
            />
          </SuspenseView>
        </View>
      </BottomSheetScrollView>
    </BottomMenu>
  );
}
