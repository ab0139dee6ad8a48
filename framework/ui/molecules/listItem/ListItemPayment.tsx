/*
 * Renders a payment row as a single pressable: an optional left element, the text from
 * `ListItemText`, a series of icons and an optional right element, with dividers above and below
 * on request. It does not use `BaseListItem`, so the press state, height and dividers are settled
 * here.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { ListItemText } from './ListItemText';
import type { ListItemStandardProps } from './plainRows';
import { withItem, type BaseListItemProps } from './types';

export interface ListItemPaymentProps<Item> extends Omit<
  ListItemStandardProps<Item>,
  'containerStyle'
> {
  titleStyle?: BaseListItemProps<Item>['titleStyle'];
  /**
   * The names also serve as React keys, so each should occur once in the list.
   */
  paymentIcon?: readonly IconName[];
  renderRightElement?: ReactNode;
}

export const ListItemPayment = memoGeneric(function ListItemPayment<Item>({
  testID,
  item,
  onPress,
  disabled,
  paymentIcon,
  renderLeftElement,
  renderRightElement,
  withTopDivider,
  withBottomDivider,
  ...text
}: ListItemPaymentProps<Item>): ReactNode {
  const Divider = useAtom('Divider');
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('listItemPaymentStylesCreator');

  // Without `onPress` the row has no button role and is disabled, so it acts as plain display. A
  // subtitle selects the height of 80, otherwise it is 56. The dividers are inside the pressable
  // and therefore count towards that height. `testID` is given to the text as well, which builds
  // the ids of its parts from it.
  return (
    <Pressable
      testID={testID}
      role={onPress && 'button'}
      disabled={disabled || !onPress}
      style={[styles.buttonContainer, text.subtitle ? styles.containerM : styles.containerS]}
      onPress={withItem(onPress, item)}
    >
      {withTopDivider && <Divider />}
      <View style={styles.container}>
        {!!renderLeftElement && (
          <View style={styles.leftElementContainer}>{renderLeftElement}</View>
        )}
        <ListItemText {...text} testID={testID} />
        {paymentIcon?.map((name) => (
          <View
            key={name}
            testID={composeTestID(testID, 'paymentIconContainer')}
            style={styles.paymentIconContainer}
          >
            <Icon name={name} size={40} testID={composeTestID(testID, 'paymentIcon')} />
          </View>
        ))}
        {renderRightElement}
      </View>
      {withBottomDivider && <Divider />}
    </Pressable>
  );
});
