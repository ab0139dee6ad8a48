/*
 * Draws the parts of the return item picker: a titled status block, the eligible products, the
 * eligible promotion groups and the ineligible products. The three product lists take the merged
 * result of two data hooks as props and hold no state of their own: a tick is asked of
 * verifyIsChecked, and a press goes back through the handlers in the props. Components and styles
 * are looked up by name, and all parts share the styles from returnItemsStylesCreator.
 */
import type { ReactNode } from 'react';
import { View, type TextStyle } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { OrderItemCards } from '@framework/features/orders/shared/OrderItemCards';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { useReturnItemsOrderData } from '../../hooks/useReturnItemsOrderData';
import type { useReturnItemsScreenData } from '../../hooks/useReturnItemsScreenData';

/**
 * An intersection of both hooks' results, so a field added to either hook reaches these sections
 * without being declared again.
 */
export type ReturnItemsTemplateProps = ReturnType<typeof useReturnItemsScreenData> &
  ReturnType<typeof useReturnItemsOrderData>;

interface StatusProps {
  title: string;
  description?: string;
  titleStyle: TextStyle;
  onLearnMorePress: () => void;
}

export function ReturnItemsStatusContainer(props: StatusProps): ReactNode {
  const { t } = useLocale();
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('returnItemsStylesCreator');

  return (
    <TextSectionTitle
      title={props.title}
      titleStyle={props.titleStyle}
      subtitle={props.description}
      subtitleLinkText={t('orderDetails.returns.learnMore')}
      subtitleLinkOnPress={props.onLearnMorePress}
      containerStyle={styles.section}
    />
  );
}

/**
 * Returns a bare array, so an empty list draws nothing at all, not even an empty card.
 */
export function ReturnItemsEligibleContainer(props: ReturnItemsTemplateProps): ReactNode {
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');
  const styles = useTemplateStyles('returnItemsStylesCreator');

  return props.eligibleProducts.map((item) => (
    <View key={item.itemId} style={styles.card}>
      <ProductCardReadOnly
        product={item}
        checked={props.verifyIsChecked(item)}
        onPress={props.onPressItem}
      />
    </View>
  ));
}

function ReturnItemsDescription({
  onLearnMorePress,
}: Pick<StatusProps, 'onLearnMorePress'>): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const styles = useTemplateStyles('returnItemsStylesCreator');

  // The link is nested in the text so that it flows with the sentence. The explicit space is
  // needed because JSX drops the line break between the two.
  return (
    <Text style={styles.promotionNote}>
      {t('orderDetails.returns.promotionReturnsDescription')}{' '}
      <Hyperlink
        size="S"
        embeddedInText
        text={t('orderDetails.returns.learnMore')}
        onPress={onLearnMorePress}
      />
    </Text>
  );
}

/** A promotion's first card ticks its whole group. */
export function ReturnItemsEligiblePromoContainer(props: ReturnItemsTemplateProps): ReactNode {
  const styles = useTemplateStyles('returnItemsStylesCreator');

  return props.promoEligibleProducts.map((groupProducts) => (
    <View key={groupProducts[0]?.itemId} style={styles.card}>
      <ReturnItemsDescription onLearnMorePress={props.onLearnMorePress} />
      <OrderItemCards
        items={groupProducts}
        getCardProps={(item, index) => ({
          checked: props.verifyIsChecked(item),
          disabled: index > 0,
          disabledCheckbox: index > 0,
          // Only the card at index 0 can be pressed, and it hands over the whole group. In a group
          // of three, cards 1 and 2 are disabled, and their ticks still follow verifyIsChecked for
          // their own item.
          onPress: () => props.onPressPromoItems(groupProducts),
        })}
      />
    </View>
  ));
}

/**
 * Does not look at the length of the list: the card and its heading are drawn for an empty one
 * too.
 */
export function ReturnItemsIneligibleContainer(props: ReturnItemsTemplateProps): ReactNode {
  const { t } = useLocale();
  const styles = useTemplateStyles('returnItemsStylesCreator');

  return (
    <View style={styles.card}>
      <ReturnItemsStatusContainer
        title={t('orderDetails.returns.ineligibleForReturns')}
        titleStyle={styles.ineligible}
        description={t('orderDetails.returns.ineligibleForReturnsDesc')}
        onLearnMorePress={props.onLearnMorePress}
      />
      <OrderItemCards items={props.ineligibleProducts} />
    </View>
  );
}
