/*
 * Puts the delivery form into a sheet over the map, with a save bar fixed below. The sheet has two
 * modes: with the pin being adjusted, the button confirms the pin; otherwise it saves the address.
 * Mode, loading flags and the default choice come from the parent, which also moves the sheet
 * through the ref. Inside, the address and the location shortcuts come first, then the form, then
 * the default setting. The sheet's animated index is shared with the footer, whose border follows
 * the drag.
 */
import { BottomSheetScrollView, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useEffect, useRef, type ReactNode } from 'react';
import { View, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { interpolateColor, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { createHandleKeyboardScrollComponent } from '@framework/ui/atoms/keyboard/createHandleKeyboardScrollComponent';
import { Text } from '@framework/ui/atoms/Text';
import type { MapBottomSheetProps } from '@framework/ui/molecules/sheets/MapBottomSheet';
import { SheetBackdrop } from '@framework/ui/molecules/sheets/SheetBackdrop';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { SheetPosition } from '../model/sheet';
import type { AddressDetailsProps } from './AddressDetails';
import { DefaultAddressSwitch } from './DefaultAddressSwitch';
import { LocationShortcuts, type LocationShortcutsProps } from './LocationShortcuts';

interface MapDeliveryBottomSheetProps
  extends
    AddressDetailsProps,
    LocationShortcutsProps,
    Pick<MapBottomSheetProps, 'ref' | 'snapPoints' | 'animatedPosition' | 'onChange'> {
  /** The form. */
  children: ReactNode;
  isLocationAddressSearching: boolean;
  isSavingAddress: boolean;
  isBottomButtonDisabled: boolean;
  onBottomButtonPress: () => void;
  isSaveAsDefaultTextVisible: boolean;
  isAddressBookEmpty: boolean;
  saveAddressAsDefault: boolean;
  onSaveAddressAsDefaultChange: (value: boolean) => void;
}

/**
 * The footer lies over the scroll content, so this height plus the bottom inset is added as
 * padding below it. If the bar grows taller, this must grow too, or the last field stays covered.
 */
const FOOTER_HEIGHT = 88;

type SheetScrollViewProps = Pick<
  ScrollViewProps,
  'testID' | 'style' | 'contentContainerStyle' | 'keyboardDismissMode'
> & { children: ReactNode };

/**
 * Created once, outside the component: a new component type on each render would remount the
 * scroll view and lose its position and the focus of its inputs.
 */
const SheetScrollView =
  createHandleKeyboardScrollComponent<SheetScrollViewProps>(BottomSheetScrollView);

/**
 * A component of its own at module level, so its identity stays stable between renders and it can
 * call hooks. The map stays clear at the low position and is dimmed from hybrid on; a tap on the
 * dimmed part lowers the sheet, hence the "adjust pin" label.
 */
function MapBackdrop(props: BottomSheetBackdropProps): ReactNode {
  return (
    <SheetBackdrop
      {...props}
      opacity={0.3}
      appearsOnIndex={SheetPosition.hybrid}
      disappearsOnIndex={SheetPosition.low}
      pressBehavior="collapse"
      accessibilityLabel={useLocale().t('mapView.adjustPin')}
    />
  );
}

export function MapDeliveryBottomSheet({
  ref,
  snapPoints,
  animatedPosition,
  onChange,
  children,
  testID,
  ...props
}: MapDeliveryBottomSheetProps): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const MapBottomSheet = useMolecule('MapBottomSheet');
  const AddressDetails = useOrganism('AddressDetails');
  const styles = useOrganismStyles('mapDeliveryBottomSheetStyleCreator');
  const divider = useTheme().colors.elements.divider.option1;
  const { bottom } = useSafeAreaInsets();
  const { isAdjustPinMode } = props;

  // Lowered, the sheet shows only its top, with the way back to the form.
  const scrollRef = useRef<ScrollViewInstance>(null);
  // Runs when the mode changes, and scrolls only on entering pin mode. Going back to the form
  // leaves the scroll position as it is.
  useEffect(() => {
    if (isAdjustPinMode) scrollRef.current?.scrollTo({ y: 0 });
  }, [isAdjustPinMode]);

  // Starts at the same position as the sheet's index below, so the footer has its border from the
  // first frame.
  const animatedIndex = useSharedValue<number>(SheetPosition.hybrid);
  // Runs with the animation, without a React render: index 0 gives a transparent border, 1 the
  // full divider colour, and 0.5 a mix halfway between.
  const footerBorder = useAnimatedStyle(() => ({
    borderColor: interpolateColor(animatedIndex.get(), [0, 1], ['transparent', divider]),
  }));

  // With an empty address book there is nothing to choose, so a plain note takes the place of the
  // switch.
  const saveAsDefault = props.isAddressBookEmpty ? (
    <Text style={styles.saveAsDefaultText}>{t('mapView.saveAsDefaultAddress')}</Text>
  ) : (
    <DefaultAddressSwitch
      value={props.saveAddressAsDefault}
      onChange={props.onSaveAddressAsDefaultChange}
    />
  );

  // AddressDetails and LocationShortcuts take their props from one spread, and the test ID comes
  // after it to win. A running address search makes the button show loading only in pin mode,
  // where the address is about to be confirmed; saving does so in either mode.
  return (
    <>
      <MapBottomSheet
        ref={ref}
        index={SheetPosition.hybrid}
        snapPoints={snapPoints}
        animatedIndex={animatedIndex}
        animatedPosition={animatedPosition}
        onChange={onChange}
        withBackdrop
        backdropComponent={MapBackdrop}
      >
        <SheetScrollView
          ref={scrollRef}
          testID={testID}
          style={styles.content}
          contentContainerStyle={{ paddingBottom: FOOTER_HEIGHT + bottom }}
          keyboardDismissMode="on-drag"
        >
          <View style={styles.header}>
            <AddressDetails {...props} testID={composeTestID(testID, 'addressDetails')} />
            <LocationShortcuts {...props} />
          </View>
          {children}
          {props.isSaveAsDefaultTextVisible && (
            <View style={styles.saveAsDefault}>{saveAsDefault}</View>
          )}
        </SheetScrollView>
      </MapBottomSheet>
      {/* The sheet never closes, so its footer can simply lie over it. */}
      <BottomBar
        testID={composeTestID(testID, 'bottomBar')}
        safeAreaBottom
        containerStyle={[styles.footer, footerBorder]}
        primaryButtonProps={{
          text: t(isAdjustPinMode ? 'mapView.confirmPin' : 'mapView.save'),
          disabled: props.isBottomButtonDisabled,
          loading: (isAdjustPinMode && props.isLocationAddressSearching) || props.isSavingAddress,
          onPress: props.onBottomButtonPress,
        }}
      />
    </>
  );
}
