/*
 * Renders the Ilvo welcome screen: logo, subtitle, title and a list of club benefits in a scroll
 * view, with a button bar below it. `createAccount` picks one of two variants, changing the
 * subtitle, the button text and whether a skip link appears. The template keeps no state; it hands
 * the two presses to the caller's callbacks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import { CLUB_BENEFITS } from '../model/tiers';

export interface WelcomeIlvoTemplateProps {
  /** Invites a new customer to join, rather than greeting a new member. */
  createAccount?: boolean;
  /**
   * Wired to the main button in both variants, so the caller decides what continuing means for a
   * join and for a greeting.
   */
  onContinue: () => void;
  /**
   * Reached only when `createAccount` is set, as the skip link is not rendered otherwise.
   */
  onSkip: () => void;
}

export function WelcomeIlvoTemplate({
  createAccount,
  onContinue,
  onSkip,
}: WelcomeIlvoTemplateProps): ReactNode {
  const { t } = useLocale();
  const BottomOffsetView = useAtom('BottomOffsetView');
  const Hyperlink = useAtom('Hyperlink');
  const Icon = useAtom('Icon');
  const BottomBar = useMolecule('BottomBar');
  const ListItems = useOrganism('ListItems');
  const styles = useTemplateStyles('welcomeIlvoTemplateStylesCreator');

  // The bottom inset is taken once. Without the skip link the bar is the last element and gets
  // `safeAreaBottom`; with it, the bar gives that up and `BottomOffsetView` closes the screen
  // below the link.
  return (
    <View testID="welcomeIlvo" style={styles.container}>
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name="Ilvo Logo Text" sizes={{ width: 132, height: 50 }} style={styles.logo} />
        <Text style={styles.subtitle}>
          {t(createAccount ? 'joinIlvo.createAccountSubTitle' : 'joinIlvo.welcomeSubTitle')}
        </Text>
        <Text role="heading" style={styles.title}>
          {t('joinIlvo.welcomeTitle')}
        </Text>
        <View>
          <ListItems
            list={CLUB_BENEFITS.map(({ icon, textKey }) => ({
              icon,
              iconSize: 63,
              text: [{ subText: t(textKey), style: styles.benefitText }],
              styleContainer: styles.benefit,
            }))}
          />
        </View>
      </ScrollView>
      <BottomBar
        safeAreaBottom={!createAccount}
        primaryButtonProps={{
          text: t(createAccount ? 'joinIlvo.joinIlvo' : 'button.continue'),
          onPress: onContinue,
        }}
      />
      {createAccount && (
        <>
          <View style={styles.skip}>
            <Hyperlink
              text={t('joinIlvo.skipForNow')}
              textStyle={styles.skipText}
              onPress={onSkip}
            />
          </View>
          <BottomOffsetView />
        </>
      )}
    </View>
  );
}
