import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { getPaymentNames } from '@framework/features/orders/model/payment';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { truncateCardNumber } from '@framework/ui/utils/cardNumbers';

import type { useReturnItemsSummaryScreenData } from '../hooks/useReturnItemsSummaryScreenData';
import { SelectedItemsCard } from './SelectedItemsCard';

export type ReturnItemsSummaryTemplateProps = Omit<
  ReturnType<typeof useReturnItemsSummaryScreenData>,
  'error' | 'clearError'
>;

function Block({
  title,
  children,
  testID,
}: {
  title: string;
  children: ReactNode;
  testID: string;
}): ReactNode {
  const TextSectionTitle = useMolecule('TextSectionTitle');
  return (
    <View testID={testID}>
      <TextSectionTitle testID={`${testID}Title`} title={title} />
      {children}
    </View>
  );
}

export function ReturnItemsSummaryTemplate(props: ReturnItemsSummaryTemplateProps): ReactNode {
  const { paymentMethod, configData } = props;
  const { t, isRTL } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const ListItem = useMolecule('ListItem');
  const Notification = useMolecule('Notification');
  const OnlineReturnsModal = useOrganism('OnlineReturnsModal');
  const styles = useTemplateStyles('returnItemsSummaryTemplateStylesCreator');
  const [paymentIcon] = paymentMethod.icons;

  return (
    <>
      <ScrollView style={styles.container} contentContainerStyle={styles.content}>
        <SelectedItemsCard items={props.itemsData} onPress={props.onSelectedItemsPress} />
        <Block testID="blockDateAndTime" title={t('returnItemsSummary.pickUpDateTimeTitle')}>
          <Text style={styles.row}>
            {t('returnItemsSummary.pickUpDateTimeDescription')}
            <Text style={styles.bold}>
              {t('returnItemsSummary.pickUpDateTimeDescriptionSecond', {
                returnPeriod: configData.returnPeriod,
                count: configData.returnPeriod,
              })}
            </Text>
          </Text>
        </Block>
        <Block testID="blockPickUpAddress" title={t('returnItemsSummary.pickUpAddress')}>
          <Text style={styles.row}>{inLayoutDirection(props.deliveryAddress, isRTL)}</Text>
        </Block>
        <Block testID="blockPaymentDescription" title={t('returnItemsSummary.refundPayment')}>
          <ListItem
            testID="blockPaymentDescriptionDescription"
            type="payment"
            title={getPaymentNames(paymentMethod.type)}
            subtitle={truncateCardNumber(paymentMethod.maskedCC, isRTL)}
            paymentIcon={paymentIcon ? [paymentIcon] : []}
            withTopDivider
            withBottomDivider
          />
        </Block>
        <Block testID="blockRefundSummary" title={t('returnItemsSummary.refundSummary')}>
          <Notification type="informational" message={props.refundDescription} />
        </Block>
      </ScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'bottomBarButton',
          text: t('returnItemsSummary.buttonTitle'),
          loading: props.loading,
          onPress: props.onSubmitPress,
        }}
      />
      <OnlineReturnsModal
        testID="returnItemsSummary_onlineReturnsModal"
        {...props.onlineReturnModalData}
      />
    </>
  );
}
