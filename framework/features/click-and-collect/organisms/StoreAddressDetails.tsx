/*
 * Shows the details of one store: name, kind, fee, address with distance, opening hours and phone
 * numbers. The caller passes the prepared item and the formatted fee, and gets presses on a number
 * or on the directions link back through callbacks. A part without data is mostly left out, so the
 * panel has no empty hours or phone section. In the store locator the kind and the directions link
 * are hidden.
 */
import { Fragment, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { isNumberLike } from '@framework/core/utils/numbers';
import { LEFT_TO_RIGHT_MARK } from '@framework/core/utils/text';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { IconName } from '@framework/ui/theme/iconNames';

import { useDistanceText } from '../hooks/useDistanceText';
import type { ClickAndCollectItem } from '../model/types';

interface StoreAddressDetailsProps {
  /**
   * While this is null, an empty panel with the same style is drawn, so the space is already taken
   * before the store arrives.
   */
  storeData: ClickAndCollectItem | null;
  /**
   * Already formatted for display; an empty string hides the line.
   */
  collectionFee: string;
  isStoreLocator: boolean;
  onPhoneNumberPress: (number: string) => void;
  onGetDirectionsPress: (item: ClickAndCollectItem) => void;
}

/**
 * One row with an icon at the side and its content beside it. The extra style comes last and so
 * overrides the default column, which the phone numbers use to lie in a row.
 */
function StoreDescriptionSection(props: {
  iconName: IconName;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useOrganismStyles('storeAddressDetailsStyleCreator');

  return (
    <View style={styles.section}>
      <Icon name={props.iconName} size={24} />
      <View style={[styles.sectionContent, props.contentContainerStyle]}>{props.children}</View>
    </View>
  );
}

export function StoreAddressDetails({
  storeData: store,
  collectionFee,
  isStoreLocator,
  onPhoneNumberPress,
  onGetDirectionsPress,
}: StoreAddressDetailsProps): ReactNode {
  const { t, isRTL } = useLocale();
  const Chips = useAtom('Chips');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('storeAddressDetailsStyleCreator');
  // The hook must run before the early return below, or the number of hooks would change once a
  // store arrives. That is why it reads the store with optional chaining.
  const distance = useDistanceText(store?.distanceKm);
  if (!store) return <View style={styles.panel} />;

  // A collection point shows its own name if it has one and the translated general word otherwise.
  const kind = store.isCollectionPoint ? (
    <Chips
      type="informational-informational"
      title={store.collectionPointName || t('mapClickAndCollect.collectionPoint')}
    />
  ) : (
    <Chips type="informational-neutral" title={t('mapClickAndCollect.store')} />
  );

  // "22001001/22001002" is split into two pieces, and the slash is drawn again before each piece
  // but the first. A piece that does not look like a number stays plain text and cannot be
  // pressed. In a right-to-left language a mark keeps the digits in order on screen, but the
  // callback gets the number without that mark.
  const renderPhone = (number: string, index: number) => (
    <Fragment key={index}>
      {index > 0 && <Text style={styles.text}>/</Text>}
      {isNumberLike(number) ? (
        <Text role="link" style={styles.phone} onPress={() => onPhoneNumberPress(number)}>
          {isRTL ? LEFT_TO_RIGHT_MARK + number : number}
        </Text>
      ) : (
        <Text style={styles.text}>{number}</Text>
      )}
    </Fragment>
  );

  // A closed day has null hours and shows a dash with the translated word for a holiday, while an
  // open day reads like "Mon - Wed 9AM - 5PM". The address section stands even when its text is
  // empty, because it also holds the distance and the directions link.
  return (
    <View style={styles.panel}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Text role="heading" style={styles.name}>
            {store.name}
          </Text>
          {!isStoreLocator && kind}
          {!!collectionFee && <Text style={styles.collectionFee}>{collectionFee}</Text>}
        </View>
        <StoreDescriptionSection iconName="Location">
          <Text style={styles.text}>{store.addressString}</Text>
          {!!distance && <Text style={styles.text}>({distance})</Text>}
          {!isStoreLocator && (
            <Hyperlink
              size="S"
              text={t('storeDetails.getDirections')}
              onPress={() => onGetDirectionsPress(store)}
            />
          )}
        </StoreDescriptionSection>
        {store.workingHours.length > 0 && (
          <StoreDescriptionSection iconName="Time">
            {store.workingHours.map(({ day, hours }) => (
              <Text key={day} style={styles.text}>
                {`${day} ${hours ?? `- ${t('storeDetails.holiday')}`}`}
              </Text>
            ))}
          </StoreDescriptionSection>
        )}
        {!!store.phoneNumber && (
          <StoreDescriptionSection iconName="Call" contentContainerStyle={styles.phones}>
            {store.phoneNumber.split('/').map(renderPhone)}
          </StoreDescriptionSection>
        )}
      </ScrollView>
    </View>
  );
}
