import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { OrderDetailsNumber } from '@framework/features/orders/shared/OrderDetailsNumber';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';

import {
  ReturnItemsEligibleContainer,
  ReturnItemsEligiblePromoContainer,
  ReturnItemsIneligibleContainer,
  ReturnItemsStatusContainer,
  type ReturnItemsTemplateProps,
} from './sections';

export function ReturnItemsTemplate(props: ReturnItemsTemplateProps): ReactNode {
  const { eligibleProducts, promoEligibleProducts, ineligibleProducts } = props;
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const OnlineReturnsModal = useOrganism('OnlineReturnsModal');
  const styles = useTemplateStyles('returnItemsStylesCreator');

  return (
    <>
      <ScrollView style={styles.container}>
        <View style={styles.section}>
          <OrderDetailsNumber orderNo={props.orderNo} />
        </View>
        {eligibleProducts.length + promoEligibleProducts.length > 0 && (
          <ReturnItemsStatusContainer
            title={t('orderDetails.returns.eligibleForReturns')}
            titleStyle={styles.eligible}
            description={props.returnDescription}
            onLearnMorePress={props.onLearnMorePress}
          />
        )}
        <ReturnItemsEligibleContainer {...props} />
        <ReturnItemsEligiblePromoContainer {...props} />
        {ineligibleProducts.length > 0 && <ReturnItemsIneligibleContainer {...props} />}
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
