/*
 * Shows a member's id as text and as a QR code, between the brand logo and a bottom bar whose
 * button calls `onDonePress`. Both forms of the id and the choice of hint depend on `memberId`
 * alone. The logo, bar and styles are looked up by name in the registry, and the component keeps
 * no state of its own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { QrCodeView } from '@framework/platform/QrCodeView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import { leftToRight, QR_CODE_SIZE } from '../organisms/QrCode';

interface MembershipIdTemplateProps {
  /** Empty when it is not known. */
  memberId: string;
  /**
   * Shown as text, while the QR code encodes `memberId` itself. It is not drawn when `memberId` is
   * empty, whatever it holds.
   */
  preparedMemberIdentifier: string;
  onDonePress: () => void;
}

export function MembershipIdTemplate({
  memberId,
  preparedMemberIdentifier,
  onDonePress,
}: MembershipIdTemplateProps): ReactNode {
  const { t } = useLocale();
  const BrandLogo = useAtom('BrandLogo');
  const BottomBar = useMolecule('BottomBar');
  const styles = useTemplateStyles('membershipIdStylesCreator');
  // Serves as both the heading and the label of the QR code.
  const title = t('myAccount.yourMembershipId');

  return (
    <View style={styles.screen}>
      <BrandLogo type="primary" iconSize={64} style={styles.logo} />
      <View style={styles.member}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {!!memberId && (
          <>
            <Text style={styles.id}>{leftToRight(preparedMemberIdentifier)}</Text>
            <View style={styles.code}>
              <QrCodeView value={memberId} size={QR_CODE_SIZE} label={title} />
            </View>
          </>
        )}
        <Text style={styles.hint}>
          {t(memberId ? 'myAccount.showYourId' : 'membershipId.unavailable')}
        </Text>
      </View>
      <BottomBar
        containerStyle={styles.bottomBar}
        primaryButtonProps={{
          testID: 'bottomBarButton',
          type: 'secondary',
          text: t('benefitDetails.done'),
          onPress: onDonePress,
        }}
      />
    </View>
  );
}
