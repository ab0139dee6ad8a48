/*
 * Connects the state of a top-up to the amount sheet. `topUp.amountForm` becomes the Formik
 * context and the rest of `topUp` is passed on as props. The sheet and its selector read the form
 * from that context, so they have to stay inside the provider. The header names the card that is
 * being topped up.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { TopUp } from '../hooks/purchase/useGiftCartTopUp';
import type { EGiftCardBalance } from '../model/types';

function EGiftBalanceModalData({
  cardNumber,
  cardDate,
}: {
  /**
   * Printed as received, without the grouping of digits that the drawn card applies.
   */
  cardNumber: string;
  cardDate: string;
}): ReactNode {
  const styles = useOrganismStyles('giftCardBottomSelectorStylesCreator');
  const { t } = useLocale();
  return (
    <View style={styles.cardData}>
      <Text style={styles.cardDataLine}>{`${t('eGift.cardNo')} ${cardNumber}`}</Text>
      <Text style={styles.cardDataLine}>{`${t('eGift.expiresOn')} ${cardDate}`}</Text>
    </View>
  );
}

interface TopUpSheetProps {
  card: Pick<EGiftCardBalance, 'cardNumber' | 'expire'>;
  /**
   * Brings the form, the menu controller, the amounts and the loading and error states, so the
   * component that creates it controls the sheet.
   */
  topUp: TopUp;
}

export function TopUpSheet({ card, topUp }: TopUpSheetProps): ReactNode {
  const GiftCardBottomSelector = useOrganism('GiftCardBottomSelector');
  const { t } = useLocale();

  return (
    <FormikProvider value={topUp.amountForm}>
      <GiftCardBottomSelector
        testID="giftCardBottomSelector"
        menuProps={topUp.cardMenu}
        amountData={topUp.topUpValues}
        dataIsLoading={topUp.isTopUpValuesLoading}
        loading={topUp.isTopUpRequestLoading}
        error={topUp.errorTextsCardTopUp}
        buttonTitle={t('common.checkout')}
        customHeaderComponent={
          <EGiftBalanceModalData cardNumber={card.cardNumber} cardDate={card.expire} />
        }
        onTryAgainPress={topUp.onTryAgainPress}
        onBlurCustomGiftCardValue={topUp.onBlurCustomGiftCardValue}
      />
    </FormikProvider>
  );
}
