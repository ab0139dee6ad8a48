/*
 * Tells the customer that an order can be collected, from which store and, if known, by which
 * date. The store's name and address are joined into one value for the translated sentence, and a
 * line on verification follows. A link for directions closes the message where the store's
 * position is known, and its press is left to the parent.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ReadyForCollectionInfo } from '../model/selectors';

export interface ReadyForCollectionMessageProps {
  readyForCollectionInfo: ReadyForCollectionInfo;
  handleGetDirectionPress: () => void;
  testID?: string;
}

export function ReadyForCollectionMessage({
  readyForCollectionInfo: {
    storeName,
    storeAddress,
    collectionDate,
    storeLatitude,
    storeLongitude,
  },
  handleGetDirectionPress,
  testID,
}: ReadyForCollectionMessageProps): ReactNode {
  const { t, joinList } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('readyForCollectionMessageStyleCreator');
  // One element serves both placeholders, so the order status and the store get the same bold
  // style.
  const bold = <Text style={styles.bold} />;

  // Without a collection date the key ends in collectionMsgWithoutDate, so the sentence has no gap
  // where the date would stand. The link needs both coordinates, not just one.
  return (
    <View testID={testID} style={styles.container}>
      <Text style={styles.text}>
        <Trans
          i18nKey={`orderDetails.readyForCollection.${collectionDate ? 'collectionMsg' : 'collectionMsgWithoutDate'}`}
          values={{ storeNameWithAddress: joinList([storeName, storeAddress]), collectionDate }}
          components={{ OrderStatus: bold, StoreNameWithAddress: bold }}
        />
      </Text>
      <Text style={styles.text}>{t('orderDetails.readyForCollection.verificationMsg')}</Text>
      {!!storeLatitude && !!storeLongitude && (
        <View style={styles.link}>
          <Hyperlink
            testID={composeTestID(testID, 'getDirections')}
            size="S"
            text={t('orderDetails.readyForCollection.getDirections')}
            onPress={handleGetDirectionPress}
          />
        </View>
      )}
    </View>
  );
}
