/*
 * Renders the returns section of an order: a heading, a verdict on eligibility, the ways to return
 * and the items of existing returns. Data and handlers come in as props, and the outer component
 * hands the same props to its three parts, each of which picks what it needs. Atoms, molecules and
 * styles are looked up in the registry by name.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { ReturnEntry } from '../../model/entries';
import {
  OrderDetailsOnlineReturnsInfoItems,
  type ReturnedItemsProps,
} from './OrderDetailsOnlineReturnsInfoItems';

/**
 * Extends the props of the item list, so that one object can be spread into that part as well.
 */
export interface OrderDetailsOnlineReturnsInfoProps extends ReturnedItemsProps {
  isReturnEligible: boolean;
  isAllItemsReturned: boolean;
  returnDescription: string;
  onLearnMorePress: () => void;
  /**
   * The ids serve as React keys and so must differ within the list.
   */
  returnButtonsItems: ReturnEntry[];
  onlineReturnNotificationText: string | null;
  testID?: string;
}

/**
 * Once everything is returned, the description moves up into the title and the subtitle is left
 * out, so the same text does not appear twice. The colour follows eligibility alone, also in that
 * case.
 */
function OrderDetailsOnlineReturnsInfoDescription(
  props: OrderDetailsOnlineReturnsInfoProps,
): ReactNode {
  const { isReturnEligible, isAllItemsReturned, returnDescription } = props;
  const { t } = useLocale();
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('orderDetailsOnlineReturnsInfoStylesCreator');
  const verdict = t(`orderDetails.returns.${isReturnEligible ? 'eligible' : 'ineligible'}`);

  return (
    <TextSectionTitle
      title={isAllItemsReturned ? returnDescription : verdict}
      titleStyle={isReturnEligible ? styles.eligible : styles.ineligible}
      subtitle={isAllItemsReturned ? undefined : returnDescription}
      subtitleLinkText={t('orderDetails.returns.learnMore')}
      subtitleLinkOnPress={props.onLearnMorePress}
    />
  );
}

function OrderDetailsOnlineReturnsInfoButtons({
  returnButtonsItems,
  onlineReturnNotificationText: notice,
}: OrderDetailsOnlineReturnsInfoProps): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const Notification = useMolecule('Notification');
  const styles = useOrganismStyles('orderDetailsOnlineReturnsInfoStylesCreator');

  // React Native accepts strings only inside Text, so !! turns an empty notice or topContent into
  // false, which renders nothing. An entry of type 'notification' shows its title and takes no
  // press; other entries become rows with an icon and their own handler.
  return (
    <>
      {!!notice && (
        <Notification
          type="informational"
          iconName="Information"
          alignItems="center"
          message={notice}
        />
      )}
      {returnButtonsItems.map((entry) => (
        <Fragment key={entry.id}>
          {!!entry.topContent && <Text style={styles.topContent}>{entry.topContent}</Text>}
          {entry.type === 'notification' ? (
            <Notification type="informational" iconName="Information" message={entry.title} />
          ) : (
            <ListItem
              type="icon"
              item={entry}
              subtitle={entry.subtitle}
              numberOfSubTitleLines={2}
              titleVariant={entry.subtitle ? 'bold' : 'regular'}
              renderLeftElement={<Icon name={entry.icon} size={24} />}
              withNavigationIcon
              withTopDivider
              onPress={entry.onPress}
            />
          )}
        </Fragment>
      ))}
    </>
  );
}

/**
 * The check for details belongs here, because the item list prints its title with the count in any
 * case and would announce 0 items for an order without returns.
 */
export function OrderDetailsOnlineReturnsInfo(
  props: OrderDetailsOnlineReturnsInfoProps,
): ReactNode {
  const { t } = useLocale();
  const TextHeading = useAtom('TextHeading');
  const styles = useOrganismStyles('orderDetailsOnlineReturnsInfoStylesCreator');

  return (
    <View testID={props.testID} style={styles.container}>
      <TextHeading
        variant="h3"
        text={t('orderDetails.returns.sectionTitle')}
        containerStyle={styles.heading}
      />
      <OrderDetailsOnlineReturnsInfoDescription {...props} />
      <OrderDetailsOnlineReturnsInfoButtons {...props} />
      {props.onlineReturnsDetailsData.length > 0 && (
        <OrderDetailsOnlineReturnsInfoItems {...props} />
      )}
    </View>
  );
}
