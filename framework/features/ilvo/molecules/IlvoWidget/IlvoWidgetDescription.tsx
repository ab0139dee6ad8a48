/*
 * Draws the lower part of a larger widget, chosen by widgetType. A fullyEnrolled member gets the
 * points with a chevron, unknown gets nothing, and the other types get a translated sentence that
 * may hold an email and a link.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { IlvoWidgetData } from '../../model/widget';
import { WidgetChevron } from './IlvoWidgetTitle';

const TEST_ID = 'ilvoWidgetDescription';

export function IlvoWidgetDescription({
  widgetType,
  email,
  points,
  onLearnMorePress,
}: IlvoWidgetData): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const styles = useMoleculeStyles('ilvoWidgetStylesCreator');
  // The type is part of the test ID, so fullyEnrolled gives the part fullyEnrolledText.
  const testID = composeTestID(TEST_ID, `${widgetType}Text`);

  if (widgetType === 'unknown') return null;
  // points is passed twice, once as the value to show and once as count.
  if (widgetType === 'fullyEnrolled') {
    return (
      <View style={styles.row}>
        <Text testID={testID} style={styles.pointsWord}>
          <Trans
            i18nKey="ilvoWidget.points"
            values={{ points, count: points }}
            components={{ Points: <Text style={styles.points} /> }}
          />
        </Text>
        <WidgetChevron />
      </View>
    );
  }
  // The translation key is built from the type, so a new widgetType needs a text under ilvoWidget
  // with exactly that name. The email is lowercased by its style alone; the value itself stays as
  // given.
  return (
    <Text testID={testID} style={styles.description}>
      <Trans
        i18nKey={`ilvoWidget.${widgetType}`}
        values={{ email }}
        components={{
          Email: <Text style={styles.email} />,
          Link: (
            <Hyperlink
              embeddedInText
              size="S"
              testID={composeTestID(TEST_ID, 'link')}
              onPress={onLearnMorePress}
            />
          ),
        }}
      />
    </Text>
  );
}
