/*
 * Draws the fields for a new card: number, expiry and CVV, followed by up to two switches. Values
 * live in the surrounding form, which each input reaches by its field name, so the component keeps
 * no state of its own. The names must match those of `CardFormValues` and the validation schema.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { isIOS } from '@framework/platform/os';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { FormField } from '@framework/ui/forms/FormField';
import { CARD_NUMBER_MASK, EXPIRY_DATE_MASK } from '@framework/ui/forms/masks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CardFormVariant } from '../../model/types';
import { CvvTooltip } from './CvvTooltip';

export interface CreditCardProps {
  /**
   * Decides on the switches: "basic" shows none, "withSave" one, and "withDefault" a second one
   * once the first is on.
   */
  variant?: CardFormVariant;
  isSAMarket?: boolean;
  /**
   * Gets the card number as it changes, which lets the parent follow the brand while the shopper
   * types.
   */
  getPaymentProviderOnChange?: (cardNumber: string) => void;
  onFieldFocus?: (name: string) => void;
  testID?: string;
}

/**
 * Leaves room for four digits, as the schema accepts three or four.
 */
const CVV_MASK = '[0000]';

/**
 * Ties a list item's switch to a boolean of the form: the item shows the form's value, and
 * pressing it reports the change back.
 */
function CardSwitch(props: {
  name: string;
  title: string;
  testID: string;
  resetOnUnmount?: boolean;
}) {
  const WithFormikInput = useAtom('WithFormikInput');
  const ListItem = useMolecule('ListItem');
  const styles = useMoleculeStyles('creditCardStylesCreator');

  return (
    <WithFormikInput<boolean> name={props.name} resetOnUnmount={props.resetOnUnmount}>
      {({ value, onChange }) => (
        <ListItem
          type="switcher"
          testID={props.testID}
          title={props.title}
          item={value}
          onPress={onChange}
          containerStyle={styles.switchRow}
          withTopDivider
        />
      )}
    </WithFormikInput>
  );
}

/** The fields of a new card. It stands inside the form of `useCreditCardValidation`. */
export const CreditCard = memo(function CreditCard({
  variant = 'basic',
  isSAMarket,
  getPaymentProviderOnChange,
  onFieldFocus,
  testID = 'creditCard',
}: CreditCardProps): ReactNode {
  const { t } = useLocale();
  const WithFormikValue = useAtom('WithFormikValue');
  const styles = useMoleculeStyles('creditCardStylesCreator');
  // Props common to the three inputs. The name serves four purposes: form key, test ID, label key
  // and the argument of `onFieldFocus`. For "cardNumber" the label key is
  // `creditCard.cardNumberLabel`, so renaming a field means renaming its translation too.
  const field = (name: string) =>
    ({
      name,
      onFocus: onFieldFocus,
      testID: composeTestID(testID, name),
      label: t(`creditCard.${name}Label`),
      keyboardType: 'number-pad',
      returnKeyType: isIOS ? 'done' : 'next',
      focusNextFieldOnSubmit: !isIOS,
      style: styles.digits,
    }) as const;

  // The shared props are spread first so that a field can override them: the CVV is the last
  // input, and therefore ends with "done" and does not move the focus on any platform. The default
  // switch is mounted only while `shouldBeSaved` is true. It asks for a reset on unmount, since
  // otherwise turning the saving off could leave a hidden `shouldSetAsDefault` behind in the form.
  return (
    <View testID={testID}>
      <Text style={styles.description}>
        {t(isSAMarket ? 'creditCard.descriptionWithMada' : 'creditCard.description')}
      </Text>
      <FormField
        {...field('cardNumber')}
        mask={CARD_NUMBER_MASK}
        autoComplete="cc-number"
        onValueChange={getPaymentProviderOnChange}
      />
      <View style={[styles.row, variant !== 'basic' && styles.rowAboveSwitches]}>
        <View style={styles.half}>
          <FormField
            {...field('expiryDate')}
            mask={EXPIRY_DATE_MASK}
            placeholder={t('creditCard.expiryDatePlaceholder')}
          />
        </View>
        <View style={styles.half}>
          <FormField
            {...field('cvv')}
            mask={CVV_MASK}
            secureTextEntry
            autoComplete="cc-csc"
            returnKeyType="done"
            focusNextFieldOnSubmit={false}
            rightComponent={<CvvTooltip />}
          />
        </View>
      </View>
      {variant !== 'basic' && (
        <CardSwitch
          name="shouldBeSaved"
          title={t('addPaymentCard.saveCardSwitchLabel')}
          testID="ListItemSwitchSaveCard"
        />
      )}
      {variant === 'withDefault' && (
        <WithFormikValue<boolean> name="shouldBeSaved">
          {(shouldBeSaved) =>
            shouldBeSaved && (
              <CardSwitch
                name="shouldSetAsDefault"
                title={t('addPaymentCard.setAsDefaultSwitchLabel')}
                testID="ListItemSwitchSetAsDefault"
                resetOnUnmount
              />
            )
          }
        </WithFormikValue>
      )}
    </View>
  );
});
