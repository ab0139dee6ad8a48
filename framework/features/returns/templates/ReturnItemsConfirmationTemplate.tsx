import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { IconName } from '@framework/ui/theme/iconNames';

import type { useReturnItemsConfirmationScreenData } from '../hooks/useReturnItemsConfirmationScreenData';
import { SelectedItemsCard } from './SelectedItemsCard';

export type ReturnItemsConfirmationTemplateProps = ReturnType<
  typeof useReturnItemsConfirmationScreenData
> & {
  onHelpAndSupportPress: () => void;
  iconName?: IconName;
  iconSize?: number;
  contentCardSize?: 'L' | 'S';
};

const NEXT_STEPS = [
  { name: 'print', icon: 'Print', testID: 'nextStepsPrintLabel' },
  { name: 'pack', icon: 'Stock', testID: 'nextStepsPack' },
  { name: 'receive', icon: 'Confirmation', testID: 'nextStepsReceiveRefund' },
] as const;

function NextSteps({ userEmail, configData }: ReturnItemsConfirmationTemplateProps): ReactNode {
  const { t } = useLocale();
  const IconFeatureListItem = useMolecule('IconFeatureListItem');
  const styles = useTemplateStyles('returnItemsConfirmationTemplateStylesCreator');
  const values = {
    email: userEmail,
    days: configData.refundPeriod,
    count: configData.refundPeriod,
    paymentName: t('returnItemsConfirmation.receiveDescriptionAccount'),
  };

  return (
    <View testID="nextSteps" style={styles.nextSteps}>
      <Text role="heading" style={styles.nextStepsTitle}>
        {t('returnItemsConfirmation.whatNext')}
      </Text>
      {NEXT_STEPS.map(({ name, icon, testID }) => (
        <IconFeatureListItem
          key={name}
          testID={testID}
          icon={{ name: icon, style: styles.stepIcon }}
          iconSize={15}
          containerStyle={styles.step}
          title={
            <>
              <Text style={styles.stepTitle}>{t(`returnItemsConfirmation.${name}Title`)}</Text>
              <Text style={styles.stepText}>
                {t(`returnItemsConfirmation.${name}Description`, values)}
              </Text>
            </>
          }
        />
      ))}
    </View>
  );
}

function ReturnItemsConfirmationTemplateCourier({
  courierDate,
}: {
  courierDate: string;
}): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useTemplateStyles('returnItemsConfirmationTemplateStylesCreator');

  return (
    <View testID="returnItemsConfirmationCourier" style={styles.courier}>
      <Icon name="Information" size={22} />
      <Text style={styles.courierText}>{courierDate}</Text>
    </View>
  );
}

export function ReturnItemsConfirmationTemplate(
  props: ReturnItemsConfirmationTemplateProps,
): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const ContentCard = useOrganism('ContentCard');
  const HelpAndSupportButton = useOrganism('HelpAndSupportButton');
  const styles = useTemplateStyles('returnItemsConfirmationTemplateStylesCreator');

  return (
    <>
      <ScrollView style={styles.container}>
        <ContentCard
          testID="contentCard"
          icon={props.iconName ?? 'Checkmark'}
          iconSize={props.iconSize}
          size={props.contentCardSize}
          title={t('returnItemsConfirmation.title')}
          description={t('returnItemsConfirmation.titleDescription', {
            days: props.configData.returnPeriod,
            count: props.configData.returnPeriod,
          })}
          containerStyle={styles.contentCard}
        />
        <NextSteps {...props} />
        <TextSectionTitle
          testID="requestSummary"
          title={t('returnItemsConfirmation.requestSummary')}
        />
        <SelectedItemsCard
          items={props.itemsData}
          returnId={props.returnId}
          onPress={props.onSelectedItemsPress}
        />
        {!!props.courierDate && (
          <ReturnItemsConfirmationTemplateCourier courierDate={props.courierDate} />
        )}
        <HelpAndSupportButton
          testID="helpAndSupportButton"
          title={t('returnItemsConfirmation.needSupport')}
          onHelpAndSupportPress={props.onHelpAndSupportPress}
        />
      </ScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'bottomBarButton',
          type: 'secondary',
          text: t('returnItemsConfirmation.buttonTitle'),
          onPress: props.onContinueShoppingPress,
        }}
      />
    </>
  );
}
