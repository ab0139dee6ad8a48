/*
 * Presents the invitation to join the membership as scrollable content. A content card carries the
 * logo, the texts and the two main buttons; links to the terms and the privacy policy follow, and
 * a last line offers contact. The component holds no state and does no navigation of its own: each
 * press goes straight to a callback of the owner, which also decides whether the modal closes.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * All five handlers are required, since each button and link is rendered without a condition.
 */
interface MembershipModalContentProps {
  onJoinUsPress: () => void;
  onAboutOurMembershipPress: () => void;
  onTermsAndConditionsPress: () => void;
  onPrivacyPolicyPress: () => void;
  onContactUs: () => void;
  testID?: string;
}

/**
 * The default `testID` is also the base for the id of the card. The handlers stay together in
 * `props` and are passed on without a wrapper, so each receives whatever arguments the button or
 * link calls it with.
 */
export function MembershipModalContent({
  testID = 'membershipModalContent',
  ...props
}: MembershipModalContentProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const Hyperlink = useAtom('Hyperlink');
  const ContentCard = useOrganism('ContentCard');
  const styles = useOrganismStyles('membershipModalStyleCreator');

  // The contact link is nested in the text with `embeddedInText`, so it runs on in the same
  // sentence, unlike the two links above, which are separate items of a row.
  return (
    <ScrollView testID={testID} contentContainerStyle={styles.content}>
      <ContentCard
        testID={composeTestID(testID, 'card')}
        containerStyle={styles.card}
        icon="Logo Primary"
        iconSize={64}
        title={t('membershipModal.title')}
        description={t('membershipModal.description')}
        primaryButtonText={t('membershipModal.joinUs')}
        onPrimaryButtonPress={props.onJoinUsPress}
        secondaryButtonText={t('membershipModal.aboutOurMembership')}
        onSecondaryButtonPress={props.onAboutOurMembershipPress}
      />
      <View style={styles.links}>
        <Hyperlink
          size="S"
          text={t('about.termsConditions')}
          onPress={props.onTermsAndConditionsPress}
        />
        <Divider variant="vertical" color="option2" viewStyle={styles.divider} />
        <Hyperlink size="S" text={t('about.privacy_policy')} onPress={props.onPrivacyPolicyPress} />
      </View>
      <Text style={styles.optOut}>
        {t('membershipModal.dontWant')}
        <Hyperlink
          embeddedInText
          size="S"
          text={t('helpSupport.contact')}
          onPress={props.onContactUs}
        />
      </Text>
    </ScrollView>
  );
}
