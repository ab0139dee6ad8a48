/*
 * Shows a free gift in a bottom sheet that switches between its details and a zoomed view of its
 * pictures. All sheet state comes from outside, in the shape that the useFreeGift hook returns:
 * initialIndex says whether the sheet is open and imageZoomView which view it shows. A press on a
 * picture asks for the zoomed view, the back arrow calls the back handler, and the close button
 * closes the sheet.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState, type ReactNode } from 'react';
import { View, Pressable } from 'react-native';

import {
  useAtom,
  useMolecule,
  useOrganism,
  useOrganismStyles,
  type Hooks,
} from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useBackPress } from '@framework/ui/hooks/useBackPress';
import { CloseButton } from '@framework/ui/molecules/sheets/CloseButton';
import { SheetBackdrop } from '@framework/ui/molecules/sheets/SheetBackdrop';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * Taken from the hook's return type, so its result can be spread into the sheet and a change in
 * the hook shows up here as a type error.
 */
export type FreeGiftBottomSheetProps = ReturnType<Hooks['useFreeGift']> & { testID?: string };

/**
 * FreeGiftBottomSheet returns early without a gift, so both views can rely on a gift that is not
 * null.
 */
type ViewProps = FreeGiftBottomSheetProps & {
  gift: NonNullable<FreeGiftBottomSheetProps['freeGiftData']>;
};

function Details({ gift, html, css, onOpenImageZoomView, testID }: ViewProps): ReactNode {
  const { t } = useLocale();
  const WebView = useAtom('AutoHeightWebViewComponent');
  const Carousel = useMolecule('Carousel');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('freeGiftBottomSheetStylesCreator');

  // The web view does not scroll by itself, because the surrounding sheet already scrolls. It
  // appears only when the rule has a web address and its HTML has arrived.
  return (
    <BottomSheetScrollView>
      <Carousel
        items={gift.imageUrls}
        listProps={{ contentContainerStyle: styles.tiles }}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Pressable
            testID={composeTestID(testID, 'picture')}
            role="button"
            aria-label={gift.productName}
            style={styles.tile}
            onPress={onOpenImageZoomView}
          >
            <ImageContainer source={{ uri: item.url }} />
          </Pressable>
        )}
      />
      <View style={styles.texts}>
        <Text style={styles.name}>{gift.productName}</Text>
        <Text style={styles.label}>{t('freeGift.freeGiftStaticLabel')}</Text>
        <Text role="heading" style={styles.heading}>
          {t('freeGift.descriptionText')}
        </Text>
        <Text style={styles.description}>{gift.ruleDescription}</Text>
        {!!gift.ruleWeburl && !!html && (
          <WebView
            source={{ html }}
            customStyle={css}
            scrollEnabled={false}
            androidLayerType="hardware"
          />
        )}
      </View>
    </BottomSheetScrollView>
  );
}

function Zoomed({ gift, onCloseBottomSheet }: ViewProps): ReactNode {
  const ZoomImages = useOrganism('ZoomImages');
  const styles = useOrganismStyles('freeGiftBottomSheetStylesCreator');
  // ZoomImages takes its height as a number, while the area is sized in percent, so the height is
  // measured. It is 0 until the first layout event.
  const [height, setHeight] = useState(0);

  // Hiding the zoomed images closes the whole sheet; it does not lead back to the details.
  return (
    <View style={styles.zoomed}>
      <View
        style={styles.zoomArea}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <ZoomImages
          images={gift.zoomImageUrls}
          height={height}
          showCloseIcon={false}
          hideZoomImages={onCloseBottomSheet}
        />
      </View>
      <Text style={[styles.texts, styles.name]}>{gift.productName}</Text>
    </View>
  );
}

export function FreeGiftBottomSheet(props: FreeGiftBottomSheetProps): ReactNode {
  const { freeGiftData: gift, imageZoomView, testID } = props;
  const HeaderButton = useAtom('HeaderButton');
  const BottomSheet = useMolecule('BottomSheet');
  const styles = useOrganismStyles('freeGiftBottomSheetStylesCreator');
  // Acts like the button on screen: from the zoomed view the system's back goes to the details
  // handler, otherwise it closes the sheet. The hook must stay above the early return, so that it
  // runs on every render.
  useBackPress(
    props.initialIndex >= 0,
    imageZoomView ? props.onBackButtonPress : props.onCloseBottomSheet,
  );
  if (!gift) return null;

  // Both views are declared outside the component, so their identity is stable and a render does
  // not remount them. Switching between them does, and the zoomed view then measures its height
  // anew.
  const Content = imageZoomView ? Zoomed : Details;
  // The content is mounted only while the index is 0 or more, since -1 means a closed sheet.
  // Dragging the content is turned off in the zoomed view, so a drag over a picture does not move
  // the sheet. The plain View around the back arrow stays even when empty, because space-between
  // needs it to keep the close button at the far end.
  return (
    <BottomSheet
      ref={props.bottomSheetRef}
      index={props.initialIndex}
      snapPoints={props.snapPoints}
      onChange={props.onBottomSheetDismissed}
      enablePanDownToClose={false}
      enableContentPanningGesture={!imageZoomView}
      backdropComponent={SheetBackdrop}
      backgroundStyle={styles.sheet}
      handleIndicatorStyle={styles.handleIndicator}
    >
      {props.initialIndex >= 0 && (
        <View testID={testID} style={styles.content}>
          <View style={styles.header}>
            <View>
              {imageZoomView && (
                <HeaderButton
                  testID={composeTestID(testID, 'back')}
                  name="Arrow Left"
                  onPress={props.onBackButtonPress}
                />
              )}
            </View>
            <CloseButton
              size={18}
              testID={composeTestID(testID, 'close')}
              iconTestID={composeTestID(testID, 'closeIcon')}
              onPress={props.onCloseBottomSheet}
            />
          </View>
          <Content {...props} gift={gift} />
        </View>
      )}
    </BottomSheet>
  );
}
