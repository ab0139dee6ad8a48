/*
 * Lets the shopper choose a card style and an amount, or type an amount, and writes each choice
 * into the enclosing Formik form. The form keeps positions in the two lists, not the chosen items,
 * so the indexes mean something only together with the lists passed in. Picking a style replaces
 * all the values through `startValuesOf`, because each style brings its own amounts. Picking an
 * amount changes its index alone, so a typed amount survives a switch to another option and back.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { SheetTextInput } from '@framework/platform/SheetTextInput';
import { useLocale } from '@framework/services/hooks';
import { FormField } from '@framework/ui/forms/FormField';
import { usePriceString } from '@framework/ui/hooks/usePriceString';

import { startValuesOf } from '../model/products';
import type { EGiftAmountOption, EGiftCardStyle, GiftCardVariantValues } from '../model/types';

export interface GiftCardVariantsSelectorProps {
  /**
   * A missing or empty list hides its selector. The top-up sheet relies on this: it passes amounts
   * but no styles.
   */
  stylesData?: EGiftCardStyle[];
  amountData?: EGiftAmountOption[];
  /**
   * Changes only the input component of the typed amount; 'basic' leaves `FormField` to its
   * default.
   */
  type?: 'basic' | 'bottomsheet';
  columnsCount?: number;
  isItemsRounded?: boolean;
  /** Focuses the field for a typed amount. */
  autoFocus?: boolean;
  onBlur?: () => void;
}

/** Edits the enclosing form of `useGiftCardVariantLogic`. */
export function GiftCardVariantsSelector({
  stylesData = [],
  amountData = [],
  type = 'basic',
  columnsCount = 4,
  isItemsRounded,
  autoFocus,
  onBlur,
}: GiftCardVariantsSelectorProps): ReactNode {
  const ProductAttributeSelector = useMolecule('ProductAttributeSelector');
  const styles = useOrganismStyles('giftCardVariantSelectorStylesCreator');
  const { t } = useLocale();
  const { values, setValues, setFieldValue, setFieldTouched } =
    useFormikContext<GiftCardVariantValues>();
  // Undefined while the amounts are empty or the index lies outside them, hence the optional
  // chaining below.
  const chosen = amountData[values.amountIndex];
  const isOther = chosen?.isOther;
  // The price follows the typed text while the "Other" option is chosen. With "150" typed it is
  // made from "150"; with an option named "100" chosen, from "100".
  const amount = usePriceString({
    price: isOther ? values.customAmount : chosen?.attribute_name,
    currency: useSelector(selectUserCurrency),
  });

  return (
    <View style={styles.container}>
      {stylesData.length > 0 && (
        <ProductAttributeSelector
          testID="giftCardStyles"
          withoutCapitalize
          items={stylesData}
          activeItemIndex={values.styleIndex}
          isItemsRounded={isItemsRounded}
          onItemPress={(index) =>
            void setValues(startValuesOf(stylesData[index]?.amount ?? [], index))
          }
        />
      )}
      {amountData.length > 0 && (
        <ProductAttributeSelector
          testID="giftCardAmounts"
          withoutCapitalize
          items={amountData}
          activeItemIndex={values.amountIndex}
          columnCount={columnsCount}
          minItemWidth="auto"
          customAttributeName={amount}
          itemStyle={styles.amount}
          onItemPress={(index) => void setFieldValue('amountIndex', index)}
        />
      )}
      {isOther && (
        <View style={styles.input}>
          <FormField
            name="customAmount"
            label={t('eGiftCard.enterValue')}

            keyboardType="number-pad"
            returnKeyType="done"
            autoFocus={autoFocus}
            inputComponent={type === 'bottomsheet' ? SheetTextInput : undefined}
            onBlur={() => {
              // The last argument, `false`, keeps Formik from validating at this point. The field
              // is marked as touched before the caller's `onBlur` runs.
              void setFieldTouched('customAmount', true, false);
              onBlur?.();
            }}
          />
        </View>
      )}
    </View>
  );
}
