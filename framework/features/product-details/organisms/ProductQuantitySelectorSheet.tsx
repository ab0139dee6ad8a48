import { memo, type ReactNode } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREEN_HEIGHT } from '@framework/core/constants/layout';
import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { Text } from '@framework/ui/atoms/Text';
import type { BottomMenuProps } from '@framework/ui/molecules/sheets/BottomMenu';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface ChoiceProps {
  selectedQuantity?: number;
  onItemPress: (quantity: number) => void;
  testID?: string;
}

export interface ProductQuantitySelectorSheetProps extends ChoiceProps {
  data: readonly number[];
  bottomMenuProps: BottomMenuProps;
  headerTitle?: string;
  bottomMenuCrossSize?: number;
  bottomMenuDescriptionTitle?: string;
  bottomMenuDescriptionText?: string;
  suspenseViewSemiTransparentBackground?: boolean;
  suspenseViewCover?: boolean;
  suspenseViewLoading?: boolean;
  suspenseViewError?: ErrorTexts | null;
  onTryAgainPress?: () => void;
  displayBody?: boolean;
}

function ProductQuantitySelectorSheetItem({
  itemQuantity,
  selectedQuantity,
  onItemPress,
  testID,
}: ChoiceProps & { itemQuantity: number }): ReactNode {
  const styles = useOrganismStyles('productQuantitySelectorSheetStyleCreator');
  const isSelected = itemQuantity === selectedQuantity;

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-selected={isSelected}
      onPress={() => onItemPress(itemQuantity)}
      style={[
        styles.row,
        itemQuantity === 1 && styles.firstRow,
        itemQuantity + 1 === selectedQuantity && styles.rowAboveSelected,
        isSelected && styles.selectedRow,
      ]}
    >
      <Text style={styles.quantity}>{itemQuantity}</Text>
    </Pressable>
  );
}

export const ProductQuantitySelectorSheet = memo(function ProductQuantitySelectorSheet({
  displayBody = true,
  testID,
  ...props
}: ProductQuantitySelectorSheetProps): ReactNode {
  const BottomMenu = useMolecule('BottomMenu');
  const SuspenseView = useOrganism('SuspenseView');
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomMenu
      testID={testID}
      headerTitle={props.headerTitle}
      crossSize={props.bottomMenuCrossSize}
      descriptionTitle={props.bottomMenuDescriptionTitle}
      descriptionText={props.bottomMenuDescriptionText}
      maxHeight={0.8 * SCREEN_HEIGHT}
      unsafe_dynamicContentHeightFix
      {...props.bottomMenuProps}
    >
      {displayBody && (
        <SuspenseView
          testID={composeTestID(testID, 'suspenseView')}
          loading={props.suspenseViewLoading}
          error={props.suspenseViewError}
          cover={props.suspenseViewCover}
          semiTransparentBackground={props.suspenseViewSemiTransparentBackground}
          onTryAgainPress={props.onTryAgainPress}
        >
          <ScrollView testID={composeTestID(testID, 'list')} style={{ marginBottom: bottom }}>
            {props.data.map((quantity, index) => (
              <ProductQuantitySelectorSheetItem
                key={quantity}
                testID={composeTestID(testID, `item${index + 1}`)}
                itemQuantity={quantity}
                selectedQuantity={props.selectedQuantity}
                onItemPress={props.onItemPress}
              />
            ))}
          </ScrollView>
        </SuspenseView>
      )}
    </BottomMenu>
  );
});
