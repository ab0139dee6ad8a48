import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Portal } from '@framework/ui/molecules/sheets/Portal';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { ReturnSpecifications } from '../../hooks/useReturnItemsSpecificationsScreenData';

const CROSS_SIZE = 16;

function ReturnItemsSpecificationsReasonSelector(props: ReturnSpecifications): ReactNode {
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useTemplateStyles('returnItemsSpecificationsStylesCreator');
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={props.reasonsError ? styles.reasonsError : styles.reasons}>
      <SuspenseView
        cover
        semiTransparentBackground
        loaderSize="normal"
        loading={props.reasonsLoading}
        error={props.reasonsError}
        onTryAgainPress={props.getReturnsConfig}
      >
        <List
          items={props.reasonsData}
          keyExtractor={idKeyExtractor}
          showTopDivider={false}
          showBottomDivider={false}
          contentContainerStyle={{ paddingBottom: bottom }}
          renderRow={(reason) => {
            const selected = reason.id === props.activeItem?.returnReason?.id;
            return (
              <ListItem
                item={reason}
                title={reason.label}
                accessibilityState={{ selected }}
                containerStyle={selected && styles.selectedReason}
                onPress={props.onSelectReasonPress}
              />
            );
          }}
        />
      </SuspenseView>
    </View>
  );
}

export function SpecificationsPickers(props: ReturnSpecifications): ReactNode {
  const { t } = useLocale();
  const BottomMenu = useMolecule('BottomMenu');
  const ProductQuantitySelectorSheet = useOrganism('ProductQuantitySelectorSheet');
  const { height } = useWindowDimensions();

  return (
    <Portal hostName={ROOT_PORTAL_HOST}>
      <ProductQuantitySelectorSheet
        headerTitle={t('shopping_cart.quantityLabel')}
        bottomMenuCrossSize={CROSS_SIZE}
        bottomMenuProps={props.updateQuantityBottomMenuProps}
        data={props.quantityData}
        selectedQuantity={props.activeItem?.returnQuantity ?? 1}
        onItemPress={props.onSelectQuantityPress}
      />
      <BottomMenu
        {...props.selectReasonBottomMenuProps}
        headerTitle={t('returnItemsSpecifications.selectReason')}
        crossSize={CROSS_SIZE}
        maxHeight={height * 0.8}
      >
        <ReturnItemsSpecificationsReasonSelector {...props} />
      </BottomMenu>
    </Portal>
  );
}
