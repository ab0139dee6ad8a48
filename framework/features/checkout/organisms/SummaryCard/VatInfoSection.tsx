/*
 * Renders the VAT text and, in a secure checkout, a policy sentence with three links inside it.
 * The sentence is a single translation, and the keys of the components object tie each link to its
 * place in that text, so both must use the same names.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';

import type { VatPolicyData } from './types';

interface VatInfoSectionProps {
  isSecureCheckout?: boolean;
  vatPolicyData: VatPolicyData;
  testID?: string;
}

export function VatInfoSection({
  isSecureCheckout,
  vatPolicyData: policy,
  testID,
}: VatInfoSectionProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('summaryCardStylesCreator');
  const { t } = useLocale();

  // The label is translated separately from the sentence around it. Without a handler the link is
  // still rendered.
  const link = (key: string, onPress?: () => void) => (
    <Hyperlink size="S" embeddedInText text={t(`secureCheckout.${key}`)} onPress={onPress} />
  );

  // With neither VAT text nor a secure checkout this would be an empty padded block, so
  // SummaryCard checks for both before rendering it.
  return (
    <View testID={testID} style={styles.block}>
      {!!policy.vatInfo && <Text style={styles.smallPrint}>{policy.vatInfo}</Text>}
      {isSecureCheckout && (
        <Text style={styles.smallPrint}>
          <Trans
            i18nKey="secureCheckout.privacyPolicyText"
            components={{
              PrivacyPolicyLink: link('policyLink', policy.onPrivacyPolicyLinkPress),
              TermsAndConditionsLink: link(
                'termsAndConditionsLink',
                policy.onTermsAndConditionsLinkPress,
              ),
              ReturnPolicyLink: link('returnPolicyLink', policy.onReturnPolicyLinkPress),
            }}
          />
        </Text>
      )}
    </View>
  );
}
