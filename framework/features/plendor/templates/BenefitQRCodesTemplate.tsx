/*
 * Shows the codes to be scanned in a store: the member's identifier and the benefit's own code,
 * with a button to finish. Each code is drawn only if its value is present, so the screen may show
 * one, both or neither. The text under a code is separate from the value encoded in it.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';

import type { Benefit } from '../model/benefits';
import { leftToRight, QR_CODE_SIZE } from '../organisms/QrCode';

interface BenefitQRCodesTemplateProps {
  benefitDetails: Benefit;
  onDonePress: () => void;
}

export function BenefitQRCodesTemplate({
  benefitDetails,
  onDonePress,
}: BenefitQRCodesTemplateProps): ReactNode {
  const {
    memberIdentifier,
    preparedMemberIdentifier = '',
    code,
    type,
    description,
  } = benefitDetails;
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const ButtonsSet = useMolecule('ButtonsSet');
  const QrCode = useOrganism('QrCode');
  const styles = useTemplateStyles('benefitQRCodesTemplateStylesCreator');
  // Both codes share one size and a padding relative to the screen: a window 800 high gives 32
  // above and below each code.
  const look = {
    qrCodeSize: QR_CODE_SIZE,
    style: { paddingVertical: useWindowDimensions().height * 0.04 },
  };

  // With a type the second code holds both parts, so type 'A' and code '12' are encoded as 'A|12';
  // without a type it holds the code alone. The member's code encodes the raw identifier, and the
  // prepared form is only displayed.
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.codes}>
        {!!memberIdentifier && (
          <QrCode
            {...look}
            title={t('benefitDetails.membershipId')}
            qrCodeValue={memberIdentifier}
            qrCodeValueText={leftToRight(preparedMemberIdentifier)}
          />
        )}
        <Divider />
        {!!code && (
          <QrCode
            {...look}
            title={t('benefitDetails.bonusVoucher')}
            qrCodeValue={type ? `${type}|${code}` : code}
            qrCodeValueText={description}
          />
        )}
      </ScrollView>
      <ButtonsSet
        style={styles.buttons}
        buttons={[{ type: 'secondary', text: t('benefitDetails.done'), onPress: onDonePress }]}
      />
    </SafeAreaView>
  );
}
