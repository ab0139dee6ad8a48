/*
 * Shows a member's contact details below her card and, while her enrolment is incomplete, a prompt
 * with a link that calls openAppUrl.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

interface MyIlvoInfoBlockProps {
  email: string;
  mobile: string;
  isFullyEnrolled: boolean;
  openAppUrl: () => void;
}

export function MyIlvoInfoBlock({
  email,
  mobile,
  isFullyEnrolled,
  openAppUrl,
}: MyIlvoInfoBlockProps): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const styles = useTemplateStyles('myIlvoStylesCreator');

  // A plain function that shares t and styles with the component. An empty value becomes false,
  // which React skips, so a member without a mobile number gets no row with a lone title. The
  // value itself is shown as it is, and only the title is translated.
  const renderDetail = (titleKey: string, value: string) =>
    !!value && (
      <View style={styles.detail}>
        <Text style={[styles.bold, styles.detailTitle]}>{t(titleKey)}</Text>
        <Text style={[styles.text, styles.detailValue]}>{value}</Text>
      </View>
    );

  return (
    <View style={styles.infoBlock}>
      {renderDetail('myIlvo.email', email)}
      {renderDetail('myIlvo.mobile', mobile)}
      {!isFullyEnrolled && (
        <>
          <Text style={styles.text}>{t('myIlvo.completeEnroll')}</Text>
          <Hyperlink
            size="S"
            text={t('myIlvo.downloadIlvoApp')}
            style={styles.link}
            onPress={openAppUrl}
          />
        </>
      )}
    </View>
  );
}
