/*
 * Shows one store on a map with its details, a snackbar and a bar for choosing it. The selected
 * item goes to the map, the details and the bar alike, so the three agree on which store is shown.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { cameraAbove } from '@framework/features/addresses/shared/mapCamera';

import type { StoreDetailsScreenLogic } from '../hooks/useStoreDetailsScreenLogic';
import { STORE_ZOOM } from '../model/stores';
import { ChooseStoreBar } from '../organisms/ChooseStoreBar';
import { StoreMap } from './StoreMap';

/**
 * The map ref is taken out first, so that spreading the remaining props into the details does not
 * pass it along.
 */
export function StoreDetailsTemplate({ mapRef, ...props }: StoreDetailsScreenLogic): ReactNode {
  const Snackbar = useMolecule('Snackbar');
  const StoreAddressDetails = useOrganism('StoreAddressDetails');
  const styles = useTemplateStyles('storeDetailsTemplateStyles');

  // The bar stands after the flexed container, so it keeps its own height and the map area takes
  // what is left.
  return (
    <>
      <View style={styles.container}>
        <StoreMap
          ref={mapRef}
          style={styles.map}
          initialCamera={cameraAbove(props.mapInitialLocation, STORE_ZOOM)}
          items={props.clickAndCollectItems}
          selectedItem={props.selectedItem}
          onMarkerPress={props.onMarkerPress}
        />
        <StoreAddressDetails {...props} storeData={props.selectedItem} />
        <Snackbar {...props.snackbarProps} testID="store_details_snackbar" />
      </View>
      <ChooseStoreBar
        buttonTestID="bottomBarButton"
        safeAreaBottom
        item={props.selectedItem}
        isStoreLocator={props.isStoreLocator}
        isSaving={props.isSaving}
        onPress={props.onSelectStorePress}
      />
    </>
  );
}
