/*
 * Places a quantity dropdown beside one for size and colour. It holds no state: values, labels and
 * disabled flags come from the props, and each press goes straight to its own handler. `type`
 * applies to both dropdowns, while `color`, `imageUrl` and `isOctagon` reach only the second.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { DropdownProps } from '../../atoms/inputs/Dropdown';
import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';

export interface DropdownsSetProps extends Pick<
  DropdownProps,
  'type' | 'color' | 'imageUrl' | 'isOctagon' | 'testID'
> {
  quantity?: string;
  labelQuantity?: string;
  /**
   * Handed to the quantity dropdown as its left label; the text element is passed even when this
   * is left out.
   */
  extraLabelQuantity?: string;
  onPressQuantity?: () => void;
  isDisabledQuantity?: boolean;
  valueColorSize?: string;
  labelColorSize?: string;
  /**
   * Only crosses out the title of the second dropdown. Disabling it takes `isDisabledColorSize` as
   * well.
   */
  outOfStock?: boolean;
  onPressColorSize?: () => void;
  isDisabledColorSize?: boolean;
  /**
   * On by default. Turned off, it removes the second dropdown but not its slot.
   */
  isSizeColorSelectorEnabled?: boolean;
}

/**
 * `memo` compares props shallowly, so press handlers created anew on each render of the parent
 * make this render again too.
 */
export const DropdownsSet = memo(function DropdownsSet(props: DropdownsSetProps): ReactNode {
  const { type = 'M', isSizeColorSelectorEnabled = true, testID = 'dropdownsSet' } = props;
  const Dropdown = useAtom('Dropdown');
  const styles = useMoleculeStyles('dropdownsSetStylesCreator');

  // The slots share a row as 2 to 3. The second stays in place even when empty, so the quantity
  // dropdown does not stretch over the whole row; it only drops its minimum width, as there is no
  // value to make room for.
  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.quantitySelectorContainer}>
        <Dropdown
          testID={composeTestID(testID, 'dropdownQuantity')}
          type={type}
          disabled={props.isDisabledQuantity}
          value={props.quantity}
          label={props.labelQuantity}
          onPress={props.onPressQuantity}
          renderLeftLabel={
            <Text
              testID={composeTestID(testID, 'extraLabelQuantity')}
              style={styles.quantitySelectorText}
            >
              {props.extraLabelQuantity}
            </Text>
          }
        />
      </View>
      <View
        style={[
          styles.sizeSelectorContainer,
          isSizeColorSelectorEnabled && styles.filledSizeSelectorContainer,
        ]}
      >
        {isSizeColorSelectorEnabled && (
          <Dropdown
            testID={composeTestID(testID, 'dropdownColorSize')}
            type={type}
            isOctagon={props.isOctagon}
            disabled={props.isDisabledColorSize}
            value={props.valueColorSize}
            isCrossedOutTitle={props.outOfStock}
            label={props.labelColorSize}
            color={props.color}
            imageUrl={props.imageUrl}
            onPress={props.onPressColorSize}
          />
        )}
      </View>
    </View>
  );
});
