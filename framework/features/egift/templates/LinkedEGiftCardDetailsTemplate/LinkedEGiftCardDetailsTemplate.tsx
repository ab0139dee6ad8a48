/*
 * Draws the page of the eGift card linked to an account, or an invitation to link one when card is
 * null. That one check decides the main content as well as whether the top-up bar and the overlays
 * exist. The card view needs only the card and its currency, while the empty state and the
 * overlays take their handlers from the full set of props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { QrCodeView } from '@framework/platform/QrCodeView';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { LinkedEGiftCard } from '../../model/types';
import { Overlays } from './Overlays';
import type { LinkedEGiftCardDetailsTemplateProps } from './types';

/**
 * Covers the code alone; the frame around it adds its own padding on each side.
 */
const QR_SIZE = 137;

/**
 * Shown when no card is linked, offering to link one or to check and top up a card without
 * linking. The icon defaults apply only when the caller leaves the props undefined.
 */
function NoCard({
  emptyIconName = 'Gift',
  emptyIconSize = 93,
  ...props
}: LinkedEGiftCardDetailsTemplateProps): ReactNode {
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('linkedEGiftCardDetailsTemplateStylesCreator');
  const { t } = useLocale();

  return (
    <View style={styles.empty}>
      <ContentCard
        testID="emptyEGiftCard"
        icon={emptyIconName}
        iconSize={emptyIconSize}
        isContentWithBorder={props.isEmptyContentWithBorder}
        title={t('eGift.emptyLinkedCard.title')}
        description={t('eGift.emptyLinkedCard.text')}
        primaryButtonText={t('eGift.emptyLinkedCard.linkEGiftCard')}
        secondaryButtonText={t('eGift.emptyLinkedCard.checkBalanceAndTopUp')}
        onPrimaryButtonPress={props.onLinkEGiftCardPress}
        onSecondaryButtonPress={props.onCheckBalanceAndTopUpPress}
      />
    </View>
  );
}

/**
 * The fields are passed one by one, not spread, because the names differ: the linked card's
 * balance becomes the amount of the card view, and qrCode goes to the code below it. The same
 * translated text is both the label of the code and the visible hint under it.
 */
function CardWithCode({ card, currency }: { card: LinkedEGiftCard; currency: string }): ReactNode {
  const EGiftCard = useOrganism('EGiftCard');
  const styles = useTemplateStyles('linkedEGiftCardDetailsTemplateStylesCreator');
  const { t } = useLocale();

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <EGiftCard
        cardNumber={card.cardNumber}
        amount={card.balance}
        expire={card.expire}
        currency={currency}
      />
      <View testID="my-eGift-qr-code" style={styles.code}>
        <QrCodeView value={card.qrCode} size={QR_SIZE} label={t('eGift.showQRCode')} />
      </View>
      <Text testID="my-eGift-show-qr-code" style={styles.hint}>
        {t('eGift.showQRCode')}
      </Text>
    </ScrollView>
  );
}

export function LinkedEGiftCardDetailsTemplate(
  props: LinkedEGiftCardDetailsTemplateProps,
): ReactNode {
  const { card } = props;
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('linkedEGiftCardDetailsTemplateStylesCreator');
  const { t } = useLocale();

  // The snackbar stands outside the check for a card, so it stays mounted when the card appears or
  // goes away, for instance after unlinking. The bar and the overlays do not: once card is null
  // they unmount, along with an unlink dialog that is still open. The card is passed again after
  // the spread because Overlays requires a non-null one, and the check has narrowed the type.
  return (
    <View style={styles.container}>
      <View style={styles.page}>
        {card ? <CardWithCode card={card} currency={props.currency} /> : <NoCard {...props} />}
        <Snackbar {...props.snackBarProps} />
      </View>
      {card && (
        <>
          <BottomBar
            primaryButtonProps={{
              testID: 'bottomBarButton',
              text: t('button.topUp'),
              onPress: props.onTopUpPress,
            }}
          />
          <Overlays {...props} card={card} />
        </>
      )}
    </View>
  );
}
