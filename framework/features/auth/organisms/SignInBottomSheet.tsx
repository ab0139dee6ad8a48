/*
 * Draws the sign-in sheet: an invitation and a list of perks that scroll, and a fixed footer with
 * the e-mail and social buttons. Invitation and footer report their heights after layout, and
 * these set the lowered height of the sheet and the padding under the list. What a button does is
 * left to the parent.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useMemo, useState, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';
import type { IconName } from '@framework/ui/theme/iconNames';

export interface SignInBottomSheetProps {
  listIcons: readonly IconName[];
  /**
   * When empty, the divider and the row of social buttons are both left out.
   */
  socialButtons: readonly ButtonProps[];
  isLogInMode?: boolean;
  onEmailLogin: () => void;
}

/**
 * The least height of the lowered sheet, which measured content can raise.
 */
const LOW_HEIGHT = 236;
const FULL_HEIGHT = 480;
const HANDLE_HEIGHT = 32;

/**
 * A suffix for translation keys: with the toggle on, signIn.description becomes
 * signIn.descriptionPdr, so such texts must exist in both forms.
 */
const useTextVariant = () => (useIsFeatureEnabled(['plendor']) ? 'Pdr' : '');

/**
 * Takes onLayout from the parent, which needs the height of just this block and not of the whole
 * list.
 */
function Invitation({ onLayout }: Pick<ViewProps, 'onLayout'>): ReactNode {
  const TextHeading = useAtom('TextHeading');
  const styles = useOrganismStyles('signInBottomSheetStyleCreator');
  const { t } = useLocale();
  const variant = useTextVariant();

  return (
    <View style={styles.invitation} onLayout={onLayout}>
      <TextHeading variant="h4" text={t('signIn.firstTitle')} />
      <Text style={styles.description}>{t(`signIn.description${variant}`)}</Text>
    </View>
  );
}

function SignInBottomSheetItems({ icons }: { icons: readonly IconName[] }): ReactNode {
  const TextHeading = useAtom('TextHeading');
  const ListItems = useOrganism('ListItems');
  const styles = useOrganismStyles('signInBottomSheetStyleCreator');
  const { t } = useLocale();
  const variant = useTextVariant();

  // Line numbers start at 1: the third icon takes signIn.list.line3, or signIn.listPdr.line3 with
  // the variant. Each icon therefore needs a translated line at its position.
  const perks = icons.map((icon, index) => ({
    icon,
    styleContainer: styles.perk,
    text: [
      {
        subText: (
          <Trans
            i18nKey={`signIn.list${variant}.line${index + 1}`}
            components={{ BoldText: <Text style={styles.bold} /> }}
          />
        ),
      },
    ],
  }));

  return (
    <>
      <TextHeading variant="h4" text={t(`signIn.secondTitle${variant}`)} />
      <ListItems list={perks} />
    </>
  );
}

export function SignInBottomSheet({
  listIcons,
  socialButtons,
  isLogInMode,
  onEmailLogin,
}: SignInBottomSheetProps): ReactNode {
  const BottomOffsetView = useAtom('BottomOffsetView');
  const Button = useAtom('Button');
  const Divider = useAtom('Divider');
  const BottomSheet = useMolecule('BottomSheet');
  const ButtonsSet = useMolecule('ButtonsSet');
  const styles = useOrganismStyles('signInBottomSheetStyleCreator');
  const { t } = useLocale();
  // Both heights are 0 until the first layout, so the sheet starts from LOW_HEIGHT. A footer of
  // 150 and an invitation of 100 then give 32 + 100 + 150 = 282, while 120 and 60 add up to 212
  // and leave it at 236.
  const [footerHeight, setFooterHeight] = useState(0);
  const [invitationHeight, setInvitationHeight] = useState(0);
  // The lowered sheet grows with an invitation that wraps or has taller lines.
  const lowHeight = Math.max(LOW_HEIGHT, HANDLE_HEIGHT + invitationHeight + footerHeight);
  // Kept in a memo so that the sheet gets a new array only when the lowered height really changes.
  const snapPoints = useMemo(() => [lowHeight, FULL_HEIGHT], [lowHeight]);

  // Log-in mode opens the sheet at the lowered height; otherwise, also when the flag is missing,
  // it opens at the full one. The footer stands outside the sheet, so it stays in place while the
  // sheet is dragged or scrolled.
  return (
    <>
      <BottomSheet snapPoints={snapPoints} index={isLogInMode ? 0 : 1} animateOnMount={false}>
        <BottomSheetScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.body, { paddingBottom: footerHeight }]}
        >
          <Invitation
            onLayout={({ nativeEvent }) => setInvitationHeight(nativeEvent.layout.height)}
          />
          <SignInBottomSheetItems icons={listIcons} />
        </BottomSheetScrollView>
      </BottomSheet>
      <BottomOffsetView
        style={styles.footer}
        onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
      >
        <Button
          testID="signIn_emailButton"
          icon="Mail"
          text={t('signIn.emailButton')}
          containerStyle={styles.emailButton}
          onPress={onEmailLogin}
        />
        {socialButtons.length > 0 && (
          <>
            <Divider text={t('signIn.or')} />
            <ButtonsSet alignment="horizontal" buttons={socialButtons} />
          </>
        )}
      </BottomOffsetView>
    </>
  );
}
