/*
 * Shows an eGift card with its balance, a link for checking another card and a bottom button for
 * topping up. The props are the return type of the registered useEGiftBalanceLogic hook, so a
 * change to what that hook returns changes what this component accepts. The card on the page and
 * the one given to the top-up sheet are the same object.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { GIFT_TOPUP_PORTAL_HOST } from '@framework/core/constants/portals';
import {
  useAtom,
  useMolecule,
  useOrganism,
  useTemplateStyles,
  type Hooks,
} from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import { TopUpSheet } from '../organisms/TopUpSheet';

export function EGiftBalanceTemplate({
  card,
  currency,
  topUp,
  onTopUpPress,
  onUseAnotherCardPress,
}: ReturnType<Hooks['useEGiftBalanceLogic']>): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const BottomBar = useMolecule('BottomBar');
  const EGiftCard = useOrganism('EGiftCard');
  const styles = useTemplateStyles('eGiftBalanceTemplateStylesCreator');
  const { t } = useLocale();

  // The top-up sheet is rendered without a condition, so showing and hiding it is left to the
  // sheet and the topUp value it receives. It goes through a portal, aimed at the host named by
  // the constant, and so is not laid out among the page's own children.
  return (
    <View style={styles.container}>
      <ScrollView contentContainerStyle={styles.content}>
        <EGiftCard {...card} currency={currency} />
        <Hyperlink
          size="S"
          text={t('eGift.checkBalanceAnotherCard')}
          style={styles.link}
          onPress={onUseAnotherCardPress}
        />
      </ScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'egift-top-up',
          text: t('button.topUp'),
          onPress: onTopUpPress,
        }}
      />
      <Portal hostName={GIFT_TOPUP_PORTAL_HOST}>
        <TopUpSheet card={card} topUp={topUp} />
      </Portal>
    </View>
  );
}
