import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';

import type { ReturnSpecifications } from '../../hooks/useReturnItemsSpecificationsScreenData';
import { SpecificationsCard } from './SpecificationsCard';
import { SpecificationsPickers } from './SpecificationsPickers';

export function ReturnItemsSpecificationsTemplate(props: ReturnSpecifications): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const OnlineReturnsModal = useOrganism('OnlineReturnsModal');
  const styles = useTemplateStyles('returnItemsSpecificationsStylesCreator');
  const cards = [...props.itemsWithoutPromo.map((item) => [item]), ...props.itemsWithPromo];

  return (
    <>
      <View style={styles.container}>
        <ScrollView>
          <TextSectionTitle
            smallTitle
            title={t('returnItemsSpecifications.title')}
            containerStyle={styles.title}
          />
          {cards.map((items) => (
            <SpecificationsCard key={items[0]?.itemId} {...props} items={items} />
          ))}
        </ScrollView>
        <Snackbar {...props.snackbarProps} />
      </View>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          text: t('button.continue'),
          disabled: props.isContinueButtonDisabled,
          onPress: props.onContinuePress,
        }}
      />
      <SpecificationsPickers {...props} />
      <OnlineReturnsModal {...props.onlineReturnModalData} />
    </>
  );
}
