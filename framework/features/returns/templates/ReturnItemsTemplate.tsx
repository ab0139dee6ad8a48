import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import type { OrderItem } from '@framework/features/orders/model/orderItems';
import { OrderDetailsNumber } from '@framework/features/orders/shared/OrderDetailsNumber';
import { OrderItemCards } from '@framework/features/orders/shared/OrderItemCards';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { useReturnItemsOrderData } from '../hooks/useReturnItemsOrderData';
import type { useReturnItemsScreenData } from '../hooks/useReturnItemsScreenData';

export type ReturnItemsTemplateProps = ReturnType<typeof useReturnItemsScreenData> &
  ReturnType<typeof useReturnItemsOrderData>;

/** The first card ticks the whole group. */
function PromotionGroup({
  group,
  ...props
}: ReturnItemsTemplateProps & { group: OrderItem[] }): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const styles = useTemplateStyles('returnItemsStylesCreator');

  return (
    <View style={styles.card}>
      <Text style={styles.promotionNote}>
        {t('orderDetails.returns.promotionReturnsDescription')}{' '}
        <Hyperlink
          size="S"
          embeddedInText
          text={t('orderDetails.returns.learnMore')}
          onPress={props.onLearnMorePress}
        />
      </Text>
      <OrderItemCards
        items={group}
        getCardProps={(item, index) => ({
          checked: props.verifyIsChecked(item),
          disabled: index > 0,
          disabledCheckbox: index > 0,
          onPress: () => props.onPressPromoItems(group),
        })}
      />
    </View>
  );
}

export function ReturnItemsTemplate(props: ReturnItemsTemplateProps): ReactNode {
  const { eligibleProducts, promoEligibleProducts, ineligibleProducts } = props;
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const OnlineReturnsModal = useOrganism('OnlineReturnsModal');
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');
  const styles = useTemplateStyles('returnItemsStylesCreator');
  const section = {
    containerStyle: styles.section,
    subtitleLinkText: t('orderDetails.returns.learnMore'),
    subtitleLinkOnPress: props.onLearnMorePress,
  };

  return (
    <>
      <ScrollView style={styles.container}>
        <View style={styles.section}>
          <OrderDetailsNumber orderNo={props.orderNo} />
        </View>
        {eligibleProducts.length + promoEligibleProducts.length > 0 && (
          <TextSectionTitle
            {...section}
            title={t('orderDetails.returns.eligibleForReturns')}
            titleStyle={styles.eligible}
            subtitle={props.returnDescription}
          />
        )}
        {eligibleProducts.map((item) => (
          <View key={item.itemId} style={styles.card}>
            <ProductCardReadOnly
              product={item}
              checked={props.verifyIsChecked(item)}
              onPress={props.onPressItem}
            />
          </View>
        ))}
        {promoEligibleProducts.map((group) => (
          <PromotionGroup key={group[0]?.itemId} {...props} group={group} />
        ))}
        {ineligibleProducts.length > 0 && (
          <View style={styles.card}>
            <TextSectionTitle
              {...section}
              title={t('orderDetails.returns.ineligibleForReturns')}
              titleStyle={styles.ineligible}
              subtitle={t('orderDetails.returns.ineligibleForReturnsDesc')}
            />
            <OrderItemCards items={ineligibleProducts} />
          </View>
        )}
      </ScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          text: t('button.continue'),
          disabled: props.isContinueDisabled,
          onPress: props.onContinuePress,
        }}
      />
      <OnlineReturnsModal {...props.onlineReturnModalData} />
    </>
  );
}
