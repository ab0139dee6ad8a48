/*
 * Shows the store list in a sheet over the map, with a footer for the selected store. The footer
 * reports its measured height, the lowest snap point rises by that height, and the parent hears
 * through onRaised when it may move the sheet. One shared animated index links the two: the sheet
 * is given it, and the footer fades by it. Loading and error states stand in the sheet's body
 * through SuspenseView.
 */
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import type { MapBottomSheetProps } from '@framework/ui/molecules/sheets/MapBottomSheet';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ClickAndCollectItem } from '../model/types';
import { ChooseStoreBar } from './ChooseStoreBar';
import type { StoreAddressListProps } from './StoreAddressList';

interface MapClickAndCollectBottomSheetProps
  extends
    StoreAddressListProps,
    Pick<MapBottomSheetProps, 'ref' | 'index' | 'animatedPosition' | 'onChange'> {
  /**
   * The lowest point has to be a number, because the footer's height is added to it.
   */
  snapPoints: readonly [lowest: number, middle: string, highest: string];
  /** What the middle snap point comes to, in points. */
  middleHeight: number;
  /**
   * Null takes the footer away and lets the lowest point fall back to its own height.
   */
  selected: ClickAndCollectItem | null;
  loading: boolean;
  error: ErrorTexts | null;
  isSaving: boolean;
  snackbarProps: SnackbarController;
  onTryAgainPress: () => void;
  /** The lowest snap point has risen to show the selected store. */
  onRaised: () => void;
  onSelectPress: (item: ClickAndCollectItem) => void;
}

/**
 * The least distance, in points, kept between the raised lowest point and the middle one.
 */
const LEAST_SNAP_GAP = 60;

interface SelectedStoreProps extends Pick<
  MapClickAndCollectBottomSheetProps,
  'isStoreLocator' | 'isSaving' | 'snackbarProps' | 'onItemPress' | 'onSelectPress' | 'testID'
> {
  item: ClickAndCollectItem;
  animatedIndex: SharedValue<number>;
  /**
   * Is not called with 0, so the last real height stays in force.
   */
  onHeight: (height: number) => void;
}

/** The sheet's footer, which fades as the sheet rises. */
function SelectedStore({
  item,
  isStoreLocator,
  animatedIndex,
  onHeight,
  testID,
  ...props
}: SelectedStoreProps): ReactNode {
  const Divider = useAtom('Divider');
  const Snackbar = useMolecule('Snackbar');
  const StoreAddressListItem = useMolecule('StoreAddressListItem');
  const styles = useOrganismStyles('mapClickAndCollectBottomSheetStyleCreator');
  // The footer is opaque at index 0, half faded at 0.25 and gone from 0.5 on; the clamp keeps the
  // opacity between 0 and 1 outside that range.
  const footerFade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0, 0.5], [1, 0], 'clamp'),
  }));

  return (
    <Animated.View
      testID={composeTestID(testID, 'footer')}
      style={[styles.footer, footerFade]}
      // A covered screen can measure as nothing.
      onLayout={({ nativeEvent: { layout } }) => layout.height && onHeight(layout.height)}
    >
      <Divider />
      <View>
        <StoreAddressListItem
          item={item}
          hideStoreTypeLabel={isStoreLocator}
          onPress={props.onItemPress}
        />
        <Snackbar {...props.snackbarProps} testID={composeTestID(testID, 'snackbar')} />
      </View>
      <ChooseStoreBar
        testID={composeTestID(testID, 'bottomBar')}
        buttonTestID={composeTestID(testID, 'bottomBarButton')}
        item={item}
        isStoreLocator={isStoreLocator}
        isSaving={props.isSaving}
        safeAreaBottom={false}
        containerStyle={styles.bottomBar}
        onPress={props.onSelectPress}
      />
    </Animated.View>
  );
}

export function MapClickAndCollectBottomSheet({
  ref,
  index = 0,
  snapPoints,
  middleHeight,
  animatedPosition,
  onChange,
  onRaised,
  selected,
  isStoreLocator,
  testID,
  ...props
}: MapClickAndCollectBottomSheetProps): ReactNode {
  const LoadingView = useMolecule('LoadingView');
  const MapBottomSheet = useMolecule('MapBottomSheet');
  const StoreAddressList = useOrganism('StoreAddressList');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useOrganismStyles('mapClickAndCollectBottomSheetStyleCreator');
  const { bottom } = useSafeAreaInsets();

  // Stays 0 until the first footer is laid out. It outlives the selection, so the next store
  // raises the sheet at once by the last known height and is corrected when its own footer is
  // measured.
  const [footerHeight, setFooterHeight] = useState(0);
  const raise = selected ? footerHeight : 0;
  // With a lowest point of 100 and a footer of 200, the middle must be at least 360. A
  // middleHeight of 300 is then replaced by 360, while one of 400 keeps the original middle value.
  // The memo keeps the array the same between renders until one of its inputs changes.
  const raisedSnapPoints = useMemo(() => {
    const [lowest, middle, highest] = snapPoints;
    // On a short screen the footer would lift the lowest point above the middle one.
    const leastMiddle = lowest + raise + LEAST_SNAP_GAP;
    // Without a raise the middle point is left as given, however short the screen is.
    return [lowest + raise, raise && middleHeight < leastMiddle ? leastMiddle : middle, highest];
  }, [snapPoints, middleHeight, raise]);

  // Starts at the sheet's opening index, so the footer has the right opacity from its first frame.
  const animatedIndex = useSharedValue(index);

  // The sheet learns its new points a frame late, and a move ordered meanwhile ends at the old one.
  useEffect(() => {
    // Nothing is reported before the footer has a height, or when no store is selected. A later
    // change of height reports again.
    if (!raise) return;
    // The second request overwrites the same variable, so the cleanup cancels whichever frame is
    // still pending. A parent should keep onRaised stable, since a new function restarts the wait
    // and leads to another call.
    let frame = requestAnimationFrame(() => (frame = requestAnimationFrame(onRaised)));
    return () => cancelAnimationFrame(frame);
  }, [raise, onRaised]);

  // The sheet is given the bottom inset, and the plain strip after it fills that inset with the
  // background colour. This is why the footer's bar turns its own safe area off.
  return (
    <>
      <MapBottomSheet
        ref={ref}
        index={index}
        snapPoints={raisedSnapPoints}
        bottomInset={bottom}
        animatedIndex={animatedIndex}
        animatedPosition={animatedPosition}
        onChange={onChange}
      >
        <View testID={testID} style={styles.content}>
          <SuspenseView
            testID={testID}
            loading={props.loading}
            loadingView={<LoadingView loaderSize="normal" style={styles.loader} />}
            error={props.error}
            onTryAgainPress={props.onTryAgainPress}
          >
            <StoreAddressList
              testID={composeTestID(testID, 'storeAddressList')}
              items={props.items}
              isStoreLocator={isStoreLocator}
              isMapViewMode={props.isMapViewMode}
              onLinkPress={props.onLinkPress}
              onItemPress={props.onItemPress}
            />
            {selected && (
              <SelectedStore
                {...props}
                testID={testID}
                item={selected}
                isStoreLocator={isStoreLocator}
                animatedIndex={animatedIndex}
                onHeight={setFooterHeight}
              />
            )}
          </SuspenseView>
        </View>
      </MapBottomSheet>
      <View style={[styles.safeArea, { height: bottom }]} />
    </>
  );
}
