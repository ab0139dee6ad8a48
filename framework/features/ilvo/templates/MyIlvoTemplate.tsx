/*
 * Lays out the membership page for members and non-members alike, with isEnrolled choosing between
 * them. A member may see a notice of points on hold above the scrolling part, then her card, her
 * details and a link to her activity. Both kinds of shopper get a navigation row and an
 * information page in HTML at the end. The props join the results of two hooks, which MyIlvoScreen
 * merges.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplate, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';

import { useMyIlvo } from '../hooks/useMyIlvo';
import { MyIlvoInfoBlock } from './MyIlvoInfoBlock';

export interface MyIlvoTemplateProps extends Omit<
  ReturnType<typeof useMyIlvo>,
  'loading' | 'errorTexts' | 'onTryAgainPress'
> {
  /**
   * These two come from useDelayPointsNotification and not from useMyIlvo, hence their separate
   * declaration. Both may be missing.
   */
  holdOnPoints?: number;
  holdOnDate?: string;
}

function HoldNotice({ holdOnPoints: points, holdOnDate }: MyIlvoTemplateProps): ReactNode {
  const Notification = useMolecule('Notification');
  const styles = useTemplateStyles('myIlvoStylesCreator');

  // The date is optional, so there is one text with it and one without, and it is formatted only
  // when present. The points are passed twice: as the number to print and as count, from which the
  // translation picks its plural form.
  return (
    <Notification
      testID="delayedPoints"
      type="informational"
      iconName="Information"
      alignItems="center"
      message={
        <Text style={styles.text}>
          <Trans
            i18nKey={holdOnDate ? 'myIlvo.holdOn' : 'myIlvo.holdOnWODate'}
            values={{
              points,
              date: holdOnDate && dayjs(holdOnDate).format('DD MMM YYYY'),
              count: points,
            }}
            components={{ Points: <Text style={styles.bold} /> }}
          />
        </Text>
      }
    />
  );
}

function InformationPage({ ilvoInfoProps: page }: MyIlvoTemplateProps): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const styles = useTemplateStyles('myIlvoStylesCreator');

  // The page has its own loading and error state, so a failure here leaves the card and the rows
  // above usable. The web view does not scroll by itself, because it lies inside the template's
  // ScrollView, which moves the whole page.
  return (
    <SuspenseView
      testID="ilvo_info_view"
      loading={page.loading}
      error={page.error}
      onTryAgainPress={page.onTryAgainPress}
    >
      <WebViewTemplate
        source={{ html: page.html }}
        customStyle={page.pageStyle}
        scrollEnabled={false}
        webviewContainerStyle={styles.page}
        onWebviewNavigationHandle={page.onWebviewNavigationHandle}
      />
    </SuspenseView>
  );
}

export function MyIlvoTemplate(props: MyIlvoTemplateProps): ReactNode {
  const { isEnrolled } = props;
  const { t, isRTL } = useLocale();
  const ListItem = useMolecule('ListItem');
  const IlvoCard = useOrganism('IlvoCard');
  const styles = useTemplateStyles('myIlvoStylesCreator');

  // The double negation matters: holdOnPoints of 0 would otherwise be rendered as a bare number,
  // which React Native does not allow outside a Text. The first list row serves both kinds of
  // shopper through one handler, but differs in test ID and in the "switch" label. Its chevron is
  // chosen by hand to point forward in right-to-left languages as well.
  return (
    <View style={[styles.container, isEnrolled && styles.memberContainer]}>
      {isEnrolled && !!props.holdOnPoints && <HoldNotice {...props} />}
      <ScrollView>
        <View style={styles.card}>
          <IlvoCard
            points={props.points}
            ostrelleIdentifier={props.ostrelleIdentifier}
            ostrelleFirstName={props.firstName}
            ostrelleLastName={props.lastName}
            ilvoEmail={props.email}
            tierCode={props.tierCode}
            pointsToNextTier={props.pointsToNextTier}
            isEnrolled={isEnrolled}
            isEmailMatch={props.isEmailMatch}
          />
          {isEnrolled && <MyIlvoInfoBlock {...props} />}
        </View>
        <ListItem
          testID={isEnrolled ? 'switch' : 'navigationRow'}
          title={props.navigationTitle}
          renderRightElement={isEnrolled && <Text style={styles.bold}>{t('myIlvo.switch')}</Text>}
          rightIconName={isRTL ? 'Chevron Left' : 'Chevron Right'}
          withDivider
          onPress={props.onNavigationPress}
        />
        {isEnrolled && (
          <ListItem
            testID="viewActivity"
            title={t('myIlvo.viewActivity')}
            withNavigationIcon
            withDivider
            onPress={props.openAppUrl}
          />
        )}
        <View style={styles.information}>
          <InformationPage {...props} />
        </View>
      </ScrollView>
    </View>
  );
}
